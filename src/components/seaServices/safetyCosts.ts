import type { Cell } from '@/shared/cells/lines'
import { basicsTab, filesCell, remark } from '@/shared/records/sections'

/** Safety costs are always in yuan. The text is Chinese in both languages. */
export const yuan: Cell = ['common.currencyType', () => '元']

/** The first tab of the records about safety costs. */
export const costBasics = (list: readonly Cell[]) =>
  basicsTab(list, { status: 'status', after: [remark('remark'), filesCell('appendixId')] })
