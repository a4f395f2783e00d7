/*
 * Supplies the English terms of purchasing, from application and inquiry through quotation,
 * comparison and order to the statement. Most of the labels sit under cg, grouped by what is
 * bought: oil, spare parts, materials or charts. The zh file is imported for its type alone, which
 * EnglishOf turns into the shape that the object at the end is checked against. Groups such as
 * cg.applydetails, cg.spareParity and cg.oilPurchase also occur in cg.ts with other keys, so
 * whatever combines the two has to merge them level by level; replacing one cg by the other would
 * drop words.
 */
import type zh from '../../../zh/areas/purchase/terms'
import type { EnglishOf } from '../../../keys'

/**
 * The leading space in addDiscount and notDiscount lets them follow a label directly: 'Amount'
 * plus notDiscount gives 'Amount (not discounted)'. By its wording, discount is the share still to
 * be paid, so 90 means paying 90 percent, a reduction of 10. In materialPurchase, purchaseDetail
 * and purchaseDetails differ by one letter but read 'Items applied for' and 'Ordered items'. A
 * key's wording can depend on its group: totalPrice is 'After discount' for oil and 'Settled
 * total' in the chart statement. Keys are case-sensitive, so InvoiceType and ParityInfo need their
 * capitals.
 */
export default {
  bj: {
    apply: {
      sparepartNo: 'Application No.',
      applUserName: 'Applicant',
      makeDate: 'Application date',
    },
  },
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
      vendorName: 'Supplier',
      purchaseType: 'Type of purchase',
      applExpectedDeliveryLocation: 'Place of delivery',
      deliveryType: 'Mode of delivery',
      transFee: 'Freight and other charges',
      payTypeFlag: 'Terms of payment',
      settlementFlag: 'Terms of payment',
      invoiceFlag: 'Type of invoice',
      inquiryEffective: 'Inquiry open',
      quotesValid: 'Quotation valid until',
    },
    parity: {
      payTypeFlag: 'Terms of payment',
    },
    supplier: {
      supplier: 'Supplier',
    },
    pSparepart: {
      sparepartList: {
        enquiryNo: 'Inquiry No.',
      },
    },
    oilPurchase: {
      purchaseType: 'Type of purchase',
      contactWay: 'Telephone',
      totalPrice: 'After discount',
      totalQuotation: 'Total quoted',
      discount: 'Payable after discount (%)',
      discountTotal: 'After discount',
      remark: 'Remarks',
    },
    sparePurchase: {
      basicInfo: '基本信息',
      purchaseDetails: '采购明细',
      spareInquiryDetail: 'Spare part inquiry',
      spareQuotationDetail: 'Spare part quotation',
      sparePurchaseDetail: 'Spare part order',
      statementDetails: 'Spare part statement',
      title: 'Title',
      supplier: 'Supplier',
      openWay: 'Comparison method',
      demandPlace: 'Required at',
      demandDate: 'Required by',
      deliveryPlace: 'Place of delivery',
      deliveryType: 'Mode of delivery',
      originalCurrency: 'Currency',
      validPeriod: 'Quotation valid until',
      clearingForm: 'Terms of payment',
      InvoiceType: 'Type of invoice',
      freight: 'Freight and other charges',
      taxRate: 'Tax rate',
      appendix: 'Attachments',
      total: 'Total',
    },
    materialPurchase: {
      materialInquiryDetail: 'Material inquiry',
      materialQuotationDetail: 'Material quotation',
      materialPurchaseDateil: 'Material order',
      materialStatementDetails: 'Material statement',
      purchaseDetail: 'Items applied for',
      purchaseDetails: 'Ordered items',
      settlementDetails: 'Settled items',
      title: 'Title',
      purchaseTypeName: 'Type of purchase',
      purchasingOrderNo: 'Order No.',
      supplier: 'Supplier',
      validPeriod: 'Quotation valid until',
      originalCurrency: 'Currency',
      deliveryType: 'Mode of delivery',
      InvoiceType: 'Type of invoice',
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
      PurchaseAmount: 'Purchase amount',
      discount: 'Payable after discount (%)',
      organizationCurrencyExchange: 'Rate to company currency',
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
      tranfeeAndOther: 'Freight and other charges',
      discountTotalAmount: 'After discount',
    },
    cgsparedetail: {
      quoteAmountLower: 'Amount quoted',
    },
    cgchartdetail: {
      orCurrTotal: 'After discount',
      localCurrTotal: 'In company currency',
    },
    cgsmadetail: {
      currencysettlement: 'Settled',
      localsettlement: 'In company currency',
    },
  },
  cw: {
    cost: {
      relationTotalMoney: 'Total',
    },
  },
} satisfies EnglishOf<typeof zh>
