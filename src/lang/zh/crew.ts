export default {
  interviewManagement: {
    message: {
      reviewAudit: '请输入审核意见',
    },
  },
  statisticalAnalysis: {
    allDownShipReason: '全部离船原因',
  },
}
