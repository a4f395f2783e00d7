/*
 * Checks how a number and its unit are joined: a missing unit is left out, a missing number gives
 * undefined, and 0 disappears only with `inUnitsUnlessZero`.
 */
import { expect, test } from 'vitest'
import { inUnits, inUnitsUnlessZero } from './values'

test.each([
  [{ hours: 6, periodUnit: '月' }, '6月', '6 月'],
  [{ hours: 6 }, '6', '6'],
  [{ hours: '12,345.5' }, '12,345.5', '12,345.5'],
  [{ hours: 0, periodUnit: '月' }, '0月', undefined],
  [{ hours: null, periodUnit: '月' }, undefined, undefined],
  [{ periodUnit: '月' }, undefined, undefined],
])('%j is shown with its unit as %s, and as %s if 0 counts as missing', (record, text, unlessZero) => {
  expect(inUnits('hours')(record)).toBe(text)
  expect(inUnitsUnlessZero('hours', 'periodUnit', ' ')(record)).toBe(unlessZero)
})
