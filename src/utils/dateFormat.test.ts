/*
 * Checks date patterns, both through the function and through the method added to `Date`, and the
 * texts that depend on the language.
 */
import { expect, test, vi } from 'vitest'
import { setLanguage } from '@/lang'
import { formatDate, formatDays, installDateFormat, monthName } from './dateFormat'

/**
 * 5 March 2024 is a Tuesday in the first quarter, hence "2 1" for `w q` below.
 */
const date = new Date(2024, 2, 5, 9, 7, 3, 45)

test.each([
  ['yyyy-MM-dd hh:mm:ss', '2024-03-05 09:07:03'],
  ['M/d yy', '3/5 24'],
  ['yyyy年M月 w q', '2024年3月 2 1'],
  ['HH S S', 'HH 45 S'],
  ['dd dd', '05 dd'],
])('the pattern "%s" gives "%s"', (pattern, text) => {
  expect(formatDate(date, pattern)).toBe(text)
  installDateFormat()
  expect(date.format(pattern)).toBe(text)
})

test('soon after midnight, the date is that of the local time zone, not of UTC', () => {
  // This moment is 16:30 on 28 February in UTC, so the expected date needs a test time zone such
  // as UTC+8.
  vi.useFakeTimers({ now: new Date('2026-03-01T00:30+08:00') })
  expect(formatDate(new Date(), 'yyyy-MM-dd')).toBe('2026-03-01')
  vi.useRealTimers()
})

test('numbers of days and names of months are in the current language', () => {
  const shown = () => [formatDays(1), formatDays(5), monthName(1), monthName(12)]
  setLanguage('zh')
  expect(shown()).toEqual(['1天', '5天', '1', '12'])
  setLanguage('en')
  expect(shown()).toEqual(['1 day', '5 days', 'January', 'December'])
})
