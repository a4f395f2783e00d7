import type { Call, Data } from '@/api/call'
import type { PageResult } from '@/utils/request'
import type { Query } from './filters'

/**
 * Lets a list ask a call that answers with all rows at once, and is not asked for a page. They are shown in the
 * order in which they are `arranged`.
 */
export const unpaged =
  (ask: Call, arranged = (rows: Data[]): Data[] => rows): Call<PageResult> =>
  async (asked) => {
    const { currentPage: _page, pageSize: _size, ...query } = asked as Query
    const { data } = await ask(query)
    const rows = Array.isArray(data) ? data : data?.records
    const records = Array.isArray(rows) ? arranged(rows) : []
    return { data: { records, total: records.length } }
  }

/** The same for a call that answers with a single record: that is the only row. */
export const oneRow = (ask: Call, row = (data: Data): Data => data): Call<PageResult> =>
  unpaged(async (query) => {
    const { data } = await ask(query)
    const found = data && row(data)
    return { data: found ? [found] : [] }
  })

/** For a call that has to be asked for a page, though it answers with everything. */
export const asFirstPage =
  (ask: Call, page: Query = { currentPage: 1, pageSize: 10 }): Call =>
  (query) =>
    ask({ ...(query as Query), ...page })
