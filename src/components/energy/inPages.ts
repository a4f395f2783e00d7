import type { Call, Data } from '@/api/call'
import type { Query } from '@/shared/lists/filters'
import type { PageResult } from '@/utils/request'

/**
 * For a call that answers with all rows, whichever `page` it wants to be asked for: the list gets them page by page,
 * for the voyages of a whole fleet, all drawn at once, would keep a phone busy for seconds.
 */
export function inPages(ask: Call, page: Query, arranged = (data: Data): Data[] => data): Call<PageResult> {
  // A further page belongs to the question that was asked last: the list asks for no other.
  let answer = Promise.resolve<Data[]>([])
  const askForAll = async (query: Query) => arranged((await ask({ ...query, ...page })).data ?? [])
  return async (asked) => {
    const { currentPage, pageSize, ...query } = asked as Query & { currentPage: number; pageSize: number }
    if (currentPage === 1) answer = askForAll(query)
    const rows = await answer
    return { data: { records: rows.slice((currentPage - 1) * pageSize, currentPage * pageSize), total: rows.length } }
  }
}
