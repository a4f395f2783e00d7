import { expect, test } from 'vitest'
import { billWithId } from './bills'
import { materialLabelOf } from './lines'

test.each([
  [['药品'], '', 'cg.cgsmadetail.ypName'],
  [['Oil'], '', 'cg.cgsmadetail.hyName'],
  [['滑油;', ''], ';', 'cg.cgsmadetail.hyName'],
  [['滑油;', 'Medicine;'], ';', 'cg.cgsmadetail.ypName'],
  [['药品;油漆;', undefined], ';', undefined],
])('a bill for %j has a name of its own for its materials only if they are all of one kind', (types, end, name) => {
  expect(materialLabelOf(types, end)).toBe(name)
})

test('a bill goes by the id of its kind, though another stands beside it', () => {
  const answer = { info: { id: 'R1', checkId: 'C1', title: 'Engine' }, details: [{}], taskId: 'T1' }
  expect(billWithId('checkId')(answer)).toEqual({ id: 'C1', checkId: 'C1', title: 'Engine', details: [{}], taskId: 'T1' })
})
