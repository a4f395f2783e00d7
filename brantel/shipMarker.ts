import L, { type IconOptions, type LatLng, type PointExpression } from 'leaflet'
import { MAP_CONSTANTS } from './constants'
import { GPSCorrect, placeLayer } from './correction'
import { escapeContent, escapeText, type LayerContent } from './escape'
import { EventBus, MAP_TYPE_CHANGE_KEY } from './eventBus'
import { http } from './http'
import { Label } from './label'
import { LabelledMarker } from './labelledMarker'
import { leaflet } from './leafletExtensions'
import type { QvMap } from './qvMap'
import { reportedPosition } from './reportedPosition'
import type { ServiceResponse, ShipPosition } from './shipData'
import { isMoving, movingShip, shipAtRest } from './shipIcons'

/** Called with the ship as `this` and an array of the arguments that Leaflet passes to event handlers. */
export type ShipHandler = (this: AddShip, args: unknown[]) => void

export interface ShipMarkerOptions {
  /** The text of the label. */
  tag?: string
  /** Opens the label at once. */
  showTag?: boolean
  customData?: unknown
  click?: ShipHandler
  events?: Record<string, ShipHandler>
  /** The URL of an image that replaces the ship icon. */
  img?: string
  /** The icon's anchor in pixels. */
  offset?: PointExpression
  /** Centres the map on the ship. */
  locate?: boolean
}

const { LOAD_DATA_SUCESS, SHIP_POSITION_INFO_KEY } = MAP_CONSTANTS

/** AIS reports the heading 511 if it is not available. */
const directionOf = ({ heading, course }: ShipPosition): number =>
  [heading, course].map(Number).find((degrees) => degrees && degrees <= 360) ?? 0

/** The label is interactive, so that a tap on it counts as a tap on the ship. */
const createLabel = (text: string, position: L.TooltipOptions) =>
  new Label(`&nbsp;${escapeText(text)}&nbsp;`, { ...position, interactive: true, className: 'brantel-ship-label' })

/** The ships that wait for their position. */
const pendingShips = new Set<AddShip>()

/**
 * Over HTTP/1.1, the browser sends only six requests to a host at a time. In a large fleet, most ships get a low
 * priority, so that a ship that the user chooses doesn't wait for them. The first ones don't, because a low priority also
 * puts them behind the map's tiles, which take half a minute on a slow line.
 */
const nextPriority = (): RequestPriority => (pendingShips.size < 20 ? 'auto' : 'low')

/** Leaflet's `Marker` without its types, because `AddShip` has methods of the same names with other signatures. */
const UntypedMarker = L.Marker as unknown as new (...args: unknown[]) => object

/** A ship at its last reported position. Not added to a map itself: only its layer group is. */
export class AddShip extends UntypedMarker {
  declare shipId: string | number
  declare shipMarker?: LabelledMarker
  declare layers: L.LayerGroup
  declare customData?: unknown
  /** Resolves to true when the ship has been drawn, or to false if it has no position or that couldn't be loaded. */
  declare drawn: Promise<boolean>
  declare _defaultIcon: IconOptions
  declare _map?: QvMap

  constructor(id: string | number, options?: ShipMarkerOptions) {
    super(id, options)
  }

  /** Called by Leaflet's constructor. */
  initialize(id: string | number, options: ShipMarkerOptions = {}): this {
    this.shipId = id
    this._defaultIcon = { ...movingShip }
    this.reDraw = this.reDraw.bind(this)
    const load = () => {
      this.drawn = this.initShip(id, nextPriority())
        .then(([position]) => {
          // Meanwhile, the caller may have drawn a newer position.
          if (position && !this.shipMarker) this.drawShip(position, options)
          return !!this.shipMarker
        })
        .catch(() => false)
        .finally(() => pendingShips.delete(this))
      pendingShips.add(this)
    }
    // Subscribe only while the ship is on a map. Leaflet fires "remove" also when the whole map is removed.
    this.layers = L.layerGroup()
      .on('remove', () => {
        EventBus.removeEvent(MAP_TYPE_CHANGE_KEY, this.reDraw)
        pendingShips.delete(this)
        // The removal has aborted a pending request.
        if (!this.shipMarker) this.layers.once('add', load)
      })
      .on('add', () => EventBus.addEvent(MAP_TYPE_CHANGE_KEY, undefined, this.reDraw))
    load()
    return this
  }

  getShip(): Promise<ShipPosition[]> {
    return this.initShip(this.shipId)
  }

  _addLayer(layer: L.Layer): void {
    this.layers.addLayer(layer)
  }

  async post(address: string, data: Record<string, unknown>, priority?: RequestPriority): Promise<ShipPosition[]> {
    const removal = new AbortController()
    this.layers.once('remove', () => removal.abort())
    const options = { priority, signal: removal.signal }
    const response = await http.post<ServiceResponse<ShipPosition[]>>(address, data, options)
    if (parseInt(String(response.status)) !== LOAD_DATA_SUCESS) throw response.status
    return response.data!
  }

  initShip(id: string | number, priority?: RequestPriority): Promise<ShipPosition[]> {
    const k = leaflet.QvOptions?.map?.key
    if (!id) throw '没有船舶 id'
    if (!k) throw ' 不正确的 key'
    return this.post(SHIP_POSITION_INFO_KEY, { id, k }, priority)
  }

