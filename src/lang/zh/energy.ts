/**
 * Chinese voyage texts. `message01` is a search prompt, but `message03` labels the start time.
 */
export default {
  message03: '航次开始时间',
  EndVoyageTime: '航次结束时间',
  message01: '请输入单号、船名、航次',
  rangeTable: '航程表',
  viewDetails: '查看详情',
  voyageInformation: '航次信息',
}
