import type { Row } from '../kit'
import { between, daysFromToday, dayText, oneOf, ports, ships, type Ship } from './fleet'
import { endDateOf, isEnded, miles, voyages, type Voyage } from './voyages'

/** Half of the ships use low-sulphur heavy oil. */
export const fuels = [
  { oilNameId: 'O1', oilName: '重油', oilMark: 'RMG380', oilSg: 0.98 },
  { oilNameId: 'O2', oilName: '低硫重油', oilMark: 'RMG180', oilSg: 0.96 },
  { oilNameId: 'O3', oilName: '轻柴油', oilMark: 'DMA', oilSg: 0.85 },
]
export type Fuel = (typeof fuels)[number]

export const isLight = (fuel: Fuel): boolean => fuel === fuels[2]
export const burnsLowSulphur = (vesselId: string): boolean => Number(vesselId.slice(1)) % 2 === 0
export const fuelsOf = (vesselId: string): Fuel[] => [fuels[burnsLowSulphur(vesselId) ? 1 : 0]!, fuels[2]!]

const suppliers = ['东海船舶燃料供应有限公司', '海通船用燃油有限公司', '南方船舶燃料有限公司', '环球船用能源有限公司']

const remarks = [
  '数据已与机舱日志核对。',
  '',
  '流量计校验合格，油耗按流量计读数填报。',
  '受大风浪影响，近两个航次主机负荷偏高，日耗油比计划多约百分之四；已降速航行并调整吃水差，分油机和滤器工作正常。下次进港前将再次测量各舱存油，如与机舱日志相差超过百分之零点五，立即报告机务部并说明原因。',
  'Figures checked against the engine log.',
]

/** A remark about fuel: short, long, in English, or none. */
export const engineRemark = (): string => oneOf(remarks)

export const tonnes = (amounts: number[]): number =>
  Number(amounts.reduce((sum, amount) => sum + amount, 0).toFixed(2))

/** A consumer of fuel, such as the main engine or a boiler. */
interface Consumer {
  /** The names of the report's fields for hours, minutes and quantity. */
  fields: [hours: string, minutes: string, quantity: string]
  isMain: boolean
  heavy: boolean
  minutes: number
  burnt: number
}

const consumer = (
  [hours, minutes, quantity]: Consumer['fields'],
  heavy: boolean,
  time: number,
  tonnesAnHour: number,
  isMain = false,
): Consumer => ({
  fields: [hours, minutes, quantity],
  isMain,
  heavy,
  minutes: Math.round(time * 60),
  burnt: Number((time * tonnesAnHour).toFixed(2)),
})

const underWay = (condition: string): Consumer['fields'] => [`${condition}TimeHour`, `${condition}TimeMin`, `${condition}Quantity`]
const auxiliary = (oil: string, number: string): Consumer['fields'] =>
  (['Hour', 'Min', 'Consume'] as const).map((part) => `auxInOut${oil}${part}${number}`) as Consumer['fields']
const other = (name: string): Consumer['fields'] => [`${name}LoHour`, `${name}LoMin`, `${name}LoConsume`]

function consumersOn({ milesInBallast, milesLaden }: Voyage): Consumer[] {
  const knots = between(10, 13, 1)
  // A ship has three auxiliary engines; the report has room for five.
  const auxiliaries = ['One', 'Two', 'Three', 'Four', 'Five'].flatMap((number, place) => [
    consumer(auxiliary('Lo', number), false, place < 2 ? between(4, 12, 1) : 0, 0.09),
    consumer(auxiliary('Mazout', number), true, place < 3 ? between(30, 90, 1) : 0, 0.08),
  ])
  return [
    consumer(underWay('ballastLightOil'), false, 2, 0.7, true),
    consumer(underWay('fullLoadLightOil'), false, 2.5, 0.8, true),
    consumer(underWay('ballastHeavyOil'), true, milesInBallast / knots, 0.7, true),
    consumer(underWay('fullLoadHeavyOil'), true, milesLaden / knots, 0.8, true),
    ...auxiliaries,
    consumer(other('boiler'), false, between(10, 24, 1), 0.12),
    consumer(other('pump'), false, between(16, 26, 1), 0.15),
    consumer(other('inertGasGenerator'), false, between(8, 16, 1), 0.1),
  ]
}

/** The fuel consumption on a voyage. `reported` has the fields of the ship's report. */
export interface Consumption {
  voyage: Voyage
  heavy: number
  light: number
  heavyOfMain: number
  lightOfMain: number
  hoursOfMain: number
  reported: Row
}

function consumptionOf(voyage: Voyage): Consumption {
  const consumers = consumersOn(voyage)
  const burnt = (heavy: boolean, which = consumers) => tonnes(which.filter((one) => one.heavy === heavy).map((one) => one.burnt))
  const main = consumers.filter(({ isMain }) => isMain)
  const [heavy, light] = [burnt(true), burnt(false)]
  return {
    voyage,
    heavy,
    light,
    heavyOfMain: burnt(true, main),
    lightOfMain: burnt(false, main),
    hoursOfMain: Number((main.filter((one) => one.heavy).reduce((sum, { minutes }) => sum + minutes, 0) / 60).toFixed(1)),
    reported: {
      ...Object.fromEntries(
        consumers.flatMap(({ fields: [hours, rest, quantity], minutes, burnt }) => [
          [hours, Math.floor(minutes / 60)],
          [rest, minutes % 60],
          [quantity, burnt],
        ]),
      ),
      lightOilConsume: light,
      heavyOilConsume: heavy,
      lightToWeightRatio: Number((light / heavy).toFixed(2)),
      mainEngineOil: Math.round(miles(voyage) / 8),
      auxiliaryEngineOil: between(20, 60),
    },
  }
}

