/*
 * Compares the whole text of a `LabelledValue` with the texts of its nested spans, which mark
 * highlighted and unbroken parts.
 */
import { mount } from '@vue/test-utils'
import { expect, test } from 'vitest'
import { setLanguage } from '@/lang'
import { accent, LabelledValue, type Cell } from './lines'

const label = 'common.total'

// "2612A" has no decimals, so it isn't split into amount and currency. Its two spans are the
// highlight and, from five characters on, the unbroken number; "6" gets only the highlight.
test.each<[unknown, Cell, string, string[]]>([
  ['6', [label, 'sum'], 'Total: 6', ['6']],
  [undefined, [label, 'sum'], 'Total: --', []],
  ['Closed', [label, 'sum', accent], 'Total: Closed', []],
  // A line can break before the currency, but not within it or within the number.
  ['1,234.50Singapore dollar', [label, 'sum'], 'Total: 1,234.50Singapore dollar', ['1,234.50Singapore dollar', '1,234.50', 'Singapore dollar']],
  ['2612A', [label, 'sum'], 'Total: 2612A', ['2612A', '2612A']],
])('highlighted and unbroken parts of a cell with %j', async (sum, cell, text, pieces) => {
  await setLanguage('en')
  const shown = mount(LabelledValue, { props: { record: { sum }, cell, colon: ': ' } })
  expect([shown.text(), shown.findAll('span span').map((piece) => piece.text())]).toEqual([text, pieces])
})
