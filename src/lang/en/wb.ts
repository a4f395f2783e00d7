import type zh from '../zh/wb'
import type { EnglishOf } from '../keys'

export default {
  common: {
    allShips: 'All ships',
    allSituation: 'All conditions',
    allstatus: 'All statuses',
    auditPass: 'Approved',
    basicInfo: 'Particulars',
    file: 'Attachments',
    finishedText: 'No more entries',
    returnReason: 'Reason for the return',
    status: 'Status',
    viewAll: 'Show all',
    warn: 'Warning',
  },
  inspection: {
    voyageNumber: 'Voyage',
  },
  report: {
    all: 'All',
    pending: 'Pending',
    delay: 'Postponed',
    cancel: 'Cancelled',
    status01: 'To be carried out',
    status02: 'In progress',
    status03: 'To be submitted',
    status04: 'Pending approval',
    status05: 'Being approved',
    status06: 'Returned',
    status07: 'To be answered',
    status08: 'Answered',
    status09: 'Postponement requested',
    status10: 'Cancellation requested',
    status11: 'Cancelled',
    status12: 'Completed',
  },
  plan: {
    operateDate: 'Date',
    deviceManager: 'Equipment officer',
    vesselName: 'Ship',
  },
  history: {
    complete: 'Completed',
  },
} satisfies EnglishOf<typeof zh>
