/*
 * Stores rules and checks keys against them. Storage is cleared before each test, so the first
 * check finds no rules and gets false, not an error.
 */
import { beforeEach, expect, test } from 'vitest'
import { writeRecord } from './deviceStore'
import { isHaveRule } from './permissions'

beforeEach(() => localStorage.clear())

test('a user has the permissions in the stored rules, and upper and lower case matter', () => {
  expect(isHaveRule('CrewInfo-View')).toBe(false)
  writeRecord('rules', { resourceIds: ['CrewInfo-View'] })
  expect(isHaveRule('CrewInfo-View')).toBe(true)
  expect(isHaveRule('crewinfo-view')).toBe(false)
})
