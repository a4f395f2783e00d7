export default {
  enclosure: '附件',
  noticeSearchDate: '通告日期',
  noticeMainNavXX: '基本信息',
}
