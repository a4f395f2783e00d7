/*
 * Describes the list and the detail screen of chart quotations. It uses the same builders as spare
 * parts and materials, but brings its own filters, a single tab of terms in place of two, and
 * subtotals that ignore the discount. The totals below the lines are still the default ones.
 */
import { purchaseParameterOptions, purMapQuotesInfoSelectDetail, purMapQuotesInfoSelectPage } from '@/api/purchase'
import { beside } from '@/shared/cells/lines'
import { menu } from '@/shared/lists/filters'
import { basicsTab, filesCell, remark } from '@/shared/records/sections'
import { formatAmount, freight, price } from '../amounts'
import { charts } from '../chains'
import { chart, files } from '../goods'
import { openPeriod } from '../inquiry/inquiry'
import { officeQuery, shipMenu } from '../purchaseList'
import { currencyName, invoiceType, paymentTerms, quotation, quotationList } from './quotation'
import { withQuotedSubtotals } from './quotationAmounts'

/**
 * These filters replace the default ones of quotationList entirely, so this list has no pending
 * queue. The fields of the query are sent along with the department and the sort order that
 * purchaseList adds.
 */
export const naviQuotationList = quotationList(charts, {
  title: 'cg.naviQuotation.quotationTitle',
  fetchPage: purMapQuotesInfoSelectPage,
  filters: [
    shipMenu,
    menu('status', () => purchaseParameterOptions({ queryType: '', queryMode: 'quotes', queryFrom: '2' })),
  ],
  query: { ...officeQuery, queryType: '' },
})

/**
 * With a rate of 100, three charts at 0.5 have a subtotal of 1.50 even if the discount is 95; the
 * default would show 1.43. The default discounted total does apply the 95%, so the subtotals add
 * up to the goods before the discount, not to that total.
 */
export const naviQuotationDetail = quotation(charts, {
  title: 'cg.naviQuotation.quotationDetailTitle',
  fetchRecord: purMapQuotesInfoSelectDetail,
  // The subtotals of charts don't include the discount, like their prices.
  transform: withQuotedSubtotals(() => 100),
  terms: [
    basicsTab(
      [
        ['cg.naviQuotation.quotationNo', 'quotesNo'],
        ['cg.parity.vesselName', 'vesselName'],
        ['cg.sparePurchase.supplier', 'vendorName'],
        ['cg.sparePurchase.demandDate', 'demandDate'],
        ['cg.applydetails.inquiryEffective', openPeriod],
        ['cg.sparePurchase.deliveryPlace', 'deliveryPlace'],
        ['cg.sparePurchase.validPeriod', 'quotesValid'],
        ['cg.sparePurchase.freight', freight],
        ['cg.sparePurchase.originalCurrency', currencyName],
        ['cg.leadTime', 'deliveryTerm'],
        ['cg.sparePurchase.clearingForm', paymentTerms],
        ['cg.sparePurchase.deliveryType', 'deliveryType'],
        ['cg.sparePurchase.InvoiceType', invoiceType],
      ],
      { title: 'common.basicInfo', after: [remark('remark'), filesCell('appendixId', 'cg.oilPurchase.appendix')] },
    ),
  ],
  line: {
    title: ['cg.cgchartdetail.mcName', 'mcName'],
    colon: ': ',
    lines: [
      ...chart,
      ['cg.naviInquiry.subscriptionReasons', 'reason'],
      beside(['cg.naviInquiry.inquiryNum', 'applQuantity'], ['cg.naviQuotation.quotation', price('unitPrice')]),
      ['cg.naviQuotation.subtotal', ({ subtotal }) => formatAmount(subtotal)],
      files,
      ['cg.naviInquiry.remarks', 'remark'],
    ],
  },
})
