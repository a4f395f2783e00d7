import { operationVoyageDataStatisticsGetPage } from '@/api/operation/plans'
import { raw } from '@/shared/cells/values'
import { figuresTable } from '@/shared/figures/figuresTable'
import { grid } from '@/shared/records/sections'
import { voyageFilters } from './filters'

/** How the time of each voyage was spent. */
export const VoyageDataStatistics = figuresTable({
  title: 'operation.VoyageDataStatistics',
  fetchPage: operationVoyageDataStatisticsGetPage,
  filters: voyageFilters,
  panels: [
    {
      title: ['operation.rawData01', raw('voyageNum')],
      sections: [
        grid(
          [
            ['operation.rawData02', 'voyageNum'],
            ['operation.rawData03', 'settlementMonth'],
            ['operation.rawData04', 'actualMonth'],
          ],
          { columns: 3 },
        ),
        grid(
          [
            ['operation.rawData06', raw('startPort')],
            ['operation.rawData07', raw('loadingPort')],
            ['operation.rawData08', raw('unloadingPort')],
          ],
          { heading: 'operation.rawData05', columns: 3 },
        ),
        grid(
          [
            ['operation.rawData10', 'voyageTime'],
            ['operation.rawData11', 'setSail'],
            ['operation.rawData12', 'loadingPortAnchorage'],
            ['operation.rawData13', 'anchorLiftingLoadingPort'],
            ['operation.rawData14', 'portLoadingAndBerthing'],
            ['operation.rawData15', 'loadingAndUnberthing'],
            ['operation.rawData16', 'unloadingPortAnchorage'],
            ['operation.rawData17', 'unloadingPortAndAnchoring'],
            ['operation.rawData18', 'berthingUnloadingPort'],
            ['operation.rawData19', 'unloadingPortFromBerth'],
          ],
          { heading: 'operation.rawData09' },
        ),
        grid(
          [
            ['operation.rawData21', 'shipNormalPort'],
            ['operation.rawData22', 'loadingUnloadingPort'],
            ['operation.rawData23', 'normalUnloadingPort'],
            ['operation.rawData24', 'abnormalUnloadingPort'],
            ['operation.rawData25', 'unloadingTime'],
            ['operation.rawData26', 'weatherInfluence'],
            ['operation.rawData27', 'other'],
            ['operation.rawData28', 'nonOperatingHours'],
          ],
          { heading: 'operation.rawData20' },
        ),
        grid([
          ['operation.rawData29', 'flightTime'],
          ['operation.rawData30', 'totalVoyageTime'],
        ]),
      ],
    },
  ],
})
