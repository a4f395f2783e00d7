import type zh from '../zh/commonMessage'
import type { EnglishOf } from '../keys'

export default {
  audit: {
    sureSubmit: 'Submit this?',
  },
} satisfies EnglishOf<typeof zh>
