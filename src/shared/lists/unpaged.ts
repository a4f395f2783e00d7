import type { Call, Data } from '@/api/call'
import type { PageResult } from '@/utils/request'
import type { Query } from './filters'

/** For a call that doesn't take the paging fields. */
export const withoutPaging =
  (call: Call): Call =>
  (argument) => {
    const { currentPage: _page, pageSize: _size, ...query } = argument as Query
    return call(query)
  }

/** Adapts a call that returns all rows at once to a paged list. `arrange` can sort or regroup the rows. */
export const unpaged =
  (call: Call, arrange = (rows: Data[]): Data[] => rows): Call<PageResult> =>
  async (argument) => {
    const { data } = await withoutPaging(call)(argument)
    const rows = Array.isArray(data) ? data : data?.records
    const records = Array.isArray(rows) ? arrange(rows) : []
    return { data: { records, total: records.length } }
  }

/** Adapts a call that returns a single record to a paged list with one row. */
export const oneRow = (call: Call, toRow = (data: Data): Data => data): Call<PageResult> =>
  unpaged(async (query) => {
    const { data } = await call(query)
    const row = data && toRow(data)
    return { data: row ? [row] : [] }
  })

/** For a call that returns all rows but requires the paging fields: `unpaged` removes them, this adds them again. */
export const asFirstPage =
  (call: Call, page: Query = { currentPage: 1, pageSize: 10 }): Call =>
  (query) =>
    call({ ...(query as Query), ...page })
