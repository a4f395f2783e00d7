import type zh from '../../../zh/areas/purchase/lists'
import type { EnglishOf } from '../../../keys'

export default {
  route: {
    procurement: 'Purchase',
    applicationFormSummary: 'Application form summary',
  },
  cg: {
    navigationTitle: 'Charts and publications',
    tip: 'This comparison has not been opened yet',
    shipOrInquiryNo: 'Ship or inquiry No.',
    shipOrOrderNo: 'Ship or order No.',
    shipOrStatementNo: 'Ship or statement No.',
    spApply: {
      spApplySum: 'Spare part applications',
      placeHolder: 'Title or application No.',
    },
    maApply: {
      spApplySum: 'Material applications',
    },
    naviApply: {
      spApplySum: 'Applications for charts',
    },
    oilPurchase: {
      inquirySheet: 'Inquiries',
      quotation: 'Quotations',
      purchasingOrder: 'Purchase orders',
      enquiryNo: 'Inquiry No.',
      openUntil: 'Open until',
    },
    sparePurchase: {
      sparePurchase: 'Spare parts',
      spareInquiry: 'Spare part inquiries',
      spareQuotation: 'Spare part quotations',
      sparePurchaseList: 'Spare part orders',
      SparePartsSettlement: 'Spare part statements',
      applyContent: 'Applied for',
      surplusDay: 'Time left',
      totalAmountOriginal: 'Total',
    },
    materialPurchase: {
      materialPurchase: 'Materials',
      materialInquiry: 'Material inquiries',
      materialQuotation: 'Material quotations',
      materialPurchaseList: 'Material orders',
      materialSettlement: 'Material statements',
      purchasingContent: 'Ordered',
    },
    naviInquiry: {
      inquiryTitle: 'Inquiries for charts',
    },
    naviQuotation: {
      quotationTitle: 'Quotations for charts',
    },
    naviParity: {
      naviParityTitle: 'Chart comparisons',
    },
    naviPurchase: {
      naviPurchaseTitle: 'Orders for charts',
    },
    navStatementPurchase: {
      naviStatementTitle: 'Statements for charts',
    },
    pSparepart: {
      sparepartList: {
        settledContent: 'Settled',
      },
    },
    spareParity: {
      spareParityList: 'Spare part comparisons',
      purchaseContent: 'To be purchased',
    },
    materialParity: {
      materialParityList: 'Material comparisons',
    },
  },
} satisfies EnglishOf<typeof zh>
