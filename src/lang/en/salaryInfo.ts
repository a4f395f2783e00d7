/*
 * Supplies English salary labels; dateOfFiling also stands in areas/spares.ts.
 */
import type zh from '../zh/salaryInfo'
import type { EnglishOf } from '../keys'

export default {
  applicableShip: 'Applies to ship',
  dateOfFiling: 'Date of filing',
} satisfies EnglishOf<typeof zh>
