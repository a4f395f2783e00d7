/*
 * Checks how the rows of a range table are reordered and numbered.
 */
import { expect, test } from 'vitest'
import { withNumberedLegs } from './rangeTable'

test.each([
  [undefined, []],
  [['T'], [['T', 0]]],
  [['A', 'B', 'T'], [['T', 0], ['A', 1], ['B', 2]]],
])('the last of the rows %j is the total and comes first, and the legs count from 1', (chartsNo, shown) => {
  // For `undefined` the optional chain leaves the list undefined, which must still give empty
  // `legs`.
  const { legs } = withNumberedLegs({ detailInfoList: chartsNo?.map((chartsNo) => ({ chartsNo })) })
  expect(legs.map((leg: { chartsNo: string; number: number }) => [leg.chartsNo, leg.number])).toEqual(shown)
})
