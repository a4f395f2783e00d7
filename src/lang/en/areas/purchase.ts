/*
 * Holds the English texts for purchase documents: requisitions, price comparisons and orders for
 * spare parts, oil, materials and charts. Groups under cg follow the kind of document, so one
 * label can recur in several of them. Page titles are under route, and a total comes from cw.cost.
 * The lines and lists modules in the purchase folder use some of the same paths.
 */
import type zh from '../../zh/areas/purchase'
import type { EnglishOf } from '../../keys'

/**
 * Similar keys can mean different things: spareParity.PurchaseAmount is a sum of money, while
 * sparePurchase.purchaseAmount is a quantity. The key organizationCurrencyExchange also has a
 * different text in its two groups. Both addDiscount and notDiscount begin with a blank because
 * they follow another label: "Freight" joined to the first reads "Freight (discounted too)". The
 * path cg.spareParity.spareParityList has a shorter text in lists.ts, so the two are not
 * interchangeable.
 */
export default {
  cg: {
    applydetails: {
      applInfo: 'Requisition',
      vendorName: 'Supplier',
      purchaseType: 'Type of purchase',
      applExpectedDeliveryLocation: 'Place of delivery',
      deliveryType: 'Mode of delivery',
      transFee: 'Freight',
      payTypeFlag: 'Terms of payment',
      settlementFlag: 'Terms of payment',
      invoiceFlag: 'Type of invoice',
      inquiryEffective: 'Inquiry open',
      quotesValid: 'Quotation valid',
    },
    spareParity: {
      spareParityList: 'Spare part price comparisons',
      spareParityDetail: 'Price comparison',
      ParityInfo: 'Comparison',
      purchaseContent: 'To be purchased',
      openComparison: 'Comparison method',
      comparisonResults: 'Result',
      PurchaseAmount: 'Purchase amount',
      discount: 'Discount',
      organizeCurrency: 'Company currency',
      organizationCurrencyExchange: 'Exchange rate',
      amountOriginalCurrency: 'Amount in original currency',
      amountHomeCurrencyOrganization: 'Amount in company currency',
    },
    sparePurchase: {
      freight: 'Freight and other charges',
      taxRate: 'Tax rate',
      appendix: 'Attachments',
      PurchasingBrand: 'Brand ordered',
      purchaseAmount: 'Quantity ordered',
    },
    oilPurchase: {
      purchaseType: 'Type of purchase',
      discount: 'Discount (%)',
    },
    materialPurchase: {
      materialPurchaseDateil: 'Material purchase order',
      purchaseDetails: 'Ordered items',
      purchasingOrderNo: 'Order number',
      supplier: 'Supplier',
      validPeriod: 'Quotation valid until',
      originalCurrency: 'Currency',
      deliveryType: 'Mode of delivery',
      InvoiceType: 'Type of invoice',
      organizationCurrencyExchange: 'Rate to company currency',
      systematicName: 'Material type',
      total: 'Total',
      materialCode: 'Material code',
      explain: 'Description',
      measurementUnit: 'Unit',
      unitPrice: 'Unit price',
    },
    naviInquiry: {
      approvedQantity: 'Quantity approved',
    },
    naviPurchase: {
      price: 'Price agreed',
    },
    cgchartdetail: {
      orCurrTotal: 'After discount',
      localCurrTotal: 'In company currency',
    },
    leadTime: 'Lead time',
    addDiscount: ' (discounted too)',
    notDiscount: ' (not discounted)',
  },
  route: {
    procurement: 'Purchase',
    deviceSort: 'Equipment classification',
    materialClass: 'Material classification',
    navigationClassifyList: 'Classification of navigation data',
    applicationFormSummary: 'Application form summary',
    navigational: 'Navigation',
    navigationalSupply: 'NaviInfo InStore',
  },
  cw: {
    cost: {
      relationTotalMoney: 'Total',
    },
  },
} satisfies EnglishOf<typeof zh>
