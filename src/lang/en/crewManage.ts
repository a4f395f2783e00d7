/*
 * Supplies the English crew labels shared between areas; finishedText marks the end of a list and
 * matches the text in dispatch.ts.
 */
import type zh from '../zh/crewManage'
import type { EnglishOf } from '../keys'

export default {
  option: {
    allStatus: 'All statuses',
  },
  bankNo: {
    accountTitle: 'Account name',
  },
  crewCert: {
    statusAfter: 'Expired',
  },
  common: {
    basicInfo: 'Particulars',
    file: 'Attachments',
    status: 'Status',
  },
  message: {
    finishedText: 'No more entries',
  },
} satisfies EnglishOf<typeof zh>
