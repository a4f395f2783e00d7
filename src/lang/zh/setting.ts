/**
 * Chinese texts of the settings, the same as under `setting` in `areas/user.ts`.
 */
export default {
  szTitle: '设置',
  szYytitle: '语言',
  szZh: '中文',
  szEn: 'English',
  szAboutus: '关于我们',
  szBtn: '保存',
  aboutVelmora: '关于Velmora',
  privatePro: '隐私协议',
  userPro: '用户协议',
}
