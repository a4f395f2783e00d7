/*
 * Describes the list and the detail of chart orders for the `charts` chain. A fetched order first
 * passes through `transformOrder`, which adds to it what `withOrderSubtotals` yields and decides
 * whether the task id survives; the cells and approval buttons work from that result. The terms
 * are spelled out here, and the totals depend on the currency.
 */
import type { Data } from '@/api/call'
import {
  purchaseStatusOptionsWithAll,
  purMapPurchasInfoSelectDetail,
  purMapPurchasInfoSelectPage,
} from '@/api/purchase'
import { chartOrder } from '@/shared/approval/approvalMethods'
import { beside, type Cell } from '@/shared/cells/lines'
import { codeText, withUnit } from '@/shared/cells/values'
import { menu } from '@/shared/lists/filters'
import { screenButtons } from '@/shared/records/screenButtons'
import { isCode } from '@/utils/isCode'
import { isSet } from '@/utils/isSet'
import { formatAmount, currencyOf, price, taxRate } from '../amounts'
import { charts } from '../chains'
import { files } from '../goods'
import { officeQuery, shipMenu } from '../purchaseList'
import { order, orderList } from './order'
import { withOrderSubtotals } from './orderAmounts'

/**
 * The empty `queryType` follows the spread, so it overrides one from `officeQuery`. The options of
 * the menu are fetched when the filter calls the function, not on import.
 */
export const naviPurchaseList = orderList(charts, {
  title: 'cg.naviPurchase.naviPurchaseTitle',
  fetchPage: purMapPurchasInfoSelectPage,
  filters: [shipMenu, menu('status', () => purchaseStatusOptionsWithAll('1', 'purchas'))],
  query: { ...officeQuery, queryType: '' },
})

/** Without the flag `btnApprove`, the order isn't being approved. Its task is dropped to hide the approval buttons. */
const transformOrder = (order: Data): Data => ({
  ...withOrderSubtotals(order),
  taskId: isSet(order.btnApprove) ? order.taskId : undefined,
})

/**
 * The sum after discount goes to `formatAmount` even if it is empty or 0, so this row has no check
 * of its own, unlike the sums of a material order.
 */
const purchaseAmount: Cell = [
  'cg.materialPurchase.purchaseAmountCurrency',
  (order) => formatAmount(order.afterDiscountLower, currencyOf(order)),
]
/**
 * The words come ready from the server in `afterDiscountUpper`; nothing is converted here, so they
 * have to agree with `afterDiscountLower` already.
 */
const inWords: Cell = ['cg.naviPurchase.purchaseTotalPrice', 'afterDiscountUpper']

/**
 * `orderTerms` isn't used, as the fields differ: the place is `supplyPlace`, the freight is the
 * bare `transFee`, and there are no rows for the tax or exchange rate of the whole order. The tax
 * rate appears on each line instead. `amounts` is a function because the rows depend on the
 * fetched order: a `currencyId` of '1' gives two rows, '2' gives one.
 */
export const naviPurchaseDetail = order(charts, {
  title: 'cg.naviPurchase.naviPurchaseDetailTitle',
  fetchRecord: purMapPurchasInfoSelectDetail,
  transform: transformOrder,
  approvalButtons: screenButtons(chartOrder),
  terms: [
    ['cg.materialPurchase.purchasingOrderNo', 'purchaseNo'],
    ['cg.parity.vesselName', 'vesselName'],
    ['cg.materialPurchase.supplier', 'vendorName'],
    ['cg.applydetails.applExpectedDeliveryLocation', 'supplyPlace'],
    ['cg.materialPurchase.validPeriod', 'quotesValid'],
    ['cg.sparePurchase.freight', 'transFee'],
    ['cg.materialPurchase.originalCurrency', codeText('CURRENCY', 'currencyId')],
    ['cg.leadTime', ({ deliveryTerm }) => deliveryTerm],
    ['cg.applydetails.settlementFlag', codeText('SETTLEMENT_FLAG', 'settlementFlag')],
    ['cg.materialPurchase.deliveryType', 'deliveryType'],
    ['cg.materialPurchase.InvoiceType', 'invoiceTypeName'],
  ],
  line: {
    title: ['cg.cgchartdetail.mcName', 'mcName'],
    colon: ': ',
    lines: [
      ['cg.naviInquiry.imgNum', 'mcNumber'],
      ['cg.naviInquiry.explain', 'mapDescription'],
      beside(['cg.naviInquiry.unit', 'measurementUnit'], ['cg.naviInquiry.applyVersion', 'applVersion']),
      ['cg.naviInquiry.subscriptionReasons', 'reason'],
      beside(['cg.naviInquiry.approvedQantity', 'applQuantity'], ['cg.sparePurchase.purchaseAmount', 'verifyQuantity']),
      beside(['cg.materialPurchase.unitPrice', price('bargainPrice')], ['cg.naviPurchase.price', price('decidePrice')]),
      beside(
        [taxRate, withUnit('taxRate', '%')],
        ['cg.naviQuotation.subtotal', ({ subtotal }) => formatAmount(subtotal)],
      ),
      files,
      ['cg.sparePurchase.remark', 'remark'],
    ],
  },
  // The amount in words is shown only for the home currency.
  amounts: (order) => (isCode(order.currencyId, '1') ? [purchaseAmount, inWords] : [purchaseAmount]),
})
