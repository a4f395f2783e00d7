import { cargoOwners, many } from '../firm/fleet'
import { findVoyages, income, miles, namesOf, total, turnover, voyages, type Voyage } from '../firm/voyages'
import type { Call, Kit, Row } from '../kit'

type Query = Record<string, string>

const monthFields = ['jan', 'feb', 'mar', 'apr', 'may', 'jun', 'jul', 'aug', 'sep', 'oct', 'nov', 'dec'].map(
  (name) => `${name}Month`,
)
/** What a ship is to earn and may spend in ports in a month. */
const budget = { income: 2_050_000, portCharges: 245_000 }

const ofFleet = ({ vesselType }: Query): Voyage[] => voyages.filter(({ isOwned }) => !vesselType || isOwned === (vesselType === '0'))
const inMonth = (list: Voyage[], month: string) => list.filter((voyage) => voyage.month === month)
/** From January to the month. */
const untilMonth = (list: Voyage[], month: string) =>
  list.filter((voyage) => voyage.month.slice(0, 4) === month.slice(0, 4) && voyage.month <= month)
const yearBefore = (month: string) => `${Number(month.slice(0, 4)) - 1}${month.slice(4)}`
const share = (part: number, whole: number): number => Number((part / whole).toFixed(3))
const percent = (part: number, whole: number) => (whole ? `${((part / whole) * 100).toFixed(1)}%` : '')

const byShip = (list: Voyage[]): [names: Row, made: Voyage[]][] =>
  [...new Set(list.map(({ ship }) => ship))].reverse().map((ship) => [namesOf(ship), list.filter((voyage) => voyage.ship === ship)])

const monthsOf = (year: string, figure: (month: string) => unknown): Row =>
  Object.fromEntries(monthFields.map((field, index) => [field, figure(`${year}-${String(index + 1).padStart(2, '0')}`)]))

