import type zh from '../zh/cw'
import type { EnglishOf } from '../keys'

export default {
  annualBudget: {
    totalBudget: 'Total budget',
  },
} satisfies EnglishOf<typeof zh>
