/*
 * Supplies English labels for notices and their attachments. statusAll and noticeTypeAll belong to
 * different filters, and noticeMainFileKey has one more key in areas/trainingManagement.ts.
 */
import type zh from '../zh/notice'
import type { EnglishOf } from '../keys'

export default {
  enclosure: 'Attachments',
  remarks: 'Remarks',
  noticeSearchDate: 'Date',
  list: {
    statusAll: 'All statuses',
  },
  noticeTypeAll: 'All',
  noticeListKeyState: 'Status',
  noticeMainNavXX: 'Particulars',
  noticeMainXXVal: {
    btn4: 'Approve',
  },
  noticeMainFileKey: {
    upDate: 'Uploaded',
    size: 'Size',
  },
  noticedcl: 'Pending',
  noticedgz: 'To follow up',
} satisfies EnglishOf<typeof zh>
