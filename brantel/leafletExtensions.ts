import L from 'leaflet'
import type { QvMapOptions } from './qvMap'

declare module 'leaflet' {
  interface LayerOptions {
    /** The position on the chart (`normalLatlng`), and on road and satellite maps (`transLatLng`). */
    normalLatlng?: LatLng | LatLng[]
    transLatLng?: LatLng | LatLng[]
  }
  interface MarkerOptions {
    /** Degrees, clockwise from north. */
    rotationAngle?: number
    mmsi?: string | number
  }
  interface TileLayerOptions {
    /** The projection that the tiles are drawn in. */
    crs?: CRS
  }
  interface Map {
    _animatingZoom?: boolean
  }
  interface Handler {
    /** Only of the handler `dragging`: whether the user is dragging. */
    moving?(): boolean
  }
  interface Marker {
    _icon?: HTMLElement
    update(): this
    _initIcon(): void
    _setPos(position: Point): void
    _openTooltip(event: LeafletEvent): void
  }
}

/** The options of the latest map. `QvMap.saveParams` writes them. */
export interface SavedOptions {
  map?: QvMapOptions
}

/** Leaflet's namespace, to which this library adds its own members. */
export const leaflet = L as typeof L & { QvOptions?: SavedOptions }

/** Holds the options of the latest map too. The ship-data calls read the service key here. */
export const config: { mapOptions?: QvMapOptions } = {}
