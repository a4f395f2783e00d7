/*
 * Reads each record through two variants of `approvalState`, the default and one with `localized`.
 * The expected texts are in the same order as `states`.
 */
import { afterEach, expect, test } from 'vitest'
import { localized, setLanguage } from '@/lang'
import { approvalState } from './approvalState'
import { valueOf } from './values'

afterEach(() => setLanguage('zh'))

const own = { status: '已提交', statusEn: 'Submitted' }
const inApproval = { ...own, approveStatus: '审核中', approveStatusEn: 'Being approved' }
const untranslated = { ...own, approveStatus: '审核中' }

const states = [approvalState(), approvalState('status', localized)]

// An empty `approveStatus` is falsy, so the record's own status is shown. With neither field, both
// variants end in "--".
test.each([
  ['zh', inApproval, ['审核中', '审核中']],
  ['zh', own, ['已提交', '已提交']],
  ['zh', {}, ['--', '--']],
  ['en', inApproval, ['审核中', 'Being approved']],
  ['en', { ...own, approveStatus: '' }, ['已提交', 'Submitted']],
  // Without an English approval status, the Chinese one is shown, and not the record's own status.
  ['en', untranslated, ['审核中', '审核中']],
] as const)('in %s, the state of %j is shown as %j', async (language, record, texts) => {
  await setLanguage(language)
  expect(states.map((state) => valueOf(record, state))).toEqual(texts)
})
