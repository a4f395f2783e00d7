export default {
  spareParity: {
    parityNo: '比价单号',
    quotationInformation: '报价信息',
  },
  oilPurchase: {
    track: '待跟踪',
  },
  cgsparedetail: {
    sparepartno: '申请单号',
  },
  querytitle5: '请输入船名、比价单号',
}
