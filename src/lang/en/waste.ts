/*
 * English counterpart of the Chinese texts, held to the same keys by `satisfies`.
 */
import type zh from '../zh/waste'
import type { EnglishOf } from '../keys'

export default {
  common: {
    year: '',
  },
} satisfies EnglishOf<typeof zh>
