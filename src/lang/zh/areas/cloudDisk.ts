/**
 * Adds one message, on queued downloads, to the nested `app.cloudDisk` texts.
 */
export default {
  app: {
    cloudDisk: {
      downloadTaskAdd: '已添加到下载列表',
    },
  },
}
