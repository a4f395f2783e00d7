import { shallowReactive, type Component } from 'vue'
import type { PickerOption } from '@/api/optionList'
import { purchaseShipOptions } from '@/api/shared'
import { t, type MessageKey } from '@/lang'
import ChipsFilter from './ChipsFilter.vue'
import { filterDates, type DatePrecision } from '@/shared/forms/datePrecision'
import DatesFilter from './DatesFilter.vue'
import MenuFilter from './MenuFilter.vue'

/** What a list asks the server for; every field that is present is sent, an empty one too. */
export type Query = Record<string, unknown>

/**
 * One way to narrow a list. The query alone holds what is chosen; a control shows what stands there.
 * A list that needs something else brings a filter of its own, with its own control.
 */
export interface Filter {
  /** Where its control stands: the search box, the row of menus, or the sheet behind the last menu. */
  place: 'search' | 'menu' | 'sheet'
  /** What the query holds when the list starts afresh; a field that isn't here is not sent until it is chosen. */
  start: Query | (() => Query)
  /** What the reset of the sheet leaves; without it, the reset leaves the choice alone. */
  afterReset?: Query
  /** Queries whose totals stand behind the entries. */
  counted?: Query[]
  /** What a confirmed sheet writes; by default what was chosen in it. */
  confirmed?(draft: Query, query: Query): Query
  /** Why a sheet can't be confirmed. */
  refusal?(draft: Query): string | undefined
  /** Gets the props below, the query, and the counts in the order of `counted`. */
  control?: Component
  props?: object
}

export const search = (placeholder: MessageKey, field = 'searchKeyword'): Filter => ({
  place: 'search',
  start: { [field]: '' },
  props: { placeholder, field },
})

export interface MenuEntry {
  text: MessageKey
  value: unknown
  /** The number of rows stands behind the text. */
  counted?: boolean
}

const queueEntries: MenuEntry[] = [
  { text: 'wb.report.all', value: '' },
  { text: 'route.pending', value: '1', counted: true },
  { text: 'cg.oilPurchase.track', value: '2', counted: true },
]

/** What waits for the user, what the user follows, or everything. */
export function workQueue(field = 'queryType', entries = queueEntries, start: unknown = '1'): Filter {
  const counted = entries.filter((entry) => entry.counted)
  return {
    place: 'menu',
    start: { [field]: start },
    counted: counted.map(({ value }) => ({ [field]: value })),
    control: MenuFilter,
    props: {
      field,
      options: (_: Query, counts: number[]): PickerOption[] =>
        entries.map((entry) => ({
          text: entry.counted ? `${t(entry.text)} (${counts[counted.indexOf(entry)] ?? 0})` : t(entry.text),
          value: entry.value as string,
        })),
    },
  }
}

/** The same queue with another value for "all". */
export const queueWithAll = (all: string): MenuEntry[] =>
  queueEntries.map((entry) => (entry.value === '' ? { ...entry, value: all } : entry))

export interface MenuOptions {
  /** The value at first; without it, nothing is chosen. */
  start?: () => unknown
  afterReset?: Query
  /** Says what the menu is about until there is a choice. */
  caption?: MessageKey
}

/** A menu of options. */
export const menu = (
  field: string,
  options: (query: Query) => PickerOption[],
  { start = () => '', afterReset, caption }: MenuOptions = {},
): Filter => ({
  place: 'menu',
  start: () => ({ [field]: start() }),
  afterReset,
  control: MenuFilter,
  props: { field, options, caption },
})

/** Options that come as a whole, a moment later. */
export const arriving = (options: () => Promise<PickerOption[]>) => (): PickerOption[] => {
  const list = shallowReactive<PickerOption[]>([])
  options().then(
    (arrived) => list.push(...arrived),
    () => {},
  )
  return list
}

export const ships = (field = 'vesselId', options: () => PickerOption[] = purchaseShipOptions): Filter =>
  menu(field, options, { afterReset: { [field]: '' } })

/** Chips in the filter sheet, of which one can be chosen. */
export const chips = (
  field: string,
  title: MessageKey,
  options: (query: Query) => PickerOption[],
  { start = { [field]: '' } as Query } = {},
): Filter => ({
  place: 'sheet',
  start,
  afterReset: { [field]: '' },
  control: ChipsFilter,
  props: { field, title, options },
})

export interface DateRangeOptions {
  title?: MessageKey
  precision?: DatePrecision
  /** What stands behind the two dates in the query, such as " 00:00:00" and " 23:59:59". */
  times?: [string, string]
  /** A date that is emptied and confirmed leaves the earlier one in force, or clears it. */
  emptied?: 'keeps' | 'clears'
  /** What the picker's cancel does to the date. */
  cancel?: 'empties' | 'keeps'
  placeholders?: [MessageKey, MessageKey]
  /** The first and the last date that can be picked. */
  reach?: () => { min: Date; max: Date }
  /** For dates that are not sent until they are chosen: an empty record. */
  start?: Query
}

/** Two dates in the filter sheet. */
export function dateRange(from: string, to: string, options: DateRangeOptions = {}): Filter {
  const { title = 'common.time', precision = 'day', times = ['', ''], emptied = 'keeps' } = options
  const { cancel = 'empties', reach = filterDates } = options
  const { placeholders = ['common.selectStartDate', 'common.selectEndDate'] } = options
  const none = { [from]: '', [to]: '' }
  return {
    place: 'sheet',
    start: options.start ?? none,
    afterReset: none,
    confirmed: (draft, query) =>
      Object.fromEntries([from, to].map((field) => [field, draft[field] || (emptied === 'keeps' && query[field]) || ''])),
    // One text in both languages.
    refusal: (draft) =>
      draft[from] && draft[to] && String(draft[from]) > String(draft[to]) ? '开始日期不能晚于结束日期' : undefined,
    control: DatesFilter,
    props: { from, to, title, precision, times, placeholders, cancel, reach },
  }
}

/** The two dates of the plainer lists, sent with the first and the last minute of their days. */
export const plainDates = (): Filter =>
  dateRange('startDate', 'endDate', {
    title: 'notice.noticeSearchDate',
    times: [' 00:00', ' 23:59'],
    emptied: 'clears',
    cancel: 'keeps',
    placeholders: ['zs.common.startDate', 'zs.common.endDate'],
  })
