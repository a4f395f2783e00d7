import type zh from '../../zh/areas/inspection'
import type { EnglishOf } from '../../keys'

export default {
  zs: {
    common: {
      responsible: 'Responsible',
    },
  },
} satisfies EnglishOf<typeof zh>
