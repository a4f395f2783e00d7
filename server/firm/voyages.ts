import { visibleTo, type Call } from '../kit'
import { ignored, pageOf } from '../pages'
import { between, dayText, many, monthText, ports, ships, type Ship } from './fleet'

/** A voyage since the beginning of last year. All monthly and yearly figures are computed from these voyages. */
export interface Voyage {
  ship: Ship
  /** False if the ship is chartered. */
  isOwned: boolean
  voyageNum: string
  /** As "yyyy-MM". */
  month: string
  start: Date
  days: number
  from: string
  to: string
  /** The port from which the ship sailed to the loading port `from`. */
  startPort: string
  tonnes: number
  lostTonnes: number
  milesInBallast: number
  milesLaden: number
  freight: number
  portCharges: number
}

const thisYear = new Date().getFullYear()
const months = many(13 + new Date().getMonth(), (month) => new Date(thisYear - 1, month))

export const voyages: Voyage[] = months
  .flatMap((month) => many(2 * ships.length, (index) => voyageOf(month, index)))
  .filter(({ start }) => start < new Date())
  .reverse()

function voyageOf(month: Date, index: number): Voyage {
  const place = index % ships.length
  const half = Math.floor(index / ships.length)
  const year = month.getFullYear()
  const port = (offset: number) => ports[(place + month.getMonth() * 2 + half + offset) % ports.length]!.name
  const tonnes = between(5000, 30_000, 3)
  return {
    ship: ships[place]!,
    isOwned: place < 10,
    voyageNum: `${ships[place]!.callSign[2]}${year % 100}${String(month.getMonth() * 2 + half + 1).padStart(2, '0')}`,
    month: monthText(month),
    start: new Date(year, month.getMonth(), 1 + 15 * half + (place % 3), 6),
    days: between(9, 13),
    from: port(0),
    to: port(5),
    startPort: port(7),
    tonnes,
    lostTonnes: Number((tonnes * 0.001).toFixed(3)),
    milesInBallast: between(150, 700),
    milesLaden: between(300, 1400),
    freight: Math.round(tonnes * between(40, 90)),
    portCharges: between(60_000, 180_000),
  }
}

/** Rounds the sum, because adding fractions is inexact. */
export const total = (list: readonly Voyage[], getAmount: (voyage: Voyage) => number): number =>
  Number(list.reduce((sum, voyage) => sum + getAmount(voyage), 0).toFixed(3))

export const namesOf = ({ vesselName, vesselNameEn }: Ship) => ({ vesselName, vesselNameEn })

export const income = ({ freight, portCharges }: Voyage): number => freight - portCharges
export const miles = ({ milesInBallast, milesLaden }: Voyage): number => milesInBallast + milesLaden
/** In thousands of tonne-miles. */
export const turnover = ({ tonnes, milesLaden }: Voyage): number => Number(((tonnes * milesLaden) / 1000).toFixed(1))

export const endDateOf = ({ start, days }: Voyage): Date => new Date(start.getTime() + days * 86_400_000)
export const isEnded = (voyage: Voyage): boolean => endDateOf(voyage) < new Date()

/** The status code of the order for a voyage. The latest 20 orders wait for their approval. */
export const statusOf = (voyage: Voyage): string => (voyages.indexOf(voyage) < 20 ? '1' : '3')

const rows = voyages.map((voyage) => ({
  voyage,
  ...namesOf(voyage.ship),
  vesselId: voyage.ship.vesselId,
  voyageNum: voyage.voyageNum,
  status: statusOf(voyage),
  date: dayText(voyage.start),
}))

/** The voyages that match a query. Accounts on board only see those of their own ship. */
export const findVoyages = ({ query, account }: Pick<Call, 'query' | 'account'>): Voyage[] =>
  pageOf(visibleTo(account, rows), { ...query, currentPage: '1', pageSize: String(voyages.length) }, {
    dateField: 'date',
    periodParams: ['startDate', 'endDate'],
    // Don't filter by month, because some figures are for the year so far.
    customFilters: { statusFlagArr: ignored, reportDate: ignored },
  }).records.map(({ voyage }) => voyage as Voyage)
