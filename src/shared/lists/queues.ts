import type { PickerOption } from '@/api/optionList'
import { t, type MessageKey } from '@/lang'
import { menu, type Filter } from './filters'

export interface QueueEntry {
  text: MessageKey
  value: PickerOption['value']
  /** Shows the number of rows after the text. */
  counted?: boolean
}

/** A menu of work queues. By default it starts with the first one that shows a number. */
export function queue(
  field: string,
  entries: QueueEntry[],
  start: unknown = entries.find(({ counted }) => counted)?.value,
): Filter {
  const counted = entries.filter((entry) => entry.counted).map(({ value }) => value)
  const filter = menu(field, () => entries.map(({ text, value }) => ({ text: t(text), value })), { initial: () => start })
  return { ...filter, countQueries: counted.map((value) => ({ [field]: value })), props: { ...filter.props, counted } }
}

const everything = (value: string): QueueEntry => ({ text: 'wb.report.all', value })
const pending: QueueEntry = { text: 'route.pending', value: '1', counted: true }
const tracked: QueueEntry = { text: 'cg.oilPurchase.track', value: '2', counted: true }

/** All records, those waiting for the user, and those that the user follows. `all` is the value for all records. */
export const workQueue = (field = 'queryType', all = ''): Filter => queue(field, [everything(all), pending, tracked])

/** All records and those waiting for the user. */
export const pendingQueue = (field = 'queryType', all = ''): Filter => queue(field, [everything(all), pending])

/** All records and those waiting for a review. */
export const reviewQueue = (field = 'queryType', all = '', text: MessageKey = 'common.pendingReview'): Filter =>
  queue(field, [everything(all), { text, value: '5', counted: true }])

const reportEntries: MessageKey[] = ['wb.report.all', 'wb.report.pending', 'bj.deviceManual.toBeTracked']

/** A work queue with the texts of reports. Two `values` leave out the entry for followed reports. */
export const reportQueue = (field = 'statusType', values = ['', '1', '2']): Filter =>
  queue(
    field,
    values.map((value, index) => ({ text: reportEntries[index]!, value, counted: index > 0 })),
  )

/** A work queue without numbers. */
export const plainQueue = (): Filter =>
  queue(
    'statusFlagArr',
    [
      { text: 'notice.noticedcl', value: '1' },
      { text: 'notice.noticedgz', value: '2' },
      { text: 'notice.noticeTypeAll', value: '' },
    ],
    '1',
  )
