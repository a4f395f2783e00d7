/*
 * Turns voyages that have ended into records of port charges, crew bonuses, stage times and
 * settlements, and serves an analysis of hours by ship and month. The record rows are built once,
 * when the exported function runs, while the analysis is computed anew for each request.
 * `monthsOfShips` supplies the groups for both the bonuses and the analysis, and its ordering
 * decides which voyage counts as a group's first or last.
 */
import { between, cargoOwners, dayText, many, oneOf, people, remark, shipFields, timeText } from '../firm/fleet'
import { endDateOf, findVoyages, income, isEnded, miles, namesOf, statusOf, total, turnover, voyages, type Voyage } from '../firm/voyages'
import type { Kit, Row } from '../kit'
import { ignored, pageOf } from '../pages'

/** Port charges, crew bonuses, durations and settlements of single voyages. */
export default function ({ read, resource }: Kit) {
  const over = voyages.filter(isEnded)

  resource('/operationPortChargeRecord', {
    page: 'query/getPage',
    detail: 'findInfoById',
    queueParam: 'statusFlagArr',
    dateField: 'reportDate',
    periodParams: ['beginDate', 'endDate'],
    rows: over.slice(0, 43).map(portCharges),
  })
  // Groups without any bonus are dropped before the cut, so the limit of 32 counts only records
  // that pay something.
  resource('/operatingIncentives', {
    page: 'query/getPage',
    detail: 'findInfoById',
    queueParam: 'statusType',
    dateField: 'reportDate',
    periodParams: ['beginDate', 'endDate'],
    rows: monthsOfShips(over)
      .map(incentive)
      .filter(({ totalVoyage }) => totalVoyage)
      .slice(0, 32),
  })

  resource('/operationVoyageDataStatistics', {
    page: 'query/getPage',
    dateField: 'voyageTimeStart',
    periodParams: ['startDate', 'endDate'],
    noWorkflow: true,
    rows: over.map(voyageData),
  })
  // `settlement` also receives the position from `map`, and marks the first 20 voyages as 待结算 and
  // the rest as 已结算.
  resource('/operationMonthlyStatistics', {
    page: 'query/getPage',
    dateField: 'voyageStartDate',
    periodParams: ['startDate', 'endDate'],
    customFilters: { statusFlagArr: ignored },
    noWorkflow: true,
    rows: over.map(settlement),
  })
  read('/operationAnalysisTable/query/getPage', (call) => {
    // The limit comes before the totals are taken, so the 合计 row covers just the groups listed
    // here, at most 24.
    const groups = monthsOfShips(findVoyages(call).filter(isEnded)).slice(0, 24)
    const selected = groups.flat()
    const rows = groups.map((group) => ({
      ...timeSpent(group),
      ...namesOf(group[0]!.ship),
      actualMonth: group[0]!.month,
    }))
    // With no voyages the page is empty and has no totals row, because `timeSpent` divides by the
    // total hours and would give `NaN%` for an empty list.
    const { currentPage = '1', pageSize = '10' } = call.query
    // The total is the last row of the last page.
    return pageOf(selected.length ? [...rows, { ...timeSpent(selected), vesselName: '合计' }] : [], { currentPage, pageSize })
  })
}

/** Groups voyages by ship and month, latest month first. */
function monthsOfShips(list: Voyage[]): Voyage[][] {
  // A `Map` keeps insertion order, so the groups follow the order of the list. The latest month
  // comes first only if the list itself starts with the latest voyages.
  const groups = new Map<string, Voyage[]>()
  for (const voyage of list) {
    const key = `${voyage.month} ${voyage.ship.vesselId}`
    // Putting each voyage in front reverses the order within a group. From a list that runs from
    // latest to earliest, `group[0]` is the earliest voyage and the last element the latest, which
    // `incentive` uses for its report date.
    groups.set(key, [voyage, ...(groups.get(key) ?? [])])
  }
  return [...groups.values()]
}

const namesIn = ({ ship, voyageNum }: Voyage) => ({ ...shipFields(ship), voyageNum })
const lineOf = ({ from, to, startPort }: Voyage) => `${startPort} - ${from} - ${to}`

/**
 * The parts add up to 1, so a change to one needs a matching change to another, or the lines no
 * longer make up the port's charges.
 */
const expenses = [
  ['引航费', 0.2],
  ['拖轮费', 0.3],
  ['靠泊费', 0.25],
  ['船舶代理费', 0.15],
  ['垃圾接收费', 0.1],
] as const

