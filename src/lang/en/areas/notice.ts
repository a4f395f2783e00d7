import type zh from '../../zh/areas/notice'
import type { EnglishOf } from '../../keys'

export default {
  notice: {
    // The list of notices
    noticeTypeWJS: 'Not received',
    noticeTypeYJS: 'Received',
    noticeClassAll: 'All classes',
    noticeListKeyClass: 'Class',
    noticeListKeyCode: 'Number',
    noticeListKeyCDate: 'Issued',
    noticeListKeyEDate: 'Valid until',
    noticeListValDFK: 'Awaiting feedback',
    noticeListValYFK: 'Feedback given',

    // A notice
    noticeMainNavFK: 'Feedback',
    noticeMainXXVal: {
      type: 'Class',
      code: 'Notice No.',
      fk: 'Learning feedback',
      btn: 'Receive',
      receiveAndSubmit: 'Receive & submit',
      submit: 'Submit',
    },
    noticeMainFileKey: {
      btn: 'Add a feedback file',
    },
    feedbackFileEmpty: 'Add a learning feedback file first.',
    tip: 'Receive this notice and submit it?',

    // Regulatory items
    DateOfReceipt: 'Arrived',
    ReceivingRegistrant: 'Registered by',
    // Stands before a date in the list, and before a document number in the record.
    DateOfIssue: 'Issued',
    UnitOfCommunication: 'Sent by',
    LetterNo: 'Letter No.',
    DocumentTitle: 'Document',
    urgency: 'Urgency',

    // Statistics
    handleDemand: 'Required',
    deliveryMode: 'Sent via',
    deliveryTime: 'Sent at',
    xxqx: 'Receiver',
    xxcl: 'Handling',
  },
  route: {
    notificationReception: 'Notification reception',
    regulatoryInformation: 'Regulatory information',
    informationTransferStatistics: 'Information transmission statistics',
    informationTransferDetail: 'information transfer Detail',
  },
} satisfies EnglishOf<typeof zh>
