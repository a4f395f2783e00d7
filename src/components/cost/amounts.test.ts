/*
 * Checks how a bill's total becomes text, with separators and currency or without either.
 */
import { expect, test } from 'vitest'
import { valueOf } from '@/shared/cells/values'
import { formattedAmount, originalCurrency, ungroupedAmount } from './amounts'

// Both 0 and undefined give "--", while -5 keeps its sign and gains two decimals.
test.each([
  [1234567.891, '1,234,567.89USD', '1234567.89'],
  [-5, '-5.00USD', '-5.00'],
  [0, '--', '--'],
  [undefined, '--', '--'],
])('an amount of %s is shown as %s, and as %s without separators and currency', (total, withCurrency, ungrouped) => {
  const bill = { total, originalCurrencyValue: 'USD' }
  expect(valueOf(bill, formattedAmount('total', originalCurrency))).toBe(withCurrency)
  expect(valueOf(bill, ungroupedAmount('total'))).toBe(ungrouped)
})
