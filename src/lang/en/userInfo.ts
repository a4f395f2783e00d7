import type zh from '../zh/userInfo'
import type { EnglishOf } from '../keys'

export default {
  company: 'Company',
} satisfies EnglishOf<typeof zh>
