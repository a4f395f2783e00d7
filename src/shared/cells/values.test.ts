/*
 * Checks which name of a ship is shown in each language, and what appears without one.
 */
import { expect, test } from 'vitest'
import { setLanguage } from '@/lang'
import { raw, valueOf } from './values'

test.each([
  ['zh', { vesselName: '海鸿', vesselNameEn: 'Hai Hong' }, '海鸿'],
  ['en', { vesselName: '海鸿', vesselNameEn: 'Hai Hong' }, 'Hai Hong'],
  ['en', { vesselName: '海鸿' }, '海鸿'],
  ['en', {}, '--'],
] as const)('in %s, the ship of %j is shown as %s', async (code, record, name) => {
  await setLanguage(code)
  expect(valueOf(record, 'vesselName')).toBe(name)
})

test('raw() localizes the name of a ship, and is empty without one', async () => {
  await setLanguage('en')
  const shown = raw('vesselName')
  // The empty text survives because `valueOf` replaces a function's result with "--" only if it is
  // null, undefined or NaN.
  expect([valueOf({ vesselName: '海鸿', vesselNameEn: 'Hai Hong' }, shown), valueOf({}, shown)]).toEqual(['Hai Hong', ''])
})
