/*
 * Supplies the English labels for purchasing statistics, from page titles to totals. The type-only
 * import is erased on compiling, so the zh texts serve the check at the end and are not loaded
 * from here.
 */
import type zh from '../../../zh/areas/purchase/statistics'
import type { EnglishOf } from '../../../keys'

/**
 * cg.cgsmadetail and cg.oilPurchase also exist in cg.ts with other keys, so laying one cg over the
 * other without merging in depth would lose labels.
 */
export default {
  route: {
    deviceSort: 'Equipment classification',
    materialClass: 'Material classification',
    navigationClassifyList: 'Classification of navigation data',
  },
  cg: {
    purchasingStatistics: 'Purchasing statistics',
    yearPurchasingStatistics: 'Purchases by year',
    purchasingStatisticsDetail: 'Purchased items',
    viewDetails: 'View details',
    month: '',
    spType: 'Spare parts',
    maType: 'Materials',
    naviType: 'Charts and publications',
    systemMaterialCode: 'System code',
    applyShip: 'Ship',
    cgPeople: 'Purchaser',
    purchaseHistory: {
      purDate: 'Date of purchase',
    },
    totalPurchaseNum: 'Total quantity',
    totalPurchaseMoney: 'Total amount (CNY)',
    cgsmadetail: {
      totalAmountLower: 'Total purchases',
    },
    oilPurchase: {
      subtotal: 'Subtotal',
    },
  },
} satisfies EnglishOf<typeof zh>
