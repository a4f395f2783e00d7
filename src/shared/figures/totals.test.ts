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

test.each([
  ['fractions', [1.2, 0.6], [100, 300], 0.75],
  ['percentages', [120, '60'], ['100', '300'], 75],
  ['texts in percent', ['120%', '60%'], ['1,000', 3000], '75%'],
  ['at most four decimals', [1, 0, 0], [10, 10, 10], 0.3333],
  ['a missing completion, which counts as 0', [0.8, null, undefined], [100, 50, 50], 0.4],
  ['a completion that is no number', [0.8, 'n/a'], [100, 100], '--'],
  ['ships without a target', [0.8, 0.5], [0, null], '--'],
  ['no ships', [], [], '--'],
])('the completion of the fleet is the mean of its ships, weighted by their targets: %s', (_, completions, targets, mean) => {
  const rows = completions.map((completion, index) => ({ completion, target: targets[index] }))
  expect(withSums({}, [], { completion: 'target' })(rows)[0]).toEqual({ completion: mean })
})

test('the row of totals moves to the top, and the others keep their order', () => {
  const rows = ['A', '合计', 'B', 'C']
  expect(totalFirst((row) => row === '合计')(rows)).toEqual(['合计', 'A', 'B', 'C'])
  expect(lastFirst(rows)).toEqual(['C', 'A', '合计', 'B'])
  expect(lastFirst([])).toEqual([])
})
