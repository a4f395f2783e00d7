import { operatingStatisticsGetPageByCondition } from '@/api/operation/plans'
import { asSent } from '@/shared/cells/values'
import { figuresTable } from '@/shared/figures/figuresTable'
import { totalFirst } from '@/shared/figures/totals'
import { allAtOnce, asFirstPage } from '@/shared/lists/allAtOnce'
import { grid } from '@/shared/records/sections'
import { monthFilters } from './filters'

/** What each ship did in a month, with the fleet before them. */
export const MonthlyOperationStatistics = figuresTable({
  title: 'operation.BusinessAnalysis02',
  page: allAtOnce(
    asFirstPage(operatingStatisticsGetPageByCondition),
    totalFirst(({ vesselName }) => vesselName === '合计'),
  ),
  filters: monthFilters,
  panels: [
    {
      title: asSent('vesselName'),
      sections: [
        grid([
          ['operation.voyageCount', asSent('voyageNum')],
          ['operation.cargoVolume', asSent('volumeNum')],
          ['operation.distanceSailed', asSent('voyageMileage')],
          ['operation.cargoTurnover', asSent('voyageTurnover')],
        ]),
      ],
    },
  ],
  open: 1,
})
