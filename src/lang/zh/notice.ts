export default {
  noticeMainXXVal: {
    btn4: '审核通过',
  },
  noticedcl: '待处理',
  noticedgz: '待跟踪',
}
