/*
 * Supplies English labels for equipment, stock and supply. Its deviceManual and inventory groups
 * have further keys in areas/spares.ts, so combining them needs a merge in depth.
 */
import type zh from '../zh/bj'
import type { EnglishOf } from '../keys'

export default {
  addApplyDetailTable: {
    applQuantity: 'Quantity requested',
    brandId: 'Brand',
  },
  deviceManual: {
    specification: 'Specification',
    specification1: 'Specification',
    storageQuantity: 'Quantity received',
    toBeTracked: 'To follow up',
  },
  deviceSort: {
    contractContent: 'Category',
    materielType: 'Material type',
  },
  inventory: {
    changeExplain: 'Description',
    spCode: 'Code',
  },
  ship: {
    inStoreNo: 'Supply No.',
  },
} satisfies EnglishOf<typeof zh>
