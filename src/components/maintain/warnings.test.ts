/*
 * Checks from which day a timer is due. The day of the reading counts as the first, so 7 days from
 * 1 March end on 7 March.
 */
import { expect, test } from 'vitest'
import { isDue } from './warnings'

test.each([
  ['2026-03-01', 7, '2026-03-06', false],
  ['2026-03-01', 7, '2026-03-07', true],
  ['2026-03-01 23:50:00', '7', '2026-03-07', true],
  ['2026-03-01', 1, '2026-03-01', true],
  ['2026-03-01', undefined, '2026-02-27', false],
  ['2026-03-01', '', '2026-02-28', true],
  [undefined, 0, '2026-03-07', false],
  ['unknown', 0, '2026-03-07', false],
])('a timer read on %s with a cycle of %s days is due on %s: %s', (clockRecordDate, warnTime, today, due) => {
  expect(isDue({ clockRecordDate, warnTime }, today)).toBe(due)
})
