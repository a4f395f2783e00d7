/*
 * Checks the totals that `withSums` puts above the rows, and the two functions that move an
 * existing row of totals to the top. The cases hold bare figures, which each test first turns into
 * rows with named fields. A total that can't be calculated is expected as "--".
 */
import { expect, test } from 'vitest'
import { lastFirst, totalFirst, withSums } from './totals'

test.each([
  ['numbers and decimal texts', [100.5, '200'], 300.5],
  ['fractions', [0.1, 0.2], 0.3],
  ['nothing, which counts as 0', [12, null, ''], 12],
  ['a missing figure', [12, undefined], '--'],
  ['a text that is no number', [12, 'n/a'], '--'],
  ['an amount with separators', [12, '1,200'], 1212],
  ['texts in percent', ['31.0%', '20.5%', ''], '51.5%'],
  ['no rows', [], 0],
])('the sum of %s', (_, figures, sum) => {
  const rows = figures.map((cost) => ({ cost }))
  expect(withSums({ name: 'all' }, ['cost'])(rows)).toEqual([{ name: 'all', cost: sum }, ...rows])
})

// In percent, 180 / 300 is 0.6 but the row says "60", more than ten times as much, so 300 / 400
// becomes 75 and not 0.75. A missing target counts as 0 here: 150 / 100 gives "150%".
test.each([
  ['fractions', [[120, 100, 1.2], [180, 300, 0.6]], 0.75],
  ['percentages', [[120, '100', 120], [180, '300', '60']], 75],
  ['texts in percent', [['1,200', '1,000', '120%'], [1800, 3000, '60%']], '75%'],
  ['at most four decimals', [[10, 10, 1], [0, 20, 0]], 0.3333],
  ['a ship without a completion', [[90, 100, 0.9], [270, 300, undefined]], 0.9],
  ['a ship without a target', [[90, 100, '90%'], [60, undefined, '']], '150%'],
  ['an income that is no number', [[90, 100, 0.9], ['n/a', 100, 0]], '--'],
  ['no ship with a target', [[90, 0, 0], [60, null, 0]], '--'],
  ['no ships', [], '--'],
])('the completion of the fleet is its income divided by its target: %s', (_, figures, fleet) => {
  const rows = figures.map(([income, target, completion]) => ({ income, target, completion }))
  expect(withSums({}, [], { completion: ['income', 'target'] })(rows)[0]).toEqual({ completion: fleet })
})

// Plain texts can serve as rows because both functions move rows without reading their fields.
test('the row of totals moves to the top, and the others keep their order', () => {
  const rows = ['A', '合计', 'B', 'C']
  expect(totalFirst((row) => row === '合计')(rows)).toEqual(['合计', 'A', 'B', 'C'])
  expect(lastFirst(rows)).toEqual(['C', 'A', '合计', 'B'])
  expect(lastFirst([])).toEqual([])
})
