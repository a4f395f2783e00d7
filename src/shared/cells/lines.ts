import { h } from 'vue'
import type { Data } from '@/api/call'
import { t, type MessageKey } from '@/lang'
import { emptyTxt } from '@/utils/numbers'
import { NowrapNumbers } from './nowrapNumbers'
import { valueOf, type Value } from './values'

/** A label that consists of several texts, or depends on the record. */
export interface CustomLabel {
  label: (record: Data) => string
}

export type Label = MessageKey | CustomLabel

export const labelText = (label: Label, record: Data): string => (typeof label === 'string' ? t(label) : label.label(record))

/** A label with its value. On a card, both can have a colour of their own. */
export type Cell<OfLabel extends Label = Label> = readonly [label: OfLabel, value: Value, color?: string]

export const accent = 'var(--van-primary-color)'

/** Cells, or a function that returns them if they depend on the record. */
export type Cells = readonly Cell[] | ((record: Data) => readonly Cell[])

export const cellsFor = (cells: Cells, record: Data): readonly Cell[] => (typeof cells === 'function' ? cells(record) : cells)

/** A component with the prop `record`. Vue's own type `Component` is so wide that a misspelt label would compile. */
type CellComponent = (new (...props: never[]) => unknown) | ((props: Data) => unknown)

interface CellPair {
  pair: readonly [Cell | CellComponent, Cell | CellComponent]
}

/** Puts two cells on one line of a card. If one of them needs more than half of the width, each gets its own line. */
export const beside = (...pair: CellPair['pair']): CellPair => ({ pair })

export type Line = Cell | CellComponent | CellPair

export const isCell = (part: unknown): part is Cell => Array.isArray(part)

export const labelled = (record: Data, [label, value]: Cell, colon = '：'): string =>
  `${labelText(label, record)}${colon}${valueOf(record, value)}`

/** "1,234,567.89USD" */
const amountWithCurrency = /^(-?[\d,]+\.\d\d)(\p{L}.*)$/u

/** Shows a value. If an amount is too long for its line, the whole currency moves to the next one. */
export function ValueText({ record, value }: { record: Data; value: Value }) {
  const text = valueOf(record, value)
  const [, amount, currency] = amountWithCurrency.exec(text) ?? []
  return currency ? [NowrapNumbers({ text: amount! }), h('span', { class: 'currency' }, currency)] : NowrapNumbers({ text })
}

/** Shows a cell, with its value highlighted unless it is "--". */
export function LabelledValue({ record, cell, colon = '：' }: { record: Data; cell: Cell; colon?: string }) {
  const [label, value, color] = cell
  if (color) return h('span', { style: { color } }, labelled(record, cell, colon))
  const text = ValueText({ record, value })
  return h('span', [labelText(label, record) + colon, text === emptyTxt ? text : h('span', { class: 'value' }, text)])
}

export const CardLine = ({ record, line, colon }: { record: Data; line: Line; colon?: string }) =>
  h(
    'p',
    { class: 'card-line' },
    ('pair' in line ? line.pair : [line]).map((cell) =>
      isCell(cell) ? LabelledValue({ record, cell, colon }) : h('span', h(cell, { record })),
    ),
  )
