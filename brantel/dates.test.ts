/*
 * Checks the pattern formatting and date arithmetic, mostly through the methods on
 * `Date.prototype`, which must be installed before the tests run.
 */
import { beforeAll, describe, expect, it } from 'vitest'
import { formatTime, installDates } from './dates'

beforeAll(installDates)

describe('Format', () => {
  const tuesday = new Date(2024, 2, 5, 7, 8, 9)

  // In `MM/MM` only the first pair is padded; each remaining M becomes 3, which gives `03/33`.
  it.each([
    ['yyyy-MM-dd hh:mm:ss', '2024-03-05 07:08:09'],
    ['yyyyMMddhhmmss', '20240305070809'],
    ['yyyy-MM-dd 23:59', '2024-03-05 23:59'],
    ['yy/M/d h:m:s', '24/3/5 7:8:9'],
    ['YYYY.DD', '2024.05'],
    ['星期w', '星期二'],
    ['MM/MM', '03/33'],
    ['dd days', '05 5ay9'],
  ])('%s', (pattern, text) => expect(tuesday.Format(pattern)).toBe(text))

  it('writes the year 2005 as 05, and hours in the 24-hour clock', () => {
    expect(new Date(2005, 0, 1, 19).Format('yy hh')).toBe('05 19')
  })
})

it('formatTime uses a default pattern', () => {
  expect(formatTime(0)).toBe(new Date(0).Format('yyyy/MM/dd hh:mm:ss'))
  // An empty pattern is kept, because a default applies only to `undefined`.
  expect(formatTime(0, '')).toBe('')
})

// A month after 31 January 2024 would be 31 February, which rolls over to 2 March.
describe('DateAdd', () => {
  it.each([
    [new Date(2024, 0, 1, 10, 0, 0, 750), 'd', 1, new Date(2024, 0, 2, 10)],
    [new Date(2024, 0, 31, 10), 'm', 1, new Date(2024, 2, 2, 10)],
    [new Date(2024, 1, 29), 'y', -1, new Date(2023, 2, 1)],
    [new Date(2024, 0, 1), 'q', 2, new Date(2024, 6, 1)],
    [new Date(2024, 0, 1), 'x', 1, undefined],
  ])('%s %s %i', (date, unit, count, later) => expect(date.DateAdd(unit, count)).toEqual(later))
})
