/**
 * Chinese labels for an attachment and a month.
 */
export default {
  common: {
    file: '附件',
    month: '月份',
  },
}
