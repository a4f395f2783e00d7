import { expect, test } from 'vitest'
import { lastFirst, totalFirst, withSums } from './totals'

test.each([
  ['numbers and decimal texts', [100.5, '200'], 300.5],
  ['fractions', [0.1, 0.2], 0.3],
  ['nothing, which counts as 0', [12, null, ''], 12],
  ['a missing figure', [12, undefined], '--'],
  ['a text that is no number', [12, '1,200'], '--'],
  ['texts in percent', ['31.0%', '20.5%', ''], '51.5%'],
  ['no rows', [], 0],
])('the sum of %s', (_, figures, sum) => {
  const rows = figures.map((cost) => ({ cost }))
  expect(withSums({ name: 'all' }, ['cost'])(rows)).toEqual([{ name: 'all', cost: sum }, ...rows])
})

test('the row of totals moves to the top, and the others keep their order', () => {
  const rows = ['A', '合计', 'B', 'C']
  expect(totalFirst((row) => row === '合计')(rows)).toEqual(['合计', 'A', 'B', 'C'])
  expect(lastFirst(rows)).toEqual(['C', 'A', '合计', 'B'])
  expect(lastFirst([])).toEqual([])
})
