import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { computed } from 'vue'
import { formatDate } from './dateFormat'
import { today, watchDate } from './today'

beforeEach(() => void vi.useFakeTimers({ toFake: ['Date'], now: new Date(2026, 11, 31, 23, 59) }))
afterEach(() => void vi.useRealTimers())

test.each([
  ['the user comes back to the page', () => document.dispatchEvent(new Event('visibilitychange'))],
  ['the window gets the focus', () => window.dispatchEvent(new Event('focus'))],
  ['the user taps on a page that stayed in sight', () => document.body.click()],
])('what was drawn with the date of yesterday is renewed when %s', (_, look) => {
  watchDate()
  look()
  const shown = computed(() => formatDate(today(), 'yyyy-MM-dd'))
  expect(shown.value).toBe('2026-12-31')
  vi.setSystemTime(new Date(2027, 0, 1, 0, 1))
  look()
  expect(shown.value).toBe('2027-01-01')
})
