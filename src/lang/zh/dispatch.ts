export default {
  common: {
    auditPass: '审核通过',
  },
}
