import type { Row, WorkState } from './kit'

/** Whether a row is among those that a filter's value asks for. */
type Matcher = (row: Row, value: string) => boolean

/**
 * What a call names its filters. All others bear the names of its rows' fields, a range of dates with "Start" and
 * "End" behind it; a name that nothing answers to is refused.
 */
export interface Filters {
  searchParam?: string
  queueParam?: string
  /** The field that the period looks at, and what the call names its two ends. */
  dateField?: string
  periodParams?: readonly [from: string, to: string]
  /** What answers to a name of its own: another field, or a question; `anything` for what narrows no rows. */
  customFilters?: Record<string, string | Matcher>
}

/** What every list sends, whichever rows it wants. */
const unfiltered = ['currentPage', 'pageSize', 'total', 'order', 'orderColunm', 'orderColumn', 'time', 'compId']

/** What the work queues send for the rows that wait, and for those to be tracked; anything else stands for all. */
const queues: Record<string, WorkState> = { '1': 'pending', '5': 'pending', PENDING: 'pending', '2': 'tracked', TO_BE_TRACKED: 'tracked' }

export const ignored: Matcher = () => true

/** A date without a time lies in every range that touches its day. */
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
    [row[field], row[`${field}En`]].some((own) => String(own) === value)
const isInQueue: Matcher = ({ state }, value) => !queues[value] || state === queues[value]
export const containsText: Matcher = (row, value) => Object.values(row).some((text) => typeof text === 'string' && text.includes(value))

function matcherFor(name: string, rows: Row[], { searchParam = 'searchKeyword', queueParam = 'queryType', ...filters }: Filters): Matcher {
  const { dateField = 'formDate', periodParams, customFilters = {} } = filters
  const answer = customFilters[name]
  if (answer) return typeof answer === 'string' ? equals(answer) : answer
  if (name === searchParam) return containsText
  const [from, to] = periodParams ?? [`${dateField}Start`, `${dateField}End`]
  if (name === from) return since(dateField)
  if (name === to) return until(dateField)
  // What is asked for by another name isn't asked for by its own.
  const others = [dateField, ...Object.values(customFilters)]
  const isField = (field: string) => !others.includes(field) && rows.some((row) => field in row)
  if (name === queueParam && isField('state')) return isInQueue
  if (isField(name)) return equals(name)
  const [, field = '', end] = /^(.+)(Start|End)$/.exec(name) ?? []
  if (isField(field)) return end === 'Start' ? since(field) : until(field)
  throw new Error(`no sample row has a field for the filter "${name}"; server/pages.ts tells how to name it otherwise`)
}

/** The rows that a list's query leaves, page by page. */
export function pageOf(rows: Row[], query: Record<string, string>, filters: Filters = {}) {
  const asked = Object.entries(query).filter(([name, value]) => value && !unfiltered.includes(name))
  const questions = rows.length ? asked.map(([name, value]) => [matcherFor(name, rows, filters), value] as const) : []
  const found = rows.filter((row) => questions.every(([holds, value]) => holds(row, value)))
  const size = Number(query.pageSize) || 10
  const start = (Math.max(Number(query.currentPage) || 1, 1) - 1) * size
  return { records: found.slice(start, start + size), total: found.length }
}
