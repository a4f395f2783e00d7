/*
 * Checks titles in two languages, and that a lower-case, unlisted, empty or missing code falls
 * back to the same general title.
 */
import { expect, test } from 'vitest'
import { setLanguage } from '@/lang'
import { businessNameWithType } from './businessName'


test.each([
  ['zh', '船员管理', '其他'],
  ['en', 'Crew', 'Other'],
] as const)('business areas have their titles in %s', (language, crew, other) => {
  setLanguage(language)
  expect(businessNameWithType('CREW')).toBe(crew)
  expect(['crew', 'LEISURE', '', undefined].map(businessNameWithType)).toEqual([other, other, other, other])
})
