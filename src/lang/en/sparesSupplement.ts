/*
 * Labels related bills in English; areas/spares.ts adds to delivery.
 */
import type zh from '../zh/sparesSupplement'
import type { EnglishOf } from '../keys'

export default {
  delivery: {
    associatedNumber: 'Related bills',
  },
} satisfies EnglishOf<typeof zh>
