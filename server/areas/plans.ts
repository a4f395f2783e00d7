import { between, many, oneOf, people, remark, ships, sum } from '../fleet'
import type { Kit, Row } from '../kit'
import { total, voyages, type Voyage } from '../voyages'

const income = ({ freight, portCharges }: Voyage) => freight - portCharges
const miles = ({ milesInBallast, milesLaden }: Voyage) => milesInBallast + milesLaden
const turnover = ({ tonnes, milesLaden }: Voyage) => Number(((tonnes * milesLaden) / 1000).toFixed(1))

const monthFields = ['jan', 'feb', 'mar', 'apr', 'may', 'jun', 'jul', 'aug', 'sep', 'oct', 'nov', 'dec']

/** What was planned for a year, and the figures that the business analysis looks at. */
export default function ({ read, resource }: Kit) {
  resource('/operationBudgetIncomeInfo', {
    page: 'query/getPageByCondition',
    detail: 'findInfoById',
    rows: many(24, revenueBudget),
    asDetail: (row) => ({ ...row, flagStatus: row.statusName }),
  })

  resource('/operationVoyageDataStatistics', {
    page: 'query/getPage',
    date: 'voyageTimeStart',
    noWorkflow: true,
    rows: voyages.map(voyageData),
  })

  read('/operationMonthlyIndexStatistics/initialization', ({ query }) => ({ operationStatistics: indicators(query) }))
  read('/operationMonthlyIndexStatistics/details', ({ query }) => {
    const found = ofShip(query).filter(({ month }) => month === query.reportDate)
    // The month as a whole, and then each of its voyages.
    return [found, ...found.map((voyage) => [voyage])].map((counted, itemNum) => ({
      itemNum,
      noLoad: total(counted, ({ milesInBallast }) => milesInBallast),
      cargo: total(counted, ({ milesLaden }) => milesLaden),
      thousandTurnover: total(counted, turnover),
      tenThousandTurnover: Number((total(counted, turnover) / 10).toFixed(2)),
      shippingFeeWithoutTax: total(counted, ({ freight }) => freight),
      disbursementFee: total(counted, ({ portCharges }) => portCharges),
      excessLoss: 0,
      otherAdjustments: 0,
      totalIncomeWithoutTax: total(counted, income),
      settlementStatus: itemNum ? ['已结算', '待结算'][itemNum % 2] : '',
      consignor: itemNum ? ['华东石化', '南方航油', '北海能源'][itemNum % 3] : '',
    }))
  })

  read('/operation/statisticalAnalysisInfo/query/selectYearsList', () =>
    [...new Set(voyages.map(({ month }) => month.slice(0, 4)))].map((actualMonth) => ({ actualMonth })),
  )
  read('/operation/statisticalAnalysisInfo/query/selectMonthIncomeInfo', ({ query }) => {
    const found = voyages.filter(
      ({ own, month }) => month.startsWith(query.actualMonth!) && (!query.vesselType || own === (query.vesselType === '0')),
    )
    return [...new Set(found.map(({ ship }) => ship))].reverse().map((ship) => ({
      vesselName: ship.vesselName,
      ...Object.fromEntries(
        monthFields.map((name, index) => [
          `${name}Month`,
          total(found.filter((voyage) => voyage.ship === ship && Number(voyage.month.slice(5)) === index + 1), income),
        ]),
      ),
    }))
  })
}

/** What a ship is to carry and earn in a year. */
function revenueBudget(index: number): Row {
  const ship = ships[index % ships.length]!
  const years = String(new Date().getFullYear() - Math.floor(index / ships.length))
  const details = many(between(1, 3), () => {
    const [freight, voyageTraffic, voyageNumber] = [between(40, 90), between(50, 300) * 100, between(1, 3)]
    const monthTraffic = voyageTraffic * voyageNumber
    return {
      freight,
      voyageTraffic,
      voyageNumber,
      monthTraffic,
      monthIncome: monthTraffic * freight,
      monthYearTraffic: monthTraffic * 12,
      shipmentTraffic: monthTraffic * freight * 12,
      remarks: remark(),
    }
  })
  const sumOf = (field: keyof (typeof details)[number]) => sum(details.map((item) => Number(item[field])))
  return {
    budgetNumber: `YS${years}${two(index + 1)}`,
    years,
    imoNumber: ship.imoNumber,
    vesselId: ship.vesselId,
    preparedBy: oneOf(people).name,
    formDate: `${Number(years) - 1}-12-${two(1 + (index % 28))}`,
    remarks: remark(),
    details,
    monthTrafficSum: sumOf('monthTraffic'),
    monthIncomeSum: sumOf('monthIncome'),
    monthYearTrafficSum: sumOf('monthYearTraffic'),
    shipmentTrafficSum: sumOf('shipmentTraffic'),
  }
}

const ofShip = ({ vesselId, searchKeyword = '' }: Record<string, string>) =>
  voyages.filter(
    ({ ship, voyageNum }) =>
      (!vesselId || ship.vesselId === vesselId) && (ship.vesselName.includes(searchKeyword) || voyageNum.includes(searchKeyword)),
  )

/** What the own ships (s…) and the others (a…) achieved in a month, and in the year so far (…y…). */
function indicators(query: Record<string, string>): Row {
  const { reportDate = '' } = query
  const figures = (own: boolean, inTime: (month: string) => boolean) => {
    const found = ofShip(query).filter((voyage) => voyage.own === own && inTime(voyage.month))
    return {
      voyaNum: found.length,
      originalHairVolume: total(found, ({ tonnes }) => tonnes),
      totalMileage: total(found, miles),
      thousandTurnover: total(found, turnover),
      boatBoardPoorCargo: total(found, ({ lostTonnes }) => lostTonnes),
      totalIncomeWithoutTax: total(found, income),
    }
  }
  const inMonth = (month: string) => month === reportDate
  const inYear = (month: string) => month.slice(0, 4) === reportDate.slice(0, 4) && month <= reportDate
  const named = (prefix: string, row: Row) =>
    Object.entries(row).map(([name, value]) => [
      prefix.endsWith('y') ? `${prefix}${name[0]!.toUpperCase()}${name.slice(1)}` : `${prefix}${name}`,
      value,
    ])
  return Object.fromEntries([
    ...named('s', figures(true, inMonth)),
    ...named('sy', figures(true, inYear)),
    ...named('a', figures(false, inMonth)),
    ...named('ay', figures(false, inYear)),
  ])
}

/** The hours that a voyage took, and when each of its stages was reached. */
function voyageData({ ship, voyageNum, month, start, days, from, to, next }: Voyage): Row {
  const hours = days * 24
  const [loading, discharging, weather, other] = [between(18, 30), between(20, 34), between(0, 12), between(0, 4)]
  const at = (share: number) => dateText(new Date(start.getTime() + share * hours * 3_600_000))
  const [loadingPort, unloadingPort] = [from, to]
  return {
    vesselId: ship.vesselId,
    vesselName: ship.vesselName,
    voyageNum,
    settlementMonth: month,
    actualMonth: month,
    startPort: next,
    loadingPort,
    unloadingPort,
    voyageLine: `${next} - ${from} - ${to}`,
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
    operationDetails: many(2, (index) => ({ startPort: next, loadingPort, unloadingPort: index ? next : unloadingPort })),
  }
}

const two = (number: number) => String(number).padStart(2, '0')
const dateText = (date: Date) =>
  `${date.getFullYear()}-${two(date.getMonth() + 1)}-${two(date.getDate())} ${two(date.getHours())}:${two(date.getMinutes())}`
