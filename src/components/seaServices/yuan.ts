import type { Cell } from '@/shared/cells/lines'

/** Safety costs are kept in one currency, whose name is the same in both languages. */
export const yuan: Cell = ['common.currencyType', () => '元']
