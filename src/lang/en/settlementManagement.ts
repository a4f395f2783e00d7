/*
 * Labels the vessel of a settlement simply as 'Ship'.
 */
import type zh from '../zh/settlementManagement'
import type { EnglishOf } from '../keys'

export default {
  NameOfVessel: 'Ship',
} satisfies EnglishOf<typeof zh>
