import type { PickerOption } from '@/api/optionList'
import { t, type MessageKey } from '@/lang'
import { menu, type Filter } from './filters'

export interface QueueEntry {
  text: MessageKey
  value: PickerOption['value']
  /** The number of rows stands behind the text. */
  counted?: boolean
}

/** A menu of what there is to do. It starts with the first entry that has a number. */
export function queue(
  field: string,
  entries: QueueEntry[],
  start: unknown = entries.find(({ counted }) => counted)?.value,
): Filter {
  const counted = entries.filter((entry) => entry.counted).map(({ value }) => value)
  const choices = menu(field, () => entries.map(({ text, value }) => ({ text: t(text), value })), { initial: () => start })
  return { ...choices, countQueries: counted.map((value) => ({ [field]: value })), props: { ...choices.props, counted } }
}

const everything = (value: string): QueueEntry => ({ text: 'wb.report.all', value })
const pending: QueueEntry = { text: 'route.pending', value: '1', counted: true }
const tracked: QueueEntry = { text: 'cg.oilPurchase.track', value: '2', counted: true }

/** What waits for the user, what the user follows, or everything, for which some calls have a code. */
export const workQueue = (field = 'queryType', all = ''): Filter => queue(field, [everything(all), pending, tracked])

/** The same for records that nobody follows. */
export const pendingQueue = (field = 'queryType', all = ''): Filter => queue(field, [everything(all), pending])

/** What waits for a review, or everything. */
export const reviewQueue = (field = 'queryType', all = '', text: MessageKey = 'common.pendingReview'): Filter =>
  queue(field, [everything(all), { text, value: '5', counted: true }])

const reportEntries: MessageKey[] = ['wb.report.all', 'wb.report.pending', 'bj.deviceManual.toBeTracked']

/** The work queue of reports, which has texts of its own; `values` without the third leaves out what is followed. */
export const reportQueue = (field = 'statusType', values = ['', '1', '2']): Filter =>
  queue(
    field,
    values.map((value, place) => ({ text: reportEntries[place]!, value, counted: place > 0 })),
  )

/** The queue of the plainer lists, which count nothing. */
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
