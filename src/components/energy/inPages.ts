import type { Call, Data } from '@/api/call'
import { allAtOnce } from '@/shared/figures/allAtOnce'
import type { Query } from '@/shared/lists/filters'
import type { PageResult } from '@/utils/request'

/**
 * For a call that answers with all rows, whichever `page` it wants to be asked for: the list gets them page by page,
 * for the voyages of a whole fleet, all drawn at once, would keep a phone busy for seconds.
 */
export function inPages(ask: Call, page: Query, arranged?: (rows: Data[]) => Data[]): Call<PageResult> {
  const askForAll = allAtOnce((query) => ask({ ...(query as Query), ...page }), arranged)
  let answer: ReturnType<typeof askForAll>
  return async (asked) => {
    const { currentPage, pageSize } = asked as { currentPage: number; pageSize: number }
    // A further page belongs to the question that was asked last: the list asks for no other.
    if (currentPage === 1) answer = askForAll(asked)
    const { records = [], total } = (await answer).data ?? {}
    return { data: { records: records.slice((currentPage - 1) * pageSize, currentPage * pageSize), total } }
  }
}
