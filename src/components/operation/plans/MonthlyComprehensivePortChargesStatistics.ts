import { operationMonthlyPortStatisticsGetBeforeMonth } from '@/api/operation/plans'
import { raw } from '@/shared/cells/values'
import { figuresTable } from '@/shared/figures/figuresTable'
import { withSums } from '@/shared/figures/totals'
import { unpaged } from '@/shared/lists/unpaged'
import { grid } from '@/shared/records/sections'
import { monthFilters } from './filters'

/** How much of its budget for port charges each ship has spent, after the total of the fleet. */
export const MonthlyComprehensivePortChargesStatistics = figuresTable({
  title: 'operation.BusinessAnalysis07',
  fetchPage: unpaged(
    operationMonthlyPortStatisticsGetBeforeMonth,
    // The text is Chinese in both languages.
    withSums({ vesselName: '所有船舶合计' }, ['portBudgetYear', 'portTotalSpending'], {
      progress: ['portTotalSpending', 'portBudgetYear'],
    }),
  ),
  filters: monthFilters,
  panels: [
    {
      title: raw('vesselName'),
      sections: [
        grid(
          [
            ['operation.BusinessAnalysis40', raw('portBudgetYear')],
            ['operation.BusinessAnalysis41', raw('portTotalSpending')],
            ['operation.BusinessAnalysis42', raw('progress')],
          ],
          { heading: 'operation.BusinessAnalysis39', columns: 3 },
        ),
      ],
    },
  ],
  open: 1,
})
