import { flushPromises } from '@vue/test-utils'
import { beforeEach, describe, expect, it, vi } from 'vitest'
import { writeRecord } from '@/utils/deviceStore'
import { chips, dateRange, search, ships, workQueue, type Query } from './filters'
import { useRecordList } from './useRecordList'

const filters = [
  search('operation.message06'),
  workQueue(),
  ships(),
  chips('status', 'common.status', () => []),
  dateRange('from', 'to'),
]

describe('a list of records', () => {
  beforeEach(() => {
    writeRecord('isOnline', true)
    writeRecord('userInfo', { compId: 'C1' })
  })

  it('sends every field of its filters, and counts with all of them but the queue', async () => {
    const page = vi.fn(async (query?: object | string) => {
      const { queryType } = query as Query
      return { data: { records: [], total: queryType === '1' ? 3 : 8 } }
    })
    const state = useRecordList({ page, filters, query: () => ({ month: '' }) })
    state.refresh()
    await flushPromises()
    const first = { compId: 'C1', searchKeyword: '', vesselId: '', status: '', from: '', to: '', month: '' }
    expect(page.mock.calls.map(([query]) => query)).toEqual([
      { ...first, queryType: '1', currentPage: 1, pageSize: 10 },
      { ...first, queryType: '2', currentPage: 1, pageSize: 10 },
    ])
    expect(state.counts[1]).toEqual([3, 8])

    state.choose({ vesselId: 'V7', queryType: '' })
    expect(page.mock.calls.slice(2).map(([query]) => (query as Query).queryType)).toEqual(['', '1', '2'])
    expect(page.mock.calls.every(([query], call) => call < 2 || (query as Query).vesselId === 'V7')).toBe(true)
  })

  it('clears its rows when it is asked something else, and only then', async () => {
    const state = useRecordList({ page: async () => ({ data: { records: [{ id: '1' }], total: 1 } }), filters })
    await state.refresh()
    void state.choose({ searchKeyword: '' })
    expect(state.list.rows).toHaveLength(1)
    void state.choose({ searchKeyword: 'Pearl' })
    expect(state.list.rows).toHaveLength(0)
  })

  it('drops the counts of an earlier question', async () => {
    const answers: ((total: number) => void)[] = []
    const page = () => new Promise<object>((resolve) => answers.push((total) => resolve({ data: { total } })))
    const state = useRecordList({ page, filters })
    void state.refresh()
    state.choose({ vesselId: 'V7' })
    // A page, whose total is the first count, and the second count were asked for each time.
    answers.reverse().forEach((answer, place) => answer(place + 1))
    await flushPromises()
    expect(state.counts[1]).toEqual([2, 1])
  })

  it('keeps a count that could not be asked for anew', async () => {
    const page = vi.fn(async () => ({ data: { total: 5 } }))
    const state = useRecordList({ page, filters })
    await state.refresh()
    await flushPromises()
    page.mockRejectedValue(new Error('502'))
    await state.refresh()
    await flushPromises()
    expect(state.counts[1]).toEqual([5, 5])
  })
})

describe('a range of dates', () => {
  const range = dateRange('from', 'to')
  const clearing = dateRange('from', 'to', { emptied: 'clears' })

  it.each([
    [{ from: '2024-05-10', to: '2024-05-01' }, true],
    [{ from: '2024-05-01', to: '2024-05-01' }, false],
    [{ from: '2024-05-10', to: '' }, false],
  ])('refuses a start behind its end: %o', (draft, refused) => {
    expect(!!range.refusal?.(draft)).toBe(refused)
  })

  it('leaves an emptied date in force, or clears it, as the list wants', () => {
    const inForce = { from: '2024-01-01', to: '' }
    const emptied = { from: '', to: '2024-02-01' }
    expect(range.confirmed?.(emptied, inForce)).toEqual({ from: '2024-01-01', to: '2024-02-01' })
    expect(clearing.confirmed?.(emptied, inForce)).toEqual({ from: '', to: '2024-02-01' })
  })
})
