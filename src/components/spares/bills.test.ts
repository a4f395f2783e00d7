import { expect, test } from 'vitest'
import { setLanguage } from '@/lang'
import { billStatus, billWith } from './bills'
import { ownNameOf } from './lines'

test.each([
  ['zh', { approveStatus: '待审核', approveStatusEn: 'Pending', statusName: '已提交' }, '待审核'],
  ['en', { approveStatus: '待审核', approveStatusEn: 'Pending', statusName: '已提交' }, 'Pending'],
  ['en', { approveStatus: '待审核', statusName: '已提交', statusNameEn: 'Submitted' }, ''],
  ['en', { approveStatus: '', statusName: '已提交', statusNameEn: 'Submitted' }, 'Submitted'],
  ['zh', { statusName: '' }, undefined],
] as const)('in %s, the status of %j reads %j', async (language, bill, status) => {
  await setLanguage(language)
  expect(billStatus()(bill)).toBe(status)
})

test.each([
  [['药品'], '', 'cg.cgsmadetail.ypName'],
  [['Oil'], '', 'cg.cgsmadetail.hyName'],
  [['滑油;', ''], ';', 'cg.cgsmadetail.hyName'],
  [['滑油;', 'Medicine;'], ';', 'cg.cgsmadetail.ypName'],
  [['药品;油漆;', undefined], ';', undefined],
])('a bill for %j has a name of its own for its materials only if they are all of one kind', (types, end, name) => {
  expect(ownNameOf(types, end)).toBe(name)
})

test('a bill goes by the id of its kind, though another stands beside it', () => {
  const answer = { info: { id: 'R1', checkId: 'C1', title: 'Engine' }, details: [{}], taskId: 'T1' }
  expect(billWith('checkId')(answer)).toEqual({ id: 'C1', checkId: 'C1', title: 'Engine', details: [{}], taskId: 'T1' })
})
