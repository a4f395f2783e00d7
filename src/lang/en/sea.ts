import type zh from '../zh/sea'
import type { EnglishOf } from '../keys'

export default {
  hint2: 'Ship or author',
  Remarks: 'Remarks',
} satisfies EnglishOf<typeof zh>
