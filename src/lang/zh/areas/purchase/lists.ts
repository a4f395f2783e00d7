/** Menus and lists: titles, what to search for, and what stands on the cards. */
export default {
  route: {
    procurement: '采购管理',
    applicationFormSummary: '申请单汇总',
  },
  cg: {
    navigationTitle: '航海资料采购',
    tip: '比价尚未开启，暂不能查看',
    querytitle3: '请输入船名、询价单号',
    querytitle4: '请输入船名、询价单号',
    querytitle6: '请输入船名、采购单号',
    querytitle7: '请输入船名、结算单号',
    spApply: {
      spApplySum: '备件申请单汇总',
      placeHolder: '请输入标题、申请单号',
    },
    maApply: {
      spApplySum: '物料申请单汇总',
    },
    naviApply: {
      spApplySum: '航海资料申请单汇总',
    },
    oilPurchase: {
      inquirySheet: '询价单',
      quotation: '报价单',
      priceList: '比价单',
      purchasingOrder: '采购单',
      vesselName: '船舶名称',
      enquiryNo: '询价单号',
      inquiryEnd2: '询价截止日期',
      status: '状态',
    },
    sparePurchase: {
      sparePurchase: '备件采购',
      spareInquiry: '备件询价单',
      spareQuotation: '备件报价单',
      sparePurchaseList: '备件采购单',
      SparePartsSettlement: '备件结算单',
      makeDate: '编制日期',
      applyContent: '申请内容',
      surplusDay: '剩余天数',
      linkman: '联系人',
      totalAmountOriginal: '原币总金额',
    },
    materialPurchase: {
      materialPurchase: '物料采购',
      materialInquiry: '物料询价单',
      materialQuotation: '物料报价单',
      materialPurchaseList: '物料采购单',
      materialSettlement: '物料结算单',
      purchasingContent: '采购内容',
      status: '状态',
    },
    naviInquiry: {
      inquiryTitle: '航海资料询价单',
    },
    naviQuotation: {
      quotationTitle: '航海资料报价单',
    },
    naviParity: {
      naviParityTitle: '航海资料比价单',
    },
    naviPurchase: {
      naviPurchaseTitle: '航海资料采购单',
    },
    navStatementPurchase: {
      naviStatementTitle: '航海资料结算单',
    },
    pSparepart: {
      sparepartList: {
        sparepartNo1: '结算单号',
        sparepartContent1: '结算内容',
      },
    },
    spareParity: {
      spareParityList: '备件比价单',
      purchaseContent: '采购内容',
      openComparison: '比价方式',
    },
    materialParity: {
      materialParityList: '物料比价单',
    },
  },
}
