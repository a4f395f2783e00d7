/** The lines of a bill: what is bought, how much of it, and at which price. */
export default {
  cg: {
    cgsparedetail: {
      settlementPrice: '结算单价',
      taxes: '税额',
    },
    cgchartdetail: {
      mcName: '资料名称',
    },
    sparePurchase: {
      enquiryDetail: '询价明细',
      leaveFacCode: '出厂编号',
      manufacturer: '生产厂家',
      drawNumber: '图号',
      enquiryBrandName: '询价品牌',
      quotationBrandName: '报价品牌',
      PurchasingBrand: '采购品牌',
      applQuantity: '询价数量',
      subtotalAfterTax: '含税小计',
    },
    materialPurchase: {
      noTaxPricing: '不含税单价',
    },
    naviInquiry: {
      subscriptionReasons: '申购原因',
    },
    naviQuotation: {
      quotation: '报价',
    },
    naviPurchase: {
      price: '定价',
    },
    navStatementPurchase: {
      supplyNum: '供船数量',
    },
  },
}
