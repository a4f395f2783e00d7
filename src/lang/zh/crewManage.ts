export default {
  option: {
    allStatus: '全部状态',
  },
  bankNo: {
    accountTitle: '账户名称',
  },
  statistics: {
    totalNum: '合计',
  },
}
