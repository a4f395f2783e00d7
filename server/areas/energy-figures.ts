/*
 * Answers four statistical queries from the shared lists of consumptions and fuel months. A
 * handler narrows its list by ship and period, then turns the rest into table rows, often with a
 * total row at the end. Nothing is stored between calls; the figures are worked out anew for each
 * request. Selections without a match give an empty result instead of a total of nothing, which
 * also protects the helpers that read the first month.
 */
import { daysFromToday, many, sum } from '../firm/fleet'
import {
  burnsLowSulphur,
  consumptions,
  fuelMonths,
  fuelsOf,
  isLight,
  tonnes,
  voyageFields,
  type Consumption,
  type FuelMonth,
} from '../firm/fuel'
import { miles } from '../firm/voyages'
import type { Call, Kit, Row } from '../kit'

/** Accounts on board only see the figures of their own ship. */
const shipFilter = ({ query, account }: Call) => {
  // The ship of the account comes first, so a vesselId in the query counts only for accounts
  // without a ship of their own. If neither is set, the filter lets all ships pass.
  const vesselId = account.vesselId ?? query.vesselId
  return ({ ship }: { ship: { vesselId: string } }) => !vesselId || ship.vesselId === vesselId
}

/** The total figures of one or more voyages. */
function figuresOf(list: Consumption[]) {
  const sumOf = (getAmount: (consumption: Consumption) => number) => tonnes(list.map(getAmount))
  const [heavy, light, distance] = [sumOf((one) => one.heavy), sumOf((one) => one.light), sumOf(({ voyage }) => miles(voyage))]
  const main = sumOf((one) => one.heavyOfMain + one.lightOfMain)
  // Ratios come from the summed amounts, not from the ratios of single voyages, so long voyages
  // weigh more. With 10 t over 100 miles and 60 t over 300 miles, perMile is 70 / 400 = 0.175,
  // while the mean of 0.1 and 0.2 would be 0.15. Heavy fuel and distance must be above zero for
  // the divisions to give finite numbers.
  return {
    distance,
    heavy,
    light,
    all: tonnes([heavy, light]),
    main,
    lightOfMain: sumOf((one) => one.lightOfMain),
    lightOfOthers: sumOf((one) => one.light - one.lightOfMain),
    heavyOfOthers: sumOf((one) => one.heavy - one.heavyOfMain),
    hours: sumOf((one) => one.hoursOfMain),
    ratio: Number((light / heavy).toFixed(2)),
    perMile: Number(((heavy + light) / distance).toFixed(4)),
    mainPerMile: Number((main / distance).toFixed(4)),
  }
}

/** The application looks for these fields too, although only the table of inspections fills them. */
const ofInspections = { sname: '', totalInspectionX: '' }

function voyageRow(consumption: Consumption): Row {
  // A list of one voyage goes through the same sums as the total row, so both follow the same
  // formulas.
  const figures = figuresOf([consumption])
  return {
    ...ofInspections,
    ...voyageFields(consumption.voyage),
    voyageName: `${consumption.voyage.ship.vesselName} ${consumption.voyage.voyageNum}`,
    actualVoyageSubtotal: figures.distance,
    auxLightOilConsume: figures.lightOfOthers,
    mainLightOilConsume: figures.lightOfMain,
    auxiliaryEngineHeavyOilConsumption: figures.heavyOfOthers,
    totalFuelConsumptionOfHeavyOilSum: figures.heavy,
    totalFuelConsumptionOfLightOilSum: figures.light,
    totalFuelConsumption: figures.all,
    fo: figures.heavy,
    do: figures.light,
    totalLightOilConsumptionOfAuxiliaryEngine: figures.lightOfOthers,
    mainEngineLightOilConsumption: figures.lightOfMain,
    fuelConsumptionOfNauticalMiles: figures.perMile,
    lightToWeightRatio: figures.ratio,
    mainEngineHeavyFuelTime: figures.hours,
    mainEngineFuelConsumption: figures.main,
    nauticalMileFuelConsumption: figures.mainPerMile,
  }
}

