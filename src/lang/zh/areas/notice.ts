/**
 * Supplies the Chinese texts for notices, regulatory items and the statistics of information
 * passed on. A notice is received first and its feedback submitted after that, so the messages
 * keep two outcomes apart: with `onlyReceived` the submission failed and the user is told to
 * submit again, whereas with `receivedAtLeast` no reply came and the user is told to check the
 * state first. The states of receipt are repeated under `noticeType` and `noticeListVal` keys, and
 * a change of wording has to cover both.
 */
export default {
  notice: {
    // The list of notices
    list: {
      typeAll: '全部类别',
    },
    noticeTypeWJS: '未接收',
    noticeTypeYJS: '已接收',
    noticeTypeYTH: '已退回',
    noticeClassAll: '全部类别',
    noticeListKeyClass: '类别',
    noticeListKeyCode: '编号',
    noticeListKeyDW: '部门',
    noticeListKeyCDate: '发布日期',
    noticeListKeyEDate: '有效期',
    noticeListValWJS: '未接收',
    noticeListValYJS: '已接收',
    noticeListValYTH: '已退回',
    noticeListValDFK: '待反馈',
    noticeListValYFK: '已反馈',

    // A notice
    noticeMainNavFK: '学习反馈',
    noticeMainXXVal: {
      title: '标题',
      type: '通告类别',
      code: '通告编号',
      dw: '部门',
      cdate: '发布日期',
      edate: '有效期',
      fk: '学习反馈',
      btn: '接收',
      btn2: '接收并提交',
      btn3: '提交',
    },
    noticeMainFileKey: {
      btn: '上传反馈文件',
    },
    feedbackFileEmpty: '请先在“学习反馈”页上传反馈文件',
    tip: '确定接收并提交此通告吗？',
    onlyReceived: '通告已接收，但提交失败，请重新提交',
    receivedAtLeast: '通告已接收，但没有收到提交的答复，不确定是否已经提交。请核对通告的状态',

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
    content: '内容',
    handleDemand: '处理要求',
    deliveryMode: '传递方式',
    deliveryTime: '传递时间',
    xxqx: '信息去向',
    xxcl: '信息处理',
  },
  route: {
    informationTransferNotice: '信息传递',
    notificationReception: '通告接收',
    regulatoryInformation: '监管信息',
    informationTransferStatistics: '信息传递统计表',
    informationTransferDetail: '信息传递详情',
  },
  zs: {
    common: {
      noticePlaceHolder: '请输入关键字',
    },
  },
}
