import L from 'leaflet'
import markerIcon from 'leaflet/dist/images/marker-icon-2x.png?inline'
import markerShadow from 'leaflet/dist/images/marker-shadow.png?inline'
import leafletStyles from 'leaflet/dist/leaflet.css?inline'
import { version } from '../package.json'
import styles from './brantel.css?inline'
import { ChartLayer, getHexString } from './chartLayer'
import { GPSCorrect } from './correction'
import { installDates } from './dates'
import { transform } from './gpsNew'
import { http } from './http'
import { config, leaflet } from './leafletExtensions'
import { QvMap, type QvMapOptions } from './qvMap'
import { getPortOfCall, shipAreaSearch, shipIDSearch, shipSearch, shipSuperSearch } from './shipData'
import { AddShip, type ShipMarkerOptions } from './shipMarker'
import { Trace, type TraceOptions } from './trace'
import { weather } from './weather'

const ship = (id: string | number, options?: ShipMarkerOptions): AddShip => new AddShip(id, options)

const trace = (id: string | number, btm: number, etm: number, options?: TraceOptions): Trace =>
  new Trace(id, btm, etm, options)

/** Members that the library adds to Leaflet's namespace. */
const additions = {
  ChartLayer,
  getHexString,
  GPSNew: { transform },
  http,
  plugin: { AddShip, addShip: ship, Trace, trace },
  tileLayer: Object.assign(L.tileLayer, { getHexString }),
}

/** Members of `window.Qv` only. */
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
  /** Nothing to do: the map has been loaded with this script. */
  load: async (): Promise<void> => {},
}

/** The type of `window.Qv`: Leaflet's members, some of them replaced by the library's own. */
export type Brantel = Omit<typeof L, keyof typeof members | 'tileLayer'> & typeof additions & typeof members

declare global {
  const Qv: Brantel
  interface Window {
    Qv: Brantel
  }
}

// Leaflet would look for its marker images beside its style sheet, but both are part of this script.
L.Icon.Default.imagePath = ''
L.Icon.Default.mergeOptions({ iconUrl: markerIcon, iconRetinaUrl: markerIcon, shadowUrl: markerShadow })

const style = document.createElement('style')
style.textContent = leafletStyles + styles
document.head.prepend(style)

installDates()
window.Qv = Object.assign(Object.create(Object.assign(leaflet, additions)), members)
