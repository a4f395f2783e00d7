/**
 * Chinese texts for the personal centre, the password form, the settings and the user's profile.
 * The groups `changePassword`, `setting`, `user` and `navbar.logOut` repeat texts of the files
 * with those names, so a new wording belongs in both places.
 */
export default {
  app: {
    grzxTitle: '个人中心',
    grzxBm: '部门',
    grzxGlcb: '关联船舶',
    grzxXgmm: '修改密码',
  },
  changePassword: {
    oldPassword: '当前密码',
    newPassword: '新密码',
    oldPlaceholder: '请输入当前密码',
  },
  navbar: {
    logOut: '退出登录',
  },
  setting: {
    szTitle: '设置',
    szYytitle: '语言',
    szZh: '中文',
    szEn: 'English',
    szAboutus: '关于我们',
    szBtn: '保存',
    aboutVelmora: '关于Velmora',
    privatePro: '隐私协议',
    userPro: '用户协议',
  },
  user: {
    correlation: '关联船舶',
    updatePsd: '修改密码',
  },
  userInfo: {
    chName: '中文名',
    enName: '英文名',
    phoneNum: '手机号',
    sex: '性别',
    dept: '部门',
  },
  zs: {
    common: {
      companyName: '公司名称',
    },
  },
}
