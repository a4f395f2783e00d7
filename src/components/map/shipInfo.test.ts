/*
 * Checks the texts made from a ship's AIS values, including codes given as text, unknown codes and
 * the values that stand for "not available".
 */
import { afterEach, expect, it } from 'vitest'
import { setLanguage, type Language } from '@/lang'
import { lastReportText, navigationalStatusText, shipTypeText, speedText } from './shipInfo'

// The language is shared by the whole module, so a test that sets English would otherwise change
// the ones after it.
afterEach(() => setLanguage('zh'))

it.each<[string | number | undefined, Language, string]>([
  [70, 'zh', '货船，全部'],
  ['70', 'en', 'Cargo, all ships of this type'],
  [29, 'en', 'Wing in ground (WIG), Reserved for future use'],
  [49, 'en', 'High speed craft (HSC), No additional information'],
  [110200, 'en', 'Bulk Carrier'],
  [12, 'zh', '备用'],
  [123, 'zh', '--'],
  [undefined, 'en', '--'],
])('ship type %s in %s is "%s"', (shiptype, language, text) => {
  setLanguage(language)
  expect(shipTypeText({ shiptype })).toBe(text)
})

it('the navigational status is Chinese in both languages', () => {
  setLanguage('en')
  expect(navigationalStatusText({ navistat: 1 })).toBe('锚泊')
  expect(navigationalStatusText({ navistat: 16 })).toBe('--')
})

it('the time of the last report is in seconds, or in milliseconds if it has thirteen digits', () => {
  // The time is shown in the local time zone, so the day and hour may vary. Minutes and seconds
  // are the same in zones that differ from UTC by whole hours.
  expect(lastReportText({ lasttime: 1_700_000_000 })).toMatch(/^2023-11-1\d \d\d:13:20$/)
  expect(lastReportText({ lasttime: '1700000000000' })).toBe(lastReportText({ lasttime: 1_700_000_000 }))
  for (const lasttime of [undefined, 0, 'yesterday']) expect(lastReportText({ lasttime })).toBe('--')
})

it.each([[0, '0节'], ['12.5', '12.5节'], [102.3, '--'], ['102.3', '--']])('the speed %s is "%s"', (sog, text) => {
  expect(speedText({ sog })).toBe(text)
})
