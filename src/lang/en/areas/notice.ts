/*
 * Holds the English texts for notices that are received, answered with feedback and submitted, and
 * for regulatory items and statistics. List labels, record labels and messages are separate keys
 * even where their wording agrees. The states appear twice, under noticeType and noticeListVal
 * keys, and the latter add two for feedback.
 */
import type zh from '../../zh/areas/notice'
import type { EnglishOf } from '../../keys'

/**
 * The tab name quoted in feedbackFileEmpty must match noticeMainNavFK, or the message sends the
 * reader to a tab that is not there. Receiving and submitting are two steps that can end
 * differently: onlyReceived says the submission failed and asks for another, while receivedAtLeast
 * says its outcome is unknown and asks the reader to check first. Do not merge the two.
 */
export default {
  notice: {
    // The list of notices
    list: {
      typeAll: 'All classes',
    },
    noticeTypeWJS: 'Not received',
    noticeTypeYJS: 'Received',
    noticeTypeYTH: 'Returned',
    noticeClassAll: 'All classes',
    noticeListKeyClass: 'Class',
    noticeListKeyCode: 'Number',
    noticeListKeyDW: 'Department',
    noticeListKeyCDate: 'Issued',
    noticeListKeyEDate: 'Valid until',
    noticeListValWJS: 'Not received',
    noticeListValYJS: 'Received',
    noticeListValYTH: 'Returned',
    noticeListValDFK: 'Awaiting feedback',
    noticeListValYFK: 'Feedback given',

    // A notice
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
    },
    noticeMainFileKey: {
      btn: 'Add a feedback file',
    },
    feedbackFileEmpty: 'First add a file on the tab “Feedback”.',
    tip: 'Receive this notice and submit it?',
    onlyReceived: 'The notice has been received, but it could not be submitted. Please submit it again.',
    receivedAtLeast: 'The notice has been received. It may have been submitted too, but the server has not answered. Please check its state.',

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
    content: 'Content',
    handleDemand: 'Required',
    deliveryMode: 'Sent via',
    deliveryTime: 'Sent at',
    xxqx: 'Receiver',
    xxcl: 'Handling',
  },
  route: {
    informationTransferNotice: 'information transfer',
    notificationReception: 'Notification reception',
    regulatoryInformation: 'Regulatory information',
    informationTransferStatistics: 'Information transmission statistics',
    informationTransferDetail: 'information transfer Detail',
  },
  zs: {
    common: {
      noticePlaceHolder: 'Keyword',
    },
  },
} satisfies EnglishOf<typeof zh>
