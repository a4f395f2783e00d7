/*
 * Supplies the English for a date and for 'OK'.
 */
import type zh from '../zh/ma'
import type { EnglishOf } from '../keys'

export default {
  date: 'Date',
  determine: 'OK',
} satisfies EnglishOf<typeof zh>
