import type zh from '../zh/button'
import type { EnglishOf } from '../keys'

export default {
  reset: 'Reset',
  approve: 'Approve',
  noapprove: 'Return',
  save: 'Save',
  quotation: 'Quotations',
} satisfies EnglishOf<typeof zh>
