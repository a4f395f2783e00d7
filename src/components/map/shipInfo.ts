import { language, t } from '@/lang'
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

/** AIS reports the speed 102.3 if it is not available. */
export const speedText = ({ sog }: ShipInfo): string =>
  Number(sog) === 102.3 ? emptyTxt : `${sog ?? ''}${t('home.knot')}`

export const shipTypeText = ({ shiptype }: ShipInfo): string => textIn(shipTypeTable, shiptype)
export const navigationalStatusText = ({ navistat }: ShipInfo): string => textIn(shipTypeTable.navistat, navistat)

export function lastReportText({ lasttime }: ShipInfo): string {
  const milliseconds = Number(lasttime) * (String(lasttime).length === 13 ? 1 : 1000)
  if (!milliseconds) return emptyTxt
  return formatDate(new Date(milliseconds), 'yyyy-MM-dd hh:mm:ss')
}
