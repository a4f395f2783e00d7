export default {
  app: {
    grzxTitle: '个人中心',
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
    aboutVelmora: '关于Velmora',
    privatePro: '隐私协议',
    userPro: '用户协议',
  },
  user: {
    correlation: '关联船舶',
  },
  userInfo: {
    chName: '中文名',
    enName: '英文名',
    sex: '性别',
  },
  zs: {
    common: {
      companyName: '公司名称',
    },
  },
}
