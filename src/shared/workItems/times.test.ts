/*
 * Checks the short and the full form of server times, including unreadable ones.
 */
import { expect, test } from 'vitest'
import { fullTime, shortTime } from './times'

test.each([
  ['2026-03-08 07:05:09', '07:05', '2026-03-08 07:05'],
  ['2026-02-08 07:05:09', '02-08 07:05', '2026-02-08 07:05'],
  ['2025-3-8 7:05', '2025-03-08 07:05', '2025-03-08 07:05'],
  ['2026-03-07', '03-07 00:00', '2026-03-07 00:00'],
  [new Date(2026, 1, 8, 7, 5).getTime(), '02-08 07:05', '2026-02-08 07:05'],
  ['', '', ''],
  ['soon', '', ''],
])('%s on 8 March 2026', (text, short, full) => {
  // Now is 23:00 on 8 March, as months count from 0, so 07:05 that day needs no date.
  expect([shortTime(text, new Date(2026, 2, 8, 23)), fullTime(text)]).toEqual([short, full])
})
