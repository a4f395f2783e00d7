/*
 * Supplies the English texts for ship inspections, reports and plans. The Chinese file is imported
 * only as a type, so it sets the required keys without being loaded. A key that is missing or
 * extra here fails the type check.
 */
import type zh from '../zh/wb'
import type { EnglishOf } from '../keys'

export default {
  common: {
    allShips: 'All ships',
    allstatus: 'All statuses',
    auditPass: 'Approved',
    basicInfo: 'Particulars',
    file: 'Attachments',
    failedText: 'This could not be loaded.',
    finishedText: 'No more entries',
    returnReason: 'Reason for return',
    viewAll: 'Show all',
  },
  inspection: {
    voyageNumber: 'Voyage',
    checkDate: 'Date',
    checkType: 'Type of inspection',
    notApplicable: 'Not applicable',
  },
  report: {
    all: 'All',
    pending: 'Pending',
    executionUser: 'Done by',
    content: 'Content',
  },
  plan: {
    operateDate: 'Date',
    vesselName: 'Ship',
    deptName: 'Department',
    noPeriod: 'No interval',
  },
} satisfies EnglishOf<typeof zh>
