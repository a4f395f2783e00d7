/**
 * The Chinese prompt for entering an audit opinion on an interview.
 */
export default {
  interviewManagement: {
    message: {
      reviewAudit: '请输入审核意见',
    },
  },
}
