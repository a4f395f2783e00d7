import type zh from '../zh/bj'
import type { EnglishOf } from '../keys'

export default {
  deviceManual: {
    toBeTracked: 'To follow up',
  },
  deviceSort: {
    materielType: 'Material type',
  },
  inventory: {
    spCode: 'Code',
  },
} satisfies EnglishOf<typeof zh>
