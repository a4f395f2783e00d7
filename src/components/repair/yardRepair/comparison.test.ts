import { expect, test } from 'vitest'
import { keyProjectsLast, withFirstNames } from './comparedAmounts'
import { mergedBy } from './quotationsOnCard'

test('the rows of one comparison share a card, whichever page they came with', () => {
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

test('compared items bear the names of the first quotation, where it has them', () => {
  const quotation = (...names: string[]) => ({ parityViews: [{ children: names.map((project) => ({ project })) }] })
  expect(withFirstNames([quotation('Valve', 'Pump'), quotation('valve no. 3', 'pump', 'Scaffold'), {}])).toEqual([
    quotation('Valve', 'Pump'),
    quotation('Valve', 'Pump', 'Scaffold'),
    {},
  ])
  expect(withFirstNames([])).toEqual([])
})

test('of several groups of key projects the first stands at the end', () => {
  const groups = [
    { parentTypeKey: 2, projectType: 'Engine' },
    { parentTypeKey: '1', projectType: 'Hull' },
    { parentTypeKey: '2', projectType: 'Deck' },
  ]
  expect(keyProjectsLast(groups).map(({ projectType }) => projectType)).toEqual(['Hull', '重点工程'])
  expect(keyProjectsLast([groups[1]])).toEqual([groups[1]])
})
