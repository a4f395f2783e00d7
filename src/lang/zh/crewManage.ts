export default {
  bankNo: {
    accountTitle: '账户名称',
  },
}
