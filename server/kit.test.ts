/*
 * Checks two things the sample server relies on: the approval history that the kit makes up for a
 * sample record, and the filtering of rows by query parameters in pageOf. The filter tests share
 * the rows and filter settings at the end of the file.
 */
import { expect, test } from 'vitest'
import { daysFromToday } from './firm/fleet'
import { createKit, type Row } from './kit'
import { pageOf } from './pages'

test('a sample record is submitted by its author on its date, and approved after that', () => {
  const { resource, taskOf } = createKit()
  const made = (days: number): Row => ({ id: `${days}`, formDate: daysFromToday(days), preparedBy: '许峰' })
  resource('/logs', { rows: [made(-40), made(3)], progress: () => 'done' })
  const steps = (id: string) =>
    taskOf(id)!.operations.map(({ operateDate, dealMsgEn }) => `${String(operateDate).slice(0, 10)} ${dealMsgEn}`)
  // Operations are listed newest first, with the approval one day after the record's own date.
  expect(steps('-40')).toEqual([`${daysFromToday(-39)} Approval`, `${daysFromToday(-40)} Submitted for approval`])
  // A record with a future date is submitted and approved today.
  expect(steps('3')).toEqual([`${daysFromToday()} Approval`, `${daysFromToday()} Submitted for approval`])
  expect(taskOf('-40')!.operations.at(-1)!.operateUser).toBe('许峰')
})

// Empty parameters are ignored. The period with times must still find the row dated 2026-03-01,
// although as plain text that date sorts before "2026-03-01 00:00".
test.each<[query: Record<string, string>, count: number]>([
  [{ port: '宁波', searchKeyword: '' }, 1],
  [{ searchKeyword: '明珠' }, 1],
  [{ statusType: '1' }, 1],
  [{ arrivedStart: '2026-03-08', beginDate: '' }, 1],
  [{ beginDate: '2026-03-01 00:00', endDate: '2026-03-01 23:59' }, 1],
  [{ shipId: 'V1' }, 1],
  [{ port: '上海' }, 0],
])('the query %o finds %i rows', (query, count) => {
  expect(pageOf(voyages, query, filters).total).toBe(count)
})

// vesselId and sailedStart fail although the rows have these fields, because the settings give
// them other parameter names: shipId, and beginDate with endDate.
test.each(['vesselNo', 'vesselId', 'queryType', 'startDate', 'sailedStart'])('an unknown filter throws: %s', (name) => {
  expect(() => pageOf(voyages, { [name]: '1' }, filters)).toThrow(`"${name}"`)
})

/**
 * Declared after the tests, which works because their callbacks run once the module has loaded.
 * The tables passed to test.each are read at once and can't use these constants.
 */
const filters = { queueParam: 'statusType', dateField: 'sailed', periodParams: ['beginDate', 'endDate'], customFilters: { shipId: 'vesselId' } } as const
const voyages = [
  { vesselId: 'V1', vesselName: '远洋明珠', port: '大连', sailed: '2026-03-01', arrived: '2026-03-05', state: 'pending' },
  { vesselId: 'V2', vesselName: '海鸿', port: '宁波', sailed: '2026-03-02', arrived: '2026-03-09', state: 'done' },
]
