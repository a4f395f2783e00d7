/** The lines of a bill: what is bought, how much of it, and at which price. */
export default {
  bj: {
    deviceManual: {
      spName: '备件名称',
    },
  },
  cg: {
    cgsmadetail: {
      enquiryBrand: '询价品牌',
      maDescription: '说明',
    },
    cgsparedetail: {
      sparepartBrand: '品牌',
      settlementPrice: '结算单价',
      taxes: '税额',
    },
    cgchartdetail: {
      mcName: '资料名称',
    },
    oilPurchase: {
      enquiryQuantity: '询价数量',
    },
    sparePurchase: {
      enquiryDetail: '询价明细',
      deviceName: '设备名称',
      leaveFacCode: '出厂编号',
      deviceModel: '设备型号',
      manufacturer: '生产厂家',
      partsDeviceName: '部件名称',
      spCode: '备件号',
      drawNumber: '图号',
      specification: '规格',
      brandName: '询价品牌',
      enquiryBrandName: '询价品牌',
      quotationBrandName: '报价品牌',
      PurchasingBrand: '采购品牌',
      applQuantity: '询价数量',
      verifyQuantity: '核定数量',
      purchaseAmount: '采购数量',
      listPrice: '不含税单价',
      subtotalAfterTax: '含税小计',
      subtotalTax: '含税小计',
    },
    materialPurchase: {
      materialCode: '物料编码',
      maDescription: '说明',
      measurementUnit: '单位',
      applQuantity: '询价数量',
      verifyQuantity: '核定数量',
      unitPrice: '单价',
      noTaxPricing: '不含税单价',
      subtotalIncludingTax: '含税小计',
    },
    naviInquiry: {
      imgNum: '图号',
      explain: '说明',
      shipVersion: '船存版本',
      applyVersion: '申请版本',
      subscriptionReasons: '申购原因',
      approvedQantity: '核定数量',
      inquiryNum: '询价数量',
      remarks: '备注',
    },
    naviQuotation: {
      quotation: '报价',
    },
    naviPurchase: {
      price: '定价',
    },
    navStatementPurchase: {
      supplyNum: '供船数量',
      purchaseNum: '采购数量',
      settlementPrice: '结算单价',
      unitPrice: '不含税单价',
    },
  },
}
