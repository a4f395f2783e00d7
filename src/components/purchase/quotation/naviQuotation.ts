import { purchaseParameterOptions, purMapQuotesInfoSelectDetail, purMapQuotesInfoSelectPage } from '@/api/purchase'
import { menu } from '@/shared/lists/filters'
import { filesCell, basics, remark } from '@/shared/records/sections'
import { amount, freight, price } from '../amounts'
import { charts } from '../chains'
import { chart, files } from '../goods'
import { openPeriod } from '../inquiry/inquiry'
import { fromOffice, ship } from '../purchaseList'
import { currencyName, invoiceType, paymentTerms, quotation, quotationList } from './quotation'
import { quoted } from './quotationAmounts'

export const naviQuotationList = quotationList(charts, {
  title: 'cg.naviQuotation.quotationTitle',
  page: purMapQuotesInfoSelectPage,
  filters: [
    ship,
    menu('status', () => purchaseParameterOptions({ queryType: '', queryMode: 'quotes', queryFrom: '2' })),
  ],
  query: { ...fromOffice, queryType: '' },
})

export const naviQuotationDetail = quotation(charts, {
  title: 'cg.naviQuotation.quotationDetailTitle',
  record: purMapQuotesInfoSelectDetail,
  // The subtotals of charts stand before the discount, as their prices do.
  unpack: quoted(() => 100),
  terms: [
    basics(
      [
        ['word.quotationNo', 'quotesNo'],
        ['word.ship', 'vesselName'],
        ['word.supplier', 'vendorName'],
        ['word.requiredBy', 'demandDate'],
        ['cg.naviInquiry.inquiryDate', openPeriod],
        ['cg.sparePurchase.deliveryPlace', 'deliveryPlace'],
        ['cg.sparePurchase.validPeriod', 'quotesValid'],
        ['cg.sparePurchase.freight', freight],
        ['word.currency', currencyName],
        ['cg.leadTime', 'deliveryTerm'],
        ['cg.applydetails.payTypeFlag', paymentTerms],
        ['cg.sparePurchase.deliveryType', 'deliveryType'],
        ['cg.sparePurchase.InvoiceType', invoiceType],
      ],
      { title: 'common.basicInfo', after: [remark('remark'), filesCell('appendixId')] },
    ),
  ],
  line: {
    title: ['cg.cgchartdetail.mcName', 'mcName'],
    colon: ': ',
    lines: [
      ...chart,
      ['cg.naviInquiry.subscriptionReasons', 'reason'],
      [
        ['cg.sparePurchase.applQuantity', 'applQuantity'],
        ['cg.naviQuotation.quotation', price('unitPrice')],
      ],
      ['word.subtotal', ({ subtotal }) => amount(subtotal)],
      files,
      ['word.remarks', 'remark'],
    ],
  },
})
