import type { Component } from 'vue'
import type { Data } from '@/api/call'
import type { PickerOption } from '@/api/optionList'
import {
  purchaseShipOptions,
  purchaseShipOptionsWithoutAll,
  shipDeptOptionsWithAll,
  vesselDeptOptions,
} from '@/api/shared'
import type { MessageKey } from '@/lang'
import type { Value } from '@/shared/cells/values'
import { filterDates, type DatePrecision, type DateLimits } from '@/shared/forms/dates'
import { boundToOwnDept, deptId } from '@/utils/session'
import ChipsFilter from './ChipsFilter.vue'
import DatesFilter from './DatesFilter.vue'
import MenuFilter from './MenuFilter.vue'
import TreeFilter from './TreeFilter.vue'
import type { Options } from './useOptions'

export { optionsOf } from './useOptions'

/** The fields that a list sends to the server, empty texts included. */
export type Query = Record<string, unknown>

/** Fields, or a function if their values depend on the user or on today's date. */
export type Fields = Query | (() => Query)

export const fieldsOf = (fields: Fields = {}): Query => (typeof fields === 'function' ? fields() : fields)

/**
 * One filter of a list. The list's query holds its value, and its control shows the value from there.
 *
 * For example, `chips('status', …)` in the filter sheet:
 * 1. The list opens with `initial`, so the query has `status: ''`.
 * 2. The user taps a chip, and its control emits `{ status: 'S' }`. The sheet keeps this until the user confirms.
 * 3. On "Confirm", `onConfirm` can change what is written into the query, and `validate` can refuse it.
 * 4. The query has `status: 'S'`, and the list reloads with it.
 * 5. On "Reset", `resetTo` is written into the query, and the list reloads again.
 */
export interface Filter {
  /** The search box, the row of menus, or the filter sheet, which the last menu opens. */
  place: 'search' | 'menu' | 'sheet'
  /** The fields of the query when the list opens. A field that is missing here isn't sent until the user sets it. */
  initial: Fields
  /** What a reset writes into the query. By default the filter keeps its value. */
  resetTo?: Fields
  /** A field of another filter. When it changes, this filter is set to `resetTo`, or to `initial` if there is none. */
  dependsOn?: string
  /** The menu shows how many rows the list has with each of these queries. */
  countQueries?: Query[]
  /** Whether the user sees the filter; by default yes. */
  visible?: () => boolean
  /** Gets the changes of the whole sheet and the query before them, and returns the changes to write. */
  onConfirm?(changes: Query, query: Query): Query
  /** Returns an error message if the sheet can't be confirmed with this query. */
  validate?(query: Query): string | undefined
  /** Gets `props`, the query, and in a menu also the counts in the order of `countQueries`. */
  control?: Component
  props?: object
}

const fieldOfParent = (options: object): string | undefined => ('dependsOn' in options ? String(options.dependsOn) : undefined)

/** The search box. Its placeholder is a function if it consists of several texts. */
export const search = (
  placeholder: MessageKey | (() => string),
  { field = 'searchKeyword', initial = { [field]: '' } as Fields } = {},
): Filter => ({ place: 'search', initial, props: { placeholder, field } })

export interface MenuOptions {
  /** The initial value; by default none. */
  initial?: () => unknown
  resetTo?: Fields
  /** The fields that a choice writes into the query; by default only `field`. */
  writes?: (value: PickerOption['value']) => Query
  /** Shown until the user chooses an option. */
  caption?: MessageKey
  /** Always shown, in place of the chosen option. */
  title?: MessageKey
  /** Loads the options again each time the user comes back to the list. */
  reloadOnReturn?: boolean
}

export const menu = (
  field: string,
  options: Options,
  { initial = () => '', resetTo, writes = (value) => ({ [field]: value }), ...shown }: MenuOptions = {},
): Filter => ({
  place: 'menu',
  initial: () => ({ [field]: initial() }),
  resetTo,
  dependsOn: fieldOfParent(options),
  control: MenuFilter,
  props: { field, options, writes, ...shown },
})

