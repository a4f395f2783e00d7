/** What a bill says of itself: its title, its number, its terms and its amounts. */
export default {
  cg: {
    leadTime: '供货周期',
    addDiscount: '（参与折扣）',
    notDiscount: '（不参与折扣）',
    spApply: {
      spApplySumDetail: '备件申请单详情',
    },
    maApply: {
      spApplySumDetail: '物料申请单详情',
    },
    naviApply: {
      spApplySumDetail: '航海资料申请单详情',
    },
    applydetails: {
      applInfo: '询价明细',
      payTypeFlag: '付款方式',
    },
    oilPurchase: {
      purchaseType: '采购类型',
      contactWay: '联系方式',
      discount: '折扣（%）',
      discountTotal: '折后总额',
    },
    sparePurchase: {
      basicInfo: '基本信息',
      purchaseDetails: '采购明细',
      spareInquiryDetail: '备件询价单详情',
      spareQuotationDetail: '备件报价单详情',
      sparePurchaseDetail: '备件采购单详情',
      statementDetails: '备件结算单详情',
      deliveryPlace: '交货地点',
      deliveryType: '交货方式',
      validPeriod: '报价有效期',
      InvoiceType: '发票类型',
      freight: '运费及其他费用',
      taxRate: '税率',
    },
    materialPurchase: {
      materialInquiryDetail: '物料询价单详情',
      materialQuotationDetail: '物料报价单详情',
      materialPurchaseDateil: '物料采购单详情',
      materialStatementDetails: '物料结算单详情',
      purchaseDetail: '申请明细',
      purchaseDetails: '采购明细',
      settlementDetails: '结算明细',
      purchasingOrderNo: '采购单号',
      organizationCurrencyExchange: '本位币汇率',
      taxPoint: '税率 (%)',
      purchaseAmountCurrency: '采购金额',
    },
    naviInquiry: {
      inquiryDetailTitle: '航海资料询价单详情',
      inquiryDate: '询价有效期',
    },
    naviQuotation: {
      quotationDetailTitle: '航海资料报价单详情',
    },
    naviPurchase: {
      naviPurchaseDetailTitle: '航海资料采购单详情',
      purchaseTotalPrice: '采购金额（大写）',
    },
    navStatementPurchase: {
      naviStatementDetailTitle: '航海资料结算单详情',
      totalPrice: '结算总额',
    },
    spareParity: {
      spareParityDetail: '备件比价单详情',
      ParityInfo: '比价信息',
      organizeCurrency: '本位币',
      comparisonResults: '比价结果',
      amountOriginalCurrency: '原币金额',
      amountHomeCurrencyOrganization: '本位币金额',
      proposed: '拟选用',
      chosen: '已选用',
      notChosen: '未选用',
      leftOut: '未参与比价',
    },
    materialParity: {
      materialParityDetail: '物料比价单详情',
      quotationInformation: '报价信息',
    },
    naviParity: {
      naviParityDetailTitle: '航海资料比价单详情',
    },
    cgchartdetail: {
      orCurrTotal: '折后总价',
      localCurrTotal: '折合本位币',
    },
    cgsmadetail: {
      currencysettlement: '原币结算金额',
      localsettlement: '本位币结算金额',
    },
    wholeTotal: '总金额',
  },
}