/** The figures that the business analysis looks at, by month and by year. */
export default function ({ read }: Kit) {
  read('/operationMonthlyIndexStatistics/initialization', (asked) => ({ operationStatistics: indicators(asked) }))
  read('/operationMonthlyIndexStatistics/details', (asked) => {
    const made = inMonth(findVoyages(asked), asked.query.reportDate!)
    // The month as a whole, and then each of its voyages.
    return [made, ...made.map((voyage) => [voyage])].map((counted, itemNum) => ({
      itemNum,
      ...distances(counted),
      thousandTurnover: total(counted, turnover),
      tenThousandTurnover: Number((total(counted, turnover) / 10).toFixed(2)),
      shippingFeeWithoutTax: total(counted, ({ freight }) => freight),
      disbursementFee: total(counted, ({ portCharges }) => portCharges),
      excessLoss: 0,
      otherAdjustments: 0,
      totalIncomeWithoutTax: total(counted, income),
      settlementStatus: itemNum ? ['已结算', '待结算'][itemNum % 2] : '',
      consignor: itemNum ? cargoOwners[itemNum % cargoOwners.length]!.name : '',
    }))
  })

  read('/operationMonthlyCompleteStatisticalInfo/query/getPageByCondition', ({ query }) => {
    const month = query.actualMonth!
    return byShip(untilMonth(ofFleet(query), month)).map(([names, made]) => {
      const [ofMonth, ofYear] = [total(inMonth(made, month), income), total(made, income)]
      return {
        ...names,
        totalIncomeMonth: ofMonth,
        totalBudgetTargetMonth: budget.income,
        totalProgressMonth: share(ofMonth, budget.income),
        totalIncomeYear: ofYear,
        totalBudgetTargetYear: budget.income * 12,
        totalProgressYear: share(ofYear, budget.income * 12),
      }
    })
  })
  read('/operationMonthlyPortStatistics/query/getBeforeMonth', ({ query }) =>
    byShip(untilMonth(ofFleet(query), query.actualMonth!)).map(([names, made]) => {
      const portTotalSpending = total(made, ({ portCharges }) => portCharges)
      const portBudgetYear = budget.portCharges * 12
      return { ...names, portBudgetYear, portTotalSpending, progress: share(portTotalSpending, portBudgetYear) }
    }),
  )

  const sailed = (query: Query) => inMonth(ofFleet(query), query.actualMonth!)
  read('/operation/monthlyOperatingStatistics/query/selectMonthIncomeInfo', ({ query }) =>
    byShip(sailed(query)).map(([names, made]) => ({ ...names, ...distances(made) })),
  )
  read('/operation/monthlyOperatingStatistics/query/selectMonthlyOperating', ({ query }) => distances(sailed(query)))
  read('/operatingStatistics/query/getPageByCondition', ({ query }) =>
    [...byShip(sailed(query)), [{ vesselName: '合计' }, sailed(query)] as const].map(([names, made]) => ({
      ...names,
      voyageNum: made.length,
      volumeNum: total(made, ({ tonnes }) => tonnes),
      voyageMileage: total(made, miles),
      voyageTurnover: total(made, turnover),
    })),
  )
  read('/operatingMonthlySouth/query/getPageByCondition', ({ query }) => {
    const compared = (of: typeof inMonth, ending: string) => {
      const [now, before] = [query.actualMonth!, yearBefore(query.actualMonth!)].map((month) => of(ofFleet(query), month))
      const [volume, volumeBefore] = [now!, before!].map((made) => total(made, ({ tonnes }) => tonnes)) as [number, number]
      return {
        [`currentBusinessVolume${ending}`]: volume,
        [`beforeBusinessVolume${ending}`]: volumeBefore,
        [`growthRate${ending}`]: percent(volume - volumeBefore, volumeBefore),
        [`currentVoyageNum${ending}`]: now!.length,
        [`beforeVoyageNum${ending}`]: before!.length,
      }
    }
    return { ...compared(inMonth, ''), ...compared(untilMonth, 'Interval') }
  })

  read('/operation/statisticalAnalysisInfo/query/selectYearsList', () =>
    [...new Set(voyages.map(({ month }) => month.slice(0, 4)))].map((actualMonth) => ({ actualMonth })),
  )
  const ofYear = (query: Query) => ofFleet(query).filter(({ month }) => month.startsWith(query.actualMonth!))
  read('/operation/statisticalAnalysisInfo/query/selectMonthIncomeInfo', ({ query }) =>
    byShip(ofYear(query)).map(([names, made]) => ({
      ...names,
      ...monthsOf(query.actualMonth!, (month) => total(inMonth(made, month), income)),
    })),
  )
  read('/OperationThirdPartyStatistical/query/selectMonthIncomeInfo', ({ query }) => {
    // Every third voyage is made for somebody else.
    const made = ofYear(query).filter((_, index) => index % 3 === 0)
    const months = [...new Set(made.map(({ month }) => month))].reverse()
    return [...months.map((month) => [month, inMonth(made, month)] as const), ['合计', made] as const].map(([month, list]) => ({
      month,
      voyage: list.length,
      freight: total(list, ({ tonnes }) => tonnes),
      transportIncome: total(list, income),
    }))
  })

  /** What came in each month; nothing for those to come, and for the years before the first. */
  const incomeOf = (query: Query, year: number) =>
    many(12, (index) => {
      const made = inMonth(ofFleet(query), `${year}-${String(index + 1).padStart(2, '0')}`)
      return made.length ? total(made, income) : undefined
    })
  const shipsOf = (query: Query) => byShip(ofYear(query)).length
  read('/operation/monthOperatingRate/query/selectMonthOperatingRate', ({ query }) => ({
    operatingRateGraphics: {
      valueList: incomeOf(query, Number(query.actualMonth)),
      valueListA: incomeOf(query, Number(query.actualMonth) - 1),
      valueListB: many(12, () => shipsOf(query) * budget.income),
    },
  }))
  read('/operation/monthOperatingRate/selectMonthOperatingRate', ({ query }) => {
    const year = Number(query.actualMonth)
    const row = (yearIncome: string, figures: unknown[]) => ({
      yearIncome,
      ...Object.fromEntries(monthFields.map((field, index) => [field, figures[index]])),
    })
    return [
      row(`${year}年收入`, incomeOf(query, year)),
      row(`${year - 1}年收入`, incomeOf(query, year - 1)),
      row(`${year}预算收入`, many(12, () => shipsOf(query) * budget.income)),
    ]
  })
}

const distances = (made: Voyage[]) => ({
  noLoad: total(made, ({ milesInBallast }) => milesInBallast),
  cargo: total(made, ({ milesLaden }) => milesLaden),
  totalMileage: total(made, miles),
})

/** What the own ships (s…) and the others (a…) achieved in a month, and in the year so far (…y…). */
function indicators(asked: Call): Row {
  const figures = (own: boolean, inTime: typeof inMonth) => {
    const made = inTime(findVoyages(asked), asked.query.reportDate!).filter((voyage) => voyage.isOwned === own)
    return {
      voyaNum: made.length,
      originalHairVolume: total(made, ({ tonnes }) => tonnes),
      totalMileage: total(made, miles),
      thousandTurnover: total(made, turnover),
      // As much of the loss as the settlement finds between the ship's own figures.
      boatBoardPoorCargo: total(made, ({ lostTonnes }) => lostTonnes * 0.2),
      totalIncomeWithoutTax: total(made, income),
    }
  }
  const named = (prefix: string, row: Row) =>
    Object.entries(row).map(([name, value]) => [
      prefix.endsWith('y') ? `${prefix}${name[0]!.toUpperCase()}${name.slice(1)}` : `${prefix}${name}`,
      value,
    ])
  return Object.fromEntries([
    ...named('s', figures(true, inMonth)),
    ...named('sy', figures(true, untilMonth)),
    ...named('a', figures(false, inMonth)),
    ...named('ay', figures(false, untilMonth)),
  ])
}
