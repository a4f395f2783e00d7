// @vitest-environment jsdom
import { flushPromises } from '@vue/test-utils'
import { expect, test } from 'vitest'
import { t, type MessageKey } from '@/lang'
import type { RouteName } from '@/router/table'
import { total } from '../../server/firm/money'
import type { Row } from '../../server/kit'
import { mountScreen, responseTo, serve } from './sweep'

interface Bill {
  /** The call for the list of bills, and the name of the bill's id in the address of its screen. */
  list: string
  id?: string
  /** The labels of the amounts of a line, of a group of lines, and of the whole bill. */
  line: MessageKey
  group?: MessageKey
  whole?: MessageKey
  /** The label of the whole amount after the discount. */
  discounted?: MessageKey
  /** The field of the bill with its whole amount. */
  totalField?: string
}

const purchase = { totalField: 'totalAmountLower', group: 'cg.sparePurchase.total' } as const
const order = {
  ...purchase,
  line: 'cg.naviQuotation.subtotal',
  whole: 'cw.cost.relationTotalMoney',
  discounted: 'cg.cgchartdetail.orCurrTotal',
} as const
const statement = { ...purchase, id: 'billId', whole: 'cg.cgsmadetail.currencysettlement' } as const
const repair = { line: 'rp.money', whole: 'shipRepairManagement.total', totalField: 'totalAmount' } as const

test.each<[screen: RouteName, bill: Bill]>([
  ['sparePurchaseDetail', { ...order, list: 'purSpPurchasInfo/query/selectPage' }],
  ['materialPurchaseDetail', { ...order, list: 'purMaPurchasInfo/query/selectPage' }],
  [
    'naviPurchaseDetail',
    {
      ...order,
      list: 'purMapPurchasInfo/query/selectPage',
      whole: undefined,
      discounted: 'cg.materialPurchase.purchaseAmountCurrency',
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
])('the amounts on %s add up to the total of the sample bill', async (name, bill) => {
  const { list, id = 'id', line, group, whole, discounted, totalField = '' } = bill
  serve(responseTo)
  const { records } = responseTo({ path: list, query: { pageSize: '12' } }) as { records: Row[] }
  for (const record of records) {
    const screen = await mountScreen({ name, query: { [id]: String(record.id) } })
    await screen.findAll('.van-tab')[1]!.trigger('click')
    await flushPromises()
    const amountsAt = (label: MessageKey, colon = '(?:：|: )') =>
      [...screen.text().matchAll(new RegExp(`${t(label)}${colon}([\\d,]+\\.\\d+)`, 'g'))].map(([, amount]) =>
        Number(amount!.replaceAll(',', '')),
      )
    const billTotal = Number(record[totalField])
    // Only the total of an order includes its freight, which is in none of the lines.
    const lines = id === 'id' && record.transFee ? total([billTotal, -Number(record.transFee)]) : billTotal
    expect({
      id: record.id,
      lines: total(amountsAt(line)),
      groups: group && total(amountsAt(group)),
      whole: whole && amountsAt(whole, '：?').at(-1),
      discounted: discounted && amountsAt(discounted, '：?').at(-1),
    }).toEqual({
      id: record.id,
      lines,
      groups: group && lines,
      whole: whole && billTotal,
      discounted: discounted && record.afterDiscountLower,
    })
    screen.unmount()
  }
})
