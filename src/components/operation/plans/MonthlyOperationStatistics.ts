import { operatingStatisticsGetPageByCondition } from '@/api/operation/plans'
import { asSent } from '@/shared/cells/values'
import { allAtOnce, asFirstPage } from '@/shared/lists/allAtOnce'
import { figuresTable } from '@/shared/figures/figuresTable'
import { monthMenu } from '@/shared/figures/periodMenus'
import { totalFirst } from '@/shared/figures/totals'
import { grid } from '@/shared/records/sections'
import { vesselTypes } from './vesselTypes'

/** What each ship did in a month, with the fleet before them. */
export const MonthlyOperationStatistics = figuresTable({
  title: 'operation.BusinessAnalysis02',
  page: allAtOnce(
    asFirstPage(operatingStatisticsGetPageByCondition),
    totalFirst(({ vesselName }) => vesselName === '合计'),
  ),
  filters: [vesselTypes(), monthMenu('actualMonth')],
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