  closeTooltip(): this {
    this.shipMarker?.showLabel(false)
    return this
  }

  _inChart(): boolean {
    return this._map?.getMapType() === MAP_CONSTANTS.CHAT_MAP_TYPE
  }

  /** Draws nothing if the position is not available. Otherwise, the new marker replaces the one before. */
  drawShip(position: ShipPosition, options: ShipMarkerOptions = {}): void {
    const place = reportedPosition(position)
    if (!place) return
    if (this.shipMarker) this.layers.removeLayer(this.shipMarker)
    const positions = this._positions(...place)
    const marker = new LabelledMarker(this._displayedPosition(positions), {
      ...positions,
      rotationAngle: directionOf(position),
      icon: this.getShipIcon(position, options),
      mmsi: position.mmsi,
      alt: options.tag,
    })
    if (options.tag) marker.bindTooltip(createLabel(options.tag, { direction: 'right', offset: [16, 0] }))
    this.shipMarker = marker
    marker.labelIsOpen = options.showTag === true
    this._addLayer(marker)

    if (options.customData !== undefined) this.customData = options.customData
    const handlers = Object.entries(options.events ?? {})
    if (typeof options.click === 'function') handlers.unshift(['click', options.click])
    for (const [name, handler] of handlers) marker.on(name, (...args: unknown[]) => handler.call(this, args))

    if (options.img) this.setImg(options.img)
    if (options.offset) this.setOffset(options.offset)
    if (options.locate) this.setLocate()
  }

  addTo(map: QvMap): void {
    this._map = map
    this._placeLayers()
    this.layers.addTo(map)
  }

  remove(): void {
    this.layers.remove()
  }

  getShipIcon(position: ShipPosition, { img, offset }: ShipMarkerOptions = {}): L.Icon {
    if (img) return L.icon({ iconUrl: img, iconSize: [32, 32], iconAnchor: offset })
    return L.icon((isMoving(position) ? movingShip : shipAtRest) as L.IconOptions)
  }

  _createIcon(changes: Partial<IconOptions> = {}): void {
    if (!this.shipMarker) return
    Object.assign(this._defaultIcon, changes)
    this.shipMarker.setIcon(L.icon(this._defaultIcon))
  }

  setImg(iconUrl: string): void {
    if (iconUrl) this._createIcon({ iconUrl })
  }

  setOffset(iconAnchor?: PointExpression): void {
    if (iconAnchor) this._createIcon({ iconAnchor })
  }

  setLocate(): void {
    if (this.shipMarker && this._isOnMap()) this._map!.setView(this.shipMarker.getLatLng(), this._map!.getZoom())
  }

  setRotate(angle: number | string): void {
    if (angle && !isNaN(Number(angle))) this.shipMarker?.setRotationAngle(Number(angle))
  }

  setContent(content: LayerContent): void {
    if (content) this._replaceTooltip(escapeContent(content))
  }

  setTag(text: string): void {
    if (text) this._replaceTooltip(createLabel(text, { direction: 'top', offset: [0, -10] }))
  }

  clearTag(): this {
    this.shipMarker?.unbindTooltip()
    return this
  }

  reDraw(): void {
    if (this._isOnMap()) this._placeLayers()
  }

  getLatLng(): LatLng | undefined {
    return this.shipMarker?.getLatLng()
  }

  setLatLng(lat: number, lng: number): void {
    if (!this.shipMarker) return
    const positions = this._positions(lat, lng)
    Object.assign(this.shipMarker.options, positions)
    this.shipMarker.setLatLng(this._displayedPosition(positions))
  }

  bindPopup(content: LayerContent, options?: L.PopupOptions): this {
    this.shipMarker?.bindPopup(escapeContent(content), options)
    return this
  }

  unbindPopup(): this {
    this.shipMarker?.unbindPopup()
    return this
  }

  openPopup(...args: [latlng?: L.LatLngExpression]): this {
    this.shipMarker?.openPopup(...args)
    return this
  }

  closePopup(): this {
    this.shipMarker?.closePopup()
    return this
  }

  togglePopup(): void {
    this.shipMarker?.togglePopup()
  }

  showTag(): void {
    this.shipMarker?.showLabel(true)
  }

  hideTag(): void {
    this.closeTooltip()
  }

  marker(): LabelledMarker | undefined {
    return this.shipMarker
  }

  private _isOnMap(): boolean {
    return !!this._map?.hasLayer(this.layers)
  }

  private _positions(lat: number, lng: number): { normalLatlng: LatLng; transLatLng: LatLng } {
    return { normalLatlng: L.latLng(lat, lng), transLatLng: GPSCorrect(lat, lng) }
  }

  private _displayedPosition({ normalLatlng, transLatLng }: ReturnType<AddShip['_positions']>): LatLng {
    return this._inChart() ? normalLatlng : transLatLng
  }

  private _placeLayers(): void {
    this.layers.eachLayer((layer) => placeLayer(layer, this._map!.getMapType()))
  }

  private _replaceTooltip(content: LayerContent | Label): void {
    this.clearTag()
    this.shipMarker?.bindTooltip(content)
    this.showTag()
  }
}
