import type { Call, Data } from '@/api/call'
import type { Query } from '@/shared/lists/filters'
import type { PageResult } from '@/utils/request'

/**
 * Lets a list ask a call that answers with all rows at once, and is not asked for a page. They are shown in the
 * order in which they are `arranged`.
 */
export const allAtOnce =
  (ask: Call, arranged = (rows: Data[]): Data[] => rows): Call<PageResult> =>
  async (asked) => {
    const { currentPage: _page, pageSize: _size, ...query } = asked as Query
    const { data } = await ask(query)
    const rows = Array.isArray(data) ? data : data?.records
    const records = Array.isArray(rows) ? arranged(rows) : []
    return { data: { records, total: records.length } }
  }

/** For a call that answers with a single record: that is the only row. */
export const oneRow =
  (ask: Call, row = (data: Data): Data => data): Call =>
  async (query) => {
    const { data } = await ask(query)
    const found = data && row(data)
    return { data: found ? [found] : [] }
  }

/** For a call that has to be asked for a page, though it answers with everything. */
export const asFirstPage =
  (ask: Call): Call =>
  (query) =>
    ask({ ...(query as Query), currentPage: 1, pageSize: 10 })