/** Latest first. */
export const consumptions: Consumption[] = voyages.map(consumptionOf)

export interface Bunkering {
  ship: Ship
  fuel: Fuel
  date: string
  port: string
  supplier: string
  barge: string
  taken: number
}

/** The stock of a fuel before and after a month, with consumption and deliveries. */
export interface Balance {
  fuel: Fuel
  before: number
  burnt: number
  bunkerings: Bunkering[]
  after: number
}

export interface FuelMonth {
  ship: Ship
  month: string
  consumptions: Consumption[]
  balances: Balance[]
}

const stock = new Map<string, number>()

function balanceOf(ship: Ship, month: string, fuel: Fuel, burnt: number): Balance {
  const tank = `${ship.vesselId}${fuel.oilNameId}`
  const before = stock.get(tank) ?? (isLight(fuel) ? 60 : 220)
  const bunkerings: Bunkering[] = []
  const taken = () => tonnes(bunkerings.map((bunkering) => bunkering.taken))
  while (before + taken() - burnt < (isLight(fuel) ? 40 : 150)) {
    const date = `${month}-${String(3 + bunkerings.length * 12 + between(0, 4)).padStart(2, '0')}`
    bunkerings.push({
      ship,
      fuel,
      date: date > daysFromToday() ? `${month}-01` : date,
      port: `${oneOf(ports).name}锚地`,
      supplier: oneOf(suppliers),
      barge: `海供油${between(1, 40)}`,
      taken: isLight(fuel) ? between(2, 4) * 20 : between(3, 6) * 40,
    })
  }
  const after = tonnes([before, taken(), -burnt])
  stock.set(tank, after)
  return { fuel, before, burnt, bunkerings, after }
}

const months = [...new Set(voyages.map(({ month }) => month))].sort()

/** Every ship in every month since the beginning of last year, the latest first. */
export const fuelMonths: FuelMonth[] = months
  .flatMap((month) =>
    ships.map((ship) => {
      const ofMonth = consumptions.filter(({ voyage }) => voyage.ship === ship && voyage.month === month).reverse()
      const [heavy, light] = fuelsOf(ship.vesselId)
      return {
        ship,
        month,
        consumptions: ofMonth,
        balances: [
          balanceOf(ship, month, heavy!, tonnes(ofMonth.map((one) => one.heavy))),
          balanceOf(ship, month, light!, tonnes(ofMonth.map((one) => one.light))),
        ],
      }
    }),
  )
  .reverse()

export const bunkerings: Bunkering[] = fuelMonths
  .flatMap(({ balances }) => balances.flatMap((balance) => balance.bunkerings))
  .sort((one, other) => other.date.localeCompare(one.date))

/** The tanks for a fuel. Their capacity is in cubic metres. */
export const tanksFor = (fuel: Fuel) =>
  isLight(fuel)
    ? [
        { tankName: '柴油舱（左）', capacity: 70, ribPosition: '#24–#28' },
        { tankName: '柴油舱（右）', capacity: 70, ribPosition: '#24–#28' },
        { tankName: '柴油日用柜', capacity: 30, ribPosition: '#22–#24' },
      ]
    : [
        { tankName: '1号燃油舱（左）', capacity: 260, ribPosition: '#32–#38' },
        { tankName: '1号燃油舱（右）', capacity: 260, ribPosition: '#32–#38' },
        { tankName: '燃油日用柜', capacity: 110, ribPosition: '#28–#30' },
      ]

/** Splits an amount among three tanks. */
export function splitIntoTanks(amount: number): number[] {
  const sides = [0.45, 0.4].map((share) => Number((amount * share).toFixed(2)))
  return [...sides, tonnes([amount, ...sides.map((part) => -part)])]
}

/** The route and dates of a voyage. The end date is empty while the ship is under way. */
export const voyageFields = (voyage: Voyage) => ({
  voyageLine: `${voyage.startPort} - ${voyage.from} - ${voyage.to}`,
  voyageStartTime: dayText(voyage.start),
  voyageEndTime: isEnded(voyage) ? dayText(endDateOf(voyage)) : '',
})

/** The number of a ship's voyage on that date. */
export const voyageOn = (vesselId: string, date: string): string | undefined =>
  voyages.find(({ ship, start }) => ship.vesselId === vesselId && dayText(start) <= date)?.voyageNum

/** The date `days` later, but at most today, because reports can't have a future date. */
export function daysAfter(date: Date, days: number): string {
  const later = dayText(new Date(date.getFullYear(), date.getMonth(), date.getDate() + days))
  return later < daysFromToday() ? later : daysFromToday()
}

/** The last day of a month. */
export function endOf(month: string): Date {
  const [year, number] = month.split('-').map(Number) as [number, number]
  return new Date(year, number, 0)
}
