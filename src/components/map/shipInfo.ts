import { language } from '@/lang'
import { formatDate } from '@/utils/dateFormat'
import { emptyTxt } from '@/utils/numbers'
import { shipTypeTable, type ShipTexts } from './shipTypeTable'

type Value = string | number

/** What a ship reports about itself. */
export interface ShipInfo {
  mmsi?: Value
  callsign?: string
  imo?: Value
  shiptype?: Value
  navistat?: Value
  length?: Value
  width?: Value
  draught?: Value
  hdg?: Value
  cog?: Value
  sog?: Value
  dest?: string
  eta_std?: string
  /** Seconds since 1970, or milliseconds when it has thirteen digits. */
  lasttime?: Value
}

const textIn = (table: ShipTexts, code?: Value): string => table[String(code)]?.[language()] ?? emptyTxt

/** AIS reports the heading 511 if it is not available. */
export const headingOf = ({ hdg }: ShipInfo): Value | undefined => (Number(hdg) === 511 ? undefined : hdg)

export const shipTypeText = ({ shiptype }: ShipInfo): string => textIn(shipTypeTable, shiptype)
export const navigationalStatusText = ({ navistat }: ShipInfo): string => textIn(shipTypeTable.navistat, navistat)

export function lastReportText({ lasttime }: ShipInfo): string {
  if (!lasttime) return emptyTxt
  const milliseconds = Number(lasttime) * (String(lasttime).length === 13 ? 1 : 1000)
  return formatDate(new Date(milliseconds), 'yyyy-MM-dd hh:mm:ss')
}
