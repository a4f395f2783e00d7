export default {
  changePassword: {
    oldPassword: '当前密码',
    newPassword: '新密码',
    oldPlaceholder: '请输入当前密码',
  },
  navbar: {
    logOut: '退出登录',
  },
  setting: {
    settings: '设置',
    language: '语言',
    chinese: '中文',
    english: 'English',
    aboutUs: '关于我们',
    aboutVelmora: '关于Velmora',
    privacyAgreement: '隐私协议',
    userAgreement: '用户协议',
  },
  user: {
    correlation: '关联船舶',
    myAccount: '个人中心',
    changePassword: '修改密码',
    companyName: '公司名称',
  },
  userInfo: {
    chName: '中文名',
    enName: '英文名',
    sex: '性别',
  },
}
