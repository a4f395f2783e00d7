/*
 * Runs each validator over texts that it must accept and texts that it must refuse, and expects
 * both lists of wrong answers to be empty, so a failure names the texts.
 */
import { expect, test } from 'vitest'
import { isValidMobilePhone, isValidPassword, isValidVeriCode } from './validators'

// 'A1' repeated 10 times has 20 characters, the longest password allowed; one more letter makes
// 21.
test.each([
  [isValidPassword, ['abc123', 'A1'.repeat(10)], ['abc12', 'A1'.repeat(10) + 'a', '123456', 'abcdef', 'abc 123', 'abc123\n']],
  [
    isValidMobilePhone,
    ['13800000000', '16812345678', '19912345678'],
    ['1380000000', '138000000000', '23800000000', '12800000000', '138-0000000', '+8613800000'],
  ],
  [isValidVeriCode, ['012345'], ['01234', '0123456', '01234a']],
])('%o', (isValid, good, bad) => {
  expect(good.filter((text) => !isValid(text))).toEqual([])
  expect([...bad, '', undefined].filter((text) => isValid(text))).toEqual([])
})
