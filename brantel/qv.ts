import L from 'leaflet'
import markerIcon from 'leaflet/dist/images/marker-icon-2x.png?inline'
import markerShadow from 'leaflet/dist/images/marker-shadow.png?inline'
import platformStyles from 'leaflet/dist/leaflet.css?inline'
import { version } from '../package.json'
import styles from './brantel.css?inline'
import { ChartLayer, getHexString } from './chartLayer'
import { GPSCorrect } from './correction'
import { installDates } from './dates'
import { transform } from './gpsNew'
import { http } from './http'
import { config, platform } from './platform'
import { QvMap, type QvMapOptions } from './qvMap'
import { getPortOfCall, shipAreaSearch, shipIDSearch, shipSearch, shipSuperSearch } from './shipData'
import { AddShip, type ShipMarkerOptions } from './shipMarker'
import { Trace, type TraceOptions } from './trace'
import { weather } from './weather'

const ship = (id: string | number, options?: ShipMarkerOptions): AddShip => new AddShip(id, options)

const trace = (id: string | number, btm: number, etm: number, options?: TraceOptions): Trace =>
  new Trace(id, btm, etm, options)

/** What the library adds to the platform's namespace. */
const additions = {
  ChartLayer,
  getHexString,
  GPSNew: { transform },
  http,
  plugin: { AddShip, addShip: ship, Trace, trace },
  tileLayer: Object.assign(L.tileLayer, { getHexString }),
}

const members = {
  ship,
  version,
  config,
  shipSearch,
  shipIDSearch,
  shipSuperSearch,
  shipAreaSearch,
  getPortOfCall,
  trace,
  map: (elementId: string, options: QvMapOptions): QvMap => new QvMap(elementId, options),
  scale: L.control.scale,
  weather,
  util: { GPSCorrect },
  /** The map part is here already. */
  load: async (): Promise<void> => {},
}

/** Everything the page can reach: the platform's own factories and types, and the library's before them. */
export type Brantel = Omit<typeof L, keyof typeof members | 'tileLayer'> & typeof additions & typeof members

declare global {
  const Qv: Brantel
  interface Window {
    Qv: Brantel
  }
}

// The platform would look for its pictures beside its own style sheet.
L.Icon.Default.imagePath = ''
L.Icon.Default.mergeOptions({ iconUrl: markerIcon, iconRetinaUrl: markerIcon, shadowUrl: markerShadow })

const sheet = document.createElement('style')
sheet.textContent = platformStyles + styles
document.head.prepend(sheet)

installDates()
window.Qv = Object.assign(Object.create(Object.assign(platform, additions)), members)
