import type { Cell } from '@/shared/cells/lines'

/** Who made a record, and when. */
export const maker: readonly [Cell, Cell] = [
  ['cg.spareParity.makeUserName', 'preparedBy'],
  ['cg.spareParity.makeDate', 'formDate'],
]
