/*
 * Builds the menu screens of this area from lists of cells, where a cell has a title, the screen
 * it opens and a key. Two of the lists are each used by two menus that differ just in their title.
 * The cost menu leads on to the security menu and reads its keys, which ties the order of the two
 * declarations.
 */
import { menuScreen, type MenuCell } from '@/shared/menus/menuScreen'

const passagePlanning: MenuCell[] = [
  { title: 'energy.rangeTable', opens: 'rangeTable', key: 'LegDistance-View' },
  { title: 'sea.sailPlan', opens: 'sailPlan', key: 'SailingPlan-View' },
]
const ballastWater: MenuCell[] = [
  { title: 'sea.operationRecord', opens: 'operationRecord', key: 'WorkRecord-View' },
  { title: 'sea.changeNotice', opens: 'changeNotice', key: 'ChangeNotice-View' },
]

// The menus come in pairs with the same cells. The function menu opens the first of a pair, not the second.

export const navigationMenu = menuScreen({ title: 'funs.funHXGL', cells: passagePlanning })
export const planCourseMenu = menuScreen({ title: 'sea.sailPlan', cells: passagePlanning })

export const jobMenu = menuScreen({ title: 'funs.funZYGL', cells: ballastWater })
export const operationRecordMenu = menuScreen({ title: 'sea.ballastWaterManagement', cells: ballastWater })

export const securityManagementMenu = menuScreen({
  title: 'sea.securityManagement',
  cells: [
    { title: 'sea.costApplication', opens: 'costApplication', key: 'SecurityFeeApply-View' },
    { title: 'sea.departmentalBudget', opens: 'departmentalBudget', key: 'SecurityDepartmentBudget-View' },
    { title: 'sea.budgetSummary', opens: 'budgetSummary', key: 'SecurityBudgetSummary-View' },
  ],
})

/**
 * Must stay below `securityManagementMenu`: its `keys` are read while the module loads, and a
 * `const` can't be read before its declaration has run.
 */
export const costMenu = menuScreen({
  title: 'funs.funAQFY',
  cells: [
    {
      title: 'sea.securityManagement',
      opens: 'securityManagementMenu',
      key: securityManagementMenu.keys,
      icon: 'coin',
    },
    { title: 'sea.securityCostStatistics', opens: 'securityCostStatistics', key: 'ChartStatistics-View', icon: 'figures' },
  ],
})
