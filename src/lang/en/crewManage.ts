import type zh from '../zh/crewManage'
import type { EnglishOf } from '../keys'

export default {
  bankNo: {
    accountTitle: 'Account name',
  },
} satisfies EnglishOf<typeof zh>
