/*
 * Opens the date picker of a range filter under a fixed date and compares the first and last year
 * on offer, once with the default limits and once with limits from the filter's `reach`.
 */
import { enableAutoUnmount, mount } from '@vue/test-utils'
import { afterEach, expect, test, vi } from 'vitest'
import { dateRange, type Filter } from './filters'

// The picker is looked up in the whole document, so one left from the previous row could be found
// instead.
enableAutoUnmount(afterEach)
afterEach(() => vi.useRealTimers())

test.each<[dates: string, filter: Filter, years: string[]]>([
  ['records', dateRange('from', 'to'), ['2020', '2031']],
  [
    'birthdays',
    dateRange('from', 'to', undefined, { reach: () => ({ min: new Date(1940, 0, 1), max: new Date() }) }),
    ['1940', '2030'],
  ],
])('the first and the last year of the dates of %s', async (_, { control, props }, years) => {
  // Months count from 0, so this is 1 May 2030. Only `Date` is faked, and timers keep running. The
  // table is built earlier, but `reach` is a function, so its `new Date()` gives 2030 too.
  vi.useFakeTimers({ toFake: ['Date'], now: new Date(2030, 4, 1) })
  const range = mount(control!, { props: { ...props, query: {} } })
  await range.find('.date-field').trigger('click')
  const offered = document.querySelector('.van-picker-column')!.querySelectorAll('.van-picker-column__item')
  expect([offered[0]!.textContent, [...offered].at(-1)!.textContent]).toEqual(years)
})
