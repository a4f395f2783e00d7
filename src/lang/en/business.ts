/*
 * Gives the choice of all ships its English label.
 */
import type zh from '../zh/business'
import type { EnglishOf } from '../keys'

export default {
  common: {
    allShip: 'All ships',
  },
} satisfies EnglishOf<typeof zh>
