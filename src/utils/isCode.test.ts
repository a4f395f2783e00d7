/*
 * Checks that a numeric code matches without its leading zero, while a text must match exactly.
 */
import { expect, test } from 'vitest'
import { isCode } from './isCode'

test.each([
  ['06', true],
  [6, true],
  ['6', false],
  [null, false],
  ['', false],
])('%j is the code "06": %s', (value, is) => {
  expect(isCode(value, '05', '06')).toBe(is)
  expect(isCode(value, '05', '0')).toBe(false)
})
