import { statisticalAnalysisInfoSelectMonthIncomeInfo, statisticalAnalysisInfoYearOptions } from '@/api/operation/plans'
import { t } from '@/lang'
import { allAtOnce } from '@/shared/figures/allAtOnce'
import { awaitedMenu } from '@/shared/figures/awaitedFilters'
import { figuresTable } from '@/shared/figures/figuresTable'
import { withSums } from '@/shared/figures/totals'
import type { Cell } from '@/shared/records/lines'
import { grid } from '@/shared/records/sections'
import { months } from './months'
import { vesselTypes } from './vesselTypes'

const revenue = months.map((field, index): Cell => [{ label: () => `${index + 1}${t('operation.BusinessAnalysis28')}` }, field])

/** What each ship earned, month by month, with the fleet before them. */
export const MonthlyRevenueStatistics = figuresTable({
  title: 'operation.BusinessAnalysis04',
  // One text in both languages.
  page: allAtOnce(statisticalAnalysisInfoSelectMonthIncomeInfo, withSums({ vesselName: '所有船舶合计' }, months)),
  filters: [vesselTypes(), awaitedMenu('actualMonth', statisticalAnalysisInfoYearOptions)],
  panels: [{ title: 'vesselName', sections: [grid(revenue)] }],
  open: 1,
})
