import type zh from '../zh/navigation'
import type { EnglishOf } from '../keys'

export default {
  application: {
    shipName: 'Ship',
  },
  shipSupply: {
    inStoreQuantity: 'Stored',
    shipName: 'Ship',
  },
} satisfies EnglishOf<typeof zh>
