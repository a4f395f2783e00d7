import { operatingStatisticsGetPageByCondition } from '@/api/operation/plans'
import { raw } from '@/shared/cells/values'
import { figuresTable } from '@/shared/figures/figuresTable'
import { totalFirst } from '@/shared/figures/totals'
import { unpaged, asFirstPage } from '@/shared/lists/unpaged'
import { grid } from '@/shared/records/sections'
import { monthFilters } from './filters'

/** Each ship's voyages and cargo in a month, after the total of the fleet. */
export const MonthlyOperationStatistics = figuresTable({
  title: 'operation.BusinessAnalysis02',
  fetchPage: unpaged(
    asFirstPage(operatingStatisticsGetPageByCondition),
    totalFirst(({ vesselName }) => vesselName === '合计'),
  ),
  filters: monthFilters,
  panels: [
    {
      title: raw('vesselName'),
      sections: [
        grid([
          ['operation.voyageCount', raw('voyageNum')],
          ['operation.cargoVolume', raw('volumeNum')],
          ['operation.distanceSailed', raw('voyageMileage')],
          ['operation.cargoTurnover', raw('voyageTurnover')],
        ]),
      ],
    },
  ],
  open: 1,
})
