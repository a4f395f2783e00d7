/*
 * Checks the text of a bill's amounts, and that its state follows the approval and the chosen
 * language.
 */
import { afterEach, expect, test } from 'vitest'
import { setLanguage } from '@/lang'
import { valueOf } from '@/shared/cells/values'
import { amount, originalCurrency, plainAmount } from './amounts'
import { stateOf } from './bills'

// The state test ends in English, and its next case expects Chinese first, so the language goes
// back after each test.
afterEach(() => setLanguage('zh'))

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

const status = { status: '草稿', statusEn: 'Draft' }
// In the last case the approval has no English name: "--" appears, not the bill's own "Draft".
test.each([
  [status, '草稿', 'Draft'],
  [{ ...status, approveStatus: '审核中', approveStatusEn: 'Under review' }, '审核中', 'Under review'],
  [{ ...status, approveStatus: '审核中' }, '审核中', '--'],
])('the state of %j is that of its approval if there is one', async (bill, chinese, english) => {
  expect(valueOf(bill, stateOf)).toBe(chinese)
  await setLanguage('en')
  expect(valueOf(bill, stateOf)).toBe(english)
})