/** A menu of ships that the reset clears too. If the ship has to survive a reset, use `menu`. */
export const shipFilter = (field = 'vesselId', options: Options = purchaseShipOptions): Filter =>
  menu(field, options, { resetTo: { [field]: '' } })

/** A menu of ships that starts with the first one. */
export const firstShip = (options: () => PickerOption[] = purchaseShipOptionsWithoutAll, more: MenuOptions = {}): Filter =>
  menu('vesselId', options, { initial: () => options()[0]?.value ?? '', ...more })

interface Tree {
  title: MessageKey
  /** The entry that selects everything. */
  all: MessageKey
  /** The top-level nodes. Each node has its own in `children`. */
  nodes: Options<Data>
  text: Value
}

/** A menu that opens a tree. `fields` maps each field of the query to the node's property with its value. */
export function treeMenu(fields: Record<string, string>, tree: Tree): Filter {
  const writes = (node?: Data): Query =>
    Object.fromEntries(Object.entries(fields).map(([field, name]) => [field, node?.[name] ?? '']))
  return {
    place: 'menu',
    initial: writes(),
    dependsOn: fieldOfParent(tree.nodes),
    control: TreeFilter,
    props: { ...tree, writes },
  }
}

/** Options in the filter sheet, of which one can be chosen. */
export const chips = (
  field: string,
  title: MessageKey,
  options: Options,
  { initial = { [field]: '' } as Fields, resetTo = { [field]: '' } as Fields } = {},
): Filter => ({
  place: 'sheet',
  initial,
  resetTo,
  dependsOn: fieldOfParent(options),
  control: ChipsFilter,
  props: { field, title, options },
})

export const statuses = (options: Options, field = 'statusFlag'): Filter => chips(field, 'common.status', options)

/** A menu of departments. An officer who may see only his own gets and sends only that one. */
export const departmentMenu = (field = 'deptId', options: Options = shipDeptOptionsWithAll): Filter =>
  menu(field, options, { initial: deptId })

/** Departments in the filter sheet. An officer who may see only his own doesn't get the filter; his is always sent. */
export function departments(title: MessageKey, field = 'deptId', options: Options = vesselDeptOptions): Filter {
  const ownDept = () => ({ [field]: deptId() })
  return { ...chips(field, title, options, { initial: ownDept, resetTo: ownDept }), visible: () => !boundToOwnDept() }
}

interface DateRangeOptions {
  precision?: DatePrecision
  /** Appended to the two dates in the query, such as " 00:00:00" and " 23:59:59". */
  times?: [string, string]
  /** What the "Cancel" button of the date picker does to the date. */
  cancel?: 'empties' | 'keeps'
  placeholders?: [MessageKey, MessageKey]
  reach?: () => DateLimits
  /** By default two empty texts. With `{}`, no dates are sent until the user confirms the sheet. */
  initial?: Fields
  resetTo?: Fields
}

/** Two dates in the filter sheet. The user can clear each of them. */
export function dateRange(
  from: string,
  to: string,
  title: MessageKey = 'common.time',
  options: DateRangeOptions = {},
): Filter {
  const { precision = 'day', times = ['', ''], cancel = 'empties', reach = filterDates } = options
  const { placeholders = ['common.selectStartDate', 'common.selectEndDate'] } = options
  const empty = { [from]: '', [to]: '' }
  return {
    place: 'sheet',
    initial: options.initial ?? empty,
    resetTo: options.resetTo ?? empty,
    onConfirm: (changes, query) => (from in query ? changes : { ...empty, ...changes }),
    // The message is Chinese in both languages.
    validate: (query) =>
      query[from] && query[to] && String(query[from]) > String(query[to]) ? '开始日期不能晚于结束日期' : undefined,
    control: DatesFilter,
    props: { from, to, title, precision, times, placeholders, cancel, reach },
  }
}

/** Two dates that are sent with the first and the last minute of the day. */
export const wholeDays = (from = 'startDate', to = 'endDate', title: MessageKey = 'notice.noticeSearchDate'): Filter =>
  dateRange(from, to, title, {
    times: [' 00:00', ' 23:59'],
    cancel: 'keeps',
    placeholders: ['zs.common.startDate', 'zs.common.endDate'],
  })
