import L from 'leaflet'
import type { QvMapOptions } from './qvMap'

declare module 'leaflet' {
  interface LayerOptions {
    /** Where the layer stands on the chart, and where on the road and satellite maps. */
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
  interface Marker {
    _icon?: HTMLElement
    update(): this
    _initIcon(): void
    _setPos(position: Point): void
    _openTooltip(event: LeafletEvent): void
  }
}

/** The options of the last map made, by the name under which it saved them. */
export interface SavedOptions {
  map?: QvMapOptions
}

/** The map platform's namespace, with what the library adds to it. */
export const platform = L as typeof L & { QvOptions?: SavedOptions }

/** The same options, as the ship-data calls look for them. */
export const config: { mapOptions?: QvMapOptions } = {}
