import type zh from '../../zh/areas/purchase'
import type { EnglishOf } from '../../keys'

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
      openComparison: 'Method',
      comparisonResults: 'Result',
      PurchaseAmount: 'Purchase amount',
      discount: 'Discount',
      organizeCurrency: 'Company currency',
      organizationCurrencyExchange: 'Exchange rate',
      amountOriginalCurrency: 'Amount in original currency',
      amountHomeCurrencyOrganization: 'Amount in company currency',
    },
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
} satisfies EnglishOf<typeof zh>
