import { h } from 'vue'
import type { Data } from '@/api/call'
import CardBlocks from './CardBlocks.vue'
import type { Line } from './lines'
import { rowsIn, type Rows } from './rows'

export interface BlockOptions {
  colon?: string
  icon?: string
}

/** Part of a card: one block for each row of a list in the record, such as the contacts of a customer. */
export const cardBlocks =
  (rows: Rows, lines: readonly Line[], options: BlockOptions = {}) =>
  ({ record }: { record: Data }) =>
    h(CardBlocks, { rows: rowsIn(record, rows), lines, ...options })
