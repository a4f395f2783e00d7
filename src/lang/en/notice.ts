import type zh from '../zh/notice'
import type { EnglishOf } from '../keys'

export default {
  enclosure: 'Attachments',
  remarks: 'Remarks',
  noticeSearchDate: 'Date of issue',

  // The list of notices
  list: {
    statusAll: 'All statuses',
    typeAll: 'All classes',
  },
  noticeTypeAll: 'All',
  noticeTypeWJS: 'Not received',
  noticeTypeYJS: 'Received',
  noticeTypeYTH: 'Returned',
  noticeClassAll: 'All classes',
  noticeListKeyClass: 'Class',
  noticeListKeyCode: 'Number',
  noticeListKeyDW: 'Department',
  noticeListKeyCDate: 'Issued',
  noticeListKeyEDate: 'Valid until',
  noticeListKeyState: 'Status',
  noticeListValWJS: 'Not received',
  noticeListValYJS: 'Received',
  noticeListValYTH: 'Returned',
  noticeListValDFK: 'Awaiting feedback',
  noticeListValYFK: 'Feedback given',

  // A notice
  noticeMainNavXX: 'Particulars',
  noticeMainNavFK: 'Feedback',
  noticeMainXXVal: {
    title: 'Title',
    type: 'Class',
    code: 'Notice No.',
    dw: 'Department',
    cdate: 'Issued',
    edate: 'Valid until',
    fk: 'Learning feedback',
    btn: 'Receive',
    btn2: 'Receive & submit',
    btn3: 'Submit',
    btn4: 'Approve',
    btn5: 'Return',
  },
  noticeMainFileKey: {
    upDate: 'Uploaded',
    size: 'Size',
    btn: 'Add a feedback file',
  },
  feedbackFileEmpty: 'Add a learning feedback file first.',
  tip: 'Receive this notice and submit it?',

  // Regulatory items
  noticedcl: 'Pending',
  noticedgz: 'To follow up',
  DateOfReceipt: 'Arrived',
  ReceivingRegistrant: 'Registered by',
  // Stands before a date in the list, and before a document number in the record.
  DateOfIssue: 'Issued',
  UnitOfCommunication: 'Sent by',
  LetterNo: 'Letter No.',
  DocumentTitle: 'Document',
  urgency: 'Urgency',

  // Statistics
  content: 'Content',
  handleDemand: 'Required',
  deliveryMode: 'Sent via',
  deliveryTime: 'Sent at',
  xxqx: 'Receiver',
  xxcl: 'Handling',
} satisfies EnglishOf<typeof zh>
