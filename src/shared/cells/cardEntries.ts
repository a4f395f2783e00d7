import { h } from 'vue'
import type { Data } from '@/api/call'
import type { Target } from '@/router/navigation'
import CardEntries from './CardEntries.vue'
import type { Cell } from './lines'

export interface EntriesOnCard {
  /** The field of the record with the list of entries. */
  field: string
  icon: string
  title: Cell
  lines?: readonly Cell[]
  opens: (entry: Data) => Target
}

/** Part of a card: entries that open their own screens, such as the quotations for an inquiry. */
export const cardEntries =
  (entries: EntriesOnCard) =>
  ({ record }: { record: Data }) =>
    h(CardEntries, { record, ...entries })
