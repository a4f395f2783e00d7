/*
 * Words the reason and date of leaving a ship in English.
 */
import type zh from '../zh/deploy'
import type { EnglishOf } from '../keys'

export default {
  disembarkReason: 'Reason for leaving',
  disembarkationDate: 'Date of leaving',
} satisfies EnglishOf<typeof zh>
