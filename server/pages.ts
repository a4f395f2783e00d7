import type { Row, WorkState } from './kit'

/** Tells whether a row matches the value of a query parameter. */
type Matcher = (row: Row, value: string) => boolean

/**
 * The query parameters by which a list is filtered. A parameter that isn't listed here has the name of a field, for a
 * range of dates with "Start" or "End" appended. Any other parameter causes an error, so that none is forgotten.
 */
export interface Filters {
  /** The parameter for the search text; "searchKeyword" by default. */
  searchParam?: string
  /** The parameter for the work queue; "queryType" by default. */
  queueParam?: string
  /** The field with the date of a row, and the parameters for the first and last date. */
  dateField?: string
  periodParams?: readonly [from: string, to: string]
  /** Parameters that filter by another field or by a function. Use `ignored` for parameters that don't filter. */
  customFilters?: Record<string, string | Matcher>
}

/** Parameters that every list may send and that don't filter. */
const commonParams = ['currentPage', 'pageSize', 'total', 'order', 'orderColunm', 'orderColumn', 'time', 'compId']

/** The states of the rows in each work queue. Other values of the parameter stand for all rows. */
const queues: Record<string, WorkState> = { '1': 'pending', '5': 'pending', PENDING: 'pending', '2': 'tracked', TO_BE_TRACKED: 'tracked' }

export const ignored: Matcher = () => true

/** A date without a time matches if any time of that day is in the range. */
export const since =
  (field: string): Matcher =>
  (row, value) => {
    const date = String(row[field] ?? '')
    return !!date && date >= value.slice(0, date.length)
  }
export const until =
  (field: string): Matcher =>
  (row, value) => {
    const date = String(row[field] ?? '')
    return !!date && date.slice(0, value.length) <= value
  }

const equals =
  (field: string): Matcher =>
  (row, value) =>
    [row[field], row[`${field}En`]].some((fieldValue) => String(fieldValue) === value)
const isInQueue: Matcher = ({ state }, value) => !queues[value] || state === queues[value]
export const containsText: Matcher = (row, value) => Object.values(row).some((text) => typeof text === 'string' && text.includes(value))

function matcherFor(name: string, rows: Row[], { searchParam = 'searchKeyword', queueParam = 'queryType', ...filters }: Filters): Matcher {
  const { dateField = 'formDate', periodParams, customFilters = {} } = filters
  const custom = customFilters[name]
  if (custom) return typeof custom === 'string' ? equals(custom) : custom
  if (name === searchParam) return containsText
  const [from, to] = periodParams ?? [`${dateField}Start`, `${dateField}End`]
  if (name === from) return since(dateField)
  if (name === to) return until(dateField)
  // If a field has a parameter with another name, it can't be filtered by its own name.
  const others = [dateField, ...Object.values(customFilters)]
  const isField = (field: string) => !others.includes(field) && rows.some((row) => field in row)
  if (name === queueParam && isField('state')) return isInQueue
  if (isField(name)) return equals(name)
  const [, field = '', end] = /^(.+)(Start|End)$/.exec(name) ?? []
  if (isField(field)) return end === 'Start' ? since(field) : until(field)
  throw new Error(`no sample row has a field for the filter "${name}"; see Filters in server/pages.ts`)
}

/** Filters the rows by a query, and returns the requested page. */
export function pageOf(rows: Row[], query: Record<string, string>, filters: Filters = {}) {
  const params = Object.entries(query).filter(([name, value]) => value && !commonParams.includes(name))
  const matchers = rows.length ? params.map(([name, value]) => [matcherFor(name, rows, filters), value] as const) : []
  const matching = rows.filter((row) => matchers.every(([matches, value]) => matches(row, value)))
  const size = Number(query.pageSize) || 10
  const start = (Math.max(Number(query.currentPage) || 1, 1) - 1) * size
  return { records: matching.slice(start, start + size), total: matching.length }
}
