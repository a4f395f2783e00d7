export default {
  notice: {
    // The list of notices
    notReceived: '未接收',
    received: '已接收',
    allClasses: '全部类别',
    class: '类别',
    number: '编号',
    issued: '发布日期',
    validUntil: '有效期',
    awaitingFeedback: '待反馈',
    feedbackGiven: '已反馈',

    // A notice
    feedback: '学习反馈',
    ownClass: '通告类别',
    ownNumber: '通告编号',
    learningFeedback: '学习反馈',
    receive: '接收',
    receiveAndSubmit: '接收并提交',
    submit: '提交',
    addFeedbackFile: '上传反馈文件',
    feedbackFileEmpty: '请先上传学习反馈文件',
    tip: '确定接收并提交此通告吗？',

    // Regulatory items
    DateOfReceipt: '收文日期',
    ReceivingRegistrant: '收文登记人',
    // Stands before a date in the list, and before a document number in the record.
    DateOfIssue: '发文',
    UnitOfCommunication: '来文单位',
    LetterNo: '来文字号',
    DocumentTitle: '文件标题',
    urgency: '紧急程度',

    // Statistics
    handleDemand: '处理要求',
    deliveryMode: '传递方式',
    deliveryTime: '传递时间',
    receiver: '信息去向',
    handling: '信息处理',
  },
  route: {
    notificationReception: '通告接收',
    regulatoryInformation: '监管信息',
    informationTransferStatistics: '信息传递统计表',
    informationTransferDetail: '信息传递详情',
  },
}
