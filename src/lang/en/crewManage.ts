import type zh from '../zh/crewManage'
import type { EnglishOf } from '../keys'

export default {
  option: {
    allStatus: 'All statuses',
  },
  bankNo: {
    accountTitle: 'Account name',
  },
  statistics: {
    totalNum: 'Total',
  },
} satisfies EnglishOf<typeof zh>
