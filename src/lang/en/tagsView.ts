/*
 * Words the tab actions in English: refresh and three ways to close.
 */
import type zh from '../zh/tagsView'
import type { EnglishOf } from '../keys'

export default {
  refresh: 'Refresh',
  close: 'Close',
  closeOthers: 'Close others',
  closeAll: 'Close all',
} satisfies EnglishOf<typeof zh>
