/**
 * Chinese labels for purchasing, from the application through price comparison and quotation to
 * the totals. Some texts repeat between groups: `makeDate` and `makeUserName`, for instance, are
 * in both `spareParity` and `oilPurchase`, and need the same change in each.
 * `cgsparedetail.sparepartno` is the application number, not a part number.
 */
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
    measurementUnit: '单位',
  },
  oilPurchase: {
    track: '待跟踪',
    appendix: '附件',
    makeDate: '编制日期',
    makeUserName: '编制人',
    quotationNo: '报价单号',
  },
  cgsmadetail: {
    materialCode: '物料编码',
    materialName: '物料名称',
    total: '合计',
  },
  cgsparedetail: {
    spName: '备件名称',
    sparepartno: '申请单号',
    specification1: '规格',
  },
  materialPurchase: {
    maTypeName: '分类',
    materialName: '物料名称',
    openParityWay: '比价方式',
  },
  naviInquiry: {
    unit: '单位',
  },
  naviQuotation: {
    quotationNo: '报价单号',
    subtotal: '小计',
  },
  parity: {
    vesselName: '船舶名称',
  },
  querytitle5: '请输入船名、比价单号',
  supplierLinkMan: '联系人',
}
