import type { IconName } from '@/shared/functions/icons'
import { menu, type MenuCell } from '@/shared/menus/menu'

const passagePlanning: MenuCell[] = [
  ['energy.rangeTable', 'rangeTable', 'LegDistance-View'],
  ['sea.sailPlan', 'sailPlan', 'SailingPlan-View'],
]
const ballastWater: MenuCell[] = [
  ['sea.operationRecord', 'operationRecord', 'WorkRecord-View'],
  ['sea.changeNotice', 'changeNotice', 'ChangeNotice-View'],
]
const withIcon = (cells: MenuCell[], icon: IconName): MenuCell[] =>
  cells.map(([title, opens, permission]) => [title, opens, permission, { icon }])

// What the function menu opens, and menus with the same cells that have an address of their own.

export const navigationMenu = menu({ title: 'funs.funHXGL', cells: withIcon(passagePlanning, 'compass') })
export const planCourseMenu = menu({ title: 'sea.sailPlan', cells: passagePlanning })

export const jobMenu = menu({ title: 'funs.funZYGL', cells: withIcon(ballastWater, 'drop') })
export const operationRecordMenu = menu({ title: 'sea.ballastWaterManagement', cells: ballastWater })

export const costMenu = menu({
  title: 'funs.funAQFY',
  cells: [
    [
      'sea.securityManagement',
      'securityManagementMenu',
      ['SecurityFeeApply-View', 'SecurityDepartmentBudget-View', 'SecurityBudgetSummary-View'],
      { icon: 'coin' },
    ],
    ['sea.securityCostStatistics', 'securityCostStatistics', 'ChartStatistics-View', { icon: 'figures' }],
  ],
})

export const securityManagementMenu = menu({
  title: 'sea.securityManagement',
  cells: [
    ['sea.costApplication', 'costApplication', 'SecurityFeeApply-View'],
    ['sea.departmentalBudget', 'departmentalBudget', 'SecurityDepartmentBudget-View'],
    ['sea.budgetSummary', 'budgetSummary', 'SecurityBudgetSummary-View'],
  ],
})
