/*
 * Checks when inPages asks again and how it cuts the rows, with three rows for a ship and two to a
 * page.
 */
import { expect, test, vi } from 'vitest'
import type { Data } from '@/api/call'
import { inPages } from './inPages'

test('one answer serves all pages of a question, the next question has its own, and a lost answer is asked for again', async () => {
  const ask = vi.fn(async ({ ship }: Data) => ({ data: [1, 2, 3].map((voyage) => `${ship}${voyage}`) }))
  const page = inPages(ask as never, { currentPage: 1 })
  const rows = async (ship: string, currentPage: number) => (await page({ ship, currentPage, pageSize: 2 })).data
  expect([await rows('A', 1), await rows('A', 2)]).toEqual([
    { records: ['A1', 'A2'], total: 3 },
    { records: ['A3'], total: 3 },
  ])
  // Two pages were read with one call, and pageSize wasn't sent.
  expect(ask.mock.calls).toEqual([[{ ship: 'A', currentPage: 1 }]])

  // Asking for page 1 again replaces the failed answer, which page 2 then uses.
  ask.mockRejectedValueOnce(new Error('502'))
  await expect(rows('B', 1)).rejects.toThrow()
  await rows('B', 1)
  expect(await rows('B', 2)).toEqual({ records: ['B3'], total: 3 })
})