function totalRow(list: Consumption[]): Row {
  // The total row uses partly other field names than voyageRow, and the suffix Sum is no reliable
  // sign of a total: heavy fuel is totalFuelConsumptionOfHeavyOilSum for a voyage but
  // totalFuelConsumptionOfHeavyOil here. Keep the two sets apart when changing either.
  const figures = figuresOf(list)
  return {
    ...ofInspections,
    voyageName: '合计',
    actualVoyageSubtotal: figures.distance,
    totalLightOilConsumptionOfAuxiliaryEngine: figures.lightOfOthers,
    mainEngineLightOilConsumption: figures.lightOfMain,
    auxiliaryEngineHeavyOilConsumptionSum: figures.heavyOfOthers,
    totalFuelConsumptionOfHeavyOil: figures.heavy,
    totalFuelConsumptionOfLightOil: figures.light,
    totalFuelConsumptionSum: figures.all,
    fosum: figures.heavy,
    dosum: figures.light,
    totalLightOilConsumptionOfAuxiliaryEngineSum: figures.lightOfOthers,
    mainEngineLightOilConsumptionSum: figures.lightOfMain,
    fuelConsumptionOfNauticalMilesSum: figures.perMile,
    lightToWeightRatioSum: figures.ratio,
    mainEngineHeavyFuelTimeSum: figures.hours,
    mainEngineFuelConsumptionSum: figures.main,
    nauticalMileFuelConsumptionSum: figures.mainPerMile,
  }
}

function annualRow(list: Consumption[]): Row {
  // Voyages of the other sulphur class count as 0, so the two calls below split the heavy fuel
  // without counting a voyage twice.
  const heavyOf = (lowSulphur: boolean) =>
    tonnes(list.map(({ voyage, heavy }) => (burnsLowSulphur(voyage.ship.vesselId) === lowSulphur ? heavy : 0)))
  return {
    sailingDistance: sum(list.map(({ voyage }) => miles(voyage))),
    voyageTime: sum(list.map(({ hoursOfMain }) => hoursOfMain)),
    lightOilConsume: tonnes(list.map(({ light }) => light)),
    lowSulfurHeavyOil: heavyOf(true),
    heavyOilConsume: heavyOf(false),
    oilOther: 0,
  }
}

/**
 * The position is the month number minus one; noonRow derives both the date and the field name
 * from it.
 */
const monthFields = ['One', 'Two', 'Three', 'Four', 'Five', 'Six', 'Seven', 'Eight', 'Nine', 'Ten', 'Eleven', 'Twelve']

/** The stock on one day of each month, interpolated between the start and the end of the month. */
function noonRow(months: FuelMonth[], year: string, fuelPlace: number, date: number): Row {
  const stocks = monthFields.map((name, place) => {
    const at = `${year}-${String(place + 1).padStart(2, '0')}-${String(date).padStart(2, '0')}`
    const balance = months.find(({ month }) => at.startsWith(month))?.balances[fuelPlace]
    // Zero-padded dates compare correctly as text. Day 0 of the following month is the last day of
    // this one: for February, place is 1 and the result is 28 or 29, so the 30th counts as not
    // past and shows 0.
    const isPast = at <= daysFromToday() && date <= new Date(Number(year), place + 1, 0).getDate()
    // A stock that falls from 100 to 69 stands at 100 - 31 * 10 / 31 = 90 on the 10th.
    const stock = balance && isPast ? balance.before + ((balance.after - balance.before) * date) / 31 : 0
    return [`oilStockMonth${name}`, Number(stock.toFixed(1))]
  })
  return { oilDay: date, ...Object.fromEntries(stocks), recordMemo: date === 15 ? '月中测深核对' : '' }
}

