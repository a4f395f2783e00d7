import type zh from '../zh/wb'
import type { EnglishOf } from '../keys'

export default {
  common: {
    failedText: 'Could not load. Tap to try again.',
    finishedText: 'No more entries',
    returnReason: 'Reason for return',
    viewAll: 'Show all',
  },
  inspection: {
    notApplicable: 'Not applicable',
  },
  report: {
    pending: 'Pending',
  },
  plan: {
    operateDate: 'Date',
    noPeriod: 'No interval',
  },
} satisfies EnglishOf<typeof zh>
