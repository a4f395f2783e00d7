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
import { enqueue } from './requestQueue'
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
  /** Called when the position couldn't be fetched. The ship requests it again. */
  failed?: () => void
}

const { LOAD_DATA_SUCESS, SHIP_POSITION_INFO_KEY } = MAP_CONSTANTS

/** AIS reports the heading 511 if it is not available. */
const directionOf = ({ heading, course }: ShipPosition): number =>
  [heading, course].map(Number).find((degrees) => degrees && degrees <= 360) ?? 0

/** The label is interactive, so that a tap on it counts as a tap on the ship. */
const createLabel = (text: string, position: L.TooltipOptions) =>
  new Label(`&nbsp;${escapeText(text)}&nbsp;`, { ...position, interactive: true, className: 'brantel-ship-label' })

/** The service's statuses for an unknown ship, a ship without data, and a wrong id. */
const noPositionStatuses = [3, 29, 100]

/**
 * Waits until the next fifth of a second. If the ships of a large fleet are drawn together, the browser renders the map
 * less often, and on a slow phone it has time to send the next requests.
 */
const nextDrawing = () => new Promise((resolve) => setTimeout(resolve, 200 - (performance.now() % 200)))

function serviceKeyFor(id: string | number): string {
  const k = leaflet.QvOptions?.map?.key
  if (!id) throw '没有船舶 id'
  if (!k) throw ' 不正确的 key'
  return k
}

/** Leaflet's `Marker` without its types, because `AddShip` has methods of the same names with other signatures. */
const UntypedMarker = L.Marker as unknown as new (...args: unknown[]) => object

/** A ship at its last reported position. Not added to a map itself: only its layer group is. */
export class AddShip extends UntypedMarker {
  declare shipId: string | number
  declare shipMarker?: LabelledMarker
  declare layers: L.LayerGroup
  declare customData?: unknown
  /** Resolves when the service has answered: to true if the ship has a position, which is then drawn, or to false. */
  declare drawn: Promise<boolean>
  declare _defaultIcon: IconOptions
  declare _map?: QvMap
  declare private _shipOptions: ShipMarkerOptions
  /** Aborts the ship's requests when it is removed from its map. */
  declare private _removal: AbortController
  /** How often the position has been requested, and the number of the request whose response is drawn. */
  declare private _requestCount: number
  declare private _drawnRequest: number

  constructor(id: string | number, options?: ShipMarkerOptions) {
    super(id, options)
  }

  /** Called by Leaflet's constructor. */
  initialize(id: string | number, options: ShipMarkerOptions = {}): this {
    // Throw here if the id or the key is missing, because the request itself may be sent later.
    serviceKeyFor(id)
    this.shipId = id
    this._shipOptions = options
    this._removal = new AbortController()
    this._requestCount = this._drawnRequest = 0
    this._defaultIcon = { ...movingShip }
    this.reDraw = this.reDraw.bind(this)
    // Subscribe only while the ship is on a map. Leaflet fires "remove" also when the whole map is removed.
    this.layers = L.layerGroup()
      .on('remove', () => {
        EventBus.removeEvent(MAP_TYPE_CHANGE_KEY, this.reDraw)
        this._removal.abort()
        this._removal = new AbortController()
        if (!this.shipMarker) this.layers.once('add', this.load, this)
      })
      .on('add', () => EventBus.addEvent(MAP_TYPE_CHANGE_KEY, undefined, this.reDraw))
    this.load()
    return this
  }

  /** Requests the position behind those of other ships, until the service answers or the ship is removed. */
  load(): void {
    const { signal } = this._removal
    const request = async () => {
      try {
        return signal.aborted ? undefined : await this._fetchPosition()
      } catch (error) {
        if (signal.aborted) return undefined
        this._shipOptions.failed?.()
        throw error
      }
    }
    this.drawn = enqueue(request).then(async (draw) => {
      await nextDrawing()
      return !signal.aborted && !!draw?.()
    })
  }

  /**
   * Requests the position at once and draws it. Returns false if the service has none, and throws if it couldn't be
   * fetched. The ship then stays where it was last drawn.
   */
  async update(): Promise<boolean> {
    return (await this._fetchPosition())()
  }

  getShip(): Promise<ShipPosition[]> {
    return this.initShip(this.shipId)
  }

  _addLayer(layer: L.Layer): void {
    this.layers.addLayer(layer)
  }

  async post(address: string, data: Record<string, unknown>): Promise<ShipPosition[]> {
    const response = await http.post<ServiceResponse<ShipPosition[]>>(address, data, { signal: this._removal.signal })
    if (parseInt(String(response.status)) !== LOAD_DATA_SUCESS) throw response.status
    return response.data!
  }

  initShip(id: string | number): Promise<ShipPosition[]> {
    return this.post(SHIP_POSITION_INFO_KEY, { id, k: serviceKeyFor(id) })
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
    this._drawnRequest = this._requestCount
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

  /** Returns a function that draws the fetched position, and returns false if the service has none. */
  private async _fetchPosition(): Promise<() => boolean> {
    const request = ++this._requestCount
    const positions = await this.getShip().catch((error) => {
      if (noPositionStatuses.includes(Number(error))) return []
      throw error
    })
    const position = positions?.[0]
    return () => {
      if (!reportedPosition(position)) return false
      // Responses may arrive in any order.
      if (request > this._drawnRequest) {
        if (this.shipMarker) this._moveTo(position!)
        else this.drawShip(position!, this._shipOptions)
        this._drawnRequest = request
      }
      return true
    }
  }

  /**
   * Keeps the marker, because the user may be dragging the map by its icon or label. If that element were replaced, the
   * browser would send no more touch events to the map.
   */
  private _moveTo(position: ShipPosition): void {
    this.setLatLng(...reportedPosition(position)!)
    const { img, offset } = this._shipOptions
    if (!img && !offset) this.shipMarker!.setIcon(this.getShipIcon(position))
    this.shipMarker!.setRotationAngle(directionOf(position))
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
