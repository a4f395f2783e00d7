/*
 * Checks that postponement outranks cancellation, and that an order with neither flag set counts
 * as completed.
 */
import { expect, test } from 'vitest'
import { outcome } from './outcome'

test.each([
  [{ delayFlag: '1', cancelFlag: '1' }, '已延期'],
  [{ delayFlag: '0', cancelFlag: '1' }, '已取消'],
  [{ delayFlag: '0', cancelFlag: '0' }, '已完成'],
  [{}, '已完成'],
])('a work order with %j is shown as %s', (flags, text) => {
  expect(outcome(flags)).toBe(text)
})
