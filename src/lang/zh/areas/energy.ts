export default {
  navigation: {
    application: {
      applUserName: '申请人',
    },
  },
}
