/**
 * Holds the app's Chinese name and the messages for downloading, saving, deleting and sharing
 * files. The outcomes of copying and deleting have separate texts for success and failure.
 */
export default {
  appName: 'Corvana航运船舶信息系统',
  currency: {
    noDataAvailable: '暂无数据',
    download: '下载',
    openInBrowser: '在浏览器中打开',
  },
  cloudDisk: {
    btnCopyLink: '复制链接',
    btnDelete: '删除',
    btnSaveToAlbum: '保存到手机',
    msgCopyLinkFail: '复制失败',
    msgCopyLinkSucc: '链接已复制',
    openFileFailed: '文件打开失败',
  },
  cloudDiskPng: {
    areYouSureToDelete: '确定要删除吗？',
    del: '删除',
    deleteFailed: '未删除',
    deleteSucceeded: '删除成功',
    savedSuccessfully: '保存成功',
  },
  homeGd: '更多',
}
