import type { Data } from '@/api/call'
import {
  purchaseStatusOptionsWithAll,
  purMapPurchasInfoSelectDetail,
  purMapPurchasInfoSelectPage,
} from '@/api/purchase'
import { chartOrder } from '@/shared/approval/ways'
import { fileLink } from '@/shared/cells/fileLink'
import type { Cell } from '@/shared/cells/lines'
import { coded, joined, withUnit } from '@/shared/cells/values'
import { menu } from '@/shared/lists/filters'
import { onApprovalScreens } from '@/shared/records/decisions'
import { recordDetail } from '@/shared/records/recordDetail'
import { attachments, basics, remark, totals } from '@/shared/records/sections'
import { amount, currencyOf, price, taxRate } from '../amounts'
import { naviBills } from '../billScreens'
import { goods } from '../goods'
import { naviPurchaseHistory } from '../histories'
import { fromOffice, ship } from '../purchaseList'
import { orderList, withTotal } from './order'
import { ordered } from './orderAmounts'

export const naviPurchaseList = orderList({
  title: 'cg.naviPurchase.naviPurchaseTitle',
  page: purMapPurchasInfoSelectPage,
  filters: [ship, menu('status', () => purchaseStatusOptionsWithAll('1', 'purchas'))],
  query: { ...fromOffice, queryType: '' },
  contact: joined(' ', 'linkMan', 'telNumber'),
  opens: ({ purchaseId }) => ({ name: 'naviPurchaseDetail', query: { id: purchaseId } }),
})

/** Whoever holds the task may decide only while the order is being approved. */
const decidable = (order: Data): Data => ({
  ...ordered(order),
  taskId: order.btnApprove ? order.taskId : undefined,
})

const purchaseAmount: Cell = [
  'cg.materialPurchase.purchaseAmountCurrency',
  (order) => amount(order.afterDiscountLower, currencyOf(order)),
]
const inWords: Cell = ['cg.naviPurchase.purchaseTotalPrice', 'afterDiscountUpper']

/** The amount is written out in words only in the home currency. */
const amounts = (order: Data): Cell[] => (String(order.currencyId) === '1' ? [purchaseAmount, inWords] : [purchaseAmount])

export const naviPurchaseDetail = recordDetail({
  title: 'cg.naviPurchase.naviPurchaseDetailTitle',
  asks: ({ id }) => ({ purchaseId: id }),
  record: purMapPurchasInfoSelectDetail,
  unpack: decidable,
  histories: naviPurchaseHistory('purchas'),
  decided: onApprovalScreens(chartOrder),
  related: { screens: { ...naviBills, '4': ['naviStatementDetail', 'billId'] } },
  tabs: [
    basics(
      [
        ['cg.materialPurchase.purchasingOrderNo', 'purchaseNo'],
        ['cg.parity.vesselName', 'vesselName'],
        ['cg.materialPurchase.supplier', 'vendorName'],
        ['cg.applydetails.applExpectedDeliveryLocation', 'supplyPlace'],
        ['cg.materialPurchase.validPeriod', 'quotesValid'],
        ['cg.sparePurchase.freight', 'transFee'],
        ['cg.materialPurchase.originalCurrency', coded('CURRENCY', 'currencyId')],
        ['cg.leadTime', ({ deliveryTerm }) => deliveryTerm],
        ['cg.applydetails.settlementFlag', coded('SETTLEMENT_FLAG', 'settlementFlag')],
        ['cg.materialPurchase.deliveryType', 'deliveryType'],
        ['cg.materialPurchase.InvoiceType', 'invoiceTypeName'],
      ],
      { title: 'common.basicInfo', after: [remark('remark'), attachments('appendixId', 'cg.naviPurchase.file')] },
    ),
    {
      title: 'cg.materialPurchase.purchaseDetails',
      sections: [
        goods(
          withTotal(
            { title: ['cg.materialPurchase.systematicName', 'mcTypeName'] },
            'cg.materialPurchase.total',
          ),
          {
            title: ['cg.cgchartdetail.mcName', 'mcName'],
            colon: ': ',
            lines: [
              ['cg.naviInquiry.imgNum', 'mcNumber'],
              ['cg.naviInquiry.explain', 'mapDescription'],
              [
                ['cg.naviInquiry.unit', 'measurementUnit'],
                ['cg.naviInquiry.applyVersion', 'applVersion'],
              ],
              ['cg.naviInquiry.subscriptionReasons', 'reason'],
              [
                ['cg.naviInquiry.approvedQantity', 'applQuantity'],
                ['cg.sparePurchase.purchaseAmount', 'verifyQuantity'],
              ],
              [
                ['cg.materialPurchase.unitPrice', price('bargainPrice')],
                ['cg.naviPurchase.price', price('decidePrice')],
              ],
              [
                [taxRate, withUnit('taxRate', '%')],
                ['cg.naviQuotation.subtotal', ({ subtotal }) => amount(subtotal)],
              ],
              fileLink('cg.oilPurchase.appendix', 'appendixId'),
              ['cg.sparePurchase.remark', 'remark'],
            ],
          },
        ),
      ],
      foot: totals(amounts),
    },
  ],
})
