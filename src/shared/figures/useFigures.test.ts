/*
 * Checks which answers `useFigures` accepts when requests overlap or fail.
 */
import { expect, test, vi } from 'vitest'
import { useFigures } from './useFigures'

test('figures answer the last question, and stay when asking again fails', async () => {
  const answers: ((row: string) => void)[] = []
  const ask = vi.fn(() => new Promise<object>((resolve) => answers.push((row) => resolve({ data: [row] }))))
  const { rows, loading, load } = useFigures(ask)
  const loads = [load(), load()]
  // The later request is answered first. The late "first" then finds `own` at 1 and `asked` at 2,
  // and is dropped.
  answers[1]!('second')
  answers[0]!('first')
  await Promise.all(loads)
  expect(rows.value).toEqual(['second'])

  ask.mockRejectedValue(new Error('502'))
  await load()
  expect([rows.value, loading.value]).toEqual([['second'], false])
})
