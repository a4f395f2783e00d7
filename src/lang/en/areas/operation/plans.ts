/*
 * Supplies the English choice that stands for all months.
 */
import type zh from '../../../zh/areas/operation/plans'
import type { EnglishOf } from '../../../keys'

export default {
  operation: {
    allMonth: 'All months',
  },
} satisfies EnglishOf<typeof zh>
