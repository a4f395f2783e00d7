import L, { type LatLngExpression, type Layer, type MapOptions, type TileLayer, type ZoomPanOptions } from 'leaflet'
import { ChartLayer } from './chartLayer'
import { MAP_CONSTANTS } from './constants'
import { placeLayer } from './correction'
import { EventBus, MAP_TYPE_CHANGE_KEY } from './eventBus'
import { config, leaflet } from './leafletExtensions'
import { retryFailedTiles } from './retryFailedTiles'

export type MapType = 'chart' | 'map' | 'sat'

export interface QvMapOptions extends MapOptions {
  center: LatLngExpression
  zoom: number
  mapType?: MapType
  /** The key of the ship-data service. */
  key?: string
}

const { MIN_ZOOM, MAX_ZOOM, CHART_URL, MAP_URL2, STATE_URL_NEW } = MAP_CONSTANTS

/** Base layers are drawn below the weather layers, whose z-indexes start at 1. */
const baseLayerOptions = { minZoom: MIN_ZOOM, maxZoom: MAX_ZOOM, zIndex: 0 }
const webTiles = (url: string, id: string) =>
  retryFailedTiles(L.tileLayer(url, { ...baseLayerOptions, subdomains: '0123', crs: L.CRS.EPSG3857, id }))

/** All maps of the page share this layer. */
let chart: ChartLayer | undefined

/** A map that shows the nautical chart, a road map or satellite images. */
export class QvMap extends L.Map {
  /** The types of layers that move when the map type changes. */
  static offsetType = ['Marker', 'Path', 'Polyline', 'Polygon', 'Circle', 'CircleMarker'] as const

  mapType?: string
  layer?: TileLayer

  constructor(element: string | HTMLElement, options: QvMapOptions) {
    // Set the zoom limits here. Otherwise the limits of a weather layer apply while the base layer is being replaced.
    super(element, { minZoom: MIN_ZOOM, maxZoom: MAX_ZOOM, ...options })
    this.setMapType(options.mapType)
    this.saveParams('map', options)
    config.mapOptions = options
  }

  saveParams(name: string, value: unknown): void {
    if (name) leaflet.QvOptions = { [name]: value }
  }

  _inArray(layer: Layer): boolean {
    return QvMap.offsetType.some((kind) => layer instanceof L[kind])
  }

  eachLayers(): void {
    this.eachLayer((layer) => {
      if (this._inArray(layer)) placeLayer(layer, this.getMapType())
    })
  }

  getMapType(): string | undefined {
    return this.mapType
  }

  setMapType(type?: string): void {
    if (!type) return
    // Don't call `layer.remove()`: the shared chart may be on another map by now.
    if (this.layer) this.removeLayer(this.layer)
    this.layer = undefined
    this.mapType = type
    if (type === MAP_CONSTANTS.CHAT_MAP_TYPE) this._drawChatLayer()
    else if (type === MAP_CONSTANTS.MAP_MAP_TYPE) this._drawMapLayer()
    else if (type === MAP_CONSTANTS.SITE_MAP_TYPE) this._drawSiteLayer()
    this.eachLayers()
    EventBus.fire(MAP_TYPE_CHANGE_KEY)
  }

  _drawChatLayer(): void {
    chart ??= retryFailedTiles(new ChartLayer('', { ...baseLayerOptions, crs: L.CRS.EPSG3395, id: 'chart' }))
    this._setBaseLayer(chart, CHART_URL[0])
  }

  _drawSiteLayer(): void {
    this._setBaseLayer(webTiles(STATE_URL_NEW, 'sate'), STATE_URL_NEW)
  }

  _drawMapLayer(): void {
    this._setBaseLayer(webTiles(MAP_URL2, 'mapbox.streets'), MAP_URL2)
  }

  setCenter(lat: number, lng: number): void {
    this.setView([lat, lng], this.getZoom())
  }

  remove(): this {
    // Otherwise, Leaflet's timer for the end of a zoom animation would move the removed map, and throw.
    this._animatingZoom = false
    return super.remove()
  }

  /** Switches the map to the projection of a base layer. Adds the layer itself only if its URL is set. */
  private _setBaseLayer(layer: TileLayer, url: string): void {
    const [center, zoom] = [this.getCenter(), this.getZoom()]
    this.options.crs = layer.options.crs
    // Without `reset`, Leaflet wouldn't redraw the map, because centre and zoom stay the same.
    this.setView(center, zoom, { animate: false, reset: true } as ZoomPanOptions)
    if (url) this.layer = layer.remove().addTo(this)
  }
}
