import type { Data } from '@/api/call'
import { t, type MessageKey } from '@/lang'
import { valueOf, type Value } from './values'

/** A label with its value. */
export type Cell = readonly [label: MessageKey, value: Value]

/** A component that gets the record. Vue's type for any component would let a misspelt label through. */
type OwnCell = (new (...props: never[]) => unknown) | ((props: Data) => unknown)

/** One cell over the whole width, or two side by side. */
export type Line = Cell | OwnCell | readonly [Cell | OwnCell, Cell | OwnCell]

export const isCell = (part: unknown): part is Cell => Array.isArray(part) && typeof part[0] === 'string'

export const cellsOf = (line: Line): readonly (Cell | OwnCell)[] =>
  Array.isArray(line) && !isCell(line) ? line : [line as Cell | OwnCell]

/** The label, what stands between them, and the value. */
export const labelled = (record: Data, [label, value]: Cell, colon = '：'): string =>
  `${t(label)}${colon}${valueOf(record, value)}`
