export default {
  common: {
    failedText: '加载失败，点击重试',
    finishedText: '没有更多了',
    returnReason: '请输入退回原因',
    viewAll: '查看全部',
  },
  inspection: {
    notApplicable: '不适用',
  },
  report: {
    pending: '待处理',
  },
  plan: {
    operateDate: '操作日期',
    noPeriod: '无保养周期',
  },
}
