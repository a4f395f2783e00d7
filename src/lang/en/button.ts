/*
 * Words the common actions in English; noapprove reads 'Return', because 'Reject' has a key of its
 * own.
 */
import type zh from '../zh/button'
import type { EnglishOf } from '../keys'

export default {
  reset: 'Reset',
  confirm: 'Confirm',
  approve: 'Approve',
  noapprove: 'Return',
  save: 'Save',
  retry: 'Retry',
  quotation: 'Quotations',
  agree: 'Agree',
  reject: 'Reject',
} satisfies EnglishOf<typeof zh>
