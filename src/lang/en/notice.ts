import type zh from '../zh/notice'
import type { EnglishOf } from '../keys'

export default {
  enclosure: 'Attachments',
  noticeSearchDate: 'Date of issue',
  noticeMainNavXX: 'Particulars',
} satisfies EnglishOf<typeof zh>
