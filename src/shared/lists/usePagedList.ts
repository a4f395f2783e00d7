import { reactive, shallowReactive } from 'vue'
import type { Data } from '@/api/call'
import type { ApiResponse, PageResult } from '@/utils/request'
import { onlineStatus } from '@/utils/session'

export interface PagedList<Row = Data> {
  rows: Row[]
  loading: boolean
  /** There is nothing more to ask for. */
  finished: boolean
  /** The page asked for last did not come; only the user asks for it again. */
  failed: boolean
  /** Starts over with the first page. The rows stay until it arrives only if they answer the same question. */
  reload(rows?: 'stay' | 'go'): Promise<void>
  /** Asks for the next page, or again for the one that failed. */
  loadNext(): Promise<void>
}

/** Rows that arrive page by page. An answer to an earlier question is dropped. */
export function usePagedList<Row = Data>(
  fetchPage: (currentPage: number) => Promise<ApiResponse<PageResult<Row>>>,
): PagedList<Row> {
  let load = 0
  let pages = 0

  const list: PagedList<Row> = reactive({
    // Rows are shown as they came; only their coming and going is watched.
    rows: shallowReactive([]) as Row[],
    loading: false,
    finished: false,
    failed: false,

    async reload(rows = 'go') {
      pages = 0
      if (rows === 'go') list.rows.length = 0
      await list.loadNext()
    },

    async loadNext() {
      const own = ++load
      const offline = !onlineStatus()
      if (offline) {
        pages = 0
        list.rows.length = 0
      }
      list.loading = true
      list.failed = false
      list.finished = offline
      try {
        const { data } = await fetchPage(pages + 1)
        if (own !== load) return
        const records = data?.records ?? []
        if (!pages) list.rows.length = 0
        pages += 1
        list.rows.push(...records)
        list.finished = !records.length || list.rows.length >= (data?.total ?? Infinity)
      } catch {
        if (own === load) list.failed = !offline
      } finally {
        if (own === load) list.loading = false
      }
    },
  }) as PagedList<Row>

  return list
}
