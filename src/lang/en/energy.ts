import type zh from '../zh/energy'
import type { EnglishOf } from '../keys'

export default {
  message01: 'No., ship or voyage',
  rangeTable: 'Distance tables',
  voyageInformation: 'Voyage',
} satisfies EnglishOf<typeof zh>
