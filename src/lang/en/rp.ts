/*
 * Labels the approved total and the work done in English.
 */
import type zh from '../zh/rp'
import type { EnglishOf } from '../keys'

export default {
  approveAllMoney: 'Approved total',
  mainprojectContent: 'Work',
} satisfies EnglishOf<typeof zh>
