/*
 * Labels author and date, worded like knowledge in areas/repair.ts.
 */
import type zh from '../zh/knowledge'
import type { EnglishOf } from '../keys'

export default {
  makeAdult: 'Prepared by',
  makeDate: 'Date prepared',
} satisfies EnglishOf<typeof zh>
