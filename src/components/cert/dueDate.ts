/*
 * Builds one line of a record's card from a label and a field name, and switches from the plain
 * line to a bold, coloured span once the date lies before today.
 */
import { h } from 'vue'
import type { Data } from '@/api/call'
import { t, type MessageKey } from '@/lang'
import { labelled, LabelledValue, type Cell } from '@/shared/cells/lines'
import { dateText } from '@/shared/forms/dates'
import { today } from '@/utils/today'

const overdue = { color: 'var(--refused)', fontWeight: 600 }

/** A due date on a card, which is red if the date has passed. */
export const dueDate =
  (label: MessageKey, field: string, emptyText?: MessageKey) =>
  ({ record }: { record: Data }) => {
    const day = String(record[field] ?? '')
    const cell: Cell = [label, emptyText && !day ? () => t(emptyText) : field]
    // The texts are compared without any time part; today's date and an empty one don't count as
    // passed.
    const hasPassed = day && day.slice(0, 10) < dateText(today())
    return hasPassed ? h('span', { style: overdue }, labelled(record, cell)) : LabelledValue({ record, cell })
  }
