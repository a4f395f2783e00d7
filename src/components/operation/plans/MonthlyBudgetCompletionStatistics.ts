/*
 * Compares the income of each ship with its budget, for the month and for the year. The rows are
 * fetched without paging, because a total over the fleet needs all of them. withSums adds that
 * total as a row with the same fields, so one panel layout serves both.
 */
import { operationMonthlyCompleteStatisticalInfoGetPageByCondition } from '@/api/operation/plans'
import { raw } from '@/shared/cells/values'
import { figuresTable } from '@/shared/figures/figuresTable'
import { withSums } from '@/shared/figures/totals'
import { unpaged } from '@/shared/lists/unpaged'
import { grid } from '@/shared/records/sections'
import { monthFilters } from './filters'

/**
 * These fields are added up. The completions are worked out from the sums, as percentages cannot
 * be added: 50 of 100 and 300 of 300 make 350 of 400, or 87.5%, not 150%. A field named in
 * completions must therefore be listed here too.
 */
const amounts = ['totalIncomeMonth', 'totalBudgetTargetMonth', 'totalIncomeYear', 'totalBudgetTargetYear']
/** Each completion with the income and the target from which it is calculated. */
const completions = {
  totalProgressMonth: ['totalIncomeMonth', 'totalBudgetTargetMonth'],
  totalProgressYear: ['totalIncomeYear', 'totalBudgetTargetYear'],
} as const

/** Each ship's income compared with its budget, after the total of the fleet. */
export const MonthlyBudgetCompletionStatistics = figuresTable({
  title: 'operation.BusinessAnalysis03',
  fetchPage: unpaged(
    operationMonthlyCompleteStatisticalInfoGetPageByCondition,
    // The text is Chinese in both languages.
    withSums({ vesselName: '所有船舶累计' }, amounts, completions),
  ),
  filters: monthFilters,
  panels: [
    {
      title: raw('vesselName'),
      sections: [
        grid(
          [
            ['operation.BusinessAnalysis23', raw('totalIncomeMonth')],
            ['operation.BusinessAnalysis24', raw('totalBudgetTargetMonth')],
            ['operation.BusinessAnalysis25', raw('totalProgressMonth')],
          ],
          { heading: 'operation.BusinessAnalysis22', columns: 3 },
        ),
        grid(
          [
            ['operation.BusinessAnalysis23', raw('totalIncomeYear')],
            ['operation.BusinessAnalysis27', raw('totalBudgetTargetYear')],
            ['operation.BusinessAnalysis25', raw('totalProgressYear')],
          ],
          { heading: 'operation.BusinessAnalysis26', columns: 3 },
        ),
      ],
    },
  ],
  open: 1,
})
