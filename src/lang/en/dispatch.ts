/*
 * Supplies English dispatch labels: the approved state, the list's end and the voyage.
 */
import type zh from '../zh/dispatch'
import type { EnglishOf } from '../keys'

export default {
  common: {
    auditPass: 'Approved',
    finishedText: 'No more entries',
    voyageUnit: 'Voyage',
  },
} satisfies EnglishOf<typeof zh>
