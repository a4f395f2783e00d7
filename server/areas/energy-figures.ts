import { day, many, sum } from '../firm/fleet'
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

/** On board, the figures are those of the own ship. */
const ofShip = ({ query, account }: Call) => {
  const vesselId = account.vesselId ?? query.vesselId
  return ({ ship }: { ship: { vesselId: string } }) => !vesselId || ship.vesselId === vesselId
}

/** The figures of some voyages: of one, or of all together. */
function figuresOf(list: Consumption[]) {
  const of = (amount: (consumption: Consumption) => number) => tonnes(list.map(amount))
  const [heavy, light, distance] = [of((one) => one.heavy), of((one) => one.light), of(({ voyage }) => miles(voyage))]
  const main = of((one) => one.heavyOfMain + one.lightOfMain)
  return {
    distance,
    heavy,
    light,
    all: tonnes([heavy, light]),
    main,
    lightOfMain: of((one) => one.lightOfMain),
    lightOfOthers: of((one) => one.light - one.lightOfMain),
    heavyOfOthers: of((one) => one.heavy - one.heavyOfMain),
    hours: of((one) => one.hoursOfMain),
    ratio: Number((light / heavy).toFixed(2)),
    perMile: Number(((heavy + light) / distance).toFixed(4)),
    mainPerMile: Number((main / distance).toFixed(4)),
  }
}

/** Fields of another table that has the same panels. */
const ofInspections = { sname: '', totalInspectionX: '' }

function voyageRow(consumption: Consumption): Row {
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

const monthFields = ['One', 'Two', 'Three', 'Four', 'Five', 'Six', 'Seven', 'Eight', 'Nine', 'Ten', 'Eleven', 'Twelve']

/** The stock of a day in each month; it runs evenly from what the month began with to what it left. */
function noonRow(months: FuelMonth[], year: string, fuelPlace: number, date: number): Row {
  const stocks = monthFields.map((name, place) => {
    const at = `${year}-${String(place + 1).padStart(2, '0')}-${String(date).padStart(2, '0')}`
    const balance = months.find(({ month }) => at.startsWith(month))?.balances[fuelPlace]
    const isPast = at <= day() && date <= new Date(Number(year), place + 1, 0).getDate()
    const stock = balance && isPast ? balance.before + ((balance.after - balance.before) * date) / 31 : 0
    return [`oilStockMonth${name}`, Number(stock.toFixed(1))]
  })
  return { oilDay: date, ...Object.fromEntries(stocks), recordMemo: date === 15 ? '月中测深核对' : '' }
}

/** What was taken on in some months, what was left at their end, and what was burnt in each of their years. */
function deliveryNotes(months: FuelMonth[], orders: Row[]): Row {
  const note = (refuelingDate: string, oilTypeHfo: number, oilTypeDogo: number, recordMemo = ''): Row => {
    const order = orders[Math.floor(oilTypeHfo + oilTypeDogo) % orders.length]
    return { id: order?.id, refuelingDate, oilTypeHfo, oilTypeDogo, recordMemo }
  }
  const both = (list: FuelMonth[], amount: 'burnt' | 'after') =>
    [0, 1].map((place) => tonnes(list.map(({ balances }) => balances[place]![amount]))) as [number, number]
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

/** What the ships took on and burnt, summed up ashore. */
export default function ({ read, rowsOf }: Kit) {
  read('/oilVoyageConsumptionStatistic/query/getOilInfo', (call) => {
    // Without a range, the present month.
    const { startTime: first = '', endTime: last = '' } = call.query
    const isAsked = (month: string) =>
      first || last ? month >= first && (!last || month <= last) : month === fuelMonths[0]!.month
    const found = consumptions.filter(({ voyage }) => ofShip(call)(voyage) && isAsked(voyage.month))
    return found.length ? [...found.map(voyageRow), totalRow(found)] : []
  })

  read('/oilAnnualStatistics/query/getPage', (call) => {
    const isAsked = ofShip(call)
    const found = consumptions.filter(({ voyage }) => isAsked(voyage) && voyage.month.startsWith(call.query.oilYear ?? ''))
    const rows = found.map((one) => ({ voyageNum: one.voyage.voyageNum, ...voyageFields(one.voyage), ...annualRow([one]) }))
    return found.length ? [...rows, { voyageNum: `${found.length}个航次`, ...annualRow(found) }] : []
  })

  read('/oilNoonReport/query/IosOilReportDetail', (call) => {
    const { oilYear = '' } = call.query
    const months = fuelMonths.filter((found) => ofShip(call)(found) && found.month.startsWith(oilYear))
    if (!months.length) return []
    return many(31, (index) =>
      fuelsOf(months[0]!.ship.vesselId).map(({ oilName }, place) => ({ oilName, ...noonRow(months, oilYear, place, index + 1) })),
    ).flat()
  })

  read('/oilFuelDeliveryNote/query/page', (call) => {
    const months = fuelMonths.filter((found) => ofShip(call)(found) && found.month.startsWith(call.query.oilYear ?? ''))
    return months.length ? deliveryNotes(months, rowsOf('operationVoyageTaskInfo') ?? []) : {}
  })
}
