import L, { type LatLng, type LatLngBounds, type LayerGroup } from 'leaflet'
import { MAP_CONSTANTS } from './constants'
import { correctTrackLatLng, positionFor } from './correction'
import { formatTime } from './dates'
import { escapeText } from './escape'
import { http } from './http'
import { Label } from './label'
import { leaflet } from './leafletExtensions'
import type { QvMap } from './qvMap'
import { reportedPosition } from './reportedPosition'
import { reportedSpeed } from './reportedSpeed'
import { TrackUtil, type TrackPoint } from './trackUtil'

export interface TraceOptions {
  lineWidth?: number
  lineColor?: string
  opacity?: number
  lineStyle?: 'solid' | 'dashed'
  /** The least distance between two circles, in pixels. */
  sparse?: number
  /** The colour of points at which the ship made one knot or less. */
  pointColor?: string
  pointWeight?: number
  timeFormat?: string
  /** Zooms the map to the whole track. */
  fitBounds?: boolean
}

export interface TraceData {
  status: '0'
  continue: '0'
  points: TrackPoint[]
  updateTime?: number
  /** Start and stop entries. */
  specialResul?: TrackPoint[]
}

interface Drawing {
  Layers: LayerGroup
  data: { sourceData: TraceData; lineData: TrackPoint[]; startStopData?: TrackPoint[] }
}

const {
  LATLON,
  MIN_POINT_DISTANCE,
  SHIP_TRACE_INFO_KEY,
  SPEED_MORETHAN_TEN_COLOR,
  SPEED_MORETHAN_FIVE_COLOR,
  SPEED_MORETHAN_ONE_COLOR,
} = MAP_CONSTANTS

/** Leaflet's `Layer` without its types, because `Trace` has methods of the same names with other signatures. */
const UntypedLayer = L.Layer as unknown as new (...args: unknown[]) => object

const labelOptions: L.TooltipOptions = {
  direction: 'right',
  offset: [6, 0],
  opacity: 0.8,
  className: 'brantel-track-label',
}

/** Shows a berth clearly. A higher zoom would fill the map with the circles of a ship that swings at anchor. */
const maxFitZoom = 15

const degreesOf = (point: TrackPoint) => [point.latitude! / LATLON, point.longitude! / LATLON] as const

function colourOf(speed: number, slow = SPEED_MORETHAN_ONE_COLOR as string): string {
  if (speed > 10) return SPEED_MORETHAN_TEN_COLOR
  if (speed > 5) return SPEED_MORETHAN_FIVE_COLOR
  return speed > 1 ? SPEED_MORETHAN_ONE_COLOR : slow
}

function labelText({ speed, course, postime }: TrackPoint, timeFormat?: string): string | undefined {
  const knots = speed && !isNaN(reportedSpeed(speed)) ? Number(speed) : ''
  const time = postime ? formatTime(postime * 1000, timeFormat) : ''
  if (!knots && !course && !time) return undefined
  return `&nbsp;${escapeText(time)} &nbsp;&nbsp;${knots}kn/${escapeText(course || '')}°`
}

/**
 * The track of a ship over a period: a line, circles coloured by speed, and arrows. Not added to a map itself: only its
 * layer group is.
 */
export class Trace extends UntypedLayer {
  declare _traceOptions: TraceOptions
  declare _traceLayer: LayerGroup
  declare _traceData?: TraceData
  declare _traceBounds?: LatLngBounds
  declare _map?: QvMap
  declare LineObject?: Drawing
  /** Resolves to true if there is a track to draw, or to false if the service returned none. */
  declare drawn: Promise<boolean>
  declare private _markers: LayerGroup[]

  constructor(id: string | number, btm: number, etm: number, options?: TraceOptions) {
    super(id, btm, etm, options)
  }

  /** Called by Leaflet's constructor. */
  initialize(id: string | number, btm: number, etm: number, options: TraceOptions = {}): this {
    this._traceOptions = options
    this._markers = []
    const load = () => {
      this.drawn = this.getTraceData(id, btm, etm).then(
        (response) => {
          const data = Array.isArray(response?.data) ? response.data : []
          // One point without a position would spoil the whole track.
          const traceData: TraceData = { status: '0', continue: '0', points: data.filter(reportedPosition) }
          // eslint-disable-next-line no-console -- lets developers inspect the data of a track
          console.info(traceData, id, options)
          this.saveDataLocal(traceData)
          // If the track isn't on a map yet, `addTo` draws it: circles and arrows depend on the map's zoom.
          if (this._map?.hasLayer(this._traceLayer)) this.drawController(traceData, id, options)
          return !!traceData.points.length
        },
        () => false,
      )
    }
    this._traceLayer = L.layerGroup().on('remove', () => {
      // The removal has aborted a pending request.
      if (!this._traceData) this._traceLayer.once('add', load)
    })
    load()
    return this
  }

  saveDataLocal(traceData: TraceData): void {
    traceData.updateTime = Date.now()
    this._traceData = traceData
  }

  getTraceData(id: string | number, btm: number, etm: number): Promise<{ data?: TrackPoint[] }> {
    const k = leaflet.QvOptions?.map?.key ?? ''
    const removal = new AbortController()
    this._traceLayer.once('remove', () => removal.abort())
    return http.get(SHIP_TRACE_INFO_KEY, { k, id, mmsiCode: id, btm, etm }, { signal: removal.signal })
  }

