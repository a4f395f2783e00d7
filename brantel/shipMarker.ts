import L, { type IconOptions, type LatLng, type PointExpression } from 'leaflet'
import { MAP_CONSTANTS } from './constants'
import { GPSCorrect, placeLayer } from './correction'
import { escapeText, plain, type Shown } from './escape'
import { EventBus, MAP_TYPE_CHANGE_KEY } from './eventBus'
import { http } from './http'
import { Label } from './label'
import { LabelledMarker } from './labelledMarker'
import { platform } from './platform'
import type { QvMap } from './qvMap'
import type { ServiceAnswer, ShipPosition } from './shipData'
import { isMoving, movingShip, shipAtRest } from './shipIcons'

/** Called with the ship as `this`, and with all that the platform passes on as one list. */
export type ShipHandler = (this: AddShip, given: unknown[]) => void

export interface ShipMarkerOptions {
  /** The text of the label. */
  tag?: string
  /** Opens the label at once. */
  showTag?: boolean
  customData?: unknown
  click?: ShipHandler
  events?: Record<string, ShipHandler>
  /** A picture in place of the ship icon. */
  img?: string
  /** The icon's anchor in pixels. */
  offset?: PointExpression
  /** Centres the map on the ship. */
  locate?: boolean
}

const { LATLON, LOAD_DATA_SUCESS, SHIP_POSITION_INFO_KEY } = MAP_CONSTANTS

/** A tap on a ship's name is one on the ship. */
const labelOf = (text: string, placed: L.TooltipOptions) =>
  new Label(`&nbsp;${escapeText(text)}&nbsp;`, { ...placed, interactive: true, className: 'brantel-ship-label' })

/** The platform's marker kind without its signatures: a ship is never put on a map itself, only its layer group is. */
const MarkerKind = L.Marker as unknown as new (...given: unknown[]) => object

/** A ship at the place where it was last heard of. */
export class AddShip extends MarkerKind {
  declare shipId: string | number
  declare shipMarker?: LabelledMarker
  declare layers: L.LayerGroup
  declare customData?: unknown
  /** True when the ship has been drawn, false when its position could not be had. */
  declare drawn: Promise<boolean>
  declare _defaultIcon: IconOptions
  declare _map?: QvMap

  constructor(id: string | number, options?: ShipMarkerOptions) {
    super(id, options)
  }

  /** The platform's constructor calls this. */
  initialize(id: string | number, options: ShipMarkerOptions = {}): this {
    this.shipId = id
    this._defaultIcon = { ...movingShip }
    this.reDraw = this.reDraw.bind(this)
    // Off the map a ship has nothing to redraw: it leaves the event bus, also when the whole map is removed.
    this.layers = L.layerGroup()
      .on('remove', () => EventBus.removeEvent(MAP_TYPE_CHANGE_KEY, this.reDraw))
      .on('add', () => EventBus.addEvent(MAP_TYPE_CHANGE_KEY, undefined, this.reDraw))
    this.drawn = this.initShip(id)
      .then(([position]) => {
        if (position) this.drawShip(position, options)
        return !!position
      })
      .catch(() => false)
    return this
  }

  getShip(): Promise<ShipPosition[]> {
    return this.initShip(this.shipId)
  }

  _addLayer(layer: L.Layer): void {
    this.layers.addLayer(layer)
  }

  async post(address: string, data: Record<string, unknown>): Promise<ShipPosition[]> {
    const answer = await http.post<ServiceAnswer<ShipPosition[]>>(address, data)
    if (parseInt(String(answer.status)) !== LOAD_DATA_SUCESS) throw answer.status
    return answer.data!
  }

  initShip(id: string | number): Promise<ShipPosition[]> {
    const k = platform.QvOptions?.map?.key
    if (!id) throw '没有船舶 id'
    if (!k) throw ' 不正确的 key'
    return this.post(SHIP_POSITION_INFO_KEY, { id, k })
  }

  closeTooltip(): this {
    this.shipMarker?.showLabel(false)
    return this
  }

  _inChart(): boolean {
    return this._map?.getMapType() === MAP_CONSTANTS.CHAT_MAP_TYPE
  }

  drawShip(position: ShipPosition, options: ShipMarkerOptions = {}): void {
    const places = this._places(Number(position.lat || 0) / LATLON, Number(position.lon || 0) / LATLON)
    const marker = new LabelledMarker(this._shownAt(places), {
      ...places,
      rotationAngle: Number(position.heading || position.course || 0),
      icon: this.getShipIcon(position, options),
      mmsi: position.mmsi,
      alt: options.tag,
    })
    if (options.tag) marker.bindTooltip(labelOf(options.tag, { direction: 'right', offset: [16, 0] }))
    this.shipMarker = marker
    marker.labelIsOpen = options.showTag === true
    this._addLayer(marker)

    if (options.customData !== undefined) this.customData = options.customData
    const handlers = Object.entries(options.events ?? {})
    if (typeof options.click === 'function') handlers.unshift(['click', options.click])
    for (const [name, handler] of handlers) marker.on(name, (...given: unknown[]) => handler.call(this, given))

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

  setContent(content: Shown): void {
    if (content) this._replaceTooltip(plain(content))
  }

  setTag(text: string): void {
    if (text) this._replaceTooltip(labelOf(text, { direction: 'top', offset: [0, -10] }))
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
    const places = this._places(lat, lng)
    Object.assign(this.shipMarker.options, places)
    this.shipMarker.setLatLng(this._shownAt(places))
  }

  bindPopup(content: Shown, options?: L.PopupOptions): this {
    this.shipMarker?.bindPopup(plain(content), options)
    return this
  }

  unbindPopup(): this {
    this.shipMarker?.unbindPopup()
    return this
  }

  openPopup(...given: [latlng?: L.LatLngExpression]): this {
    this.shipMarker?.openPopup(...given)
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

  private _places(lat: number, lng: number): { normalLatlng: LatLng; transLatLng: LatLng } {
    return { normalLatlng: L.latLng(lat, lng), transLatLng: GPSCorrect(lat, lng) }
  }

  private _shownAt({ normalLatlng, transLatLng }: ReturnType<AddShip['_places']>): LatLng {
    return this._inChart() ? normalLatlng : transLatLng
  }

  private _placeLayers(): void {
    this.layers.eachLayer((layer) => placeLayer(layer, this._map!.getMapType()))
  }

  private _replaceTooltip(content: Shown | Label): void {
    this.clearTag()
    this.shipMarker?.bindTooltip(content)
    this.showTag()
  }
}
