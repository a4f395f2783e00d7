/*
 * Labels the user's ships and password change, as areas/user.ts does.
 */
import type zh from '../zh/user'
import type { EnglishOf } from '../keys'

export default {
  correlation: 'My ships',
  updatePsd: 'Change password',
} satisfies EnglishOf<typeof zh>
