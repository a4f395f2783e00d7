import { operationThirdPartyStatisticalSelectMonthIncomeInfo } from '@/api/operation/plans'
import { raw } from '@/shared/cells/values'
import { figuresTable } from '@/shared/figures/figuresTable'
import { totalFirst } from '@/shared/figures/totals'
import { unpaged } from '@/shared/lists/unpaged'
import { grid } from '@/shared/records/sections'
import { yearFilters } from './filters'

/** The cargo that was transported for other parties in each month of a year. */
export const StatisticsOfThirdPartyTransportationBusiness = figuresTable({
  title: 'operation.BusinessAnalysis08',
  fetchPage: unpaged(
    operationThirdPartyStatisticalSelectMonthIncomeInfo,
    totalFirst(({ month }) => month === '合计'),
  ),
  filters: yearFilters,
  panels: [
    {
      title: raw('month'),
      sections: [
        grid(
          [
            ['operation.BusinessAnalysis43', 'voyage'],
            ['operation.BusinessAnalysis44', 'freight'],
            ['operation.BusinessAnalysis45', 'transportIncome'],
          ],
          { columns: 3 },
        ),
      ],
    },
  ],
})
