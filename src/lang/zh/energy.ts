export default {
  message01: '请输入单号、船名、航次',
  rangeTable: '航程表',
  voyageInformation: '航次信息',
}
