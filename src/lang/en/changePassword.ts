import type zh from '../zh/changePassword'
import type { EnglishOf } from '../keys'

export default {
  oldPassword: 'Current password',
  newPassword: 'New password',
  oldPlaceholder: 'Current password',
} satisfies EnglishOf<typeof zh>
