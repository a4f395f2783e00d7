import type zh from '../zh/shipInformation'
import type { EnglishOf } from '../keys'

export default {
  Crew: 'Crew',
} satisfies EnglishOf<typeof zh>
