/*
 * Supplies the shared English navigation labels; area files add keys to both groups.
 */
import type zh from '../zh/navigation'
import type { EnglishOf } from '../keys'

export default {
  application: {
    shipName: 'Ship',
  },
  shipSupply: {
    inStoreQuantity: 'Quantity received',
    shipName: 'Ship',
  },
} satisfies EnglishOf<typeof zh>
