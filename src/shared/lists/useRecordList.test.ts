/*
 * Checks how `useRecordList` keeps rows, menu counts and totals in step while the query changes
 * and requests fail or overlap. One mock usually serves both the rows and the counts, since a
 * count is the total of a page fetched with other fields. Counts and totals are shown only after
 * the rows have settled, so the tests call `flushPromises()` before they read them. Requests are
 * sent, and old rows and totals cleared, synchronously, so those checks need no waiting.
 */
import { flushPromises } from '@vue/test-utils'
import { beforeEach, describe, expect, it, vi } from 'vitest'
import { writeRecord } from '@/utils/deviceStore'
import { chips, dateRange, menu, optionsOf, search, shipFilter, treeMenu, type Query } from './filters'
import { workQueue } from './queues'
import { useRecordList } from './useRecordList'

/**
 * The order matters: `counts` has one entry per filter, and the tests read those of `workQueue()`
 * as `counts[1]`. Its queues send `queryType` '1' and '2', and '1' is chosen at first.
 */
const filters = [
  search('operation.message06'),
  workQueue(),
  shipFilter(),
  chips('status', 'common.status', () => []),
  dateRange('from', 'to'),
]

describe('a list of records', () => {
  // `compId` ends up in the query of each list. The list must be online, because offline it clears
  // its rows and doesn't report failures.
  beforeEach(() => {
    writeRecord('isOnline', true)
    writeRecord('userInfo', { compId: 'C1' })
  })

  it('sends the fields of all filters, and requests each count with its own queue', async () => {
    const page = vi.fn(async (query?: object | string) => {
      const { queryType } = query as Query
      return { data: { records: [], total: queryType === '1' ? 3 : 8 } }
    })
    const state = useRecordList({ fetchPage: page, filters, query: () => ({ month: '' }) })
    state.refresh()
    await flushPromises()
    const first = { compId: 'C1', searchKeyword: '', vesselId: '', status: '', from: '', to: '', month: '' }
    // Two requests, not three: the rows are already filtered by queue '1', so their total is its
    // count, and only queue '2' needs a request of its own.
    expect(page.mock.calls.map(([query]) => query)).toEqual([
      { ...first, queryType: '1', currentPage: 1, pageSize: 10 },
      { ...first, queryType: '2', currentPage: 1, pageSize: 10 },
    ])
    expect(state.counts[1]).toEqual([3, 8])

    // With an empty `queryType` the rows match neither queue, so both counts are requested after
    // the page.
    state.choose({ vesselId: 'V7', queryType: '' })
    expect(page.mock.calls.slice(2).map(([query]) => (query as Query).queryType)).toEqual(['', '1', '2'])
    expect(page.mock.calls.every(([query], call) => call < 2 || (query as Query).vesselId === 'V7')).toBe(true)
  })

  it('clears its rows only if the query changes', async () => {
    const state = useRecordList({ fetchPage: async () => ({ data: { records: [{ id: '1' }], total: 1 } }), filters })
    await state.refresh()
    // `notSentYet` isn't in the query, but a missing field and an empty text count as equal.
    // Nothing has changed, so the list reloads with 'stay'.
    void state.choose({ searchKeyword: '', notSentYet: '' })
    expect(state.list.rows).toHaveLength(1)
    void state.choose({ searchKeyword: 'Pearl' })
    expect(state.list.rows).toHaveLength(0)
  })

  it('ignores the counts of an earlier query', async () => {
    const responses: ((total: number) => void)[] = []
    const page = () => new Promise<object>((resolve) => responses.push((total) => resolve({ data: { total } })))
    const state = useRecordList({ fetchPage: page, filters })
    void state.refresh()
    // The requests are now: 0 and 1 for the first query (page, second count), 2 and 3 for the new
    // one. Answered in reverse, they get the totals 4, 3, 2 and 1, so the valid counts are 2 from
    // the page and 1 from the count request.
    state.choose({ vesselId: 'V7' })
    // Each time, the list requested a page, whose total is the first count, and the second count.
    responses.reverse().forEach((respond, index) => respond(index + 1))
    await flushPromises()
    expect(state.counts[1]).toEqual([2, 1])
  })

  it('requests counts that failed again with the next page', async () => {
    const page = vi.fn<() => Promise<object>>(async () => Promise.reject(new Error('502')))
    const state = useRecordList({ fetchPage: page, filters })
    await state.refresh()
    await flushPromises()
    expect(state.list.failed).toBe(true)
    page.mockImplementation(async () => ({ data: { records: [{}], total: 5 } }))
    // No page was loaded, so this requests page 1 again, which also starts the counts afresh.
    await state.list.loadNext()
    await flushPromises()
    expect(state.counts[1]).toEqual([5, 5])

    // The total of a further page updates the count of the chosen queue.
    page.mockClear().mockImplementation(async () => ({ data: { records: [{}], total: 4 } }))
    // This is page 2. No count has failed since, so the page is the only request: its total, 4,
    // replaces the first count, and the second stays 5.
    await state.list.loadNext()
    await flushPromises()
    expect(state.counts[1]).toEqual([4, 5])
    expect(page).toHaveBeenCalledTimes(1)
  })

  it('can send another company or none', () => {
    const page = vi.fn(async () => ({}))
    // A `compId` in `query` overrides the user's 'C1', even when it is undefined.
    for (const compId of ['', undefined]) void useRecordList({ fetchPage: page, query: { compId } }).refresh()
    expect(page.mock.calls).toMatchObject([[{ compId: '' }], [{ compId: undefined }]])
  })

  it('shows the totals of the filtered rows, and none while they load for another query', async () => {
    const totals = vi.fn(async (query?: object | string) => ({ data: { sum: (query as Query).vesselId || 'all' } }))
    const state = useRecordList({ fetchPage: async () => ({ data: { records: [{}], total: 3 } }), filters, totals })
    await state.refresh()
    // One of three rows is loaded, so this fetches page 2. The totals cover all filtered rows and
    // aren't requested again, which is why two calls are expected below, one per query.
    await state.list.loadNext()
    await flushPromises()
    expect(state.totals.value).toEqual({ sum: 'all' })
    void state.choose({ vesselId: 'V7' })
    expect(state.totals.value).toBeUndefined()
    await flushPromises()
    expect(state.totals.value).toEqual({ sum: 'V7' })
    expect(totals).toHaveBeenCalledTimes(2)

    // The rows may have changed, so a reload fetches the totals again.
    await state.list.reload('stay')
    expect(totals).toHaveBeenCalledTimes(3)
  })

  // Shared by the three kinds of filter in the table, each of which must pass on the field that
  // its options depend on.
  const ofTheShip = optionsOf('vesselId', () => [])
  it.each([
    ['chips', chips('own', 'common.status', ofTheShip)],
    ['a menu', menu('own', ofTheShip)],
    ['a tree', treeMenu({ own: 'id' }, { title: 'common.select', all: 'common.all', text: 'name', nodes: ofTheShip })],
  ])('resets %s that depend on the ship when the ship changes', (_, filter) => {
    const { query, choose } = useRecordList({ fetchPage: async () => ({}), filters: [...filters, filter] })
    void choose({ own: 'O1', status: '2' })
    void choose({ vesselId: 'V7' })
    // Only `own` depends on the ship and goes back to its initial value; `status` is kept.
    expect(query).toMatchObject({ vesselId: 'V7', own: '', status: '2' })
  })

  it.each([
    ['the figures change with the rows', [], { rows: 2, counts: [2, 2], totals: 2 }],
    ['figures that are still loading disappear', ['loading'], { rows: 2, counts: [2, undefined], totals: undefined }],
    ['figures that failed disappear', ['figures'], { rows: 2, counts: [2, undefined], totals: undefined }],
    ['the old rows keep their figures if the rows failed', ['rows'], { rows: 1, counts: [1, 1], totals: 1 }],
    ['the old rows keep their figures if all requests failed', ['rows', 'figures'], { rows: 1, counts: [1, 1], totals: 1 }],
  ])('after a reload, %s', async (_, failing, shown) => {
    // The first load has a total of 1 and succeeds in all cases. Raising it to 2 switches on the
    // failures and makes old figures distinguishable from new ones.
    let total = 1
    const respond = async (kind: string) => {
      if (total > 1 && failing.includes(kind)) throw new Error('502')
      // A promise that never settles stands for a slow count or total.
      if (total > 1 && kind === 'figures' && failing.includes('loading')) return new Promise<never>(() => {})
      return { data: { records: Array.from({ length: total }, () => ({})), total } }
    }
    // The list itself sends `queryType` '1', so the first count comes with the rows and shares
    // their fate, while the second is a 'figures' request like the totals.
    const fetchPage = (query?: object | string) => respond((query as Query).queryType === '1' ? 'rows' : 'figures')
    const { refresh, choose, list, counts, totals } = useRecordList({ fetchPage, filters, totals: () => respond('figures') })
    await refresh()
    await flushPromises()
    total = 2
    await refresh()
    await flushPromises()
    expect({ rows: list.rows.length, counts: counts[1], totals: totals.value?.total }).toEqual(shown)

    void choose({ vesselId: 'V7' })
    // Another ship makes the old figures wrong at once, so they are gone before any response,
    // whatever happened in the reload.
    expect([counts[1], totals.value]).toEqual([[undefined, undefined], undefined])
  })
})
