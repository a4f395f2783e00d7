/*
 * Checks dates and amounts under a fake clock, so that the results don't depend on the day of the
 * run.
 */
import { afterEach, expect, test, vi } from 'vitest'
import { setLanguage } from '@/lang'
import { doHandleYear, getQuarter, moneyFormatFour, remainingDaysTextPlusOne } from './formats'

afterEach(() => {
  vi.useRealTimers()
  setLanguage('zh')
})

test('the year and the quarter are the current ones', () => {
  // Months count from 0, so this is 31 December, in the fourth quarter.
  vi.useFakeTimers({ now: new Date(2024, 11, 31) })
  expect([getQuarter(), doHandleYear()]).toEqual(['4', '2024年'])
  setLanguage('en')
  expect(doHandleYear()).toBe('2024')
})

test.each([
  [1.0012, '1.0012'],
  [0.00005, '0.0001'],
  [12345.6, '12,345.6000'],
])('with four decimals, %d is written %s', (amount, text) => expect(moneyFormatFour(amount)).toBe(text))

test.each([
  ['2024-05-12 00:00:00', '2天'],
  ['2024-05-10 14:00:00', '今日截止'],
  ['2024-05-09', '已截止'],
  [undefined, ''],
])('including today, the time left until %s is "%s"', (deadline, left) => {
  // At noon on 10 May, one day is left until the 12th begins; counting today makes it two.
  vi.useFakeTimers({ now: new Date('2024-05-10T12:00:00') })
  expect(remainingDaysTextPlusOne(deadline)).toBe(left)
})
