/*
 * Drives `usePagedList` with made-up pages and checks its rows, its flags and the arguments of its
 * requests. Where the moment of a response matters, `lateServer` holds each request open until the
 * test settles it, so a test starts a load without awaiting it, settles the response, and only
 * then awaits the load. Awaiting first would hang. `loadNext()` runs up to its request
 * synchronously, so a response can be settled right after the call.
 */
import { beforeEach, describe, expect, it, vi } from 'vitest'
import { writeRecord } from '@/utils/deviceStore'
import type { ApiResponse, PageResult } from '@/utils/request'
import { usePagedList } from './usePagedList'

type Page = ApiResponse<PageResult<number>>

/**
 * Without `records` the list adds no rows, which ends it; without a `total` the end is unknown,
 * and only an empty page finishes the list.
 */
const page = (records: number[] | undefined, total?: number): Page => ({ code: '200', data: { records, total } })

/** A server that responds when the test tells it to. */
function lateServer() {
  // In the order of the requests, so `responses[1]` belongs to the second one, and
  // `responses.at(-1)` to the one just sent.
  const responses: { respond: (page: Page) => void; fail: () => void }[] = []
  const fetchPage = vi.fn(
    (_page: number) => new Promise<Page>((respond, fail) => responses.push({ respond, fail: () => fail(new Error('502')) })),
  )
  return { responses, fetchPage }
}

