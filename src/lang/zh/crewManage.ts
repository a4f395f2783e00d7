export default {
  option: {
    allStatus: '全部状态',
  },
  bankNo: {
    accountTitle: '账户名称',
  },
  crewCert: {
    statusAfter: '过期',
  },
}
