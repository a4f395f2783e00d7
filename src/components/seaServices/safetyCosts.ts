import type { Cell } from '@/shared/cells/lines'
import { filesCell, basics, remark } from '@/shared/records/sections'

/** Safety costs are kept in one currency, whose name is the same in both languages. */
export const yuan: Cell = ['common.currencyType', () => '元']

/** The first tab of what safety is to cost. */
export const costBasics = (list: readonly Cell[]) =>
  basics(list, { status: 'status', after: [remark('remark'), filesCell('appendixId')] })
