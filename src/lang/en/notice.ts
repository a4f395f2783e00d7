import type zh from '../zh/notice'
import type { EnglishOf } from '../keys'

export default {
  noticeMainXXVal: {
    btn4: 'Approve',
  },
  noticedcl: 'Pending',
  noticedgz: 'To follow up',
} satisfies EnglishOf<typeof zh>
