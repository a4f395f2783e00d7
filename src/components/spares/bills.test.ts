/*
 * Pins down two rules for bills: which label the materials get from their types, and which field
 * supplies the id.
 */
import { expect, test } from 'vitest'
import { billWithId } from './bills'
import { materialLabelOf } from './lines'

// An entry must equal a name plus the end exactly, so '药品;油漆;' gives no label.
test.each([
  [['药品'], '', 'cg.cgsmadetail.ypName'],
  [['Oil'], '', 'cg.cgsmadetail.hyName'],
  [['滑油;', ''], ';', 'cg.cgsmadetail.hyName'],
  [['滑油;', 'Medicine;'], ';', 'cg.cgsmadetail.ypName'],
  [['药品;油漆;', undefined], ';', undefined],
])('materials of the types %j, which end in "%s", have the label %s', (types, end, label) => {
  expect(materialLabelOf(types, end)).toBe(label)
})

test('the id of a bill comes from the field of its kind, not from the field id', () => {
  const data = { info: { id: 'R1', checkId: 'C1', title: 'Engine' }, details: [{}], taskId: 'T1' }
  expect(billWithId('checkId')(data)).toEqual({ id: 'C1', checkId: 'C1', title: 'Engine', details: [{}], taskId: 'T1' })
})
