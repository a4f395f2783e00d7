import type zh from '../zh/wb'
import type { EnglishOf } from '../keys'

export default {
  common: {
    auditPass: 'Approved',
    failedText: 'Could not load. Tap to try again.',
    finishedText: 'No more entries',
    returnReason: 'Reason for return',
    viewAll: 'Show all',
  },
  inspection: {
    checkType: 'Type of inspection',
    notApplicable: 'Not applicable',
  },
  report: {
    pending: 'Pending',
    content: 'Content',
  },
  plan: {
    operateDate: 'Date',
    noPeriod: 'No interval',
  },
} satisfies EnglishOf<typeof zh>
