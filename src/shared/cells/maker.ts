import type { Cell } from './lines'
import type { Value } from './values'

/** Who made a record, and when. */
export const maker = (name: Value = 'preparedBy', date: Value = 'formDate'): readonly [Cell, Cell] => [
  ['word.preparedBy', name],
  ['word.preparationDate', date],
]
