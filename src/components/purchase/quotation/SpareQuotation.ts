/*
 * Describes the list and the detail screen of spare part quotations. The list takes the default
 * filters and the lines get the default discounted subtotals, but the detail screen replaces the
 * default totals with its own, which include the freight.
 */
import { purSpQuotesInfoSelectDetail, purSpQuotesInfoSelectPage } from '@/api/purchase'
import { beside } from '@/shared/cells/lines'
import { withUnit } from '@/shared/cells/values'
import { emptyTxt, roundTo, sum } from '@/utils/numbers'
import { formatAmount, price, taxRate } from '../amounts'
import { spareParts } from '../chains'
import { files, sparePart } from '../goods'
import { currencyName, inquiryAndTerms, quotation, quotationList } from './quotation'

export const SpareQuotationList = quotationList(spareParts, {
  title: 'cg.sparePurchase.spareQuotation',
  fetchPage: purSpQuotesInfoSelectPage,
})

/**
 * The first total adds the freight before rounding: 100 and a freight of 20 give 120.00. Without a
 * quoted total the placeholder is shown, even if there is a freight. The discounted total is the
 * server's afterDiscountLower, not a result of discounted(). The parentheses around the conditions
 * matter, because + binds tighter than ?: and the currency would otherwise be added to the
 * placeholder alone. A subtotal of zero is left out.
 */
export const SpareQuotationDetail = quotation(spareParts, {
  title: 'cg.sparePurchase.spareQuotationDetail',
  fetchRecord: purSpQuotesInfoSelectDetail,
  terms: inquiryAndTerms(withUnit('taxRate', '%')),
  line: {
    title: ['cg.cgsparedetail.spName', 'spName'],
    colon: ': ',
    lines: [
      ...sparePart,
      beside(
        ['cg.sparePurchase.enquiryBrandName', 'enquiryBrandName'],
        ['cg.sparePurchase.quotationBrandName', 'brandName'],
      ),
      beside(['cg.sparePurchase.applQuantity', 'applQuantity'], ['cg.naviQuotation.quotation', price('unitPrice')]),
      beside(
        [taxRate, withUnit('taxRate', '%')],
        ['cg.sparePurchase.subtotalAfterTax', ({ subtotal }) => (subtotal ? formatAmount(subtotal) : undefined)],
      ),
      files,
      ['cg.sparePurchase.remark', 'remark'],
    ],
  },
  amounts: [
    [
      'cg.oilPurchase.totalQuotation',
      (quotation) =>
        (quotation.totalAmountLower ? roundTo(sum([quotation.totalAmountLower, quotation.transFee]), 2) : emptyTxt) +
        (currencyName(quotation) ?? emptyTxt),
    ],
    ['cg.oilPurchase.discount', ({ discount }) => (discount ? `${roundTo(discount, 2)}%` : undefined)],
    [
      'cg.oilPurchase.discountTotal',
      (quotation) =>
        (quotation.afterDiscountLower ? roundTo(quotation.afterDiscountLower, 2) : emptyTxt) +
        (currencyName(quotation) ?? emptyTxt),
    ],
  ],
})
