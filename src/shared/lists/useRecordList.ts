import { reactive } from 'vue'
import type { Call } from '@/api/call'
import type { PageResult } from '@/utils/request'
import { userInfo } from '@/utils/session'
import type { Filter, Query } from './filters'
import { usePagedList } from './usePagedList'

export interface ListSource {
  /** The call that answers page by page, and whose totals are the counts. */
  page: Call<PageResult>
  filters?: readonly Filter[]
  /** Fields that are sent beside those of the filters; those named here hold. */
  query?: () => Query
}

/** A list of records with what narrows it: the query, the rows that answer it, and the counts beside the menus. */
export function useRecordList({ page, filters = [], query: ownFields }: ListSource) {
  const query: Query = reactive(
    Object.assign(
      { compId: userInfo().compId ?? '' },
      ...filters.map(({ start }) => (typeof start === 'function' ? start() : start)),
      ownFields?.(),
    ),
  )
  const pageSize = query.pageSize ?? 10
  const ask = (fields: Query) => page({ ...query, ...fields, pageSize })
  let rowsAnswer: ReturnType<typeof ask>
  const list = usePagedList((currentPage) => (rowsAnswer = ask({ currentPage })))
  const counts: number[][] = reactive(filters.map(() => []))
  let asked = 0

  /** A count that would ask the same as the rows takes its number from their answer. */
  function count(): void {
    const own = ++asked
    filters.forEach(({ counted = [] }, place) =>
      counted.forEach(async (marker, index) => {
        const isShown = Object.keys(marker).every((field) => marker[field] === query[field])
        // A count that fails leaves the one before.
        const answer = await (isShown ? rowsAnswer : ask({ ...marker, currentPage: 1 })).catch(() => undefined)
        if (answer && own === asked) counts[place][index] = answer.data?.total ?? 0
      }),
    )
  }

  /** Asks again for the rows, and behind them for the counts; the rows stay in sight if the question is the same. */
  function refresh(rows: 'stay' | 'go' = 'stay') {
    const reloaded = list.reload(rows)
    count()
    return reloaded
  }

  /**
   * Narrows the list by what was chosen. The search box reports an unchanged text too, when it is left:
   * the rows stay then, for one of them may just be tapped.
   */
  function choose(fields: Query) {
    const changed = Object.keys(fields).some((field) => fields[field] !== query[field])
    Object.assign(query, fields)
    return refresh(changed ? 'go' : 'stay')
  }

  return { query, list, counts, refresh, choose }
}

export type RecordListState = ReturnType<typeof useRecordList>
