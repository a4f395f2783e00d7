export default {
  common: {
    allShips: '全部船舶',
    allSituation: '全部情况',
    allstatus: '全部状态',
    auditPass: '审核通过',
    basicInfo: '基本信息',
    file: '附件',
    finishedText: '没有更多了',
    returnReason: '请输入退回原因',
    status: '状态',
    viewAll: '查看全部',
    warn: '预警',
  },
  inspection: {
    voyageNumber: '航次',
  },
  report: {
    all: '全部',
    pending: '待处理',
  },
  plan: {
    operateDate: '操作日期',
    deviceManager: '设备负责人',
    vesselName: '船舶名称',
  },
}
