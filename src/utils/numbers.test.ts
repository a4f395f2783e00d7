/*
 * Checks formatting and exact decimal arithmetic, above all at halves that binary fractions can't
 * hold, such as 1.005.
 */
import { expect, test } from 'vitest'
import { moneyFormat, product, roundTo, sum } from './numbers'

test.each([
  [1234.5, '1,234.50'],
  ['-1,000', '-1,000.00'],
  ['$1,234,567.565', '1,234,567.57'],
  [1.005, '1.01'],
  [5000.025, '5,000.03'],
  [-5000.025, '-5,000.03'],
  [999.995, '1,000.00'],
  [-0.001, '-0.00'],
  ['', '0.00'],
  ['abc', '0.00'],
  [undefined, '0.00'],
])('the amount %j is formatted as %s', (amount, text) => expect(moneyFormat(amount)).toBe(text))

// Unlike `moneyFormat`, `roundTo` drops the minus sign of an amount that rounds to 0.
test.each([
  [1.005, 2, '1.01'],
  [-2.5, 0, '-3'],
  [-0.004, 2, '0.00'],
  [0.0000005, 6, '0.000001'],
  ['1,200.005', 2, '1200.01'],
  ['abc', 1, '--'],
  [sum([12_000, 'abc']), 2, '--'],
])('%j rounded to %d decimals is %s', (amount, decimals, text) => expect(roundTo(amount, decimals)).toBe(text))

test('sums and products have no rounding errors', () => {
  expect(sum([0.1, '0.2', undefined, null, '', '1,000.05', 1e-7])).toBe(1000.3500001)
  expect(sum([-2.5, 2.5])).toBe(0)
  expect(sum([1, 'n/a'])).toBeNaN()
  // In integers this is 3 × 50 × 95 = 14250 with 4 decimals, so exactly 1.425, and the half rounds
  // away from zero.
  expect(roundTo(product(3, '0.50', 0.95), 2)).toBe('1.43')
  expect(roundTo(product(-3, 0.5, 0.95), 2)).toBe('-1.43')
  expect(product(1e21, 2)).toBe(2e21)
  expect(product('.5', '+4')).toBe(2)
  expect(product(2, 'x')).toBeNaN()
})
