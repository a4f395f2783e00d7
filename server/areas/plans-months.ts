/*
 * Answers requests for monthly and yearly operating figures, computing them from the voyage list
 * on each call and storing nothing. Handlers pick voyages by fleet and period, often split them by
 * ship, and then add up tonnes, miles, turnover or income with `total`. Months are text such as
 * `2025-03`, so equality, prefix tests and `<=` work on them without parsing.
 */
import { cargoOwners, many } from '../firm/fleet'
import { findVoyages, income, miles, namesOf, total, turnover, voyages, type Voyage } from '../firm/voyages'
import type { Call, Kit, Row } from '../kit'

type Query = Record<string, string>

const monthFields = ['jan', 'feb', 'mar', 'apr', 'may', 'jun', 'jul', 'aug', 'sep', 'oct', 'nov', 'dec'].map(
  (name) => `${name}Month`,
)
/** The monthly budget of a ship. */
const budget = { income: 2_050_000, portCharges: 245_000 }

/**
 * An absent or empty `vesselType` keeps both fleets, `'0'` keeps owned ships, and any other value
 * keeps the ships that are not owned.
 */
const ofFleet = ({ vesselType }: Query): Voyage[] => voyages.filter(({ isOwned }) => !vesselType || isOwned === (vesselType === '0'))
const inMonth = (list: Voyage[], month: string) => list.filter((voyage) => voyage.month === month)
/** The voyages from January up to and including the month. */
const untilMonth = (list: Voyage[], month: string) =>
  list.filter((voyage) => voyage.month.slice(0, 4) === month.slice(0, 4) && voyage.month <= month)
const yearBefore = (month: string) => `${Number(month.slice(0, 4)) - 1}${month.slice(4)}`
const share = (part: number, whole: number): number => Number((part / whole).toFixed(3))
/**
 * Gives empty text when there is nothing to compare with, which avoids a division by zero. A part
 * of 30 in 240 gives `12.5%`.
 */
const percent = (part: number, whole: number) => (whole ? `${((part / whole) * 100).toFixed(1)}%` : '')

/**
 * Ships are told apart by object identity and come in reverse order of their first appearance in
 * the list. The voyages of a ship keep their order.
 */
const byShip = (list: Voyage[]): [names: Row, list: Voyage[]][] =>
  [...new Set(list.map(({ ship }) => ship))].reverse().map((ship) => [namesOf(ship), list.filter((voyage) => voyage.ship === ship)])

/**
 * Calls `figure` with `2025-01` for `janMonth` and so on. The padding matters because the result
 * is compared with two-digit months.
 */
const monthsOf = (year: string, figure: (month: string) => unknown): Row =>
  Object.fromEntries(monthFields.map((field, index) => [field, figure(`${year}-${String(index + 1).padStart(2, '0')}`)]))

