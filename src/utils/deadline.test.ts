/*
 * Checks the text for the time left, with the clock stopped at 14:00 on 10 May 2024.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { setLanguage } from '@/lang'
import { remainingDaysText } from './deadline'

beforeEach(() => {
  setLanguage('zh')
  vi.useFakeTimers({ now: new Date('2024-05-10T14:00:00') })
})
afterEach(() => void vi.useRealTimers())

// Midnight on 12 May is 34 hours away, which rounds down to 1 day; 10:00 on 11 May is only 20
// hours away but is raised to 1.
test.each([
  ['2024-05-12 00:00:00', '1天'],
  ['2024-05-11 10:00:00', '1天'],
  ['2024-05-11 00:00:00', '今日截止'],
  ['2024-05-10 16:00:00', '今日截止'],
  ['2024-05-10 13:59:59', '已截止'],
  ['2024-05-11', '1天'],
  ['2024-05-10', '今日截止'],
  ['2024-05-09', '已截止'],
  [undefined, ''],
])('the time left until %s is "%s"', (deadline, left) => expect(remainingDaysText(deadline)).toBe(left))
