import type zh from '../../zh/areas/notice'
import type { EnglishOf } from '../../keys'

export default {
  notice: {
    // The list of notices
    notReceived: 'Not received',
    received: 'Received',
    allClasses: 'All classes',
    class: 'Class',
    number: 'Number',
    issued: 'Issued',
    validUntil: 'Valid until',
    awaitingFeedback: 'Awaiting feedback',
    feedbackGiven: 'Feedback given',

    // A notice
    feedback: 'Feedback',
    ownClass: 'Class',
    ownNumber: 'Notice No.',
    learningFeedback: 'Learning feedback',
    receive: 'Receive',
    receiveAndSubmit: 'Receive & submit',
    submit: 'Submit',
    addFeedbackFile: 'Add a feedback file',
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
    receiver: 'Receiver',
    handling: 'Handling',
  },
  route: {
    notificationReception: 'Notification reception',
    regulatoryInformation: 'Regulatory information',
    informationTransferStatistics: 'Information transmission statistics',
    informationTransferDetail: 'information transfer Detail',
  },
} satisfies EnglishOf<typeof zh>
