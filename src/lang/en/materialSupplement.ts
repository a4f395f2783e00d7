/*
 * Gives the type of an application its English label.
 */
import type zh from '../zh/materialSupplement'
import type { EnglishOf } from '../keys'

export default {
  applyType: 'Type',
} satisfies EnglishOf<typeof zh>
