import { beside } from '@/shared/cells/lines'
import type { LineGroups } from '@/shared/records/sections'
import { formattedAmount } from './amounts'

/** Each ship's budget, by order. */
export const budgetLines: LineGroups = {
  groups: 'ships',
  heading: { title: ['common.vessel', 'vesselName'] },
  lines: 'childList',
  card: {
    title: ['cost.monthlyBudget.budgeNumbers', 'orderNo'],
    lines: [
      ['cost.monthlyBudget.orderNumber', 'orderNo'],
      ['cost.monthlyBudget.subjectName', 'subjectName'],
      ['cost.monthlyBudget.supplier', 'supplierName'],
      beside(['cost.monthlyBudget.overbookingDate', 'detailDate'], ['common.currencyType', 'budgetCurrency']),
      ['cost.monthlyBudget.overbookingMoney', formattedAmount('currencyAmount')],
      ['cost.monthlyBudget.describe', 'detailDescribe'],
    ],
  },
}
