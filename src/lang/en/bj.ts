import type zh from '../zh/bj'
import type { EnglishOf } from '../keys'

export default {
  addApplyDetailTable: {
    brandId: 'Brand',
  },
  deviceManual: {
    specification: 'Specification',
    specification1: 'Specification',
    toBeTracked: 'To follow up',
  },
  deviceSort: {
    materielType: 'Material type',
  },
  inventory: {
    spCode: 'Code',
  },
  ship: {
    inStoreNo: 'Supply No.',
  },
} satisfies EnglishOf<typeof zh>
