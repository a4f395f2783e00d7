import { expect, test } from 'vitest'
import { moneyFormat, moneyFormatFour, roundTo } from './numbers'

test.each([
  [1234.5, '1,234.50'],
  ['-1,000', '-1,000.00'],
  ['$1,234,567.565', '1,234,567.57'],
  [1.005, '1.01'],
  [999.995, '1,000.00'],
  [-0.001, '-0.00'],
  ['', '0.00'],
  ['abc', '0.00'],
  [undefined, '0.00'],
])('the amount %j is written %s', (amount, text) => expect(moneyFormat(amount)).toBe(text))

test.each([
  [1.0012, '1.0012'],
  [0.00005, '0.0001'],
  [12345.6, '12,345.6000'],
])('with four decimals, %d is written %s', (amount, text) => expect(moneyFormatFour(amount)).toBe(text))

test.each([
  [1.005, 2, '1.01'],
  [-2.5, 0, '-3'],
  [-0.004, 2, '0.00'],
  [0.0000005, 6, '0.000001'],
  ['abc', 1, '0.0'],
])('%j rounded to %d decimals is %s', (amount, decimals, text) => expect(roundTo(amount, decimals)).toBe(text))