/** Figures for the business analysis, by month and by year. */
export default function ({ read }: Kit) {
  read('/operationMonthlyIndexStatistics/initialization', (call) => ({ operationStatistics: indicators(call) }))
  read('/operationMonthlyIndexStatistics/details', (call) => {
    // Group 0 is the whole month, so its `itemNum` is falsy and leaves the status and consignor
    // blank. Later rows alternate, the odd ones reading 待结算. A month without voyages still yields
    // the totals row.
    const list = inMonth(findVoyages(call), call.query.reportDate!)
    // First the totals of the month, then each voyage.
    return [list, ...list.map((voyage) => [voyage])].map((group, itemNum) => ({
      itemNum: String(itemNum),
      ...distances(group),
      thousandTurnover: total(group, turnover),
      tenThousandTurnover: Number((total(group, turnover) / 10).toFixed(2)),
      shippingFeeWithoutTax: total(group, ({ freight }) => freight),
      disbursementFee: total(group, ({ portCharges }) => portCharges),
      excessLoss: 0,
      otherAdjustments: 0,
      totalIncomeWithoutTax: total(group, income),
      settlementStatus: itemNum ? ['已结算', '待结算'][itemNum % 2] : '',
      consignor: itemNum ? cargoOwners[itemNum % cargoOwners.length]!.name : '',
    }))
  })

  read('/operationMonthlyCompleteStatisticalInfo/query/getPageByCondition', ({ query }) => {
    const month = query.actualMonth!
    // Grouping runs over the year so far, so a ship that sailed earlier in the year but not in
    // this month still gets a row.
    return byShip(untilMonth(ofFleet(query), month)).map(([names, list]) => {
      // `list` already stops at the chosen month, so the year's income needs no further filter. It
      // is measured against twelve full months, 24,600,000, not against the months elapsed.
      const [ofMonth, ofYear] = [total(inMonth(list, month), income), total(list, income)]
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
    byShip(untilMonth(ofFleet(query), query.actualMonth!)).map(([names, list]) => {
      const portTotalSpending = total(list, ({ portCharges }) => portCharges)
      const portBudgetYear = budget.portCharges * 12
      return { ...names, portBudgetYear, portTotalSpending, progress: share(portTotalSpending, portBudgetYear) }
    }),
  )

  const sailed = (query: Query) => inMonth(ofFleet(query), query.actualMonth!)
  read('/operation/monthlyOperatingStatistics/query/selectMonthIncomeInfo', ({ query }) =>
    byShip(sailed(query)).map(([names, list]) => ({ ...names, ...distances(list) })),
  )
  read('/operation/monthlyOperatingStatistics/query/selectMonthlyOperating', ({ query }) => distances(sailed(query)))
  // The last entry sums all selected voyages under the name 合计, and it is present even when no
  // ship sailed.
  read('/operatingStatistics/query/getPageByCondition', ({ query }) =>
    [...byShip(sailed(query)), [{ vesselName: '合计' }, sailed(query)] as const].map(([names, list]) => ({
      ...names,
      voyageNum: list.length,
      volumeNum: total(list, ({ tonnes }) => tonnes),
      voyageMileage: total(list, miles),
      voyageTurnover: total(list, turnover),
    })),
  )
  read('/operatingMonthlySouth/query/getPageByCondition', ({ query }) => {
    // `select` sets the kind of period for both years, and `suffix` keeps the keys of the two
    // results apart when they are merged below.
    const compared = (select: typeof inMonth, suffix: string) => {
      // `untilMonth` takes its year from the month it is given, so for `2025-03` the earlier list
      // covers January to March 2024. Growth from 100,000 to 120,000 tonnes gives `20.0%`.
      const [now, before] = [query.actualMonth!, yearBefore(query.actualMonth!)].map((month) => select(ofFleet(query), month))
      const [volume, volumeBefore] = [now!, before!].map((list) => total(list, ({ tonnes }) => tonnes)) as [number, number]
      return {
        [`currentBusinessVolume${suffix}`]: volume,
        [`beforeBusinessVolume${suffix}`]: volumeBefore,
        [`growthRate${suffix}`]: percent(volume - volumeBefore, volumeBefore),
        [`currentVoyageNum${suffix}`]: now!.length,
        [`beforeVoyageNum${suffix}`]: before!.length,
      }
    }
    return { ...compared(inMonth, ''), ...compared(untilMonth, 'Interval') }
  })

  read('/operation/statisticalAnalysisInfo/query/selectYearsList', () =>
    [...new Set(voyages.map(({ month }) => month.slice(0, 4)))].map((actualMonth) => ({ actualMonth })),
  )
  // Here `actualMonth` holds a year such as `2025`, matched against the start of the voyage's
  // month.
  const ofYear = (query: Query) => ofFleet(query).filter(({ month }) => month.startsWith(query.actualMonth!))
  read('/operation/statisticalAnalysisInfo/query/selectMonthIncomeInfo', ({ query }) =>
    byShip(ofYear(query)).map(([names, list]) => ({
      ...names,
      ...monthsOf(query.actualMonth!, (month) => total(inMonth(list, month), income)),
    })),
  )
  // Positions are counted after the fleet and year filters, so another `vesselType` can lead to a
  // different choice of voyages.
  read('/OperationThirdPartyStatistical/query/selectMonthIncomeInfo', ({ query }) => {
    // Every third voyage is made for a third party.
    const list = ofYear(query).filter((_, index) => index % 3 === 0)
    const months = [...new Set(list.map(({ month }) => month))].reverse()
    return [...months.map((month) => [month, inMonth(list, month)] as const), ['合计', list] as const].map(([month, list]) => ({
      month,
      voyage: list.length,
      freight: total(list, ({ tonnes }) => tonnes),
      transportIncome: total(list, income),
    }))
  })

  /** The income of each month, or undefined for months without voyages. */
  const incomeOf = (query: Query, year: number) =>
    many(12, (index) => {
      const list = inMonth(ofFleet(query), `${year}-${String(index + 1).padStart(2, '0')}`)
      return list.length ? total(list, income) : undefined
    })
  // Counts the ships with at least one voyage in the year. Three such ships make a budget of
  // 6,150,000 for each month.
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
    // Figures meet their keys by position, so `figures` must hold twelve values that start with
    // January.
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

/**
 * As a `const` this is not hoisted like `indicators`, so it can be called only once the module has
 * loaded. The handlers do so when a request arrives.
 */
const distances = (list: Voyage[]) => ({
  noLoad: total(list, ({ milesInBallast }) => milesInBallast),
  cargo: total(list, ({ milesLaden }) => milesLaden),
  totalMileage: total(list, miles),
})

/** Figures of the firm's ships (`s`) and of chartered ones (`a`), for a month and for the year so far (`sy`, `ay`). */
function indicators(call: Call): Row {
  const figures = (isOwned: boolean, select: typeof inMonth) => {
    const list = select(findVoyages(call), call.query.reportDate!).filter((voyage) => voyage.isOwned === isOwned)
    return {
      voyaNum: list.length,
      originalHairVolume: total(list, ({ tonnes }) => tonnes),
      totalMileage: total(list, miles),
      thousandTurnover: total(list, turnover),
      // The loss between the ship's two measurements, as in `settlement()`.
      boatBoardPoorCargo: total(list, ({ lostTonnes }) => lostTonnes * 0.2),
      totalIncomeWithoutTax: total(list, income),
    }
  }
  // Only prefixes ending in `y` capitalise the next letter: `voyaNum` becomes `svoyaNum` for the
  // month and `syVoyaNum` for the year. The four groups therefore share no key when they are
  // merged.
  const withPrefix = (prefix: string, row: Row) =>
    Object.entries(row).map(([name, value]) => [
      prefix.endsWith('y') ? `${prefix}${name[0]!.toUpperCase()}${name.slice(1)}` : `${prefix}${name}`,
      value,
    ])
  return Object.fromEntries([
    ...withPrefix('s', figures(true, inMonth)),
    ...withPrefix('sy', figures(true, untilMonth)),
    ...withPrefix('a', figures(false, inMonth)),
    ...withPrefix('ay', figures(false, untilMonth)),
  ])
}
