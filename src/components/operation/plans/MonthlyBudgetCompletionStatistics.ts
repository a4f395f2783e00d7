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
  title: 'operation.BusinessAnalysis03',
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
            ['operation.BusinessAnalysis23', asSent('totalIncomeMonth')],
            ['operation.BusinessAnalysis24', asSent('totalBudgetTargetMonth')],
            ['operation.BusinessAnalysis25', asSent('totalProgressMonth')],
          ],
          { heading: 'operation.BusinessAnalysis22', columns: 3 },
        ),
        grid(
          [
            ['operation.BusinessAnalysis23', asSent('totalIncomeYear')],
            ['operation.BusinessAnalysis27', asSent('totalBudgetTargetYear')],
            ['operation.BusinessAnalysis25', asSent('totalProgressYear')],
          ],
          { heading: 'operation.BusinessAnalysis26', columns: 3 },
        ),
      ],
    },
  ],
  open: 1,
})