function portCharges(voyage: Voyage): Row {
  // The loading port bears 45% and the discharge port the remainder, so no unit is lost between
  // them. Charges of 200,000 split into 90,000 and 110,000, which makes 拖轮费 27,000 and 33,000.
  // Each line is rounded by itself, so the lines can differ slightly from the total.
  const loading = Math.round(voyage.portCharges * 0.45)
  return {
    ...namesIn(voyage),
    oilMonth: voyage.month,
    voyageLine: lineOf(voyage),
    voyageTimeStart: dayText(voyage.start),
    voyageTimeEnd: dayText(endDateOf(voyage)),
    reporter: oneOf(people).name,
    reportDate: dayText(endDateOf(voyage)),
    unit: '元',
    recordMemo: remark(),
    appendixArray: 'F1,F2',
    operationDetails: [
      { loadingPort: voyage.from, unloadingPort: voyage.to, recordMemo: remark() },
      ...expenses.map(([expenseName, part]) => ({
        expenseName,
        loadingPort: Math.round(loading * part),
        unloadingPort: Math.round((voyage.portCharges - loading) * part),
        recordMemo: expenseName === '拖轮费' ? '两艘拖轮，含夜间附加费。' : '',
      })),
    ],
  }
}

/** The bonus of a crew for the voyages of a month that took no longer than the standard time. */
function incentive(list: Voyage[]): Row {
  const details = list.map((voyage) => {
    const [loading, discharge] = [between(16, 30), between(20, 34)]
    // Time saved never counts as negative delay. Loading in 26 hours and discharging in 25 is 2
    // hours late at loading, yet the sum of 51 is within 52, so the voyage counts in `inTime` but
    // not in `wellLoaded`.
    const late = (hours: number, standard: number) => Math.max(0, hours - standard)
    return {
      voyageNum: voyage.voyageNum,
      voyageLine: lineOf(voyage),
      loadingStandard: 24,
      loadingActual: loading,
      loadingDelay: late(loading, 24),
      loadingReason: loading > 24 ? '等待岸方换管线' : '',
      unloadingPortStandard: 28,
      unloadingPortActual: discharge,
      unloadingPortDelay: late(discharge, 28),
      unloadingPortReason: discharge > 28 ? '岸罐容量不足，分两次卸货' : '',
      assessmentStandard: 52,
      assessmentActual: loading + discharge,
      assessmentDelay: late(loading + discharge, 52),
      assessmentReason: '',
    }
  })
  const inTime = details.filter(({ assessmentDelay }) => !assessmentDelay).length
  const wellLoaded = details.filter(({ loadingDelay }) => !loadingDelay).length
  // Needs at least one voyage, which `monthsOfShips` guarantees for each group. Despite its name,
  // `totalVoyage` is an amount: 2 voyages in time and 3 well loaded give 4,400 + 4,050 = 8,450.
  return {
    ...namesIn(list[0]!),
    assessmentMonth: list[0]!.month,
    reporter: oneOf(people).name,
    reportDate: dayText(endDateOf(list.at(-1)!)),
    remarks: remark(),
    appendix: 'F2',
    details,
    safetyIndexAssessment: '本月无事故、无污染、无滞留，安全指标合格。',
    voyageAwardEvaluation: `完成${list.length}个航次，其中${inTime}个按标准时间完成。`,
    voyageEvaluation: '货差在允许范围内，单证齐全。',
    timeAwardVoyage: inTime,
    timePeopleNum: 22,
    timeAwardAmount: inTime * 22 * 100,
    loadingAwardVoyage: wellLoaded,
    loadingPeopleNum: 9,
    loadingAwardAmount: wellLoaded * 9 * 150,
    totalVoyage: inTime * 22 * 100 + wellLoaded * 9 * 150,
  }
}

/** The duration of a voyage and the times of its stages. */
function voyageData(voyage: Voyage): Row {
  const { month, start, days, from, to, startPort } = voyage
  const hours = days * 24
  // `flightTime` is what remains of the voyage after these four, so the five add up to `hours`.
  // They can take up to 80 hours, so a voyage of under four days could leave a negative remainder.
  const [loading, discharging, weather, other] = [between(18, 30), between(20, 34), between(0, 12), between(0, 4)]
  // Takes a point between 0 (start) and 1 (end) of the voyage. For ten days, `at(0.25)` lies 60
  // hours after the start. The fractions below rise from stage to stage, which keeps the times in
  // order.
  const at = (share: number) => timeText(new Date(start.getTime() + share * hours * 3_600_000)).slice(0, 16)
  const [loadingPort, unloadingPort] = [from, to]
  return {
    ...namesIn(voyage),
    status: statusOf(voyage),
    settlementMonth: month,
    actualMonth: month,
    startPort: startPort,
    loadingPort,
    unloadingPort,
    voyageLine: lineOf(voyage),
    voyageTimeStart: at(0).slice(0, 10),
    voyageTimeEnd: at(1).slice(0, 10),
    voyageTime: hours,
    setSail: at(0),
    loadingPortAnchorage: at(0.25),
    anchorLiftingLoadingPort: at(0.3),
    portLoadingAndBerthing: at(0.32),
    loadingAndUnberthing: at(0.45),
    unloadingPortAnchorage: at(0.75),
    unloadingPortAndAnchoring: at(0.8),
    berthingUnloadingPort: at(0.82),
    unloadingPortFromBerth: at(1),
    shipNormalPort: loading,
    loadingUnloadingPort: loading + discharging,
    normalUnloadingPort: discharging,
    abnormalUnloadingPort: 0,
    unloadingTime: discharging - 4,
    weatherInfluence: weather,
    other,
    nonOperatingHours: 0,
    flightTime: hours - loading - discharging - weather - other,
    totalVoyageTime: hours,
    operationDetails: many(2, (index) => ({ startPort: startPort, loadingPort, unloadingPort: index ? startPort : unloadingPort })),
  }
}

