import type zh from '../zh/business'
import type { EnglishOf } from '../keys'

export default {
  common: {
    allShip: 'All ships',
    loadPort: 'Loading port',
    unloadPort: 'Discharge port',
  },
} satisfies EnglishOf<typeof zh>
