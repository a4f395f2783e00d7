/*
 * Holds the English titles, search hints and column labels for lists of purchase documents. The
 * groups follow the kind of goods, and their titles run from applications through inquiries,
 * quotations and comparisons to orders and statements. Search hints sit directly under cg, apart
 * from the one in spApply.
 */
import type zh from '../../../zh/areas/purchase/lists'
import type { EnglishOf } from '../../../keys'

/**
 * The key spApplySum recurs in spApply, maApply and naviApply with a different title, so the group
 * decides whether it means spare parts, materials or charts. In sparePurchase and
 * materialPurchase, the entry named like its group holds the name of the goods. The hints differ
 * by document number: querytitle3 and querytitle4 ask for an inquiry, querytitle6 for an order and
 * querytitle7 for a statement. Statement labels lie one level deeper, in pSparepart.sparepartList.
 */
export default {
  route: {
    procurement: 'Purchase',
    applicationFormSummary: 'Application form summary',
  },
  cg: {
    navigationTitle: 'Charts and publications',
    tip: 'This comparison has not been opened yet',
    querytitle3: 'Ship or inquiry No.',
    querytitle4: 'Ship or inquiry No.',
    querytitle6: 'Ship or order No.',
    querytitle7: 'Ship or statement No.',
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
      priceList: 'Price comparisons',
      purchasingOrder: 'Purchase orders',
      vesselName: 'Ship',
      enquiryNo: 'Inquiry No.',
      inquiryEnd2: 'Open until',
      status: 'Status',
    },
    sparePurchase: {
      sparePurchase: 'Spare parts',
      spareInquiry: 'Spare part inquiries',
      spareQuotation: 'Spare part quotations',
      sparePurchaseList: 'Spare part orders',
      SparePartsSettlement: 'Spare part statements',
      makeDate: 'Date prepared',
      applyContent: 'Applied for',
      surplusDay: 'Time left',
      linkman: 'Contact',
      totalAmountOriginal: 'Total',
    },
    materialPurchase: {
      materialPurchase: 'Materials',
      materialInquiry: 'Material inquiries',
      materialQuotation: 'Material quotations',
      materialPurchaseList: 'Material orders',
      materialSettlement: 'Material statements',
      purchasingContent: 'Ordered',
      status: 'Status',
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
        sparepartNo1: 'Statement No.',
        sparepartContent1: 'Settled',
      },
    },
    spareParity: {
      spareParityList: 'Spare part comparisons',
      purchaseContent: 'To be purchased',
      openComparison: 'Comparison method',
    },
    materialParity: {
      materialParityList: 'Material comparisons',
    },
  },
} satisfies EnglishOf<typeof zh>
