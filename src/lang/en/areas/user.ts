import type zh from '../../zh/areas/user'
import type { EnglishOf } from '../../keys'

export default {
  changePassword: {
    oldPassword: 'Current password',
    newPassword: 'New password',
    oldPlaceholder: 'The one you log in with now',
  },
  navbar: {
    logOut: 'Log out',
  },
  setting: {
    settings: 'Settings',
    language: 'Language',
    chinese: '中文',
    english: 'English',
    aboutUs: 'About us',
    aboutVelmora: 'About Velmora',
    privacyAgreement: 'Privacy agreement',
    userAgreement: 'User agreement',
  },
  user: {
    correlation: 'My ships',
    myAccount: 'My account',
    changePassword: 'Change password',
    companyName: 'Company',
  },
  userInfo: {
    chName: 'Chinese name',
    enName: 'English name',
    sex: 'Sex',
  },
} satisfies EnglishOf<typeof zh>
