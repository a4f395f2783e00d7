export default {
  applydetails: {
    auditOpinion: '审核意见',
    returnReason: '退回原因',
    applUserName: '申请人',
    applOperateDate: '申请日期',
    supplyDate: '需求日期',
    supplyPlace1: '需求地点',
  },
  spareParity: {
    makeUserName: '编制人',
    makeDate: '编制日期',
    parityNo: '比价单号',
    quotationInformation: '报价信息',
  },
  sparePurchase: {
    remark: '备注',
    status: '状态',
  },
  oilPurchase: {
    track: '待跟踪',
  },
  parity: {
    vesselName: '船舶名称',
  },
}
