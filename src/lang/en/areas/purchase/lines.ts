/*
 * Labels the item lines of purchase documents in English, for spare parts, materials, oil and
 * charts. The wording follows an item through its stages: asked for, quoted, approved, ordered,
 * supplied and settled. Quantities, brands and prices therefore have a separate label per stage.
 */
import type zh from '../../../zh/areas/purchase/lines'
import type { EnglishOf } from '../../../keys'

/**
 * Choose a key by its text, since names mislead across groups: applQuantity is the quantity
 * inquired, and navStatementPurchase.unitPrice is "Price without tax", whereas
 * materialPurchase.unitPrice is plain "Unit price". In naviInquiry, imgNum identifies a chart but
 * inquiryNum is a quantity. Spare parts have two keys for the subtotal with tax, subtotalAfterTax
 * and subtotalTax; keep their wording the same.
 */
export default {
  bj: {
    deviceManual: {
      spName: 'Spare part',
    },
  },
  cg: {
    cgsmadetail: {
      enquiryBrand: 'Brand asked for',
      maDescription: 'Description',
    },
    cgsparedetail: {
      sparepartBrand: 'Brand',
      settlementPrice: 'Settlement price',
      taxes: 'Tax',
    },
    cgchartdetail: {
      mcName: 'Chart or publication',
    },
    oilPurchase: {
      enquiryQuantity: 'Quantity inquired',
    },
    sparePurchase: {
      enquiryDetail: 'Items inquired',
      deviceName: 'Equipment',
      leaveFacCode: 'Serial No.',
      deviceModel: 'Model',
      manufacturer: 'Maker',
      partsDeviceName: 'Component',
      spCode: 'Part No.',
      drawNumber: 'Drawing No.',
      specification: 'Specification',
      brandName: 'Brand asked for',
      enquiryBrandName: 'Brand asked for',
      quotationBrandName: 'Brand quoted',
      PurchasingBrand: 'Brand ordered',
      applQuantity: 'Quantity inquired',
      verifyQuantity: 'Quantity approved',
      purchaseAmount: 'Quantity ordered',
      listPrice: 'Price without tax',
      subtotalAfterTax: 'Subtotal with tax',
      subtotalTax: 'Subtotal with tax',
    },
    materialPurchase: {
      materialCode: 'Material code',
      maDescription: 'Description',
      measurementUnit: 'Unit',
      applQuantity: 'Quantity inquired',
      verifyQuantity: 'Quantity approved',
      unitPrice: 'Unit price',
      noTaxPricing: 'Price without tax',
      subtotalIncludingTax: 'Subtotal with tax',
    },
    naviInquiry: {
      imgNum: 'Chart No.',
      explain: 'Description',
      shipVersion: 'Edition on board',
      applyVersion: 'Edition requested',
      subscriptionReasons: 'Reason',
      approvedQantity: 'Quantity approved',
      inquiryNum: 'Quantity inquired',
      remarks: 'Remarks',
    },
    naviQuotation: {
      quotation: 'Price quoted',
    },
    naviPurchase: {
      price: 'Price agreed',
    },
    navStatementPurchase: {
      supplyNum: 'Quantity supplied',
      purchaseNum: 'Quantity ordered',
      settlementPrice: 'Settlement price',
      unitPrice: 'Price without tax',
    },
  },
} satisfies EnglishOf<typeof zh>
