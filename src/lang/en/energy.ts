/*
 * Supplies English voyage labels; message03 and EndVoyageTime form the start and end pair, while
 * message01 is a search hint.
 */
import type zh from '../zh/energy'
import type { EnglishOf } from '../keys'

export default {
  message03: 'Voyage commenced',
  EndVoyageTime: 'Voyage ended',
  message01: 'No., ship or voyage',
  rangeTable: 'Distance tables',
  viewDetails: 'View details',
  voyageInformation: 'Voyage',
} satisfies EnglishOf<typeof zh>
