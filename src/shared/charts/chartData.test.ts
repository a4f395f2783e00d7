/*
 * Follows chart data from raw values to percentages, legend texts and hidden entries, without
 * drawing a chart.
 */
import { expect, test } from 'vitest'
import { sharesOf, normalizeData } from './chartData'
import { legendOf, withoutHidden } from './legend'

// 1 of 3 is 33.333…%, rounded to 33.33. A gap counts as 0, so 3 of 8 is 37.5, and a sum of 0 gives
// zeros instead of NaN.
test.each([
  [[1, 2], [33.33, 66.67]],
  [[1, 7], [12.5, 87.5]],
  [[3, undefined, 5], [37.5, 0, 62.5]],
  [[0, 0], [0, 0]],
  [[], []],
])('the percentages of %j are %j', (values, shares) => {
  expect(sharesOf(values)).toEqual(shares)
})

// Four values for five names leave the last one undefined, like the empty text before it, whereas
// 0 stays a value.
test('trims names, parses amounts in texts, and fills up short series', () => {
  const { names, series } = normalizeData({
    names: [' 合同期满 ', null, '公休', '换船', '伤病'],
    series: [{ values: ['12', 0, '5,000.50', ''] }],
  })
  expect(names).toEqual(['合同期满', '--', '公休', '换船', '伤病'])
  expect(series[0]!.values).toEqual([12, 0, 5000.5, undefined, undefined])
})

test('the legend lists slices or several series, and hidden entries have no values', () => {
  const single = normalizeData({ names: ['A', 'B'], series: [{ values: [1, 2] }] })
  const budget = { name: 'Budget', values: [1, 2] }
  const several = normalizeData({ names: ['A', 'B'], series: [budget, { name: 'Spent', values: [3, 4] }] })
  const texts = (...[kind, data]: [Parameters<typeof legendOf>[0], typeof single]) =>
    legendOf(kind, data, String).map(({ text }) => text)
  expect(texts('pie', single)).toEqual(['A: 1(33.33%)', 'B: 2(66.67%)'])
  expect([texts('bar', single), texts('bar', several)]).toEqual([[], ['Budget', 'Spent']])

  // The hidden index 1 means the second slice of a ring, but the second series of a line chart.
  const values = (kind: 'ring' | 'line') => withoutHidden([1], kind, several).series.map((series) => series.values)
  expect(values('ring')[0]).toEqual([1, undefined])
  expect(values('line')).toEqual([[1, 2], [undefined, undefined]])
})
