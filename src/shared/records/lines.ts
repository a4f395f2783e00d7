import type { Data } from '@/api/call'
import { t, type MessageKey } from '@/lang'
import { valueOf, type Value } from './values'

/** A label with its value. */
export type Cell = readonly [label: MessageKey, value: Value]

/** One cell over the whole width, or two side by side. */
export type Line = Cell | readonly [Cell, Cell]

export const cellsOf = (line: Line): readonly Cell[] => (typeof line[0] === 'string' ? [line as Cell] : (line as [Cell, Cell]))

/** The label, what stands between them, and the value. */
export const labelled = (record: Data, [label, value]: Cell, colon = '：'): string =>
  `${t(label)}${colon}${valueOf(record, value)}`
