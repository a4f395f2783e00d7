import L, { type LatLngExpression, type Layer, type MapOptions, type TileLayer, type ZoomPanOptions } from 'leaflet'
import { ChartLayer } from './chartLayer'
import { MAP_CONSTANTS } from './constants'
import { placeLayer } from './correction'
import { EventBus, MAP_TYPE_CHANGE_KEY } from './eventBus'
import { config, platform } from './platform'

export type MapType = 'chart' | 'map' | 'sat'

export interface QvMapOptions extends MapOptions {
  center: LatLngExpression
  zoom: number
  mapType?: MapType
  /** The key of the ship-data service. */
  key?: string
}

const { MIN_ZOOM, MAX_ZOOM, CHART_URL, MAP_URL2, STATE_URL_NEW } = MAP_CONSTANTS

/** Base layers lie below the weather, which begins at level 1. */
const base = { minZoom: MIN_ZOOM, maxZoom: MAX_ZOOM, zIndex: 0 }
const webTiles = (url: string, id: string) =>
  L.tileLayer(url, { ...base, subdomains: '0123', crs: L.CRS.EPSG3857, id })

/** One chart serves every map of the page. */
let chart: ChartLayer | undefined

/** A map that changes between the nautical chart, a road map and satellite pictures. */
export class QvMap extends L.Map {
  /** The kinds of layers that stand elsewhere on the chart than on the other maps. */
  static offsetType = ['Marker', 'Path', 'Polyline', 'Polygon', 'Circle', 'CircleMarker'] as const

  mapType?: string
  layer?: TileLayer

  constructor(element: string | HTMLElement, options: QvMapOptions) {
    // Of the map's own, or a weather layer that stays while the base layer changes would set the limits.
    super(element, { minZoom: MIN_ZOOM, maxZoom: MAX_ZOOM, ...options })
    this.setMapType(options.mapType)
    this.saveParams('map', options)
    config.mapOptions = options
  }

  saveParams(name: string, value: unknown): void {
    if (name) platform.QvOptions = { [name]: value }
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
    // The chart may lie on another map by now.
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
    chart ??= new ChartLayer('', { ...base, crs: L.CRS.EPSG3395, id: 'chart' })
    this._draw(chart, CHART_URL[0])
  }

  _drawSiteLayer(): void {
    this._draw(webTiles(STATE_URL_NEW, 'sate'), STATE_URL_NEW)
  }

  _drawMapLayer(): void {
    this._draw(webTiles(MAP_URL2, 'mapbox.streets'), MAP_URL2)
  }

  setCenter(lat: number, lng: number): void {
    this.setView([lat, lng], this.getZoom())
  }

  /** Redraws the whole map in the projection of a base layer, and lays that under it unless its host isn't set. */
  private _draw(layer: TileLayer, address: string): void {
    const [center, zoom] = [this.getCenter(), this.getZoom()]
    this.options.crs = layer.options.crs
    // Without "reset" the platform would see the same place at the same zoom, and move nothing.
    this.setView(center, zoom, { animate: false, reset: true } as ZoomPanOptions)
    if (address) this.layer = layer.remove().addTo(this)
  }
}
