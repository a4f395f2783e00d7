/*
 * Moves a fake clock past midnight and checks that a computed date follows after each kind of
 * event that `watchDate` listens to.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { computed } from 'vue'
import { formatDate } from './dateFormat'
import { today, watchDate } from './today'

beforeEach(() => void vi.useFakeTimers({ toFake: ['Date'], now: new Date(2026, 11, 31, 23, 59) }))
afterEach(() => void vi.useRealTimers())

test.each([
  ['the user comes back to the page', () => document.dispatchEvent(new Event('visibilitychange'))],
  ['the window gets the focus', () => window.dispatchEvent(new Event('focus'))],
  ['the user taps on a page that stayed visible', () => document.body.click()],
])('values computed from the date update after midnight when %s', (_, trigger) => {
  watchDate()
  // The module still holds a date from its import or the case before. This event stores 31
  // December, so the second one has to bring the change.
  trigger()
  const shown = computed(() => formatDate(today(), 'yyyy-MM-dd'))
  expect(shown.value).toBe('2026-12-31')
  vi.setSystemTime(new Date(2027, 0, 1, 0, 1))
  trigger()
  expect(shown.value).toBe('2027-01-01')
})