/** Deliveries in the given months (1), the stock at their end (2), and the consumption per year (3). */
function deliveryNotes(months: FuelMonth[], orders: Row[]): Row {
  const note = (refuelingDate: string, oilTypeHfo: number, oilTypeDogo: number, recordMemo = ''): Row => {
    // The amounts choose the order, so equal amounts lead to the same one: 240 + 40.5 with 12
    // orders gives 280 % 12 = 4. If there are no orders, the index is NaN and the id stays
    // undefined.
    const order = orders[Math.floor(oilTypeHfo + oilTypeDogo) % orders.length]
    return { id: order?.id, refuelingDate, oilTypeHfo, oilTypeDogo, recordMemo }
  }
  // Returns the pair in the order of note's parameters, so balances must hold the heavy fuel first
  // and the light fuel second.
  const both = (list: FuelMonth[], field: 'burnt' | 'after') =>
    [0, 1].map((place) => tonnes(list.map(({ balances }) => balances[place]![field]))) as [number, number]
  // Collects the deliveries of all selected months, newest first, and puts each amount into one of
  // two columns with 0 in the other.
  const taken = months
    .flatMap(({ balances }) => balances.flatMap(({ bunkerings }) => bunkerings))
    .sort((one, other) => other.date.localeCompare(one.date))
    .map(({ ship, fuel, date, taken, supplier }) => ({
      date,
      heavy: isLight(fuel) ? 0 : taken,
      light: isLight(fuel) ? taken : 0,
      by: `${ship.vesselName}，${supplier}`,
    }))
  const years = [...new Set(months.map(({ month }) => month.slice(0, 4)))]
  // Needs at least one month, which the caller checks. Part 2 adds up the stocks of all selected
  // ships in the month that comes first in the list.
  return {
    1: [
      ...taken.map(({ date, heavy, light, by }) => note(date, heavy, light, by)),
      note('年度加油总量', sum(taken.map(({ heavy }) => heavy)), sum(taken.map(({ light }) => light)), `共${taken.length}次`),
    ],
    2: [note(months[0]!.month, ...both(months.filter(({ month }) => month === months[0]!.month), 'after'), '最近一次测量')],
    3: [
      ...years.map((year) => note(`${year}年度`, ...both(months.filter(({ month }) => month.startsWith(year)), 'burnt'))),
      note('年度其他修正', 0, 0),
    ],
  }
}

/** Statistics about the fuel that the ships received and consumed. */
export default function ({ read, rowsOf }: Kit) {
  read('/oilVoyageConsumptionStatistic/query/getOilInfo', (call) => {
    // Without a range, use the current month.
    const { startTime: first = '', endTime: last = '' } = call.query
    // Months are compared as text, and each end of the range may be open: with only a start, all
    // later months match, and with only an end, all earlier ones do.
    const isInRange = (month: string) =>
      first || last ? month >= first && (!last || month <= last) : month === fuelMonths[0]!.month
    const selected = consumptions.filter(({ voyage }) => shipFilter(call)(voyage) && isInRange(voyage.month))
    return selected.length ? [...selected.map(voyageRow), totalRow(selected)] : []
  })

  read('/oilAnnualStatistics/query/getPage', (call) => {
    const isIncluded = shipFilter(call)
    // An empty oilYear is a prefix of every month, so leaving it out selects all years.
    const selected = consumptions.filter(({ voyage }) => isIncluded(voyage) && voyage.month.startsWith(call.query.oilYear ?? ''))
    const rows = selected.map((one) => ({ voyageNum: one.voyage.voyageNum, ...voyageFields(one.voyage), ...annualRow([one]) }))
    return selected.length ? [...rows, { voyageNum: `${selected.length}个航次`, ...annualRow(selected) }] : []
  })

  read('/oilNoonReport/query/IosOilReportDetail', (call) => {
    const { oilYear = '' } = call.query
    const months = fuelMonths.filter((one) => shipFilter(call)(one) && one.month.startsWith(oilYear))
    if (!months.length) return []
    // One row per day and fuel, ordered by day. The place of a fuel in fuelsOf also selects its
    // balance in noonRow, so both lists must keep the same order.
    return many(31, (index) =>
      fuelsOf(months[0]!.ship.vesselId).map(({ oilName }, place) => ({ oilName, ...noonRow(months, oilYear, place, index + 1) })),
    ).flat()
  })

  read('/oilFuelDeliveryNote/query/page', (call) => {
    const months = fuelMonths.filter((one) => shipFilter(call)(one) && one.month.startsWith(call.query.oilYear ?? ''))
    return months.length ? deliveryNotes(months, rowsOf('operationVoyageTaskInfo') ?? []) : {}
  })
}
