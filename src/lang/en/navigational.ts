import type zh from '../zh/navigational'
import type { EnglishOf } from '../keys'

export default {
  apply: {
    shipName: 'Ship',
    applyPeople: 'Applicant',
    applyDate: 'Date of application',
  },
} satisfies EnglishOf<typeof zh>
