import type { Component } from 'vue'
import type { Data } from '@/api/call'
import { t, type MessageKey } from '@/lang'
import { valueOf, type Value } from './values'

/** A label with its value. */
export type Cell = readonly [label: MessageKey, value: Value]

/** One cell over the whole width, or two side by side; a component in place of a cell gets the record. */
export type Line = Cell | Component | readonly [Cell | Component, Cell | Component]

export const isCell = (part: unknown): part is Cell => Array.isArray(part) && typeof part[0] === 'string'

export const cellsOf = (line: Line): readonly (Cell | Component)[] =>
  Array.isArray(line) && !isCell(line) ? line : [line as Cell | Component]

/** The label, what stands between them, and the value. */
export const labelled = (record: Data, [label, value]: Cell, colon = '：'): string =>
  `${t(label)}${colon}${valueOf(record, value)}`
