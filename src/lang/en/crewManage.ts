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
} satisfies EnglishOf<typeof zh>
