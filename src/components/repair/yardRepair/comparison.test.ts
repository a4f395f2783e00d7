/*
 * Checks the two regroupings behind the comparison of yards' quotations: merging list rows into
 * cards, and gathering key projects into one group. Both are plain functions of their input, so
 * the tests pass in small records and compare the results without a server or a screen.
 */
import { expect, test } from 'vitest'
import { keyProjectsLast } from './comparedAmounts'
import { mergedBy } from './quotationsOnCard'

test('the rows of one comparison share a card, which its id decides if it has no number', () => {
  // `id` is optional, so rows with a number can leave it out.
  const row = (parityNo: string, vesselId: string, quotedId: number, id?: string) => ({ parityNo, vesselId, quotedId, id })
  // The rows of a card are deliberately not adjacent, and number 'A' occurs on two ships.
  const rows = [
    row('A', '1', 1, 'C1'),
    row('B', '1', 2),
    row('A', '1', 3),
    row('A', '2', 4),
    row('', '1', 5, 'C5'),
    row('', '1', 6, 'C6'),
    row('', '1', 7, 'C5'),
  ]
  const cards = mergedBy('parityNo', 'vesselId')(rows)
  // Cards follow the first appearance of their key, and rows keep their order within a card. Rows
  // 1 and 3 share 'A' on ship '1', while 4 is on ship '2'. Without a number, 5 and 7 meet through
  // 'C5' and 6 stays alone.
  expect(cards.map(({ quotesVendorList }) => quotesVendorList.map(({ quotedId }: { quotedId: number }) => quotedId))).toEqual([
    [1, 3],
    [2],
    [4],
    [5, 7],
    [6],
  ])
})

test('the key projects of all departments form one group at the end, with their total', () => {
  // The codes come as number and as text, one total has a thousands separator, and 'Office' has
  // neither total nor children.
  const groups = [
    { parentTypeKey: 2, projectType: 'Engine', totalPrice: '14,800.10', children: [{ project: 'Shaft' }] },
    { parentTypeKey: '1', projectType: 'Hull', totalPrice: 5 },
    { parentTypeKey: '2', projectType: 'Deck', totalPrice: 28560.2, children: [{ project: 'Blasting' }, { project: 'Paint' }] },
    { parentTypeKey: '2', projectType: 'Office' },
  ]
  // 14,800.10 and 28,560.2 make 43,360.3; the missing total adds nothing. 'Hull' moves to the
  // front.
  expect(keyProjectsLast(groups)).toEqual([
    groups[1],
    { projectType: '重点工程', totalPrice: 43360.3, children: [{ project: 'Shaft' }, { project: 'Blasting' }, { project: 'Paint' }] },
  ])
  // Without key projects no empty group is added.
  expect(keyProjectsLast([groups[1]!])).toEqual([groups[1]])
})
