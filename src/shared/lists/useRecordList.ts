import { reactive, shallowRef } from 'vue'
import type { Call, Data } from '@/api/call'
import type { ApiResponse, PageResult } from '@/utils/request'
import { whenIdle } from '@/utils/idle'
import { latestOnly } from '@/utils/latest'
import { userInfo } from '@/utils/session'
import { fieldsOf, type Fields, type Filter, type Query } from './filters'
import { usePagedList } from './usePagedList'

export interface ListSource {
  /** Fetches a page of the rows. The totals of this call are also the counts in the menus. */
  fetchPage: Call<PageResult>
  filters?: readonly Filter[]
  /**
   * Fields that are sent in addition to those of the filters, and override them. `compId` is the user's company,
   * unless it is set here: '' sends an empty one, undefined sends none.
   */
  query?: Fields
  /** Fetches the totals of all rows that match the filters. */
  totals?: Call
  /** Keeps the rows when the phone is offline; by default they are cleared. */
  staysOffline?: boolean
}

/** The state of a list of records: its query, its rows, the counts in its menus, and its totals. */
export function useRecordList({ fetchPage, filters = [], query: extraFields, totals: fetchTotals, staysOffline }: ListSource) {
  const query: Query = reactive(
    Object.assign({ compId: userInfo().compId ?? '' }, ...filters.map(({ initial }) => fieldsOf(initial)), fieldsOf(extraFields)),
  )
  const pageSize = Number(query.pageSize ?? 10)
  const fetchRows = (fields: Query) => fetchPage({ ...query, pageSize, ...fields })

  /** For each filter, the counts of its `countQueries`. */
  const counts: (number | undefined)[][] = reactive(filters.map(() => []))
  /** Undefined while loading, null if the request failed. */
  const totals = shallowRef<Data>()

  const reloads = latestOnly()
  let isLatestReload = reloads.start()
  let latestPage: Promise<ApiResponse<PageResult>>
  /** Requests for counts and totals that failed. They are repeated with the next page. */
  let failedRequests: (() => void)[] = []

  /**
   * Shows a count or the totals after the rows, unless the list has been reloaded since the request. `show` gets
   * undefined while the response is missing, and null if the request failed, because the old value would be wrong for the
   * new rows.
   */
  async function showAfterRows(
    response: Promise<ApiResponse<Data>>,
    show: (data: Data | null | undefined) => void,
    repeat?: () => void,
  ): Promise<void> {
    const isLatest = isLatestReload
    let data: Data | null | undefined
    const loading = response.then((loaded) => (data = loaded.data ?? {}), () => (data = null))
    const rowsFailed = await latestPage.then(() => false, () => true)
    await whenIdle(500)
    // If the rows failed to load, the old ones stay, and with them their counts and totals.
    const oldRowsStay = rowsFailed && list.rows.length > 0
    if (isLatest() && !oldRowsStay) show(data)
    await loading
    if (!isLatest()) return
    if (!oldRowsStay) show(data)
    if (repeat && (oldRowsStay || data === null)) failedRequests.push(repeat)
  }

  const counters = filters.flatMap(({ countQueries = [] }, filter) =>
    countQueries.map((fields, index) => {
      const show = (page?: PageResult | null) => (counts[filter]![index] = page?.total)
      const clear = () => (counts[filter]![index] = undefined)
      const load = () => void showAfterRows(fetchRows({ ...fields, currentPage: 1 }), show, load)
      return { fields, show, clear, load }
    }),
  )
  /** If the list is already filtered by the fields of a counter, the total of its rows is the count. */
  const countsRows = ({ fields }: { fields: Query }) => Object.keys(fields).every((field) => fields[field] === query[field])

  function loadCounts(): void {
    for (const counter of counters) if (!countsRows(counter)) counter.load()
  }

  function loadTotals(): void {
    if (!fetchTotals) return
    void showAfterRows(fetchTotals({ ...query, currentPage: 1, pageSize }), (data) => (totals.value = data), loadTotals)
  }

  const list = usePagedList(
    (currentPage, pageCount) => {
      const rows = (latestPage = fetchRows({ currentPage, pageSize: pageCount * pageSize }))
      if (currentPage === 1) {
        isLatestReload = reloads.start()
        failedRequests = []
        loadCounts()
        loadTotals()
      } else {
        failedRequests.splice(0).forEach((repeat) => repeat())
      }
      for (const counter of counters.filter(countsRows)) void showAfterRows(rows, counter.show)
      return rows
    },
    { pageSize, staysOffline },
  )

  /** Reloads the rows, the counts and the totals. Until then, the old rows and totals stay, or with 'go' disappear. */
  function refresh(rows: 'stay' | 'go' = 'stay') {
    if (rows === 'go') totals.value = undefined
    return list.reload(rows)
  }

  /** Also resets the filters that depend on a changed field, such as the oil that was chosen for another ship. */
  const withDependentFilters = (fields: Query): Query =>
    Object.assign(
      {},
      ...filters
        .filter(({ dependsOn }) => dependsOn && dependsOn in fields && fields[dependsOn] !== query[dependsOn])
        .map(({ resetTo, initial }) => fieldsOf(resetTo ?? initial)),
      fields,
    )

  /**
   * Writes the chosen fields into the query and reloads the list. The old rows are cleared only if the query changes,
   * because the search box calls this function whenever it loses focus, often by a tap on a row.
   */
  function choose(chosen: Query) {
    const fields = withDependentFilters(chosen)
    // For the server, an empty text and a field that isn't sent are the same.
    const changed = Object.keys(fields).filter((field) => (fields[field] ?? '') !== (query[field] ?? ''))
    Object.assign(query, fields)
    // A counter overrides its own fields of the query, so its count stays valid if only these change.
    for (const counter of counters) if (changed.some((field) => !(field in counter.fields))) counter.clear()
    return refresh(changed.length ? 'go' : 'stay')
  }

  let initialFields = filters.map(({ initial }) => fieldsOf(initial))

  /** After midnight, updates initial values that depend on the date, such as "this month". Changed filters stay. */
  function updateInitialDates(): void {
    const before = initialFields
    initialFields = filters.map(({ initial }) => fieldsOf(initial))
    const differs = (fields: Query, others: Query) => Object.keys(fields).some((field) => fields[field] !== others[field])
    const moved = initialFields.filter((fields, index) => differs(fields, before[index]!) && !differs(before[index]!, query))
    if (moved.length) void choose(Object.assign({}, ...moved))
  }

  return { query, list, counts, totals, refresh, choose, updateInitialDates }
}

export type RecordListState = ReturnType<typeof useRecordList>
