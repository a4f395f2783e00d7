import { purchaseStatusOptionsByCode, purSpQuotesInfoSelectDetail, purSpQuotesInfoSelectPage } from '@/api/purchase'
import { fileLink } from '@/shared/cells/fileLink'
import { withUnit } from '@/shared/cells/values'
import { pendingQueue } from '@/shared/lists/queues'
import { emptyTxt, roundTo, sum } from '@/utils/numbers'
import { amount, price, taxRate } from '../amounts'
import { spareBills } from '../billScreens'
import { device } from '../goods'
import { ship, statusChips } from '../purchaseList'
import { currencyName, inquiryAndTerms, quotation, quotationList, quotedGoods } from './quotation'
import { quoted } from './quotationAmounts'

export const SpareQuotationList = quotationList({
  title: 'cg.sparePurchase.spareQuotation',
  page: purSpQuotesInfoSelectPage,
  filters: [pendingQueue('queryType', '3'), ship, statusChips(() => purchaseStatusOptionsByCode(2))],
  detail: 'SpareQuotationDetail',
})

export const SpareQuotationDetail = quotation({
  title: 'cg.sparePurchase.spareQuotationDetail',
  record: purSpQuotesInfoSelectDetail,
  unpack: quoted(),
  related: { screens: spareBills },
  tabs: [
    ...inquiryAndTerms(withUnit('taxRate', '%')),
    quotedGoods(
      device,
      {
        title: ['cg.cgsparedetail.spName', 'spName'],
        colon: ': ',
        lines: [
          ['cg.sparePurchase.partsDeviceName', 'partsDeviceName'],
          [
            ['cg.sparePurchase.spCode', 'spCode'],
            ['cg.sparePurchase.drawNumber', 'drawNumber'],
          ],
          [
            ['cg.cgsparedetail.specification1', 'specification'],
            ['cg.sparePurchase.measurementUnit', 'measurementUnit'],
          ],
          [
            ['cg.sparePurchase.enquiryBrandName', 'enquiryBrandName'],
            ['cg.sparePurchase.quotationBrandName', 'brandName'],
          ],
          [
            ['cg.sparePurchase.applQuantity', 'applQuantity'],
            ['cg.naviQuotation.quotation', price('unitPrice')],
          ],
          [
            [taxRate, withUnit('taxRate', '%')],
            ['cg.sparePurchase.subtotalAfterTax', ({ subtotal }) => (subtotal ? amount(subtotal) : undefined)],
          ],
          fileLink('cg.oilPurchase.appendix', 'appendixId'),
          ['cg.sparePurchase.remark', 'remark'],
        ],
      },
      [
        [
          'cg.oilPurchase.totalQuotation',
          (quotation) =>
            (quotation.totalAmountLower
              ? roundTo(sum([quotation.totalAmountLower, quotation.transFee]), 2)
              : emptyTxt) + (currencyName(quotation) ?? emptyTxt),
        ],
        ['cg.oilPurchase.discount', ({ discount }) => (discount ? `${roundTo(discount, 2)}%` : undefined)],
        [
          'cg.oilPurchase.discountTotal',
          (quotation) =>
            (quotation.afterDiscountLower ? roundTo(quotation.afterDiscountLower, 2) : emptyTxt) +
            (currencyName(quotation) ?? emptyTxt),
        ],
      ],
    ),
  ],
})
