import { expect, test } from 'vitest'
import { keyProjectsLast, withFirstNames } from './comparedAmounts'
import { mergedBy } from './quotationsOnCard'

test('the rows of one comparison share a card', () => {
  const row = (parityNo: string | undefined, vesselId: string, quotedId: number) => ({ parityNo, vesselId, quotedId })
  const rows = [row('A', '1', 1), row('B', '1', 2), row('A', '1', 3), row('A', '2', 4), row(undefined, '1', 5), row(undefined, '1', 6)]
  const cards = mergedBy('parityNo', 'vesselId')(rows)
  expect(cards.map(({ quotesVendorList }) => quotesVendorList.map(({ quotedId }: { quotedId: number }) => quotedId))).toEqual([
    [1, 3],
    [2],
    [4],
    [5, 6],
  ])
})

test('compared items get their names from the first quotation, if it has them', () => {
  const quotation = (...names: string[]) => ({ parityViews: [{ children: names.map((project) => ({ project })) }] })
  expect(withFirstNames([quotation('Valve', 'Pump'), quotation('valve no. 3', 'pump', 'Scaffold'), {}])).toEqual([
    quotation('Valve', 'Pump'),
    quotation('Valve', 'Pump', 'Scaffold'),
    {},
  ])
  expect(withFirstNames([])).toEqual([])
})

test('the first group of key projects moves to the end, and the others are left out', () => {
  const groups = [
    { parentTypeKey: 2, projectType: 'Engine' },
    { parentTypeKey: '1', projectType: 'Hull' },
    { parentTypeKey: '2', projectType: 'Deck' },
  ]
  expect(keyProjectsLast(groups).map(({ projectType }) => projectType)).toEqual(['Hull', '重点工程'])
  expect(keyProjectsLast([groups[1]])).toEqual([groups[1]])
})
