import { monthOperatingRateSelectMonthOperatingRate, statisticalAnalysisInfoYearOptions } from '@/api/operation/plans'
import { allAtOnce } from '@/shared/lists/allAtOnce'
import { awaitedMenu } from '@/shared/figures/awaitedFilters'
import { figuresTable } from '@/shared/figures/figuresTable'
import { grid } from '@/shared/records/sections'
import IncomeChart from './IncomeChart.vue'
import { ofEachMonth } from './months'
import { vesselTypes } from './vesselTypes'

/** The income of a year beside that of the year before and the budget: as a chart, and in figures. */
export const MonthlyComprehensiveOperationRateStatistics = figuresTable({
  title: 'operation.BusinessAnalysis05',
  page: allAtOnce(monthOperatingRateSelectMonthOperatingRate),
  filters: [vesselTypes(), awaitedMenu('actualMonth', statisticalAnalysisInfoYearOptions)],
  before: IncomeChart,
  panels: [{ title: 'yearIncome', sections: [grid(ofEachMonth('operation.BusinessAnalysis29'))] }],
})
