export default {
  audit: {
    sureSubmit: '确认提交？',
  },
}
