import { expect, test } from 'vitest'
import { day } from './fleet'
import { createKit, type Row } from './kit'

test('a sample record is handed in by its author on its own day, and approved after that', () => {
  const { resource, taskOf } = createKit()
  const made = (days: number): Row => ({ id: `${days}`, formDate: day(days), preparedBy: '许峰' })
  resource('/logs', { rows: [made(-40), made(3)], progress: () => 'done' })
  const steps = (id: string) =>
    taskOf(id)!.operations.map(({ operateDate, dealMsgEn }) => `${String(operateDate).slice(0, 10)} ${dealMsgEn}`)
  expect(steps('-40')).toEqual([`${day(-39)} Approval`, `${day(-40)} Submitted for approval`])
  // Nothing has happened yet on a day to come.
  expect(steps('3')).toEqual([`${day()} Approval`, `${day()} Submitted for approval`])
  expect(taskOf('-40')!.operations.at(-1)!.operateUser).toBe('许峰')
})
