/*
 * Describes the list and the detail screen for statements of navigation supplies and hands both
 * descriptions to the shared builders, along with the same chain. The list passes on a billId,
 * with which the detail screen fetches its own record. The builder adds subtotals, group totals
 * and currency fields to that record, and the cells here read them.
 */
import { purMapBillInfoSelectDetail, purMapBillInfoSelectPage } from '@/api/purchase'
import { chartStatement } from '@/shared/approval/approvalMethods'
import { beside } from '@/shared/cells/lines'
import { toNumber } from '@/utils/numbers'
import { currencyOf, formatAmount, fullPrice, price } from '../amounts'
import { charts } from '../chains'
import { statement, statementList } from './statement'
import { groupTotalOrZero } from './statementAmounts'

export const naviStatementList = statementList(charts, {
  title: 'cg.navStatementPurchase.naviStatementTitle',
  fetchPage: purMapBillInfoSelectPage,
  all: '3',
  // Replaces the default that adds transFee, so the amount in this list leaves out the freight.
  total: ({ totalAmountLower }) => totalAmountLower,
  status: 'statusName',
})

/**
 * A group without lines shows a total of 0 here instead of none. The foot takes totalAmountLower
 * from the bill rather than the sum of the lines, and stays empty when that amount is 0. A line's
 * subtotal is likewise hidden while its inStoreQuantity is 0 or missing.
 */
export const naviStatementDetail = statement(charts, {
  title: 'cg.navStatementPurchase.naviStatementDetailTitle',
  fetchRecord: purMapBillInfoSelectDetail,
  approvalMethod: chartStatement,
  total: groupTotalOrZero,
  line: {
    title: 'mcName',
    colon: ': ',
    lines: [
      beside(['cg.naviInquiry.imgNum', 'mcNumber'], ['cg.naviInquiry.unit', 'measurementUnit']),
      beside(
        ['cg.navStatementPurchase.supplyNum', 'inStoreQuantity'],
        ['cg.naviInquiry.shipVersion', 'publishVersion'],
      ),
      beside(['cg.navStatementPurchase.purchaseNum', 'applQuantity'], ['cg.naviInquiry.applyVersion', 'applVersion']),
      beside(
        ['cg.navStatementPurchase.settlementPrice', ({ unitPrice }) => fullPrice(unitPrice)],
        ['cg.navStatementPurchase.unitPrice', price('bargainPrice')],
      ),
      [
        'cg.naviQuotation.subtotal',
        ({ inStoreQuantity, subtotal }) => (inStoreQuantity ? formatAmount(subtotal) : undefined),
      ],
      ['cg.naviInquiry.explain', 'mapDescription'],
      ['cg.naviInquiry.remarks', 'remark'],
    ],
  },
  atFoot: [
    [
      'cg.navStatementPurchase.totalPrice',
      (bill) => (toNumber(bill.totalAmountLower) ? formatAmount(bill.totalAmountLower, currencyOf(bill)) : undefined),
    ],
  ],
})
