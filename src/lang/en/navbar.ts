/*
 * Labels the navigation bar in English; jobNotice and dashboard both read 'Home'.
 */
import type zh from '../zh/navbar'
import type { EnglishOf } from '../keys'

export default {
  logOut: 'Log out',
  jobNotice: 'Home',
  github: 'Project',
  theme: 'Theme',
  size: 'Layout size',
  dashboard: 'Home',
} satisfies EnglishOf<typeof zh>
