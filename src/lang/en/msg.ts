/*
 * Words the two states of confirmation, done and still to be done.
 */
import type zh from '../zh/msg'
import type { EnglishOf } from '../keys'

export default {
  confirmed: 'Confirmed',
  needConfirmed: 'To be confirmed',
} satisfies EnglishOf<typeof zh>
