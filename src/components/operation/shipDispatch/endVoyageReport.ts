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
        ['operation.remark42', 'totalTime'],
      ],
      ...maker(),
    ],
    status: 'statusName',
  },
  opens: 'endVoyageReportDetail',
})

const productionHours: Cell[] = [
  ['word.total', 'productionTotal'],
  ['operation.remark3', 'inOutPrepare'],
  ['operation.remark4', 'inGoods'],
  ['operation.remark5', 'outGoods'],
  ['operation.remark6', 'arrangeShip'],
  ['operation.remark7', 'supply'],
  ['operation.remark8', 'wholeClass'],
  ['operation.remark9', 'laboratoryTests'],
  ['operation.remark10', 'shifting'],
  ['operation.remark11', 'workersRest'],
  ['word.other', 'otherProduction'],
]
const idleHours: Cell[] = [
  ['word.total', 'nonProductionTotal'],
  ['operation.remark14', 'waitCommand'],
  ['operation.remark15', 'inWater'],
  ['operation.remark16', 'waitBerth'],
  ['operation.remark17', 'waitGoods'],
  ['operation.remark18', 'waitTide'],
  ['operation.remark19', 'waitSupply'],
  ['operation.remark20', 'notWorkingNight'],
  ['operation.remark10', 'shiftingNonProduction'],
  ['operation.remark21', 'toolFailure'],
  ['operation.remark22', 'average'],
  ['operation.remark23', 'engineFailure'],
  ['operation.remark24', 'waitMorning'],
  ['operation.remark25', 'holidayRest'],
  ['word.other', 'otherNonProduction'],
]
const weatherHours: Cell[] = [
  ['word.total', 'weatherTotal'],
  ['operation.remark27', 'windWeather'],
  ['operation.remark28', 'fogWeather'],
  ['operation.remark29', 'rainWeather'],
  ['word.other', 'otherWeather'],
]
const hours = [
  grid(productionHours, { heading: 'operation.remark1', columns: 3 }),
  grid(idleHours, { heading: 'operation.remark13', columns: 3 }),
  grid(weatherHours, { heading: 'operation.remark26', columns: 3 }),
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
        ['operation.remark41', 'nonOperatingTime'],
        ['operation.remark42', 'totalTime'],
        ['operation.remark43', 'totalStopTime'],
        ['operation.remark44', 'otherOperatingTime'],
        ['operation.OperationStatistics04', 'turnover'],
        ['operation.remark46', 'seaImpactTime'],
        ['operation.remark47', 'transmittingDate'],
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
          { title: 'operation.remark48', sections: hours },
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
            ['operation.remark31', 'actualLoadingTime'],
            ['operation.remark32', 'loadingCompletedTime'],
            ['operation.remark33', 'actualDischargingTime'],
            ['operation.remark34', 'afterDischargeTime'],
          ],
          { heading: 'operation.remark30', columns: 1 },
        ),
        textBlock('remarks', 'word.remarks'),
      ]),
    },
  ],
})
