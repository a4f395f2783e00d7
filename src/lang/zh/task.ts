export default {
  invalid: '任务已失效',
  remind: '提醒',
  task: '待办',
}
