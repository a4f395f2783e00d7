export default {
  appName: 'Corvana航运船舶信息系统',
  currency: {
    noDataAvailable: '暂无数据',
    download: '下载',
    openInBrowser: '在浏览器中打开',
  },
  homeGd: '更多',
}
