/*
 * Labels ship, applicant and date of a navigational application in English.
 */
import type zh from '../zh/navigational'
import type { EnglishOf } from '../keys'

export default {
  apply: {
    shipName: 'Ship',
    applyPeople: 'Applicant',
    applyDate: 'Application date',
  },
} satisfies EnglishOf<typeof zh>
