import { operationMonthlyCompleteStatisticalInfoGetPageByCondition } from '@/api/operation/plans'
import { asSent } from '@/shared/cells/values'
import { figuresTable } from '@/shared/figures/figuresTable'
import { withSums } from '@/shared/figures/totals'
import { allAtOnce } from '@/shared/lists/allAtOnce'
import { grid } from '@/shared/records/sections'
import { monthFilters } from './filters'

const figures = [
  'totalIncomeMonth',
  'totalBudgetTargetMonth',
  'totalProgressMonth',
  'totalIncomeYear',
  'totalBudgetTargetYear',
  'totalProgressYear',
]

/** What each ship earned of what the budget asks for, with the fleet before them. */
export const MonthlyBudgetCompletionStatistics = figuresTable({
  title: 'operation.budgetAchievement',
  page: allAtOnce(
    operationMonthlyCompleteStatisticalInfoGetPageByCondition,
    // One text in both languages.
    withSums({ vesselName: '所有船舶累计' }, figures),
  ),
  filters: monthFilters,
  panels: [
    {
      title: asSent('vesselName'),
      sections: [
        grid(
          [
            ['operation.income', asSent('totalIncomeMonth')],
            ['operation.budgetTarget', asSent('totalBudgetTargetMonth')],
            ['operation.completion', asSent('totalProgressMonth')],
          ],
          { heading: 'operation.thisMonth', columns: 3 },
        ),
        grid(
          [
            ['operation.income', asSent('totalIncomeYear')],
            ['operation.annualTarget', asSent('totalBudgetTargetYear')],
            ['operation.completion', asSent('totalProgressYear')],
          ],
          { heading: 'operation.thisYear', columns: 3 },
        ),
      ],
    },
  ],
  open: 1,
})
