import type zh from '../zh/energy'
import type { EnglishOf } from '../keys'

export default {
  message03: 'Voyage commenced',
  EndVoyageTime: 'Voyage ended',
} satisfies EnglishOf<typeof zh>
