/*
 * Supplies the English labels for the repair area; its knowledge group repeats the wording of
 * knowledge.ts, so change both together.
 */
import type zh from '../../zh/areas/repair'
import type { EnglishOf } from '../../keys'

export default {
  annualTraining: {
    year: 'Year',
  },
  cg: {
    applydetails: {
      deptName: 'Department',
    },
  },
  knowledge: {
    makeAdult: 'Prepared by',
    makeDate: 'Date prepared',
  },
  navigation: {
    shipSupply: {
      applicationForm: 'Application',
    },
  },
  route: {
    quotesDetail: 'Quotation Detail',
    statement: 'Statement',
  },
} satisfies EnglishOf<typeof zh>
