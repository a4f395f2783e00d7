/*
 * Labels the settings in English, the same as setting in areas/user.ts.
 */
import type zh from '../zh/setting'
import type { EnglishOf } from '../keys'

/**
 * szZh stays in its own script so that its readers can recognise it on an English screen.
 */
export default {
  szTitle: 'Settings',
  szYytitle: 'Language',
  szZh: '中文',
  szEn: 'English',
  szAboutus: 'About us',
  szBtn: 'Save',
  aboutVelmora: 'About Velmora',
  privatePro: 'Privacy agreement',
  userPro: 'User agreement',
} satisfies EnglishOf<typeof zh>
