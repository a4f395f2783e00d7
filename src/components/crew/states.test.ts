/*
 * Checks which text stands for a record's state in each language, and what is shown when that text
 * is missing.
 */
import { expect, test } from 'vitest'
import { setLanguage } from '@/lang'
import { valueOf } from '@/shared/cells/values'
import { approvalState, recordState, trainingState } from './states'

/**
 * Under approval, but without an English text: in English approvalState gives '--', not
 * 'Submitted'.
 */
const approved = { approveStatus: '审核中', approveStatusEn: '', status: '已提交', statusEn: 'Submitted', statusName: '已提交' }
/**
 * The empty approveStatus alone decides that there is no approval, so the filled approveStatusEn
 * is ignored.
 */
const submitted = { approveStatus: '', approveStatusEn: 'Being approved', status: '已提交', statusEn: 'Submitted' }

test.each([
  ['zh', approvalState, approved, '审核中'],
  ['zh', approvalState, submitted, '已提交'],
  ['zh', approvalState, {}, '--'],
  // Neither the Chinese text nor the state of the record steps in for a missing English one.
  ['en', approvalState, approved, '--'],
  ['en', approvalState, submitted, 'Submitted'],
  ['en', recordState, { status: '已提交' }, '--'],
  ['zh', trainingState(), { statusName: '已提交' }, '已提交'],
  ['zh', trainingState(), {}, '--'],
  ['en', trainingState(), approved, ' '],
  ['en', trainingState('status'), submitted, 'Submitted'],
] as const)('in %s, %o says of %o: "%s"', async (language, state, record, text) => {
  // Must come before valueOf, because the state functions read the language each time they run.
  await setLanguage(language)
  expect(valueOf(record, state)).toBe(text)
})
