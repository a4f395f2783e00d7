export default {
  enclosure: '附件',
  remarks: '备注',
  noticeSearchDate: '通告日期',

  // The list of notices
  list: {
    statusAll: '全部状态',
    typeAll: '全部类别',
  },
  noticeTypeAll: '全部',
  noticeTypeWJS: '未接收',
  noticeTypeYJS: '已接收',
  noticeTypeYTH: '已退回',
  noticeClassAll: '全部类别',
  noticeListKeyClass: '类别',
  noticeListKeyCode: '编号',
  noticeListKeyDW: '部门',
  noticeListKeyCDate: '发布日期',
  noticeListKeyEDate: '有效期',
  noticeListKeyState: '状态',
  noticeListValWJS: '未接收',
  noticeListValYJS: '已接收',
  noticeListValYTH: '已退回',
  noticeListValDFK: '待反馈',
  noticeListValYFK: '已反馈',

  // A notice
  noticeMainNavXX: '基本信息',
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
    btn4: '审核通过',
    btn5: '退回',
  },
  noticeMainFileKey: {
    upDate: '上传日期',
    size: '文件大小',
    btn: '上传反馈文件',
  },
  feedbackFileEmpty: '请先上传学习反馈文件',
  tip: '确定接收并提交此通告吗？',

  // Regulatory items
  noticedcl: '待处理',
  noticedgz: '待跟踪',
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
}
