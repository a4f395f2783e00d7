import { purMapBillInfoSelectDetail, purMapBillInfoSelectPage } from '@/api/purchase'
import { chartStatement } from '@/shared/approval/ways'
import { amount, fullPrice, price } from '../amounts'
import { charts } from '../chains'
import { statement, statementList } from './statement'
import { currency } from './statementAmounts'

export const naviStatementList = statementList(charts, {
  title: 'cg.navStatementPurchase.naviStatementTitle',
  page: purMapBillInfoSelectPage,
  all: '3',
  total: ({ totalAmountLower }) => totalAmountLower,
  status: 'statusName',
})

export const naviStatementDetail = statement(charts, {
  title: 'cg.navStatementPurchase.naviStatementDetailTitle',
  record: purMapBillInfoSelectDetail,
  way: chartStatement,
  line: {
    title: 'mcName',
    colon: ': ',
    lines: [
      [
        ['word.chartNo', 'mcNumber'],
        ['word.unit', 'measurementUnit'],
      ],
      [
        ['cg.navStatementPurchase.supplyNum', 'inStoreQuantity'],
        ['word.editionOnBoard', 'publishVersion'],
      ],
      [
        ['word.quantityOrdered', 'applQuantity'],
        ['word.editionRequested', 'applVersion'],
      ],
      [
        ['cg.cgsparedetail.settlementPrice', ({ unitPrice }) => fullPrice(unitPrice)],
        ['cg.materialPurchase.noTaxPricing', price('bargainPrice')],
      ],
      ['word.subtotal', ({ inStoreQuantity, subtotal }) => (inStoreQuantity ? amount(subtotal) : undefined)],
      ['word.description', 'mapDescription'],
      ['word.remarks', 'remark'],
    ],
  },
  atFoot: [
    [
      'cg.navStatementPurchase.totalPrice',
      (bill) => (Number(bill.totalAmountLower) ? amount(bill.totalAmountLower, currency(bill)) : undefined),
    ],
  ],
})