/** The hours of some voyages by activity, with percentages. */
function timeSpent(list: Voyage[]): Row {
  const hours = total(list, ({ days }) => days * 24)
  // The fractions used below add up to 1, apart from rounding to a tenth of an hour. A total of
  // 240 hours gives 105.6 for `voyageTime`.
  const part = (share: number) => Number((hours * share).toFixed(1))
  const figures = {
    voyageTime: part(0.44),
    voyageDay: hours / 24,
    loadingPort: part(0.1),
    detentionPort: part(0.02),
    portConsumption: part(0.08),
    unloadingPort: part(0.12),
    unloadingDetentionPort: part(0.03),
    unloadingConsumption: part(0.09),
    unloadingTime: part(0.07),
    weatherInfluence: part(0.04),
    other: part(0.01),
    nonOperatingHours: 0,
    totalVoyageTime: hours,
  }
  // `voyageDay` is in days, so it is replaced by the hours here. Its percentage then reads
  // `100.0%` instead of comparing days with hours.
  const shares = Object.entries({ ...figures, voyageDay: hours }).map(([name, figure]) => [
    `${name}Percentage`,
    `${((figure / hours) * 100).toFixed(1)}%`,
  ])
  return { ...figures, ...Object.fromEntries(shares) }
}

/** The cargo, losses and freight of a voyage. */
function settlement(voyage: Voyage, index: number): Row {
  const { month, start, from, to, startPort, tonnes, lostTonnes, milesInBallast, milesLaden, freight } = voyage
  // The loss is split 40% at loading, 20% on the way and 40% at discharge. With 30,000 tonnes and
  // 50 lost, the amounts run 30,000, 29,980, 29,970 and 29,950. The 20% must agree with the factor
  // in `indicators`, which reports the same loss by month.
  const afterLoading = tonnes - lostTonnes * 0.4
  const beforeDischarge = tonnes - lostTonnes * 0.6
  // Only formats to three decimals, so it serves for whole cargo weights as well as for
  // differences.
  const difference = (amount: number) => amount.toFixed(3)
  // Losses are given per thousand of the original tonnes: 50 of 30,000 is `1.67‰`.
  const rate = (amount: number) => `${((amount / tonnes) * 1000).toFixed(2)}‰`
  return {
    ...namesIn(voyage),
    status: statusOf(voyage),
    settlementMonth: month,
    actualMonth: month,
    startPort: startPort,
    loadingPort: from,
    unloadingPort: to,
    voyageStartDate: dayText(start),
    oilFillingDate: dayText(new Date(start.getTime() + 3 * 86_400_000)),
    voyageEndDate: dayText(endDateOf(voyage)),
    businessType: oneOf(['内贸运输', '外贸运输']),
    cargosType: oneOf(['航空煤油', '汽油', '柴油']),
    originalHairVolume: difference(tonnes),
    shipVolumeAfter: difference(afterLoading),
    shipVolumeBefore: difference(beforeDischarge),
    actualYield: difference(tonnes - lostTonnes),
    poorCargo: difference(tonnes - afterLoading),
    cargoMarginRatePoor: rate(tonnes - afterLoading),
    boatBoardPoorCargo: difference(afterLoading - beforeDischarge),
    cargoMarginRateBoatBoard: rate(afterLoading - beforeDischarge),
    poorUnloadingCargo: difference(beforeDischarge - tonnes + lostTonnes),
    cargoMarginRatePoorUnloading: rate(beforeDischarge - tonnes + lostTonnes),
    totalError: difference(lostTonnes),
    cargoMarginRateTotalError: rate(lostTonnes),
    noLoad: milesInBallast,
    cargo: milesLaden,
    totalMileage: miles(voyage),
    thousandTurnover: turnover(voyage),
    tenThousandTurnover: Number((turnover(voyage) / 10).toFixed(2)),
    freightRate: Number((freight / tonnes).toFixed(2)),
    shippingFeeWithoutTax: freight,
    disbursementFee: voyage.portCharges,
    demurrage: 0,
    excessLoss: 0,
    otherAdjustments: 0,
    shippingIncomeWithoutTax: freight,
    totalIncomeWithoutTax: income(voyage),
    settlementStatus: index < 20 ? '待结算' : '已结算',
    operationStatus: '已完成',
    consignor: oneOf(cargoOwners).name,
  }
}
