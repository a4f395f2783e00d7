/*
 * Runs recordName on one page of sections, plain or wrapped by `within`, and compares the whole
 * name, title included.
 */
import { expect, test } from 'vitest'
import type { Data } from '@/api/call'
import { recordName } from './recordName'
import { cells, remark, statusLine, within, type Section } from './sections'

/**
 * The status line comes first, yet its value stays out of the name, because recordName reads the
 * cells of the first CellGroup only.
 */
const page = [
  statusLine(),
  cells([
    ['common.vessel', 'vesselName'],
    ['common.time', 'month'],
    ['common.remark', 'remark'],
  ]),
  remark(),
]
/**
 * `within` gives each section the same `of`, so vesselName is looked up in `record.info`, not in
 * the record itself.
 */
const pageOfPart = within(({ info }) => info, page)
const info = { vesselName: 'Pearl', month: '2026-12', remark: 'late' }

test.each<[how: string, sections: Section[], record: Data, namedBy: string[] | undefined, name: string]>([
  ['the first two values on its page', page, info, undefined, 'Pearl 2026-12'],
  ['the only value that exists', page, { month: '2026-12' }, undefined, '2026-12'],
  ['the values of the nested part that its page shows', pageOfPart, { info }, undefined, 'Pearl 2026-12'],
  ['the values in namedBy', page, { ...info, payee: 'Harbour Ltd' }, ['payee', 'month'], 'Harbour Ltd 2026-12'],
])('the name consists of the title and %s', (_, sections, record, namedBy, name) => {
  const tabs = [{ title: 'common.basicInfo', sections }] as const
  expect(recordName({ title: 'common.status', fetchRecord: async () => ({}), tabs, namedBy }, record)).toBe(`状态 ${name}`)
})
