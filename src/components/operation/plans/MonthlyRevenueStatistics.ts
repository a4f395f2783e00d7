import { statisticalAnalysisInfoSelectMonthIncomeInfo, statisticalAnalysisInfoYearOptions } from '@/api/operation/plans'
import { allAtOnce } from '@/shared/lists/allAtOnce'
import { awaitedMenu } from '@/shared/figures/awaitedFilters'
import { figuresTable } from '@/shared/figures/figuresTable'
import { withSums } from '@/shared/figures/totals'
import { grid } from '@/shared/records/sections'
import { months, ofEachMonth } from './months'
import { vesselTypes } from './vesselTypes'

/** What each ship earned, month by month, with the fleet before them. */
export const MonthlyRevenueStatistics = figuresTable({
  title: 'operation.BusinessAnalysis04',
  // One text in both languages.
  page: allAtOnce(statisticalAnalysisInfoSelectMonthIncomeInfo, withSums({ vesselName: '所有船舶合计' }, months)),
  filters: [vesselTypes(), awaitedMenu('actualMonth', statisticalAnalysisInfoYearOptions)],
  panels: [{ title: 'vesselName', sections: [grid(ofEachMonth('operation.BusinessAnalysis28'))] }],
  open: 1,
})
