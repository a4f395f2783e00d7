/*
 * Checks the subtotals of quoted lines and the discounted total through their formatted text,
 * including missing prices, discounts and lines.
 */
import { expect, test } from 'vitest'
import { formatAmount } from '../amounts'
import { discounted, withQuotedSubtotals } from './quotationAmounts'

// 0.5 × 3 × 95% = 1.425 shows as 1.43. Rounding 7.365 to 7.37 first would give 294.80 instead of
// 294.60.
test.each([
  ['half a cent is rounded up', { unitPrice: 0.5, applQuantity: 3 }, 95, '1.43'],
  ['a price may have three decimals', { unitPrice: '7.365', applQuantity: 40 }, 100, '294.60'],
  ['no discount leaves everything to pay', { unitPrice: 12, applQuantity: 2 }, '', '24.00'],
  ['a line without a price costs nothing', { applQuantity: 2 }, 95, '0.00'],
])('the subtotal of a quoted line: %s', (_, line, discount, subtotal) => {
  const [group] = withQuotedSubtotals()({ discount, deviceList: [{ partList: [line] }] }).deviceList
  expect(formatAmount(group.partList[0].subtotal)).toBe(subtotal)
})

test('a quotation without lines, and its total after the discount', () => {
  // A missing device list becomes an empty one, and the total stays untouched.
  expect(withQuotedSubtotals()({ totalAmountLower: 5 })).toEqual({ totalAmountLower: 5, deviceList: [] })
  // 1.1 × 95% = 1.045 shows as 1.05.
  expect(
    [{ totalAmountLower: 1.1, discount: 95 }, { totalAmountLower: 1.1 }].map((bill) => formatAmount(discounted(bill))),
  ).toEqual(['1.05', '1.10'])
})
