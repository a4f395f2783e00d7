import { purMapBillInfoSelectDetail, purMapBillInfoSelectPage } from '@/api/purchase'
import { chartStatement } from '@/shared/approval/ways'
import { amount, fullPrice, price } from '../amounts'
import { materialBillHistory } from '../histories'
import { statement, statementList } from './statement'
import { currency } from './statementAmounts'

export const naviStatementList = statementList({
  title: 'cg.navStatementPurchase.naviStatementTitle',
  page: purMapBillInfoSelectPage,
  all: '3',
  total: ({ totalAmountLower }) => totalAmountLower,
  status: 'statusName',
  detail: 'naviStatementDetail',
})

export const naviStatementDetail = statement({
  title: 'cg.navStatementPurchase.naviStatementDetailTitle',
  record: purMapBillInfoSelectDetail,
  histories: materialBillHistory('bill'),
  way: chartStatement,
  shipLabel: 'cg.navStatementPurchase.ship',
  heading: {
    title: ['cg.materialPurchase.systematicName', 'mcTypeName'],
    status: ['cg.sparePurchase.total', (group) => amount(group.total, currency(group))],
  },
  line: {
    title: 'mcName',
    colon: ': ',
    lines: [
      [
        ['cg.naviInquiry.imgNum', 'mcNumber'],
        ['cg.naviInquiry.unit', 'measurementUnit'],
      ],
      [
        ['cg.navStatementPurchase.supplyNum', 'inStoreQuantity'],
        ['cg.naviInquiry.shipVersion', 'publishVersion'],
      ],
      [
        ['cg.navStatementPurchase.purchaseNum', 'applQuantity'],
        ['cg.naviInquiry.applyVersion', 'applVersion'],
      ],
      [
        ['cg.navStatementPurchase.settlementPrice', ({ unitPrice }) => fullPrice(unitPrice)],
        ['cg.navStatementPurchase.unitPrice', price('bargainPrice')],
      ],
      [
        'cg.naviQuotation.subtotal',
        ({ inStoreQuantity, subtotal }) => (inStoreQuantity ? amount(subtotal) : undefined),
      ],
      ['cg.naviInquiry.explain', 'mapDescription'],
      ['cg.naviInquiry.remarks', 'remark'],
    ],
  },
  atFoot: [
    [
      'cg.navStatementPurchase.totalPrice',
      (bill) => (Number(bill.totalAmountLower) ? amount(bill.totalAmountLower, currency(bill)) : undefined),
    ],
  ],
})
