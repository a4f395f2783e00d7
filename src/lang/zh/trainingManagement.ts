/**
 * Chinese labels for work plans; `areas/trainingManagement.ts` has different keys in its group of
 * this name.
 */
export default {
  Completion: '完成情况',
  FileName: '模板文件',
  PreparationDate: '编制日期',
  WorkPlan: '工作计划',
}
