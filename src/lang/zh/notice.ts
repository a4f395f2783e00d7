/**
 * Chinese texts for notices and their attached files. `noticedcl` means waiting to be handled,
 * `noticedgz` waiting to be tracked.
 */
export default {
  enclosure: '附件',
  remarks: '备注',
  noticeSearchDate: '日期',
  list: {
    statusAll: '全部状态',
  },
  noticeTypeAll: '全部',
  noticeListKeyState: '状态',
  noticeMainNavXX: '基本信息',
  noticeMainXXVal: {
    btn4: '审核通过',
  },
  noticeMainFileKey: {
    upDate: '上传日期',
    size: '文件大小',
  },
  noticedcl: '待处理',
  noticedgz: '待跟踪',
}
