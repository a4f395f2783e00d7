/*
 * Lists the reports that ships send in and opens each on a screen that fits its kind. The table of
 * screens drives this: the list looks up the kind and, where needed, the sub-kind, and passes the
 * id on to the route. The screens all load their record by the same call and differ only in their
 * cells, which are put together from shared groups. A new kind therefore needs an entry in the
 * table and an export of the same name.
 */
import {
  operationSchedulingDynamicInfoFindInfoById,
  operationSchedulingDynamicInfoGetPageByCondition,
  operationSchedulingDynamicInfoStatusOptions,
} from '@/api/operation/dispatch'
import type { RouteName } from '@/router/table'
import type { Cell } from '@/shared/cells/lines'
import { dateRange, search, shipFilter, statuses } from '@/shared/lists/filters'
import { workQueue } from '@/shared/lists/queues'
import { recordList } from '@/shared/lists/recordList'
import { recordDetail } from '@/shared/records/recordDetail'
import { basicsTab } from '@/shared/records/sections'

/** The screen of each kind of report. Some kinds have a screen for each of their sub-kinds. */
const screens: Record<string, RouteName | Record<string, RouteName>> = {
  SAILING_REPORT: {
    SAILING_MORNING: 'navigationPaperMorningPaper',
    SAILING_AFTERNOON: 'navigationNewspaperAfternoonNewspaper',
  },
  ANCHORING_REPORT: {
    ANCHORING_MORNING: 'morningReportsAnchor',
    ANCHORING_AFTERNOON: 'anchorForNoon',
  },
  LIFE_REPORT: 'continuationJourney',
  DYNAMIC_REPORT: {
    DYNAMIC_ANCHORING_MORNING: 'newsHongKongMorningNews',
    DYNAMIC_ANCHORING_AFTERNOON: 'newsHongKongAnchorNews',
    DYNAMIC_BERTHING_MORNING: 'newsKongBerthingMorningNews',
    DYNAMIC_BERTHING_AFTERNOON: 'newsKongBerthingAnchorNews',
    DYNAMIC_ANCHOR_BERTHING: 'dynamicReportPortLiftAnchorBerth',
  },
  ARRIVAL_REPORT: {
    ARRIVAL_REPORT_BERTHING: 'reportArrivalBerthing',
    ARRIVAL_REPORT_ANCHORING: 'arrivalReportAnchorage',
  },
  LEAVE_PORT_REPORT: {
    LEAVE_LOADING: 'departureReportLoadingPort',
    LEAVE_DISCHARGE: 'departureDeclarationDischarge',
    LEAVE_PORT_OTHER: 'departureReportOthers',
  },
  DIVERT_REPORT: 'divertTo',
  OTHER_REPORT: 'otherReport',
}

/**
 * As a tap can lead to many screens, followUps is collected from the table and not typed out.
 * flatMap takes a lone name as it is and unpacks the names of sub-kinds, so a new entry is
 * included without a change here.
 */
export const dynamicReport = recordList({
  title: 'operation.dynamicReport',
  fetchPage: operationSchedulingDynamicInfoGetPageByCondition,
  query: { month: '' },
  filters: [
    search('operation.message06'),
    workQueue(),
    shipFilter(),
    statuses(operationSchedulingDynamicInfoStatusOptions, 'status'),
    dateRange('reportDateStart', 'reportDateEnd'),
  ],
  card: {
    title: ['operation.reportType', 'reportType'],
    lines: [
      ['operation.shipName', 'vesselName'],
      ['operation.voyageNumber', 'voyage'],
      ['operation.reporter', 'reportMan'],
      ['operation.reportDate', 'reportDate'],
    ],
    status: 'statusName',
  },
  // DYNAMIC_REPORT with DYNAMIC_BERTHING_AFTERNOON finds an object first and then
  // 'newsKongBerthingAnchorNews' in it. LIFE_REPORT finds a text at once, and its sub-kind is not
  // looked at.
  opens({ id, reportType, reportSpecies }) {
    const screen = screens[reportType]
    const name = typeof screen === 'object' ? screen[reportSpecies] : screen
    // An unknown or null kind or sub-kind leaves name undefined, which is returned as it is, and
    // the tap opens nothing.
    return name && { name, query: { id } }
  },
  followUps: Object.values(screens).flatMap((screen) => (typeof screen === 'object' ? Object.values(screen) : screen)),
})

