import type zh from '../zh/notice'
import type { EnglishOf } from '../keys'

export default {
  enclosure: 'Attachments',
  noticeMainNavXX: 'Particulars',
} satisfies EnglishOf<typeof zh>
