import { operationVoyageDataStatisticsGetPage } from '@/api/operation/plans'
import { asSent } from '@/shared/cells/values'
import { figuresTable } from '@/shared/figures/figuresTable'
import { grid } from '@/shared/records/sections'
import { voyageFilters } from './filters'

/** How the time of each voyage was spent. */
export const VoyageDataStatistics = figuresTable({
  title: 'operation.VoyageDataStatistics',
  page: operationVoyageDataStatisticsGetPage,
  filters: voyageFilters,
  panels: [
    {
      title: ['word.voyage', asSent('voyageNum')],
      sections: [
        grid(
          [
            ['word.voyageNo', 'voyageNum'],
            ['operation.settlementMonth', 'settlementMonth'],
            ['operation.actualMonth', 'actualMonth'],
          ],
          { columns: 3 },
        ),
        grid(
          [
            ['operation.portOfOrigin', asSent('startPort')],
            ['word.loadingPort', asSent('loadingPort')],
            ['word.dischargePort', asSent('unloadingPort')],
          ],
          { heading: 'operation.ports', columns: 3 },
        ),
        grid(
          [
            ['operation.voyageTime', 'voyageTime'],
            ['operation.departure', 'setSail'],
            ['operation.anchoredAtLoadingPort', 'loadingPortAnchorage'],
            ['operation.aweighAtLoadingPort', 'anchorLiftingLoadingPort'],
            ['operation.berthedAtLoadingPort', 'portLoadingAndBerthing'],
            ['operation.unberthedAtLoadingPort', 'loadingAndUnberthing'],
            ['operation.anchoredAtDischargePort', 'unloadingPortAnchorage'],
            ['operation.aweighAtDischargePort', 'unloadingPortAndAnchoring'],
            ['operation.berthedAtDischargePort', 'berthingUnloadingPort'],
            ['operation.unberthedAtDischargePort', 'unloadingPortFromBerth'],
          ],
          { heading: 'operation.atSeaAndBerth' },
        ),
        grid(
          [
            ['operation.inPortNormally', 'shipNormalPort'],
            ['operation.loadingOrDischargePort', 'loadingUnloadingPort'],
            ['operation.dischargePortNormal', 'normalUnloadingPort'],
            ['operation.dischargePortIrregular', 'abnormalUnloadingPort'],
            ['operation.discharging', 'unloadingTime'],
            ['operation.weatherInfluence', 'weatherInfluence'],
            ['word.other', 'other'],
            ['operation.nonOperatingTime', 'nonOperatingHours'],
          ],
          { heading: 'operation.portAndDelays' },
        ),
        grid([
          ['operation.sailingTime', 'flightTime'],
          ['operation.totalVoyageTime', 'totalVoyageTime'],
        ]),
      ],
    },
  ],
})
