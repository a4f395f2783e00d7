/**
 * Chinese texts for to-do tasks; `unknown` reads as "other".
 */
export default {
  invalid: '任务已失效',
  overdue: '逾期',
  remind: '提醒',
  task: '待办',
  time: '时间',
  unknown: '其他',
}
