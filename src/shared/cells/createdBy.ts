import type { Cell } from './lines'
import type { Value } from './values'

/** Who created a record, and when. */
export const createdBy = (name: Value = 'preparedBy', date: Value = 'formDate'): readonly [Cell, Cell] => [
  ['cg.oilPurchase.makeUserName', name],
  ['cg.oilPurchase.makeDate', date],
]
