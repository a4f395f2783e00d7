import type { Data } from '@/api/call'
import {
  operationVoyageEndInfoFindInfoById,
  operationVoyageEndInfoGetPageByCondition,
  operationVoyageEndInfoStatusOptions,
} from '@/api/operation/dispatch'
import type { Cell } from '@/shared/cells/lines'
import { maker } from '@/shared/cells/whoAndWhen'
import { recordList } from '@/shared/lists/recordList'
import { recordDetail } from '@/shared/records/recordDetail'
import { filesCell, basics, grid, panels, textBlock, within } from '@/shared/records/sections'
import { recordFilters } from '../filters'

export const endVoyageReport = recordList({
  title: 'operation.EndVoyageReport',
  page: operationVoyageEndInfoGetPageByCondition,
  filters: recordFilters('word.shipVoyageOrAuthor', operationVoyageEndInfoStatusOptions),
  card: {
    title: 'vesselName',
    lines: [
      ['word.voyage', 'voyage'],
      ['word.route', 'routes'],
      [
        ['word.distanceSailed', 'navigationMileage'],
        ['operation.totalHours', 'totalTime'],
      ],
      ...maker(),
    ],
    status: 'statusName',
  },
  opens: 'endVoyageReportDetail',
})

const productionHours: Cell[] = [
  ['word.total', 'productionTotal'],
  ['operation.entryExitPreparations', 'inOutPrepare'],
  ['operation.loading', 'inGoods'],
  ['operation.discharging', 'outGoods'],
  ['operation.preparingTanks', 'arrangeShip'],
  ['operation.takingSupplies', 'supply'],
  ['operation.fullSurvey', 'wholeClass'],
  ['operation.laboratoryTests', 'laboratoryTests'],
  ['operation.shiftingBerth', 'shifting'],
  ['operation.workersRest', 'workersRest'],
  ['word.other', 'otherProduction'],
]
const idleHours: Cell[] = [
  ['word.total', 'nonProductionTotal'],
  ['operation.awaitingOrders', 'waitCommand'],
  ['operation.awaitingEntry', 'inWater'],
  ['operation.awaitingBerth', 'waitBerth'],
  ['operation.awaitingCargo', 'waitGoods'],
  ['operation.awaitingTide', 'waitTide'],
  ['operation.awaitingSupplies', 'waitSupply'],
  ['operation.noNightWork', 'notWorkingNight'],
  ['operation.shiftingBerth', 'shiftingNonProduction'],
  ['operation.cargoGearBreakdown', 'toolFailure'],
  ['operation.marineCasualty', 'average'],
  ['operation.engineBreakdown', 'engineFailure'],
  ['operation.awaitingDaylight', 'waitMorning'],
  ['operation.holidays', 'holidayRest'],
  ['word.other', 'otherNonProduction'],
]
const weatherHours: Cell[] = [
  ['word.total', 'weatherTotal'],
  ['operation.wind', 'windWeather'],
  ['operation.fog', 'fogWeather'],
  ['operation.rain', 'rainWeather'],
  ['word.other', 'otherWeather'],
]
const hours = [
  grid(productionHours, { heading: 'operation.workingTimeInPort', columns: 3 }),
  grid(idleHours, { heading: 'operation.idleTimeInPort', columns: 3 }),
  grid(weatherHours, { heading: 'operation.weatherDelays', columns: 3 }),
]

/** Nothing marks a row of the report as that of a port, so every block shows the first. */
const firstRow = ({ details }: Data): Data => details?.[0] ?? {}

export const endVoyageReportDetail = recordDetail({
  title: 'operation.EndVoyageReportDetail',
  record: operationVoyageEndInfoFindInfoById,
  tabs: [
    basics(
      [
        ['word.ship', 'vesselName'],
        ['word.voyage', 'voyage'],
        ...maker(),
        ['word.route', 'routes'],
        ['word.distanceSailed', 'navigationMileage'],
        ['word.voyageStart', 'startVoyageDate'],
        ['word.voyageEnd', 'endVoyageDate'],
        ['operation.operatingTime', 'operatingTime'],
        ['operation.nonOperatingHours', 'nonOperatingTime'],
        ['operation.totalHours', 'totalTime'],
        ['operation.totalTimeInPort', 'totalStopTime'],
        ['operation.otherOperatingTime', 'otherOperatingTime'],
        ['operation.turnover', 'turnover'],
        ['operation.timeLostToSeaState', 'seaImpactTime'],
        ['operation.dateSubmitted', 'transmittingDate'],
      ],
      { after: [filesCell()] },
    ),
    {
      title: 'word.voyageDetails',
      sections: within(firstRow, [
        grid(
          [
            ['operation.PortRev', 'rvePort'],
            ['operation.loadingPort', 'inPort'],
            ['operation.PortDischarge', 'outPort'],
          ],
          { heading: 'word.route', columns: 3 },
        ),
        grid([
          ['word.voyageStart', 'voyageStartTime'],
          ['word.voyageEnd', 'voyageEndTime'],
          ['operation.TotalVoyageTime', 'voyageAmountTime'],
          ['operation.primaryQuantity', 'primaryQuantity'],
          ['operation.LoadTankerPlateTons', 'inOilDeckAmount'],
          ['operation.LoadUnloadingTankerTon', 'outOilDeckAmount'],
          ['operation.commodity', 'commodity'],
          ['operation.directionGoodsFlow', 'goodsFlow'],
        ]),
        grid(
          [
            ['operation.oadVoyageTime', 'operatingNoLoad'],
            ['operation.FullLoadSailingTime', 'operatingFullLoad'],
            ['operation.AnchorTimeBerthingTime', 'operatingAnchoringTime'],
            ['operation.DockOperatingTimeBerthingTime', 'operatingTerminalOperation'],
            ['operation.ConditionsAffectTime', 'operatingSeaImpact'],
            ['word.other', 'operatingOther'],
          ],
          { heading: 'operation.operatingTime' },
        ),
        grid(
          [
            ['operation.ballast', 'workNoLoad'],
            ['operation.fullLoad', 'workFullLoad'],
            ['word.total', 'combined'],
          ],
          { heading: 'word.distanceSailed', columns: 3 },
        ),
        panels([
          { title: 'operation.timeInPort', sections: hours },
          { title: 'operation.loadingPort', sections: hours },
          { title: 'operation.PortDischarge', sections: hours },
        ]),
      ]),
    },
    {
      title: 'operation.supplementaryNote',
      sections: within(firstRow, [
        grid(
          [
            ['operation.loadingCommenced', 'actualLoadingTime'],
            ['operation.loadingCompleted', 'loadingCompletedTime'],
            ['operation.dischargeCommenced', 'actualDischargingTime'],
            ['operation.dischargeCompleted', 'afterDischargeTime'],
          ],
          { heading: 'operation.loadingAndDischargeTimes', columns: 1 },
        ),
        textBlock('remarks', 'word.remarks'),
      ]),
    },
  ],
})
