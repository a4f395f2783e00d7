import type zh from '../zh/cost'
import type { EnglishOf } from '../keys'

export default {
  monthlyBudget: {
    compName: 'Corporate name',
    subjectName: 'Subject name',
  },
} satisfies EnglishOf<typeof zh>
