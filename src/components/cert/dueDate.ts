import { h } from 'vue'
import type { Data } from '@/api/call'
import { t, type MessageKey } from '@/lang'
import { labelled, LabelledValue, type Cell } from '@/shared/cells/lines'
import { dateText } from '@/shared/forms/dates'
import { today } from '@/utils/today'

const overdue = { color: 'var(--refused)', fontWeight: 600 }

/** On a card: the day by which something is due. One that has passed stands out. */
export const dueDate =
  (label: MessageKey, field: string, absent?: MessageKey) =>
  ({ record }: { record: Data }) => {
    const day = String(record[field] ?? '')
    const cell: Cell = [label, absent && !day ? () => t(absent) : field]
    const hasPassed = day && day.slice(0, 10) < dateText(today())
    return hasPassed ? h('span', { style: overdue }, labelled(record, cell)) : LabelledValue({ record, cell })
  }
