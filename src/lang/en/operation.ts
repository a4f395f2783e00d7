/*
 * Supplies shared English labels for operations; remark39 is a hint naming the three things to
 * search by.
 */
import type zh from '../zh/operation'
import type { EnglishOf } from '../keys'

export default {
  standardManagement: 'Standards',
  settlementManagement: 'Settlement management',
  customerInformation: 'Customer information',
  allYear: 'All years',
  remark39: 'Ship, voyage or author',
} satisfies EnglishOf<typeof zh>
