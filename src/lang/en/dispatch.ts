import type zh from '../zh/dispatch'
import type { EnglishOf } from '../keys'

export default {
  common: {
    auditPass: 'Approved',
  },
} satisfies EnglishOf<typeof zh>
