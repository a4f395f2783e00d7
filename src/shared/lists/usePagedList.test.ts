import { beforeEach, describe, expect, it, vi } from 'vitest'
import { writeRecord } from '@/utils/deviceStore'
import type { ApiResponse, PageResult } from '@/utils/request'
import { usePagedList } from './usePagedList'

type Page = ApiResponse<PageResult<number>>

const page = (records: number[] | undefined, total?: number): Page => ({ code: '200', data: { records, total } })

/** A server that answers when the test says so. */
function lateServer() {
  const answers: { give: (page: Page) => void; fail: () => void }[] = []
  const fetchPage = vi.fn(
    (_page: number) => new Promise<Page>((give, fail) => answers.push({ give, fail: () => fail(new Error('502')) })),
  )
  return { answers, fetchPage }
}

describe('a paged list', () => {
  beforeEach(() => writeRecord('isOnline', true))

  it('ends when all rows are there, or a page comes back empty', async () => {
    const exact = usePagedList(async () => page([1, 2], 2))
    await exact.reload()
    expect(exact).toMatchObject({ rows: [1, 2], finished: true })

    const pages = [page([1, 2], 9), page([])]
    const shrunk = usePagedList(async () => pages.shift()!)
    await shrunk.reload()
    expect(shrunk.finished).toBe(false)
    await shrunk.loadNext()
    expect(shrunk).toMatchObject({ rows: [1, 2], finished: true })

    const nothing = usePagedList(async () => page(undefined))
    await nothing.reload()
    expect(nothing).toMatchObject({ rows: [], finished: true, loading: false })
  })

  it('drops the answer to an earlier question', async () => {
    const { answers, fetchPage } = lateServer()
    const list = usePagedList(fetchPage)
    const first = list.reload()
    const second = list.reload()
    answers[1]!.give(page([20], 1))
    await second
    answers[0]!.give(page([10], 1))
    await first
    expect(list.rows).toEqual([20])
  })

  it('asks again for the page that failed, under its own number and only when told to', async () => {
    const { answers, fetchPage } = lateServer()
    const list = usePagedList(fetchPage)
    const first = list.reload()
    answers[0]!.give(page([1], 2))
    await first
    const second = list.loadNext()
    answers[1]!.fail()
    await second
    expect(list).toMatchObject({ rows: [1], failed: true, loading: false, finished: false })
    const again = list.loadNext()
    answers[2]!.give(page([2], 2))
    await again
    expect(fetchPage.mock.calls.map(([page]) => page)).toEqual([1, 2, 2])
    expect(list).toMatchObject({ rows: [1, 2], failed: false, finished: true })
  })

  it('keeps its rows in sight while it asks the same question again', async () => {
    const { answers, fetchPage } = lateServer()
    const list = usePagedList(fetchPage)
    const first = list.reload()
    answers[0]!.give(page([1, 2], 2))
    await first
    const again = list.reload('stay')
    expect(list.rows).toEqual([1, 2])
    answers[1]!.give(page([2], 1))
    await again
    expect(list.rows).toEqual([2])
  })

  it('asks again for all rows in sight at once, and goes on behind them', async () => {
    const { answers, fetchPage } = lateServer()
    const list = usePagedList(fetchPage, { pageSize: 2 })
    for (const rows of [[1, 2], [3, 4], [5]]) {
      const loading = list.loadNext()
      answers.at(-1)!.give(page(rows, 9))
      await loading
    }
    const failing = list.reload('stay')
    answers.at(-1)!.fail()
    await failing
    const again = list.loadNext()
    expect(list.rows).toEqual([1, 2, 3, 4, 5])
    answers.at(-1)!.give(page([1, 2, 4, 5, 6, 7], 9))
    await again
    expect(list.rows).toEqual([1, 2, 4, 5, 6, 7])
    void list.loadNext()
    expect(fetchPage.mock.calls.slice(3)).toEqual([
      [1, 3],
      [1, 3],
      [4, 1],
    ])
  })

  it('draws an answer with everything page by page, and asks anew when it starts over', async () => {
    const fetchPage = vi.fn(async () => page([1, 2, 3, 4, 5], 5))
    const list = usePagedList(fetchPage, { pageSize: 2 })
    await list.reload()
    expect(list).toMatchObject({ rows: [1, 2, 3, 4, 5], renderedCount: 2, finished: false })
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

  it('is empty without a connection, but asks all the same', async () => {
    const list = usePagedList(async () => page([1], 1))
    await list.reload()
    writeRecord('isOnline', false)
    const { answers, fetchPage } = lateServer()
    const offline = usePagedList(fetchPage)
    const asking = offline.reload()
    expect(offline).toMatchObject({ rows: [], finished: true })
    answers[0]!.fail()
    await asking
    expect(offline).toMatchObject({ rows: [], finished: true, failed: false })
  })

  it('keeps the rows at hand without a connection if it is to stay', async () => {
    const { answers, fetchPage } = lateServer()
    const list = usePagedList(fetchPage, { pageSize: 1, staysOffline: true })
    const first = list.reload()
    answers[0]!.give(page([1], 2))
    await first
    writeRecord('isOnline', false)
    for (const ask of [list.loadNext, () => list.reload('stay')]) {
      const asking = ask()
      answers.at(-1)!.fail()
      await asking
      expect(list).toMatchObject({ rows: [1], finished: false, failed: true })
    }
    void list.reload()
    expect(list).toMatchObject({ rows: [], finished: true })
  })
})
