/*
 * Checks the two ways of showing a certificate's validity against the same records, above all that
 * 0 days counts as a number and null doesn't.
 */
import { mount } from '@vue/test-utils'
import { expect, test } from 'vitest'
import { loadTexts } from '@/lang'
import { Validity, ValidityInRecord } from './validity'

test.each([
  [{ statusKey: 'EARLYWARNING', days: 0 }, '有效期提示：还有0天到期', '有效期提示：预警还有0天到期'],
  [{ statusKey: 'EARLYWARNING', days: null }, '', '有效期提示：预警'],
  [{ statusKey: 'OVERDUE' }, '', '有效期提示：预警'],
  [{ statusKey: 'NORMAL', days: null }, '有效期提示：正常', '有效期提示：预警正常'],
])('the validity of the certificate %j', async (certificate, inList, inRecord) => {
  await loadTexts()
  // The statusValue is the same in each case, so '预警' also precedes '正常' in the last one.
  const record = { ...certificate, statusValue: '预警', displayFlag: true }
  expect([Validity, ValidityInRecord].map((line) => mount(line, { props: { record } }).text())).toEqual([inList, inRecord])
})
