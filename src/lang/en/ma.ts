import type zh from '../zh/ma'
import type { EnglishOf } from '../keys'

export default {
  date: 'Date',
} satisfies EnglishOf<typeof zh>
