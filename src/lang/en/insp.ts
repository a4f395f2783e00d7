import type zh from '../zh/insp'
import type { EnglishOf } from '../keys'

export default {
  own: {
    voyage: 'Voyage',
  },
} satisfies EnglishOf<typeof zh>
