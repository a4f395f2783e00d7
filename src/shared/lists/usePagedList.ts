import { reactive, shallowReactive } from 'vue'
import type { Data } from '@/api/call'
import { latestOnly } from '@/utils/latest'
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

export interface PagingOptions {
  /**
   * With it, rows that stay in sight are asked for again in one go, and the one that the user left keeps its place
   * among them: `fetchPage` then hears how many pages it has to fetch as one.
   */
  pageSize?: number
  /** Without a connection the rows at hand stay in sight; by default they go. */
  staysOffline?: boolean
}

/** Rows that arrive page by page. An answer to an earlier question is dropped. */
export function usePagedList<Row = Data>(
  fetchPage: (currentPage: number, atOnce: number) => Promise<ApiResponse<PageResult<Row>>>,
  { pageSize = Infinity, staysOffline = false }: PagingOptions = {},
): PagedList<Row> {
  const questions = latestOnly()
  let pages = 0
  /**
   * What an answer held beyond the page that was asked for. Some servers send the voyages of a whole fleet, which
   * would keep a phone busy for seconds if all were drawn at once.
   */
  let rest: ApiResponse<PageResult<Row>> | undefined

  const list: PagedList<Row> = reactive({
    // Rows are shown as they came; only their coming and going is watched.
    rows: shallowReactive([]) as Row[],
    loading: false,
    finished: false,
    failed: false,

    async reload(rows = 'go') {
      pages = 0
      rest = undefined
      if (rows === 'go') list.rows.length = 0
      await list.loadNext()
    },

    async loadNext() {
      const isLatest = questions.ask()
      const offline = !onlineStatus() && !(staysOffline && list.rows.length)
      if (offline) {
        pages = 0
        rest = undefined
        list.rows.length = 0
      }
      list.loading = true
      list.failed = false
      list.finished = offline
      const atOnce = pages ? 1 : Math.ceil(list.rows.length / pageSize) || 1
      try {
        const isFetched = !rest
        const { data } = await (rest ?? fetchPage(pages + 1, atOnce))
        if (!isLatest()) return
        const records = data?.records ?? []
        if (!pages) list.rows.length = 0
        // A server may set a limit to large pages.
        if (isFetched) pages += Math.min(atOnce, Math.ceil(records.length / pageSize) || 1)
        const size = atOnce * pageSize
        list.rows.push(...records.slice(0, size))
        rest = records.length > size ? { data: { ...data, records: records.slice(size) } } : undefined
        list.finished = !rest && (!records.length || list.rows.length >= (data?.total ?? Infinity))
      } catch {
        if (isLatest()) list.failed = !offline
      } finally {
        if (isLatest()) list.loading = false
      }
    },
  }) as PagedList<Row>

  return list
}
