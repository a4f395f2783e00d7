import { statisticalAnalysisInfoSelectMonthIncomeInfo } from '@/api/operation/plans'
import { figuresTable } from '@/shared/figures/figuresTable'
import { withSums } from '@/shared/figures/totals'
import { unpaged } from '@/shared/lists/unpaged'
import { grid } from '@/shared/records/sections'
import { months, monthCells } from './months'
import { yearFilters } from './filters'

/** Each ship's income, month by month, after the total of the fleet. */
export const MonthlyRevenueStatistics = figuresTable({
  title: 'operation.BusinessAnalysis04',
  // The text is Chinese in both languages.
  fetchPage: unpaged(statisticalAnalysisInfoSelectMonthIncomeInfo, withSums({ vesselName: '所有船舶合计' }, months)),
  filters: yearFilters,
  panels: [{ title: 'vesselName', sections: [grid(monthCells('operation.BusinessAnalysis28'))] }],
  open: 1,
})
