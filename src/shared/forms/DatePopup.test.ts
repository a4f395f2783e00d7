/*
 * Mounts the popup on a date, clicks an entry in one column, confirms, and compares the single
 * `pick` event with the expected text. A day that the chosen month lacks becomes its last day, and
 * a date outside 15 March 2020 to 20 May 2027 becomes the nearer limit.
 */
import { enableAutoUnmount, flushPromises, mount } from '@vue/test-utils'
import { DatePicker } from 'vant'
import { afterEach, expect, test } from 'vitest'
import DatePopup from './DatePopup.vue'

enableAutoUnmount(afterEach)

test.each([
  ['2026-12-31', ['month', '11'], '2026-11-30'],
  ['2026-03-31', ['month', '02'], '2026-02-28'],
  ['2024-02-29', ['year', '2023'], '2023-02-28'],
  // Outside the limits
  ['2025-12-31', ['year', '2027'], '2027-05-20'],
  ['2025-01-31', ['year', '2020'], '2020-03-15'],
  ['2025-12', ['year', '2027'], '2027-05'],
  // Within the limits
  ['2026-12-30', ['month', '11'], '2026-11-30'],
  ['2025-12-05', ['year', '2026'], '2026-12-05'],
])('%s with the column %j becomes %s', async (date, [column, value], picked) => {
  const popup = mount(DatePopup, {
    props: {
      shown: true,
      date,
      title: '',
      precision: date.length === 7 ? 'month' : 'day',
      min: new Date(2020, 2, 15),
      max: new Date(2027, 4, 20),
    },
  })
  const picker = popup.findComponent(DatePicker)
  // Year is column 0 and month column 1; the day column is not clicked, so its change is the
  // popup's own doing.
  const options = picker.findAll('.van-picker-column')[column === 'year' ? 0 : 1]!.findAll('li')
  await options.find((option) => option.text() === value)!.trigger('click')
  await picker.get('.van-picker__confirm').trigger('click')
  await flushPromises()
  expect(popup.emitted('pick')).toEqual([[picked]])
})
