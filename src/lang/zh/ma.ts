/**
 * Chinese texts for a date and for confirming a choice.
 */
export default {
  date: '日期',
  determine: '确定',
}
