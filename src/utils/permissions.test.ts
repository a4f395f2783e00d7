import { beforeEach, expect, test } from 'vitest'
import { writeRecord } from './deviceStore'
import { isHaveRule } from './permissions'

beforeEach(() => localStorage.clear())

test('a key is held when the rules list it, letter for letter', () => {
  expect(isHaveRule('CrewInfo-View')).toBe(false)
  writeRecord('rules', { resourceIds: ['CrewInfo-View'] })
  expect(isHaveRule('CrewInfo-View')).toBe(true)
  expect(isHaveRule('crewinfo-view')).toBe(false)
})
