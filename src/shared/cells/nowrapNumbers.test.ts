import { expect, test } from 'vitest'
import { numbersIn } from './nowrapNumbers'

test.each([
  ['2026-12-17 00:40', ['2026-12-17', '00:40']],
  ['2026-12-02至2026-12-11', ['2026-12-02', '2026-12-11']],
  ['Bill BX-20261219-3 (1,200.50)', ['BX-20261219-3', '1,200.50']],
  ['Ocean Pearl, M/V, voyage 2612', []],
  // A long name may have to be split between two lines.
  ['Certificate_of_class_2026-12-17.pdf', []],
])('the numbers in "%s"', (text, numbers) => {
  expect(numbersIn(text)).toEqual(numbers)
})
