export default {
  appName: 'Corvana航运船舶信息系统',
  currency: {
    noDataAvailable: '暂无数据',
    download: '下载',
  },
  homeGd: '更多',
}
