import { reactive, shallowReactive } from 'vue'
import type { Data } from '@/api/call'
import { latestOnly } from '@/utils/latest'
import { logProgrammingError } from '@/utils/programmingError'
import type { ApiResponse, PageResult } from '@/utils/request'
import { onlineStatus } from '@/utils/session'

export interface PagedList<Row = Data> {
  rows: Row[]
  /**
   * So many of them are drawn. A server may send the voyages of a whole fleet, which would keep a phone busy for
   * seconds if all were drawn at once.
   */
  drawn: number
  loading: boolean
  /** There is nothing more to draw or to ask for. */
  finished: boolean
  /** The page asked for last did not come; only the user asks for it again. */
  failed: boolean
  /** Starts over with the first page. The rows stay until it arrives only if they answer the same question. */
  reload(rows?: 'stay' | 'go'): Promise<void>
  /** Asks for the next page, or again for the one that failed. */
  loadNext(): Promise<void>
}

interface PagingOptions {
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
  /** All rows are at hand, though some may not be drawn yet. */
  let complete = false

  const list: PagedList<Row> = reactive({
    // Rows are shown as they came; only their coming and going is watched.
    rows: shallowReactive([]) as Row[],
    drawn: 0,
    loading: false,
    finished: false,
    failed: false,

    async reload(rows = 'go') {
      pages = 0
      if (rows === 'go') clear()
      await list.loadNext()
    },

    async loadNext() {
      const isLatest = questions.start()
      const offline = !onlineStatus() && !(staysOffline && list.rows.length)
      if (offline) {
        pages = 0
        clear()
      }
      list.loading = true
      list.failed = false
      list.finished = offline
      const atOnce = pages ? 1 : Math.ceil(list.drawn / pageSize) || 1
      const isAtHand = pages > 0 && list.drawn < list.rows.length
      try {
        const answer = await (isAtHand ? undefined : fetchPage(pages + 1, atOnce))
        if (!isLatest()) return
        if (answer) {
          const records = answer.data?.records ?? []
          if (!pages) clear()
          // A server may set a limit to large pages.
          pages += Math.min(atOnce, Math.ceil(records.length / pageSize) || 1)
          list.rows.push(...records)
          complete = !records.length || list.rows.length >= (answer.data?.total ?? Infinity)
        }
        list.drawn = Math.min(list.drawn + atOnce * pageSize, list.rows.length)
        list.finished = complete && list.drawn === list.rows.length
      } catch (reason) {
        logProgrammingError(reason)
        if (isLatest()) list.failed = !offline
      } finally {
        if (isLatest()) list.loading = false
      }
    },
  }) as PagedList<Row>

  function clear(): void {
    list.rows.length = 0
    list.drawn = 0
  }

  return list
}
