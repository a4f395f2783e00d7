import type zh from '../../../zh/areas/purchase/statistics'
import type { EnglishOf } from '../../../keys'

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
    month: '',
    spType: 'Spare parts',
    maType: 'Materials',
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
  },
} satisfies EnglishOf<typeof zh>
