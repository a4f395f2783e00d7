export default {
  reset: '重置',
  approve: '通过',
  noapprove: '退回',
  save: '保存',
  quotation: '报价',
}
