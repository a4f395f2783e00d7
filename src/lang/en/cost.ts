import type zh from '../zh/cost'
import type { EnglishOf } from '../keys'

export default {
  monthlyBudget: {
    compName: 'Corporate name',
    budgemoney: 'Budget amount',
    subjectName: 'Subject name',
  },
} satisfies EnglishOf<typeof zh>
