// @vitest-environment jsdom
import { flushPromises } from '@vue/test-utils'
import { expect, test } from 'vitest'
import { t, type MessageKey } from '@/lang'
import type { RouteName } from '@/router/table'
import { total } from '../../server/firm/money'
import type { Row } from '../../server/kit'
import { answerTo, draw, serve } from './sweep'

interface Bill {
  /** Where the sample bills are, and how the screen's address names one. */
  list: string
  id?: string
  /** What stands before the amount of a line, of a group of lines, and of them all. */
  line: MessageKey
  group?: MessageKey
  whole?: MessageKey
  /** The same of what the discount leaves. */
  left?: MessageKey
  /** The sample server's own figure for all. */
  figure?: string
}

const purchase = { figure: 'totalAmountLower', group: 'cg.sparePurchase.total' } as const
const order = { ...purchase, line: 'cg.naviQuotation.subtotal', whole: 'cw.cost.relationTotalMoney', left: 'cg.cgchartdetail.orCurrTotal' } as const
const statement = { ...purchase, id: 'billId', whole: 'cg.cgsmadetail.currencysettlement' } as const
const repair = { line: 'rp.money', whole: 'shipRepairManagement.total', figure: 'totalAmount' } as const

test.each<[screen: RouteName, bill: Bill]>([
  ['sparePurchaseDetail', { ...order, list: 'purSpPurchasInfo/query/selectPage' }],
  ['materialPurchaseDetail', { ...order, list: 'purMaPurchasInfo/query/selectPage' }],
  [
    'naviPurchaseDetail',
    {
      ...order,
      list: 'purMapPurchasInfo/query/selectPage',
      whole: undefined,
      left: 'cg.materialPurchase.purchaseAmountCurrency',
    },
  ],
  [
    'spareStatementDetail',
    { ...statement, list: 'purSpBillInfo/query/selectPage', line: 'cg.materialPurchase.subtotalIncludingTax' },
  ],
  ['materialStatementDetail', { ...statement, list: 'purMaBillInfo/query/selectPage', line: 'cg.sparePurchase.subtotalTax' }],
  [
    'naviStatementDetail',
    {
      ...statement,
      list: 'purMapBillInfo/query/selectPage',
      line: 'cg.naviQuotation.subtotal',
      whole: 'cg.navStatementPurchase.totalPrice',
    },
  ],
  ['planRepairStatementDetail', { ...repair, list: 'repairYardSettlementInfo/query/getPageByCondition' }],
  ['temporaryStatementDetail', { ...repair, list: 'repairVoyageSettlementInfo/query/getPageByCondition' }],
])('what stands on %s adds up, and comes to the figure of the sample server', { timeout: 60_000 }, async (name, bill) => {
  const { list, id = 'id', line, group, whole, left, figure = '' } = bill
  serve(answerTo)
  const { records } = answerTo({ path: list, query: { pageSize: '12' } }) as { records: Row[] }
  for (const record of records) {
    const screen = await draw({ name, query: { [id]: String(record.id) } })
    await screen.findAll('.van-tab')[1]!.trigger('click')
    await flushPromises()
    const amountsAt = (label: MessageKey, colon = '(?:：|: )') =>
      [...screen.text().matchAll(new RegExp(`${t(label)}${colon}([\\d,]+\\.\\d+)`, 'g'))].map(([, amount]) =>
        Number(amount!.replaceAll(',', '')),
      )
    const all = Number(record[figure])
    // Orders are the only ones whose freight is in the sum.
    const lines = id === 'id' && record.transFee ? total([all, -Number(record.transFee)]) : all
    expect({
      id: record.id,
      lines: total(amountsAt(line)),
      groups: group && total(amountsAt(group)),
      whole: whole && amountsAt(whole, '：?').at(-1),
      left: left && amountsAt(left, '：?').at(-1),
    }).toEqual({ id: record.id, lines, groups: group && lines, whole: whole && all, left: left && record.afterDiscountLower })
    screen.unmount()
  }
})
