import { h } from 'vue'
import type { Data } from '@/api/call'
import type { Target } from '@/router/navigation'
import CardEntries from './CardEntries.vue'
import type { Cell } from './lines'

export interface EntriesOnCard {
  /** The list that holds them. */
  field: string
  icon: string
  title: Cell
  lines?: readonly Cell[]
  opens: (entry: Data) => Target
}

/** On a card: what belongs to the record, such as the quotations for an inquiry. Each leads to a screen of its own. */
export const cardEntries =
  (entries: EntriesOnCard) =>
  ({ record }: { record: Data }) =>
    h(CardEntries, { record, ...entries })
