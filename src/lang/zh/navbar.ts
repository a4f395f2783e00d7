/**
 * Chinese navigation bar texts; `jobNotice` and `dashboard` both read 首页, the home page.
 */
export default {
  logOut: '退出登录',
  jobNotice: '首页',
  github: '项目地址',
  theme: '换肤',
  size: '布局大小',
  dashboard: '首页',
}
