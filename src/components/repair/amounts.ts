import type { Data } from '@/api/call'
import type { MessageKey } from '@/lang'
import type { Section } from '@/shared/records/sections'
import { companyCurrency, type Value } from '@/shared/records/values'
import { moneyFormat, sum } from '@/utils/numbers'
import TotalBar from './TotalBar.vue'

/** An amount of money. Nothing has been charged where it is 0. */
export const amount =
  (field: string, unit = '') =>
  (record: Data) => {
    const shown = moneyFormat(record[field])
    return shown === '0.00' ? undefined : `${shown}${unit}`
  }

/** What the lines of a bill come to, in the company's currency. */
export const totalOf = (lines: string, field: string) => (bill: Data) =>
  moneyFormat(sum((bill[lines] ?? []).map((line: Data) => line[field]))) + companyCurrency()

/** The total under the lines of a bill. */
export const totalBar = (label: MessageKey, total: Value): Section => ({
  component: TotalBar,
  props: { cell: [label, total] },
})
