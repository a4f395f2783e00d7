/*
 * Filters lists of set and unset flags, so a failure shows the flags judged wrongly.
 */
import { expect, test } from 'vitest'
import { isSet } from './isSet'

test('a flag can be a truth value, a number or a text', () => {
  expect([true, 1, '1', 'true', 'Y'].filter((flag) => !isSet(flag))).toEqual([])
  expect([undefined, null, '', 0, '0', false, 'false'].filter(isSet)).toEqual([])
})
