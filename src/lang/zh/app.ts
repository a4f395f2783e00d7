export default {
  appName: 'Corvana航运船舶信息系统',
  currency: {
    noDataAvailable: '暂无数据',
    download: '下载',
  },
  grzxTitle: '个人中心',
  grzxBm: '部门',
  grzxGlcb: '关联船舶',
  grzxXgmm: '修改密码',
  homeGd: '更多',
  newsListTitle: '公司新闻',
  newsListSearchAll: '全部类型',
  newsListSearchCDate: '发布日期',
}
