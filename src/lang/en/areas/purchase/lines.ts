import type zh from '../../../zh/areas/purchase/lines'
import type { EnglishOf } from '../../../keys'

export default {
  cg: {
    cgsparedetail: {
      settlementPrice: 'Settlement price',
      taxes: 'Tax',
    },
    cgchartdetail: {
      mcName: 'Chart or publication',
    },
    sparePurchase: {
      enquiryDetail: 'Items inquired',
      leaveFacCode: 'Serial No.',
      manufacturer: 'Maker',
      drawNumber: 'Drawing No.',
      enquiryBrandName: 'Brand asked for',
      quotationBrandName: 'Brand quoted',
      PurchasingBrand: 'Brand ordered',
      applQuantity: 'Quantity inquired',
      subtotalAfterTax: 'Subtotal with tax',
    },
    materialPurchase: {
      noTaxPricing: 'Price without tax',
    },
    naviInquiry: {
      subscriptionReasons: 'Reason',
    },
    naviQuotation: {
      quotation: 'Price quoted',
    },
    naviPurchase: {
      price: 'Price agreed',
    },
    navStatementPurchase: {
      supplyNum: 'Quantity supplied',
    },
  },
} satisfies EnglishOf<typeof zh>
