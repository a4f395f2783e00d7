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
import { filterDates, type DatePrecision, type Reach } from '@/shared/forms/dates'
import { boundToOwnDept, deptId } from '@/utils/session'
import ChipsFilter from './ChipsFilter.vue'
import DatesFilter from './DatesFilter.vue'
import MenuFilter from './MenuFilter.vue'
import TreeFilter from './TreeFilter.vue'
import type { Options } from './useOptions'

export { optionsOf } from './useOptions'

/** What a list asks the server for; every field that is present is sent, an empty one too. */
export type Query = Record<string, unknown>

/** Fields, or what works them out when they are needed: they may depend on the user or on today. */
export type Fields = Query | (() => Query)

export const fieldsOf = (fields: Fields = {}): Query => (typeof fields === 'function' ? fields() : fields)

/**
 * One way to narrow a list. The query alone holds what is chosen; a control shows what stands there.
 * A list that needs something else brings a filter of its own, with its own control.
 */
export interface Filter {
  /** Where its control stands: the search box, the row of menus, or the sheet behind the last menu. */
  place: 'search' | 'menu' | 'sheet'
  /** What the query holds when the list starts afresh; a field that isn't here is not sent until it is chosen. */
  initial: Fields
  /** What the reset of the sheet leaves; without it, the reset leaves the choice alone. */
  resetTo?: Fields
  /** The field whose choice this one follows: when that changes, this one is as after a reset, or as at the start. */
  dependsOn?: string
  /** Queries whose totals stand behind the entries. */
  countQueries?: Query[]
  /** Whether the user is offered it; by default everybody is. */
  visible?: () => boolean
  /** What a confirmed sheet writes of all that was chosen in it; by default everything. It hears what held until then. */
  onConfirm?(chosen: Query, query: Query): Query
  /** Why a sheet can't be confirmed that would lead to this query. */
  validate?(query: Query): string | undefined
  /** Gets the props below, the query, and the counts in the order of `counted`. */
  control?: Component
  props?: object
}

const followed = (options: object): string | undefined => ('of' in options ? String(options.of) : undefined)

/** What the search box looks for; the text may be put together from several. */
export const search = (
  placeholder: MessageKey | (() => string),
  { field = 'searchKeyword', initial = { [field]: '' } as Fields } = {},
): Filter => ({ place: 'search', initial, props: { placeholder, field } })

export interface MenuOptions {
  /** The value at first; without it, nothing is chosen. */
  initial?: () => unknown
  resetTo?: Fields
  /** What a choice writes, if it is more than the menu's own field. */
  writes?: (value: PickerOption['value']) => Query
  /** Says what the menu is about until there is a choice. */
  caption?: MessageKey
  /** Says what the menu is about, whatever is chosen. */
  title?: MessageKey
  /** The options are asked for on each visit: a list that is never dropped would go on with those of its first. */
  renewed?: boolean
}

/** A menu of options. */
export const menu = (
  field: string,
  options: Options,
  { initial = () => '', resetTo, writes = (value) => ({ [field]: value }), ...shown }: MenuOptions = {},
): Filter => ({
  place: 'menu',
  initial: () => ({ [field]: initial() }),
  resetTo,
  dependsOn: followed(options),
  control: MenuFilter,
  props: { field, options, writes, ...shown },
})

/** The ships of a list whose reset empties the ship too; where it stays, `menu` does. */
export const ships = (field = 'vesselId', options: Options = purchaseShipOptions): Filter =>
  menu(field, options, { resetTo: { [field]: '' } })

/** The ships of a list that begins with the first of them. */
export const firstShip = (options: () => PickerOption[] = purchaseShipOptionsWithoutAll, more: MenuOptions = {}): Filter =>
  menu('vesselId', options, { initial: () => options()[0]?.value ?? '', ...more })

interface Tree {
  /** Heads the tree. */
  title: MessageKey
  /** The entry for everything. */
  all: MessageKey
  /** The top level; the others stand in the nodes' `children`. */
  nodes: Options<Data>
  text: Value
}