  drawController(traceData: TraceData, _id: string | number | undefined, options: TraceOptions = {}): void {
    const { points } = traceData
    if (!points.length) return
    const special = (traceData.specialResul = [] as TrackPoint[])
    for (const point of points) {
      point.latitude = Number(point.lat)
      point.longitude = Number(point.lon)
      point.postime = point.utc
    }
    const merged = TrackUtil.dataListMerge(points, special)!
    const lineData = TrackUtil.calcuteDateLineVals(merged, 'longitude', LATLON)
    const startStopData = TrackUtil.getStartStopDateLine(special, lineData, 'longitude')
    const Layers = this.drawHistroyInterface(lineData, startStopData, options)
    this.LineObject = { Layers, data: { sourceData: traceData, lineData, startStopData } }
  }

  drawHistroyInterface(
    points: TrackPoint[],
    _startStop: TrackPoint[] | undefined,
    options: TraceOptions = {},
  ): LayerGroup {
    const line = this.drawVoyageLine(points, options)
    // Zoom first, because the zoom determines which circles and arrows are drawn.
    if (options.fitBounds) this.setFitBounds()
    this._traceLayer.addLayer(line)
    this._drawMarkers(this.drawVoyagePoint(points, options), this.drawVoyageDirection(points))
    return this._traceLayer
  }

  drawVoyageLine(points: TrackPoint[], options: TraceOptions = {}): L.Polyline {
    const normalLatlng = points.map((point) => L.latLng(...degreesOf(point)))
    const transLatLng = normalLatlng.map(({ lat, lng }) => correctTrackLatLng(lat, lng))
    const shown = positionFor(this._map?.getMapType(), normalLatlng, transLatLng)
    const line = L.polyline(shown, {
      weight: options.lineWidth || 2,
      color: options.lineColor || '#0073f5',
      opacity: options.opacity || 1,
      dashArray: options.lineStyle === 'dashed' ? '10,5' : undefined,
      normalLatlng,
      transLatLng,
    })
    this._traceBounds = line.getBounds()
    return line
  }

  /** Creates circles that are far enough apart on the screen. With `bounds`, only those inside them. */
  drawVoyagePoint(points: TrackPoint[], options: TraceOptions = {}, bounds?: LatLngBounds): LayerGroup {
    const distance = options.sparse || MIN_POINT_DISTANCE
    const spaced = TrackUtil.pointDataSparing(points, 'latitude', 'longitude', LATLON, this._map, distance)
    const visible = bounds ? spaced.filter((point) => bounds.contains(degreesOf(point) as [number, number])) : spaced
    return L.layerGroup(visible.map((point) => this._circle(point, options)))
  }

  drawVoyageDirection(points: TrackPoint[]): LayerGroup {
    return TrackUtil.getDirectionLayer(points, this._map!)!
  }

  addTo(map: QvMap): void {
    this._map = map
    this._traceLayer.addTo(map)
    if (this._traceData && !this.LineObject) this.drawController(this._traceData, undefined, this._traceOptions)
  }

  remove(): void {
    this._traceLayer.remove()
  }

  setSparse(sparse: number): void {
    this.setOptions({ sparse })
  }

  /** Redraws the circles and arrows for the visible part of the map. Call this after the map has moved. */
  redrawVoyagePoint(): void {
    if (!this._map || !this.LineObject) return
    const { lineData } = this.LineObject.data
    const nearby = this._map.getBounds().pad(0.5)
    this._drawMarkers(this.drawVoyagePoint(lineData, this._traceOptions, nearby), this.drawVoyageDirection(lineData))
  }

  setFitBounds(): void {
    if (this._traceBounds) this._map?.fitBounds(this._traceBounds, { animate: false, maxZoom: maxFitZoom })
  }

  getTrace(): TraceData | undefined {
    return this._traceData
  }

  setOptions(options: TraceOptions): void {
    Object.assign(this._traceOptions, options)
    this._traceLayer.clearLayers()
    if (this._traceData) this.drawController(this._traceData, undefined, this._traceOptions)
  }

  private _drawMarkers(...markers: LayerGroup[]): void {
    for (const layer of this._markers) this._traceLayer.removeLayer(layer)
    for (const layer of markers) this._traceLayer.addLayer(layer)
    this._markers = markers
  }

  private _circle(point: TrackPoint, options: TraceOptions): L.CircleMarker {
    const normalLatlng: LatLng = L.latLng(...degreesOf(point))
    const transLatLng = correctTrackLatLng(normalLatlng.lat, normalLatlng.lng)
    const colour = colourOf(reportedSpeed(point.speed), options.pointColor)
    const circle = L.circleMarker(positionFor(this._map?.getMapType(), normalLatlng, transLatLng), {
      radius: 3,
      color: colour,
      fillColor: colour,
      weight: options.pointWeight || 1,
      opacity: 1,
      fillOpacity: 1,
      normalLatlng,
      transLatLng,
    })
    const label = labelText(point, options.timeFormat)
    return label ? circle.bindTooltip(new Label(label, labelOptions)) : circle
  }
}
