/*
 * Labels company and position in English; areas/user.ts holds further userInfo keys.
 */
import type zh from '../zh/userInfo'
import type { EnglishOf } from '../keys'

export default {
  company: 'Company',
  duty: 'Position',
} satisfies EnglishOf<typeof zh>
