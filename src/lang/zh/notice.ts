export default {
  enclosure: '附件',
  noticeMainNavXX: '基本信息',
}
