/*
 * Supplies English labels for budgets and payment requests; place is worded as an address.
 */
import type zh from '../zh/cost'
import type { EnglishOf } from '../keys'

export default {
  monthlyBudget: {
    compName: 'Corporate name',
    budgemoney: 'Budget amount',
    remarks: 'Remarks',
    subjectName: 'Subject name',
  },
  paymentRequest: {
    dept: 'Department',
    place: 'Address',
  },
} satisfies EnglishOf<typeof zh>
