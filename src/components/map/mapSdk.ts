import { settings } from '@/utils/settings'

type QvMap = ReturnType<typeof Qv.map>
export type Ship = ReturnType<typeof Qv.ship>
export type Track = ReturnType<typeof Qv.trace>

export type MapType = 'chart' | 'map' | 'sat'

/** The map of the map library in the element `mapXY`, with the ship and the track that were added last. */
export class MapSdk {
  map?: QvMap
  centerLatlng = { lat: 30, lng: 120 }
  shipMarker?: Ship
  traceLayer?: Track

  init(): void {
    this.remove()
    this.map = Qv.map('mapXY', {
      center: this.centerLatlng,
      zoom: 5,
      mapType: 'chart',
      zoomControl: true,
      key: settings.map.shipDataKey,
      // Tracks can cross 180°, so the map can be moved beyond.
      maxBounds: [
        [-85, -360],
        [85, 360],
      ],
      attributionControl: false,
    })
  }

  switchMap(type: MapType): void {
    this.map?.setMapType(type)
  }

  displayShipLocationRemove(): void {
    this.shipMarker?.remove()
    this.shipMarker = undefined
  }

  displayShipLocation(id: string, options?: Parameters<typeof Qv.ship>[1]): void {
    this.shipMarker = Qv.ship(id, options)
    this.shipMarker.addTo(this.map!)
  }

  displayShipTrace(id: string, begin: number, end: number, options?: Parameters<typeof Qv.trace>[3]): void {
    this.displayShipTraceRemove()
    this.traceLayer = Qv.trace(id, begin, end, options)
    this.traceLayer.addTo(this.map!)
  }

  displayShipTraceRemove(): void {
    this.traceLayer?.remove()
    this.traceLayer = undefined
  }

  remove(): void {
    // Leaflet throws if a map is removed twice. A removed map has no panes.
    if (this.map?.getPane('mapPane')) this.map.remove()
  }
}

let instance: MapSdk | undefined

/** The only map in the page. */
export const mapSdk = (): MapSdk => (instance ??= new MapSdk())

declare global {
  interface Window {
    brantelSDK: typeof mapSdk
  }
}
window.brantelSDK = mapSdk
