/*
 * Supplies English labels for budgets and payees; message1 is, despite its name, the word
 * 'Keyword'.
 */
import type zh from '../zh/cw'
import type { EnglishOf } from '../keys'

export default {
  annualBudget: {
    totalBudget: 'Total budget',
    years: 'Year',
  },
  inOperation: {
    message1: 'Keyword',
  },
  payee: {
    contactNumber: 'Telephone',
  },
} satisfies EnglishOf<typeof zh>
