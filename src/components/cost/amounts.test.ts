import { expect, test } from 'vitest'
import { valueOf } from '@/shared/cells/values'
import { amount, originalCurrency, plainAmount } from './amounts'

test.each([
  [1234567.891, '1,234,567.89USD', '1234567.89'],
  [-5, '-5.00USD', '-5.00'],
  [0, '--', '--'],
  [undefined, '--', '--'],
])('an amount of %s reads %s, or %s in a column of its own', (total, withCurrency, plain) => {
  const bill = { total, originalCurrencyValue: 'USD' }
  expect(valueOf(bill, amount('total', originalCurrency))).toBe(withCurrency)
  expect(valueOf(bill, plainAmount('total'))).toBe(plain)
})
