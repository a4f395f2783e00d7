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
  },
  plan: {
    operateDate: 'Date',
    deviceManager: 'Equipment officer',
    vesselName: 'Ship',
  },
} satisfies EnglishOf<typeof zh>
