import type zh from '../../../zh/areas/purchase/terms'
import type { EnglishOf } from '../../../keys'

export default {
  cg: {
    leadTime: 'Lead time',
    addDiscount: ' (discounted too)',
    notDiscount: ' (not discounted)',
    spApply: {
      spApplySumDetail: 'Spare part application',
    },
    maApply: {
      spApplySumDetail: 'Material application',
    },
    naviApply: {
      spApplySumDetail: 'Application for charts',
    },
    applydetails: {
      applInfo: 'Quoted items',
      payTypeFlag: 'Terms of payment',
    },
    oilPurchase: {
      purchaseType: 'Type of purchase',
      contactWay: 'Telephone',
      discount: 'Discount (%)',
      discountTotal: 'After discount',
    },
    sparePurchase: {
      basicInfo: '基本信息',
      purchaseDetails: '采购明细',
      spareInquiryDetail: 'Spare part inquiry',
      spareQuotationDetail: 'Spare part quotation',
      sparePurchaseDetail: 'Spare part order',
      statementDetails: 'Spare part statement',
      deliveryPlace: 'Place of delivery',
      deliveryType: 'Mode of delivery',
      validPeriod: 'Quotation valid until',
      InvoiceType: 'Type of invoice',
      freight: 'Freight and other charges',
      taxRate: 'Tax rate',
    },
    materialPurchase: {
      materialInquiryDetail: 'Material inquiry',
      materialQuotationDetail: 'Material quotation',
      materialPurchaseDateil: 'Material order',
      materialStatementDetails: 'Material statement',
      purchaseDetail: 'Items applied for',
      purchaseDetails: 'Ordered items',
      settlementDetails: 'Settled items',
      purchasingOrderNo: 'Order No.',
      organizationCurrencyExchange: 'Rate to company currency',
      taxPoint: 'Tax rate (%)',
      purchaseAmountCurrency: 'Purchase amount',
    },
    naviInquiry: {
      inquiryDetailTitle: 'Inquiry for charts',
      inquiryDate: 'Inquiry open',
    },
    naviQuotation: {
      quotationDetailTitle: 'Quotation for charts',
    },
    naviPurchase: {
      naviPurchaseDetailTitle: 'Order for charts',
      purchaseTotalPrice: 'Amount in words',
    },
    navStatementPurchase: {
      naviStatementDetailTitle: 'Statement for charts',
      totalPrice: 'Settled total',
    },
    spareParity: {
      spareParityDetail: 'Spare part comparison',
      ParityInfo: 'Comparison',
      organizeCurrency: 'Company currency',
      comparisonResults: 'Result',
      amountOriginalCurrency: 'Amount',
      amountHomeCurrencyOrganization: 'Amount in company currency',
      proposed: 'Proposed',
      chosen: 'Chosen',
      notChosen: 'Not chosen',
      leftOut: 'Left out',
    },
    materialParity: {
      materialParityDetail: 'Material comparison',
      quotationInformation: 'Quotations',
    },
    naviParity: {
      naviParityDetailTitle: 'Chart comparison',
    },
    cgchartdetail: {
      orCurrTotal: 'After discount',
      localCurrTotal: 'In company currency',
    },
    cgsmadetail: {
      currencysettlement: 'Settled',
      localsettlement: 'In company currency',
    },
    wholeTotal: 'Total',
  },
} satisfies EnglishOf<typeof zh>