/**
 * These cells begin every report, because report puts them in front of its own arguments.
 */
const head: Cell[] = [
  ['operation.shipName', 'vesselName'],
  ['operation.reportType', 'reportType'],
  ['operation.reporter', 'reportMan'],
  ['operation.reportDate', 'reportDate'],
]
const voyage: Cell[] = [
  ['operation.voyageNumber', 'voyage'],
  ['operation.aiRoute', 'routes'],
]
/**
 * Like voyage and draughts, this group is in every screen but otherReport, so a cell added here
 * appears in nearly all of them.
 */
const weather: Cell[] = [
  ['operation.weather', 'weather'],
  ['operation.windDirection', 'windDirection'],
  ['operation.windPower', 'windForce'],
  ['operation.seaLevel', 'seaLevel'],
]
const draughts: Cell[] = [
  ['operation.foreDraft', 'bowDraught'],
  ['operation.aftDraft', 'sternDraught'],
]
/**
 * Each stock is followed by its consumption. Only the sailing and anchoring reports and the
 * morning and afternoon reports from port have this group.
 */
const stocks: Cell[] = [
  ['operation.freshStock', 'freshStock'],
  ['operation.freshWaterConsumption', 'freshConsumption'],
  ['operation.lightOilStock', 'lightOilStock'],
  ['operation.lightOilConsumption', 'lightOilConsumption'],
  ['operation.crudeOilStock', 'heavyOilStock'],
  ['operation.heavyOilConsumption', 'heavyOilConsumption'],
]
const anchorage: Cell[] = [
  ['operation.berthLatitude', 'berthLatitude'],
  ['operation.berthLongitude', 'berthLongitude'],
]
const portAhead: Cell[] = [
  ['operation.PrePortBerth', 'prePort'],
  ['operation.advanceTime', 'preTime'],
]
const anchoringReason: Cell = ['operation.anchoringReason', 'anchoringInfo']
const arrivalExpected: Cell = ['operation.estimatedArrivalDestination', 'expectArrivalDate']
/**
 * For the three departure reports. divertTo also reads berthingLeaveTime, but under its own label
 * and without the port, so it doesn't use this group.
 */
const departure: Cell[] = [
  ['operation.fromPortName', 'leavePortName'],
  ['operation.departureAirport', 'berthingLeaveTime'],
]
const nextPort: Cell = ['operation.nextPort', 'portNextTime']

/**
 * Makes a detail screen from the cells that come after the head. The order of the arguments is the
 * order on the screen, and without arguments only the head is left.
 */
const report = (...cells: Cell[]) =>
  recordDetail({
    title: 'operation.dynamicReportDetail',
    fetchRecord: operationSchedulingDynamicInfoFindInfoById,
    namedBy: ['vesselName', 'reportDate'],
    tabs: [basicsTab([...head, ...cells])],
  })

export const navigationPaperMorningPaper = report(
  ...voyage,
  ['operation.positionLatitude', 'shipLatitude'],
  ['operation.positionLongitude', 'shipLongitude'],
  ['operation.heading', 'course'],
  ['operation.speed', 'speed'],
  ['operation.destinationPort', 'purposePort'],
  arrivalExpected,
  ...weather,
  ...draughts,
  ...stocks,
)
/**
 * The same screen under a second name, not a copy: a change to the morning report changes this one
 * too. The name is still needed, as the table of screens refers to it.
 */
export const navigationNewspaperAfternoonNewspaper = navigationPaperMorningPaper

/**
 * anchoringReason is a single cell and goes in without a spread, unlike the groups around it.
 */
