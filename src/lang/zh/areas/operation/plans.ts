/**
 * The Chinese filter option for all months, shared by areas below.
 */
export default {
  operation: {
    allMonth: '全部月份',
  },
}