describe('a paged list', () => {
  // The offline tests below leave `isOnline` at false, which would make the next list clear its
  // rows and count as finished.
  beforeEach(() => writeRecord('isOnline', true))

  it('is finished when all rows are loaded or a page is empty', async () => {
    const exact = usePagedList(async () => page([1, 2], 2))
    await exact.reload()
    expect(exact).toMatchObject({ rows: [1, 2], finished: true })

    // The total promises 9 rows, but page 2 is empty. The empty page has to end the list, or it
    // would ask for more forever with 2 of 9 rows.
    const pages = [page([1, 2], 9), page([])]
    const shrunk = usePagedList(async () => pages.shift()!)
    await shrunk.reload()
    expect(shrunk.finished).toBe(false)
    await shrunk.loadNext()
    expect(shrunk).toMatchObject({ rows: [1, 2], finished: true })

    const empty = usePagedList(async () => page(undefined))
    await empty.reload()
    expect(empty).toMatchObject({ rows: [], finished: true, loading: false })
  })

  it('ignores the response to an earlier request', async () => {
    const { responses, fetchPage } = lateServer()
    const list = usePagedList(fetchPage)
    const first = list.reload()
    const second = list.reload()
    // The newer request is answered first. When the older response arrives, `isLatest()` is false
    // for it, so 10 doesn't replace 20.
    responses[1]!.respond(page([20], 1))
    await second
    responses[0]!.respond(page([10], 1))
    await first
    expect(list.rows).toEqual([20])
  })

  it('fetches a failed page again only when loadNext() is called', async () => {
    const { responses, fetchPage } = lateServer()
    const list = usePagedList(fetchPage)
    const first = list.reload()
    responses[0]!.respond(page([1], 2))
    await first
    const second = list.loadNext()
    responses[1]!.fail()
    await second
    expect(list).toMatchObject({ rows: [1], failed: true, loading: false, finished: false })
    const again = list.loadNext()
    responses[2]!.respond(page([2], 2))
    await again
    // A failure doesn't raise `fetchedPages`, so page 2 is requested twice and no page is skipped.
    expect(fetchPage.mock.calls.map(([page]) => page)).toEqual([1, 2, 2])
    expect(list).toMatchObject({ rows: [1, 2], failed: false, finished: true })
  })

  it('keeps its rows during a reload with "stay"', async () => {
    const { responses, fetchPage } = lateServer()
    const list = usePagedList(fetchPage)
    const first = list.reload()
    responses[0]!.respond(page([1, 2], 2))
    await first
    const again = list.reload('stay')
    expect(list.rows).toEqual([1, 2])
    responses[1]!.respond(page([2], 1))
    await again
    expect(list.rows).toEqual([2])
  })

  it('reloads all rendered pages in one request, and continues with the page after them', async () => {
    const { responses, fetchPage } = lateServer()
    const list = usePagedList(fetchPage, { pageSize: 2 })
    for (const rows of [[1, 2], [3, 4], [5]]) {
      const loading = list.loadNext()
      responses.at(-1)!.respond(page(rows, 9))
      await loading
    }
    // Five rendered rows at 2 per page make ceil(5 / 2) = 3 pages, hence the arguments [1, 3]. The
    // failure leaves the rows and `renderedCount` alone, so the repeat asks for the same 3 pages.
    const failing = list.reload('stay')
    responses.at(-1)!.fail()
    await failing
    const again = list.loadNext()
    expect(list.rows).toEqual([1, 2, 3, 4, 5])
    responses.at(-1)!.respond(page([1, 2, 4, 5, 6, 7], 9))
    await again
    expect(list.rows).toEqual([1, 2, 4, 5, 6, 7])
    // Six rows count as 3 fetched pages, so the next request is for page 4 alone. It is sent
    // before `loadNext()` first waits, so the call needs no response here.
    void list.loadNext()
    expect(fetchPage.mock.calls.slice(3)).toEqual([
      [1, 3],
      [1, 3],
      [4, 1],
    ])
  })

  it('renders a response with all rows page by page, and fetches it again on a reload', async () => {
    const fetchPage = vi.fn(async () => page([1, 2, 3, 4, 5], 5))
    const list = usePagedList(fetchPage, { pageSize: 2 })
    await list.reload()
    expect(list).toMatchObject({ rows: [1, 2, 3, 4, 5], renderedCount: 2, finished: false })
    // Two of five rows are rendered, so this only raises `renderedCount` to 4, without a request.
    await list.loadNext()
    expect(list).toMatchObject({ renderedCount: 4, finished: false })
    await list.loadNext()
    expect(list).toMatchObject({ renderedCount: 5, finished: true })
    expect(fetchPage).toHaveBeenCalledTimes(1)

    fetchPage.mockResolvedValue(page([6, 7, 8], 3))
    await list.reload()
    expect(list).toMatchObject({ rows: [6, 7, 8], renderedCount: 2, finished: false })
    fetchPage.mockResolvedValue(page([9], 1))
    await list.reload('stay')
    expect(list).toMatchObject({ rows: [9], renderedCount: 1, finished: true })
  })

  it('is empty when offline, but still sends the request', async () => {
    const list = usePagedList(async () => page([1], 1))
    await list.reload()
    writeRecord('isOnline', false)
    const { responses, fetchPage } = lateServer()
    const offline = usePagedList(fetchPage)
    const loading = offline.reload()
    // Checked before the response arrives: the list is finished as soon as the request starts. The
    // later failure isn't reported as `failed` either.
    expect(offline).toMatchObject({ rows: [], finished: true })
    responses[0]!.fail()
    await loading
    expect(offline).toMatchObject({ rows: [], finished: true, failed: false })
  })

  it('keeps its rows when offline with `staysOffline`', async () => {
    const { responses, fetchPage } = lateServer()
    const list = usePagedList(fetchPage, { pageSize: 1, staysOffline: true })
    const first = list.reload()
    responses[0]!.respond(page([1], 2))
    await first
    writeRecord('isOnline', false)
    // With rows to keep, the list acts as if it were online: the request is sent, and its failure
    // is shown.
    for (const load of [list.loadNext, () => list.reload('stay')]) {
      const loading = load()
      responses.at(-1)!.fail()
      await loading
      expect(list).toMatchObject({ rows: [1], finished: false, failed: true })
    }
    // 'go' clears the rows first, so `staysOffline` has nothing left to keep and the list counts
    // as offline.
    void list.reload()
    expect(list).toMatchObject({ rows: [], finished: true })
  })
})
