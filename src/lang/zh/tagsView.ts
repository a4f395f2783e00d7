/**
 * Chinese texts for refreshing one tab and closing one, the others or all.
 */
export default {
  refresh: '刷新',
  close: '关闭',
  closeOthers: '关闭其它',
  closeAll: '关闭所有',
}