export const morningReportsAnchor = report(...voyage, ...anchorage, ...weather, ...draughts, anchoringReason, ...stocks)
export const anchorForNoon = morningReportsAnchor

export const continuationJourney = report(
  ...voyage,
  ['operation.durationFlight', 'lifeTime'],
  ['operation.mLifePositiononth', 'lifeLocation'],
  ...weather,
  arrivalExpected,
  ...draughts,
)

export const newsHongKongMorningNews = report(
  ...voyage,
  ...anchorage,
  ...weather,
  ...portAhead,
  ...draughts,
  anchoringReason,
  ...stocks,
)
/**
 * Differs from the morning report only in having no anchoringReason, which is why it can't be a
 * second name for it.
 */
export const newsHongKongAnchorNews = report(...voyage, ...anchorage, ...weather, ...portAhead, ...draughts, ...stocks)

export const newsKongBerthingMorningNews = report(
  ...voyage,
  ['operation.berthingPortBerth', 'berthingPort'],
  ['operation.Harbor', 'portWork'],
  ...weather,
  ...draughts,
  ...stocks,
)
/**
 * Shared with the morning report at the berth; to make the two differ, give this one its own call
 * of report.
 */
export const newsKongBerthingAnchorNews = newsKongBerthingMorningNews

export const dynamicReportPortLiftAnchorBerth = report(
  ...voyage,
  ['operation.berthingPortBerth', 'berthingPort'],
  ['operation.anchorTime', 'anchorTime'],
  ['operation.berthingTime', 'berthingTime'],
  ...weather,
  ...draughts,
)

/**
 * The cells of dynamicReportPortLiftAnchorBerth without the anchorTime.
 */
export const reportArrivalBerthing = report(
  ...voyage,
  ['operation.berthingPortBerth', 'berthingPort'],
  ['operation.berthingTime', 'berthingTime'],
  ...weather,
  ...draughts,
)

export const arrivalReportAnchorage = report(
  ...voyage,
  ['operation.ourPortName', 'arrivalName'],
  ['operation.anchoringTime', 'anchoringTime'],
  ['operation.accuracyAnchorPositionArrival', 'berthLatitude'],
  ['operation.latitudeArrivalBerth', 'berthLongitude'],
  ['operation.estimatedBerthingTime', 'expectBerthingTime'],
  ...weather,
  ...draughts,
)

/**
 * Loading has two quantities, the primary one and the ship's weight after loading, whereas the
 * report after discharge has only the weight before unloading.
 */
export const departureReportLoadingPort = report(
  ...voyage,
  ...departure,
  ...weather,
  ['operation.StartingTimeLoading', 'loadingOilStartTime'],
  ['operation.timeCompletionOilLoading', 'loadingOilOverTime'],
  ['operation.primaryQuantity', 'primaryQuantity'],
  ['operation.weightShipAfterLoadingOil', 'loadingOilPlankingAmount'],
  ...draughts,
  nextPort,
)

export const departureDeclarationDischarge = report(
  ...voyage,
  ...departure,
  ...weather,
  ['operation.StartingTimeOilUnloading', 'oilDischargeStartTime'],
  ['operation.timeCompletionOilUnloading', 'oilDischargeEndTime'],
  ['operation.WeightShipBeforeUnloading', 'oilPlankingQuantity'],
  ...draughts,
  nextPort,
)

/**
 * What the two departure reports above have in common, without the times and quantities of the
 * cargo.
 */
export const departureReportOthers = report(...voyage, ...departure, ...weather, ...draughts, nextPort)

export const divertTo = report(
  ...voyage,
  ['operation.behindPosition', 'divertLocation'],
  ['operation.behindTime', 'divertTime'],
  ['operation.LeaveTime', 'berthingLeaveTime'],
  ...weather,
  ...draughts,
  nextPort,
)

/**
 * Shows just the head: ship, kind, reporter and date.
 */
export const otherReport = report()