/** A menu that opens a tree. Each field of the query takes the value that the picked node has under the name beside it. */
export function treeMenu(fields: Record<string, string>, tree: Tree): Filter {
  const writes = (node?: Data): Query =>
    Object.fromEntries(Object.entries(fields).map(([field, name]) => [field, node?.[name] ?? '']))
  return {
    place: 'menu',
    initial: writes(),
    dependsOn: followed(tree.nodes),
    control: TreeFilter,
    props: { ...tree, writes },
  }
}

/** Chips in the filter sheet, of which one can be chosen. */
export const chips = (
  field: string,
  title: MessageKey,
  options: Options,
  { initial = { [field]: '' } as Fields, resetTo = { [field]: '' } as Fields } = {},
): Filter => ({
  place: 'sheet',
  initial,
  resetTo,
  dependsOn: followed(options),
  control: ChipsFilter,
  props: { field, title, options },
})

/** The states in which a record may be. */
export const statuses = (options: Options, field = 'statusFlag'): Filter => chips(field, 'common.status', options)

/** The departments in a menu. An officer who is bound to his own finds and sends that alone. */
export const departmentMenu = (field = 'deptId', options: Options = shipDeptOptionsWithAll): Filter =>
  menu(field, options, { initial: deptId })

/** The departments in the filter sheet. An officer who is bound to his own isn't asked, and stays there after a reset. */
export function departments(title: MessageKey, field = 'deptId', options: Options = vesselDeptOptions): Filter {
  const own = () => ({ [field]: deptId() })
  return { ...chips(field, title, options, { initial: own, resetTo: own }), visible: () => !boundToOwnDept() }
}

interface DateRangeOptions {
  precision?: DatePrecision
  /** What stands behind the two dates in the query, such as " 00:00:00" and " 23:59:59". */
  times?: [string, string]
  /** What the picker's cancel does to the date. */
  cancel?: 'empties' | 'keeps'
  placeholders?: [MessageKey, MessageKey]
  /** The first and the last date that can be picked. */
  reach?: () => Reach
  /** For dates that are not sent until they are chosen (an empty record), or that stand there from the start. */
  initial?: Fields
  resetTo?: Fields
}

/** Two dates in the filter sheet. One that is emptied leaves the earlier one in force: only the reset clears it. */
export function dateRange(
  from: string,
  to: string,
  title: MessageKey = 'common.time',
  options: DateRangeOptions = {},
): Filter {
  const { precision = 'day', times = ['', ''], cancel = 'empties', reach = filterDates } = options
  const { placeholders = ['common.selectStartDate', 'common.selectEndDate'] } = options
  const none = { [from]: '', [to]: '' }
  const isKept = ([field, value]: [string, unknown]) => field in none && !value
  return {
    place: 'sheet',
    initial: options.initial ?? none,
    resetTo: options.resetTo ?? none,
    onConfirm: (chosen) => Object.fromEntries(Object.entries(chosen).filter((entry) => !isKept(entry))),
    // One text in both languages.
    validate: (query) =>
      query[from] && query[to] && String(query[from]) > String(query[to]) ? '开始日期不能晚于结束日期' : undefined,
    control: DatesFilter,
    props: { from, to, title, precision, times, placeholders, cancel, reach },
  }
}

/** The same where a date can be emptied. Those that are not sent at first are both sent once the sheet is confirmed. */
export const dates = (
  from: string,
  to: string,
  title: MessageKey = 'common.time',
  options: DateRangeOptions = {},
): Filter => ({
  ...dateRange(from, to, title, options),
  onConfirm: (chosen, query) => (from in query ? chosen : { [from]: '', [to]: '', ...chosen }),
})

/** The two dates of the plainer lists, sent with the first and the last minute of their days. */
export const plainDates = (from = 'startDate', to = 'endDate', title: MessageKey = 'notice.noticeSearchDate'): Filter =>
  dates(from, to, title, {
    times: [' 00:00', ' 23:59'],
    cancel: 'keeps',
    placeholders: ['zs.common.startDate', 'zs.common.endDate'],
  })
