/*
 * Supplies the English labels for the user's own account: profile, ships, password and settings.
 */
import type zh from '../../zh/areas/user'
import type { EnglishOf } from '../../keys'

/**
 * The changePassword, setting and user groups repeat the texts of the files with those names, and
 * navbar.logOut that of navbar.ts. Change the wording in both places, or the same item will read
 * differently.
 */
export default {
  app: {
    grzxTitle: 'My account',
    grzxBm: 'Department',
    grzxGlcb: 'My ships',
    grzxXgmm: 'Change password',
  },
  changePassword: {
    oldPassword: 'Current password',
    newPassword: 'New password',
    oldPlaceholder: 'The one you log in with now',
  },
  navbar: {
    logOut: 'Log out',
  },
  setting: {
    szTitle: 'Settings',
    szYytitle: 'Language',
    szZh: '中文',
    szEn: 'English',
    szAboutus: 'About us',
    szBtn: 'Save',
    aboutVelmora: 'About Velmora',
    privatePro: 'Privacy agreement',
    userPro: 'User agreement',
  },
  user: {
    correlation: 'My ships',
    updatePsd: 'Change password',
  },
  userInfo: {
    chName: 'Chinese name',
    enName: 'English name',
    phoneNum: 'Mobile number',
    sex: 'Sex',
    dept: 'Department',
  },
  zs: {
    common: {
      companyName: 'Company',
    },
  },
} satisfies EnglishOf<typeof zh>
