/*
 * Describes two screens for voyage end reports: a filtered list of cards, and the record that a
 * card opens. The record has three tabs. The first reads fields of the report itself, while the
 * other two read from the first entry of its `details`, through `within` and `firstRow`. The
 * groups of hours are defined once and appear in three panels of the second tab, with values in
 * the first panel and without them in the two port panels. All of it is configuration: labels are
 * message keys and values are field names.
 */
import type { Data } from '@/api/call'
import {
  operationVoyageEndInfoFindInfoById,
  operationVoyageEndInfoGetPageByCondition,
  operationVoyageEndInfoStatusOptions,
} from '@/api/operation/dispatch'
import { createdBy } from '@/shared/cells/createdBy'
import { beside, type Cell } from '@/shared/cells/lines'
import { recordList } from '@/shared/lists/recordList'
import { recordDetail } from '@/shared/records/recordDetail'
import { basicsTab, filesCell, grid, panels, textBlock, within } from '@/shared/records/sections'
import { recordFilters } from '../filters'

/**
 * A line pairs a message key with the field that fills it, and `beside` joins two such pairs, here
 * the mileage and the total time. `opens` names the record screen, which loads the report with a
 * call of its own, so a field added to the cards doesn't appear there by itself.
 */
export const endVoyageReport = recordList({
  title: 'operation.EndVoyageReport',
  fetchPage: operationVoyageEndInfoGetPageByCondition,
  filters: recordFilters('operation.remark39', operationVoyageEndInfoStatusOptions),
  card: {
    title: 'vesselName',
    lines: [
      ['operation.remark35', 'voyage'],
      ['operation.remark36', 'routes'],
      beside(['operation.remark37', 'navigationMileage'], ['operation.remark42', 'totalTime']),
      ...createdBy(),
    ],
    status: 'statusName',
  },
  opens: 'endVoyageReportDetail',
})

/**
 * The total comes first and is a field of its own. Nothing here adds up the other hours, so an
 * entry added to this list doesn't change it.
 */
const productionHours: Cell[] = [
  ['operation.remark2', 'productionTotal'],
  ['operation.remark3', 'inOutPrepare'],
  ['operation.remark4', 'inGoods'],
  ['operation.remark5', 'outGoods'],
  ['operation.remark6', 'arrangeShip'],
  ['operation.remark7', 'supply'],
  ['operation.remark8', 'wholeClass'],
  ['operation.remark9', 'laboratoryTests'],
  ['operation.remark10', 'shifting'],
  ['operation.remark11', 'workersRest'],
  ['operation.remark12', 'otherProduction'],
]
/**
 * Labels recur across the three groups, but the fields differ: `operation.remark10` labels
 * `shifting` above and `shiftingNonProduction` here, and `operation.remark2` labels three
 * different totals. An entry copied from one group to another needs its own field, or it shows the
 * hours of the wrong group.
 */
const idleHours: Cell[] = [
  ['operation.remark2', 'nonProductionTotal'],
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
  ['operation.remark12', 'otherNonProduction'],
]
/**
 * This group keeps the frame of the two above: its total first, the remaining hours last.
 */
const weatherHours: Cell[] = [
  ['operation.remark2', 'weatherTotal'],
  ['operation.remark27', 'windWeather'],
  ['operation.remark28', 'fogWeather'],
  ['operation.remark29', 'rainWeather'],
  ['operation.remark12', 'otherWeather'],
]
/**
 * One array serves three panels, so a change here reaches the voyage panel and both port panels.
 * At three columns, the 11 productive cells need four rows and the 15 idle ones need five.
 */
const hours = [
  grid(productionHours, { heading: 'operation.remark1', columns: 3 }),
  grid(idleHours, { heading: 'operation.remark13', columns: 3 }),
  grid(weatherHours, { heading: 'operation.remark26', columns: 3 }),
]

/**
 * Picks the row that the second and third tabs show; further rows are not displayed. If `details`
 * is null, missing or empty, the result is `{}`, so the sections still have an object to read
 * from.
 */
const firstRow = ({ details }: Data): Data => details?.[0] ?? {}

/** The panels of single ports have no values, because the report doesn't say which hours belong to them. */
const hoursOfPort = within(() => ({}), hours)

/**
 * A section reads from whatever the nearest `within` hands it. On the voyage tab, `hours` takes
 * `productionTotal` from `details[0]`, whereas `hoursOfPort` swaps that row for an empty object. A
 * field of the report itself, such as `vesselName`, belongs on the first tab: under `firstRow` it
 * would be looked up in the row.
 */
export const endVoyageReportDetail = recordDetail({
  title: 'operation.EndVoyageReportDetail',
  fetchRecord: operationVoyageEndInfoFindInfoById,
  tabs: [
    basicsTab(
      [
        ['navigation.application.shipName', 'vesselName'],
        ['operation.remark35', 'voyage'],
        ...createdBy(),
        ['operation.airLine', 'routes'],
        ['operation.remark37', 'navigationMileage'],
        ['energy.message03', 'startVoyageDate'],
        ['energy.EndVoyageTime', 'endVoyageDate'],
        ['operation.remark40', 'operatingTime'],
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
      title: 'operation.voyageInformation',
      sections: within(firstRow, [
        grid(
          [
            ['operation.PortRev', 'rvePort'],
            ['operation.loadingPort', 'inPort'],
            ['operation.PortDischarge', 'outPort'],
          ],
          { heading: 'operation.aiRoute', columns: 3 },
        ),
        grid([
          ['operation.VoyageStartTime', 'voyageStartTime'],
          ['operation.VoyageEnttTime', 'voyageEndTime'],
          ['operation.TotalVoyageTime', 'voyageAmountTime'],
          ['operation.PrimaryQuantityTon', 'primaryQuantity'],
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
            ['operation.other', 'operatingOther'],
          ],
          { heading: 'operation.operatingTime' },
        ),
        grid(
          [
            ['operation.ballast', 'workNoLoad'],
            ['operation.fullLoad', 'workFullLoad'],
            ['crewManage.statistics.totalNum', 'combined'],
          ],
          { heading: 'operation.MileageNauticalMiles', columns: 3 },
        ),
        panels([
          { title: 'operation.remark48', sections: hours },
          { title: 'operation.loadingPort', sections: hoursOfPort },
          { title: 'operation.PortDischarge', sections: hoursOfPort },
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
        textBlock('remarks', 'sea.Remarks'),
      ]),
    },
  ],
})
