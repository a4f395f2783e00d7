export default {
  Completion: '完成情况',
  FileName: '模板文件',
  WorkPlan: '工作计划',
}
