/*
 * Checks how the totals of an order come from its lines, freight and discount, and how the
 * discounted total is then converted to the company's currency. Most cases build an order with
 * withAmounts and compare formatted text, so they cover calculation, rounding and display
 * together. The conversions that need the server share the state of fakeServer: its response is
 * set first, a first call of inCompanyCurrency starts the request, and the result is read after
 * the promises are flushed.
 */
import { flushPromises } from '@vue/test-utils'
import { expect, test } from 'vitest'
import { fakeServer } from '@/api/fakeServer'
import { formatAmount, price } from '../amounts'
import { inCompanyCurrency, withAmounts } from './orderAmounts'

/**
 * The goods come to 3 × 12.5 + 2 × 4 = 45.5. The third line has no price and adds nothing, unlike
 * a price that is text.
 */
const lines = [
  { verifyQuantity: 3, decidePrice: '12.5' },
  { verifyQuantity: 2, decidePrice: 4 },
  { verifyQuantity: 5 },
]

test('an order has no total if the price of a line is no number', () => {
  const partList = [...lines, { verifyQuantity: 1, decidePrice: 'on request' }]
  const order = withAmounts({ exchangeRate: 7, deviceList: [{ partList }] })
  const { deviceList, totalAmountLower, afterDiscountLower } = order
  const amounts = [deviceList[0].total, totalAmountLower, afterDiscountLower].map((value) => formatAmount(value, 'CNY'))
  expect([...amounts, inCompanyCurrency(order)]).toEqual(['--', '--', '--', '--'])
})

// A discount of 90 leaves 90% to pay: 45.5 × 0.9 + 20 = 60.95, or 65.5 × 0.9 = 58.95 with the
// freight included. The flag '0' must count as not set although it is a truthy string, and a
// discount of 0 counts as 100.
test.each([
  ['a discount on the goods alone', { discount: 90, transFee: 20, discountFlag: '0' }, ['65.50', '60.95']],
  ['a discount on the freight too', { discount: 90, transFee: 20, discountFlag: 1 }, ['65.50', '58.95']],
  ['neither discount nor freight', { discount: 0, transFee: '' }, ['45.50', '45.50']],
])('the amounts of an order with %s', (_, terms, amounts) => {
  const order = withAmounts({ ...terms, deviceList: [{ partList: lines }, {}] })
  expect([order.totalAmountLower, order.afterDiscountLower].map((value) => formatAmount(value))).toEqual(amounts)
  // A group without a part list keeps an undefined total, which the sum over the groups has to
  // tolerate.
  expect(order.deviceList.map(({ total }: { total: number }) => total)).toEqual([45.5, undefined])
})

test('the rounded total is converted to the currency of the order’s company', async () => {
  // 3 × 0.475 = 1.425 becomes 1.43 before the division by 0.01. Without that rounding the result
  // would be 142.50.
  const order = withAmounts({ compId: 'C2', exchangeRate: 0.01, deviceList: [{ partList: [{ verifyQuantity: 3, decidePrice: 0.475 }] }] })
  fakeServer.response = { data: { organizationMonetaryValue: 'SGD' } }
  // The first use of the amount starts to load the company.
  inCompanyCurrency(order)
  await flushPromises()
  expect([formatAmount(order.afterDiscountLower), inCompanyCurrency(order)]).toEqual(['1.43', '143.00SGD'])
  expect(fakeServer.request).toBe('GET /pb/company/query/companyInfo?compId=C2')
})

test('the server’s own total can have separators', () => {
  expect(inCompanyCurrency({ exchangeRate: '0.5', afterDiscountLower: '1,200.00' })).toBe('2400.00')
})

// '0.0000' and 'undefined' are truthy strings, so the rate has to be tested as a number. The
// fallback asks for the month 2026-05 and gets 8: 100 / 8 = 12.50.
test.each(['', '0', '0.0000', 'undefined'])('an order with the exchange rate "%s" uses the rate of its month', async (exchangeRate) => {
  const order = { exchangeRate, currencyId: 2, createDate: '2026-05-03', afterDiscountLower: 100 }
  fakeServer.response = { data: 8 }
  inCompanyCurrency(order)
  await flushPromises()
  expect(inCompanyCurrency(order)).toBe('12.50')
})

test('an amount without a currency has no suffix', () => {
  expect([formatAmount(5, 'USD'), formatAmount(5, null)]).toEqual(['5.00USD', '5.00'])
})

// Rounded to 0.13, the price would suggest 130.00 for 1000 pieces instead of 125.00.
test('a price keeps its third decimal, so that the total can be checked', () => {
  const line = { verifyQuantity: 1000, decidePrice: 0.125 }
  expect(price('decidePrice')(line)).toBe('0.125')
  expect(formatAmount(withAmounts({ deviceList: [{ partList: [line] }] }).totalAmountLower)).toBe('125.00')
  expect([12.5, 4, undefined].map((decidePrice) => price('decidePrice')({ decidePrice }))).toEqual([
    '12.50',
    '4.00',
    undefined,
  ])
})
