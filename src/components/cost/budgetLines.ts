import type { LineGroups } from '@/shared/records/sections'
import { amount } from './amounts'

/** What was budgeted for each ship, order by order. */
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
      [
        ['cost.monthlyBudget.overbookingDate', 'detailDate'],
        ['common.currencyType', 'budgetCurrency'],
      ],
      ['cost.monthlyBudget.overbookingMoney', amount('currencyAmount')],
      ['cost.monthlyBudget.describe', 'detailDescribe'],
    ],
  },
}
