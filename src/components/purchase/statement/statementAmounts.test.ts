/*
 * Runs a small bill through withTotals and checks the amounts that the formatters make of it, in
 * the bill's currency and in the company's own. The company requests are mocked, and the currency
 * names load only after a first use, so the amounts are called once before the checks.
 */
import { flushPromises } from '@vue/test-utils'
import { expect, test, vi } from 'vitest'
import type { Data } from '@/api/call'
import {
  groupTotal,
  groupTotalOrZero,
  goodsConverted,
  goodsOwed,
  subtotal,
  totalConverted,
  totalOwed,
  withTotals,
} from './statementAmounts'

vi.mock('@/api/shared', () => ({
  parameterCompanyParameterTenant: async ({ compId }: Data) => ({
    data: [{ parameterKey: '2', parameterValue: compId === 'C1' ? 'USD' : 'SGD' }],
  }),
  companyCompanyInfo: async ({ compId }: Data) => ({ data: { organizationMonetaryValue: compId === 'C1' ? 'CNY' : 'SGD' } }),
}))

/**
 * The first group adds up to 2 × 10.505 = 21.01 plus 3 × 1.2 = 3.60, so 24.61. The second has a
 * line without a price, and the third has no lines.
 */
const groups = [
  {
    partList: [
      { inStoreQuantity: 2, unitPrice: 10.505 },
      { inStoreQuantity: 3, unitPrice: '1.2' },
    ],
  },
  { partList: [{ inStoreQuantity: 1, unitPrice: '' }] },
  {},
]

const amounts = (statement: Data) =>
  [totalOwed, totalConverted, goodsOwed, goodsConverted].map((shown) => shown(statement))

test('the amount to pay for the received goods, with and without the freight, in the currencies of the bill’s company', async () => {
  const statement = withTotals({ currencyId: 2, transFee: 5, exchangeRate: 7, compId: 'C1', deviceList: groups })
  // The first use of the amounts starts to load the names of the currencies.
  amounts(statement)
  await flushPromises()
  // With the freight, 24.61 + 5 = 29.61, and 29.61 / 7 rounds to 4.23. Without it, 24.61 / 7
  // rounds to 3.52.
  expect(amounts(statement)).toEqual(['29.61USD', '4.23CNY', '24.61USD', '3.52CNY'])
  expect(statement.deviceList.map(groupTotal)).toEqual(['24.61USD', '0.00USD', undefined])
  expect(statement.deviceList.map(groupTotalOrZero)).toEqual(['24.61USD', '0.00USD', '0.00USD'])
  expect(statement.deviceList[0].partList.map(subtotal)).toEqual(['21.01USD', '3.60USD'])
  expect(subtotal(statement.deviceList[1].partList[0])).toBeUndefined()

  // Without an exchange rate, the sum with freight keeps a placeholder before the currency, while
  // the converted goods amount disappears.
  expect(amounts({ ...statement, exchangeRate: '' })).toEqual(['29.61USD', '--CNY', '24.61USD', undefined])
  // The remaining groups add up to 0, so even the freight of 5 isn't shown.
  expect(amounts(withTotals({ transFee: 5, exchangeRate: 7, deviceList: groups.slice(1) }))).toEqual(
    Array(4).fill(undefined),
  )
})
