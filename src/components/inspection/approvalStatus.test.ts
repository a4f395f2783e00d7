/*
 * Checks both ways to read a report's status, in Chinese and in English, with the approval's
 * status going before the report's own.
 */
import { expect, test } from 'vitest'
import { setLanguage, type Language } from '@/lang'
import { approvalStatus, approvalStatusAsSent } from './approvalStatus'

const approved = { approveStatus: '已审核', approveStatusEn: 'Approved', status: '完成', statusEn: 'Done' }

// The two readings differ only in English: with `approveStatusEn` empty, one falls back to the
// Chinese text and the other stays empty.
test.each<[Language, object, unknown, unknown]>([
  ['zh', approved, '已审核', '已审核'],
  ['zh', { ...approved, approveStatus: '' }, '完成', '完成'],
  ['zh', {}, undefined, undefined],
  ['en', approved, 'Approved', 'Approved'],
  ['en', { ...approved, approveStatusEn: '' }, '已审核', ''],
  ['en', { status: '完成' }, '完成', ''],
])('in %s, %j reads "%s", or "%s" where nothing stands in for an English text', async (code, report, shown, asSent) => {
  // Both functions read the current language when called, so it must be set first.
  await setLanguage(code)
  expect([approvalStatus(report), approvalStatusAsSent(report)]).toEqual([shown, asSent])
})
