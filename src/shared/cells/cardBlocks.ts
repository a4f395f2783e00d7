import { h } from 'vue'
import type { Data } from '@/api/call'
import CardBlocks from './CardBlocks.vue'
import type { Line } from './lines'
import { rowsIn, type Rows } from './rows'

export interface BlockOptions {
  colon?: string
  /** Stands before each block. */
  icon?: string
}

/** On a card: a block for each row of a list that the record holds, such as the contacts of a customer. */
export const cardBlocks =
  (rows: Rows, lines: readonly Line[], options: BlockOptions = {}) =>
  ({ record }: { record: Data }) =>
    h(CardBlocks, { rows: rowsIn(record, rows), lines, ...options })
