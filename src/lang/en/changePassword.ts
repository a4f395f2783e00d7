/*
 * Labels the password form in English, word for word like changePassword in areas/user.ts.
 */
import type zh from '../zh/changePassword'
import type { EnglishOf } from '../keys'

export default {
  oldPassword: 'Current password',
  newPassword: 'New password',
  oldPlaceholder: 'The one you log in with now',
} satisfies EnglishOf<typeof zh>
