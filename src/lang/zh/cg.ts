export default {
  spareParity: {
    parityNo: '比价单号',
    quotationInformation: '报价信息',
  },
  oilPurchase: {
    track: '待跟踪',
    quotationNo: '报价单号',
  },
  cgsmadetail: {
    materialCode: '物料编码',
    materialName: '物料名称',
  },
  cgsparedetail: {
    spName: '备件名称',
    sparepartno: '申请单号',
    specification1: '规格',
  },
  materialPurchase: {
    materialName: '物料名称',
    openParityWay: '比价方式',
  },
  naviQuotation: {
    quotationNo: '报价单号',
    subtotal: '小计',
  },
  querytitle5: '请输入船名、比价单号',
}
