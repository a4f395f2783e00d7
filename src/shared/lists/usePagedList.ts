import { reactive, shallowReactive } from 'vue'
import type { Data } from '@/api/call'
import { latestOnly } from '@/utils/latest'
import { logProgrammingError } from '@/utils/programmingError'
import type { ApiResponse, PageResult } from '@/utils/request'
import { onlineStatus } from '@/utils/session'

export interface PagedList<Row = Data> {
  rows: Row[]
  /**
   * How many of the rows are rendered. Some calls return thousands of rows at once, and rendering all of them would
   * block a phone for seconds.
   */
  renderedCount: number
  loading: boolean
  /** True if there is nothing more to render or to fetch. */
  finished: boolean
  /** True if the last request failed. It is repeated only when the user asks for it. */
  failed: boolean
  /** Fetches the list again from its first page. 'stay' keeps the old rows until then; use it for the same query. */
  reload(rows?: 'stay' | 'go'): Promise<void>
  /** Renders more rows or fetches the next page. After a failure it repeats the request. */
  loadNext(): Promise<void>
}

interface PagingOptions {
  /**
   * If set, a reload with 'stay' fetches all rendered pages in one request, so that the row that the user left keeps
   * its place. `fetchPage` gets the number of pages as its second argument.
   */
  pageSize?: number
  /** Keeps the rows when the phone is offline; by default they are cleared. */
  staysOffline?: boolean
}

/** The state of a list that loads page by page. */
export function usePagedList<Row = Data>(
  fetchPage: (currentPage: number, pageCount: number) => Promise<ApiResponse<PageResult<Row>>>,
  { pageSize = Infinity, staysOffline = false }: PagingOptions = {},
): PagedList<Row> {
  const requests = latestOnly()
  let fetchedPages = 0
  let allFetched = false

  const list: PagedList<Row> = reactive({
    // Vue tracks only which rows there are, not their fields: these never change.
    rows: shallowReactive([]) as Row[],
    renderedCount: 0,
    loading: false,
    finished: false,
    failed: false,

    async reload(rows = 'go') {
      fetchedPages = 0
      if (rows === 'go') clear()
      await list.loadNext()
    },

    async loadNext() {
      const isLatest = requests.start()
      const offline = !onlineStatus() && !(staysOffline && list.rows.length)
      if (offline) clear()
      list.loading = true
      list.failed = false
      list.finished = offline
      const hasMoreToRender = fetchedPages > 0 && list.renderedCount < list.rows.length
      const pageCount = fetchedPages ? 1 : Math.ceil(list.renderedCount / pageSize) || 1
      try {
        // `await` also if there is no request: Vant's list only loads on if it has seen `loading` change.
        const response = await (hasMoreToRender ? undefined : fetchPage(fetchedPages + 1, pageCount))
        if (!isLatest()) return
        if (response) addPages(response.data, pageCount)
        renderMore(pageCount)
      } catch (reason) {
        logProgrammingError(reason)
        if (isLatest()) list.failed = !offline
      } finally {
        if (isLatest()) list.loading = false
      }
    },
  }) as PagedList<Row>

  function clear(): void {
    fetchedPages = 0
    list.rows.length = 0
    list.renderedCount = 0
  }

  function addPages(page: PageResult<Row> | undefined, pageCount: number): void {
    const records = page?.records ?? []
    if (!fetchedPages) clear()
    // The server may return fewer pages than requested, because it limits the page size.
    fetchedPages += Math.min(pageCount, Math.ceil(records.length / pageSize) || 1)
    list.rows.push(...records)
    allFetched = !records.length || list.rows.length >= (page?.total ?? Infinity)
  }

  function renderMore(pageCount: number): void {
    list.renderedCount = Math.min(list.renderedCount + pageCount * pageSize, list.rows.length)
    list.finished = allFetched && list.renderedCount === list.rows.length
  }

  return list
}
