import {
  monthOperatingRateSelectMonthOperatingRate,
  operationMonthOperatingRateSelectMonthOperatingRate,
} from '@/api/operation/plans'
import { figuresTable } from '@/shared/figures/figuresTable'
import { unpaged, withoutPaging } from '@/shared/lists/unpaged'
import { grid } from '@/shared/records/sections'
import IncomeChart from './IncomeChart.vue'
import { monthCells } from './months'
import { yearFilters } from './filters'

/** The monthly income of a year in figures, and a chart that compares it with the year before and the budget. */
export const MonthlyComprehensiveOperationRateStatistics = figuresTable({
  title: 'operation.BusinessAnalysis05',
  fetchPage: unpaged(monthOperatingRateSelectMonthOperatingRate),
  totals: withoutPaging(operationMonthOperatingRateSelectMonthOperatingRate),
  filters: yearFilters,
  before: IncomeChart,
  panels: [{ title: 'yearIncome', sections: [grid(monthCells('operation.BusinessAnalysis29'))] }],
})
