import { reactive, shallowRef } from 'vue'
import type { Call, Data } from '@/api/call'
import type { ApiResponse, PageResult } from '@/utils/request'
import { whenIdle } from '@/utils/idle'
import { userInfo } from '@/utils/session'
import { fieldsOf, type Fields, type Filter, type Query } from './filters'
import { usePagedList } from './usePagedList'

export interface ListSource {
  /** The call that answers page by page, and whose totals are the counts. */
  fetchPage: Call<PageResult>
  filters?: readonly Filter[]
  /**
   * Fields that are sent beside those of the filters; those named here hold. The user's company is always sent,
   * unless `compId` stands here: as an empty text, or as undefined, which sends none.
   */
  query?: Fields
  /** The call that sums up what the filters leave. */
  totals?: Call
  /** Without a connection the rows at hand stay in sight; by default they go. */
  staysOffline?: boolean
}

/** Something that is asked for beside the rows. */
interface Aside {
  ask: (rows: Promise<ApiResponse<PageResult>>) => Promise<ApiResponse<Data>>
  /** Shows the answer, or nothing as long as it is unknown. */
  show: (data?: Data) => void
  /** A count has fields of its own, whatever is chosen there. */
  marker?: Query
}

/** A list of records with what narrows it: the query, the rows that answer it, their counts beside the menus and their totals. */
export function useRecordList({ fetchPage, filters = [], query: ownFields, totals: totalsCall, staysOffline }: ListSource) {
  const query: Query = reactive(
    Object.assign({ compId: userInfo().compId ?? '' }, ...filters.map(({ initial }) => fieldsOf(initial)), fieldsOf(ownFields)),
  )
  const pageSize = Number(query.pageSize ?? 10)
  const ask = (fields: Query) => fetchPage({ ...query, pageSize, ...fields })

  const counts: (number | undefined)[][] = reactive(filters.map(() => []))
  const totals = shallowRef<Data>()

  /** The answer to the rows brings the count then. */
  const isShown = (marker?: Query) => !!marker && Object.keys(marker).every((field) => marker[field] === query[field])
  const asides: Aside[] = filters.flatMap(({ countQueries = [] }, place) =>
    countQueries.map((marker, index) => ({
      ask: (rows) => (isShown(marker) ? rows : ask({ ...marker, currentPage: 1 })),
      show: (data) => (counts[place]![index] = data?.total),
      marker,
    })),
  )
  if (totalsCall) {
    asides.push({ ask: () => totalsCall({ ...query, currentPage: 1, pageSize }), show: (data) => (totals.value = data) })
  }
  /** What is out of date, or could not be had. */
  let due = new Set<Aside>()

  /** The first page comes with all that belongs to the list, a further one with what is still due. */
  function askBeside(rows: Promise<ApiResponse<PageResult>>, currentPage: number): void {
    if (currentPage === 1) due = new Set(asides)
    const own = due
    for (const aside of asides) {
      if (!own.delete(aside) && !isShown(aside.marker)) continue
      aside.ask(rows).then(
        async ({ data }) => {
          // The rows come first.
          await whenIdle()
          // Since then the list may have started over.
          if (own === due) aside.show(data)
        },
        // It is asked for again with the next page; until then the one before stands there.
        () => own.add(aside),
      )
    }
  }

  const list = usePagedList(
    (currentPage, atOnce) => {
      const rows = ask({ currentPage, pageSize: atOnce * pageSize })
      askBeside(rows, currentPage)
      return rows
    },
    { pageSize, staysOffline },
  )

  /** Asks again for the rows and all that belongs to them; the rows stay in sight if the question is the same. */
  const refresh = (rows: 'stay' | 'go' = 'stay') => list.reload(rows)

  /** What was chosen, and what goes with it: a choice among the oils of one ship means nothing for another. */
  const withFollowers = (fields: Query): Query =>
    Object.assign(
      {},
      ...filters
        .filter(({ dependsOn }) => dependsOn && dependsOn in fields && fields[dependsOn] !== query[dependsOn])
        .map(({ resetTo, initial }) => fieldsOf(resetTo ?? initial)),
      fields,
    )

  /**
   * Narrows the list by what was chosen. The search box reports an unchanged text too, when it is left:
   * the rows stay then, for one of them may just be tapped.
   */
  function choose(chosen: Query) {
    const fields = withFollowers(chosen)
    // An empty text finds the same as a field that has not been sent yet.
    const changed = Object.keys(fields).filter((field) => (fields[field] ?? '') !== (query[field] ?? ''))
    Object.assign(query, fields)
    for (const { show, marker = {} } of asides) {
      if (changed.some((field) => !(field in marker))) show()
    }
    return refresh(changed.length ? 'go' : 'stay')
  }

  let started = filters.map(({ initial }) => fieldsOf(initial))

  /** On another day, a period that the list began with becomes that of the new day; one that the user has changed stays. */
  function followDate(): void {
    const before = started
    started = filters.map(({ initial }) => fieldsOf(initial))
    const differs = (fields: Query, others: Query) => Object.keys(fields).some((field) => fields[field] !== others[field])
    const moved = started.filter((start, index) => differs(start, before[index]!) && !differs(before[index]!, query))
    if (moved.length) void choose(Object.assign({}, ...moved))
  }

  return { query, list, counts, totals, refresh, choose, followDate }
}

export type RecordListState = ReturnType<typeof useRecordList>
