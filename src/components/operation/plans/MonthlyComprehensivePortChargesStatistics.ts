import { operationMonthlyPortStatisticsGetBeforeMonth } from '@/api/operation/plans'
import { asSent } from '@/shared/cells/values'
import { figuresTable } from '@/shared/figures/figuresTable'
import { withSums } from '@/shared/figures/totals'
import { allAtOnce } from '@/shared/lists/allAtOnce'
import { grid } from '@/shared/records/sections'
import { monthFilters } from './filters'

/** What each ship spent of its budget for ports, with the fleet before them. */
export const MonthlyComprehensivePortChargesStatistics = figuresTable({
  title: 'operation.BusinessAnalysis07',
  page: allAtOnce(
    operationMonthlyPortStatisticsGetBeforeMonth,
    // One text in both languages.
    withSums({ vesselName: '所有船舶合计' }, ['portBudgetYear', 'portTotalSpending', 'progress']),
  ),
  filters: monthFilters,
  panels: [
    {
      title: asSent('vesselName'),
      sections: [
        grid(
          [
            ['operation.BusinessAnalysis40', asSent('portBudgetYear')],
            ['operation.BusinessAnalysis41', asSent('portTotalSpending')],
            ['operation.BusinessAnalysis42', asSent('progress')],
          ],
          { heading: 'operation.BusinessAnalysis39', columns: 3 },
        ),
      ],
    },
  ],
  open: 1,
})
