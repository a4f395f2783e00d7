import L, { type LatLng, type LayerGroup } from 'leaflet'
import { MAP_CONSTANTS } from './constants'
import { GPSCorrect, positionFor } from './correction'
import arrow from './pictures/arrow.png?inline'
import type { QvMap } from './qvMap'
import { RotatedMarker } from './rotatedMarker'

const { LATLON, MIN_POINT_DISTANCE } = MAP_CONSTANTS

/** A point of a track as the service sends it, and from `latitude` on the fields that drawing adds. */
export interface TrackPoint {
  lat: number
  lon: number
  /** Seconds since 1970. */
  utc?: number
  speed?: number | string
  course?: number | string
  navigate_status?: number | string
  latitude?: number
  /** Continues past 180° where the track crosses the date line. */
  longitude?: number
  postime?: number
  oldlon?: number
}

type Field = 'longitude' | 'latitude' | 'lat' | 'lon'

export interface Midpoint {
  /** The index of the point that ends the segment. */
  postionvalue: number
  midpointlnglat: LatLng
}

export interface Arrow {
  value: LatLng
  /** The position that the arrow points to. */
  directvalue: LatLng
}

const arrowIcon = L.icon({ iconUrl: arrow, iconSize: [10, 10], iconAnchor: [5, 5], shadowSize: [0, 0] })

const hasStatus = (point: TrackPoint, ...codes: number[]) => codes.includes(Number(point.navigate_status))

function ignoreErrors(task: () => void): void {
  try {
    task()
  } catch {
    // If a point of the track is faulty, draw it and the points behind it as received.
  }
}

/** Shifts the points beyond the 180° meridian by 360°, or the line of a track would run back around the globe. */
function unwrap(points: TrackPoint[], field: Field, scale: number, start: number): void {
  let previous = start
  let reference = start
  let isShifting = false
  for (const point of points) {
    const value = point[field]!
    point.oldlon = value
    if (Math.abs(previous - value) / scale >= 180) {
      isShifting = !isShifting
      reference = previous
    }
    if (isShifting) point[field] = TrackUtil.getCalcuteLtlg(reference, value, scale)
    previous = value
  }
}

export const TrackUtil = {
  calcuteLngLat: (reference: number, degrees: number): number => TrackUtil.getCalcuteLtlg(reference, degrees, 1),

  getCalcuteLtlg(reference: number, value: number, scale: number): number {
    return Number(reference) ? Number(value) + Math.sign(reference) * 360 * scale : value
  },

  calcuteDateLineVals(list: TrackPoint[], field: Field, scale: number): TrackPoint[] {
    if (list.length > 1) ignoreErrors(() => unwrap(list, field, scale, list[0]![field]!))
    return list
  },

  getDateLineByShip(list: TrackPoint[] | undefined, shipLongitude: number, field: Field): TrackPoint[] | undefined {
    if (!list) return undefined
    if (!(shipLongitude * Number(list[0]?.[field]) < 0)) return TrackUtil.calcuteDateLineVals(list, field, LATLON)
    return TrackUtil.calcuteDateLineVals(list.reverse(), field, LATLON).reverse()
  },

  /** Leaves out points that are too close to the previous one on the screen. The first and the last point stay. */
  pointDataSparing(
    list: TrackPoint[],
    latField: Field,
    lngField: Field,
    scale: number,
    map: L.Map | undefined,
    limit?: number,
  ): TrackPoint[] {
    if (list.length <= 2) return list
    const distance = limit || MIN_POINT_DISTANCE
    try {
      const onScreen = (point: TrackPoint) =>
        map!.latLngToLayerPoint([point[latField]! / scale, point[lngField]! / scale])
      let last = onScreen(list[0]!)
      const between = list.slice(1, -1).filter((point) => {
        const place = onScreen(point)
        const isKept = place.distanceTo(last) > distance
        if (isKept) last = place
        return isKept
      })
      return [list[0]!, ...between, list.at(-1)!]
    } catch {
      return list
    }
  },

  /** Copies the unwrapped longitude of each stop from the track to its start or stop entry. */
  getStartStopDateLine(
    special: TrackPoint[] | undefined,
    list: TrackPoint[],
    field: Field,
  ): TrackPoint[] | undefined {
    if (!special?.length) return undefined
    const stops = new Map(list.filter((point) => hasStatus(point, 2, 3, 4)).map((point) => [point.postime, point]))
    for (const entry of special) {
      const stop = stops.get(entry.postime)
      if (stop) entry[field] = stop[field]!
    }
    return special
  },

  /** Merges a track with its start and stop entries, which are sorted latest first. */
  dataListMerge(list: TrackPoint[] | undefined, special?: TrackPoint[]): TrackPoint[] | undefined {
    if (!list?.length) return special
    if (!special?.length) return list
    const merged: TrackPoint[] = []
    let next = special.length - 1
    const takeSpecial = () => {
      const entry = special[next--]!
      if (!hasStatus(entry, 1)) merged.push(entry)
    }
    for (const point of list) {
      while (next >= 0 && special[next]!.postime! < point.postime!) takeSpecial()
      const isStop = next >= 0 && special[next]!.postime === point.postime
      merged.push(isStop ? { ...point, navigate_status: special[next--]!.navigate_status } : point)
    }
    while (next >= 0) takeSpecial()
    return merged
  },

  curTracksUtil(list: TrackPoint[] | undefined, reference: number): TrackPoint[] | undefined {
    if (!list || list.length < 2) return undefined
    ignoreErrors(() => unwrap([...list].reverse(), 'longitude', LATLON, reference))
    return list
  },

  /** The bearing from one position to the other, clockwise from north. */
  getVoMarkerRotate(from: LatLng, to: LatLng): number {
    const [east, north] = [to.lng - from.lng, to.lat - from.lat]
    if (!east) return north > 0 ? 0 : 180
    return ((Math.atan2(east, north) * 180) / Math.PI + 360) % 360
  },

  getRotatePoint(list: TrackPoint[]): Midpoint[] | undefined {
    if (list.length < 2) return undefined
    return list.slice(1).map((end, index) => {
      const start = list[index]!
      const lat = (start.latitude! + end.latitude!) / 2 / LATLON
      const lng = (start.longitude! + end.longitude!) / 2 / LATLON
      return { postionvalue: index + 1, midpointlnglat: L.latLng(lat, lng) }
    })
  },

  getDirectionLayer(list: TrackPoint[] | undefined, map: QvMap): LayerGroup | undefined {
    if (!list) return undefined
    const layer = L.layerGroup()
    ignoreErrors(() => {
      const arrows = TrackUtil.spaVoyageDirec(TrackUtil.getRotatePoint(list) ?? [], list, map)
      if (arrows.length < 2) return
      const view = map.getBounds()
      for (const { value, directvalue } of arrows) {
        if (!view.contains(value)) continue
        const corrected = GPSCorrect(value.lat, value.lng)
        new RotatedMarker(positionFor(map.getMapType(), value, corrected), {
          icon: arrowIcon,
          // Correct both ends. Otherwise the correction would be longer than a short segment and turn its arrow.
          rotationAngle: TrackUtil.getVoMarkerRotate(corrected, directvalue),
          normalLatlng: value,
          transLatLng: corrected,
          interactive: false,
          keyboard: false,
        }).addTo(layer)
      }
    })
    return layer
  },

  /** Chooses the segments with an arrow: far enough from the previous arrow on the screen, and not too long. */
  spaVoyageDirec(midpoints: Midpoint[], list: TrackPoint[], map: QvMap): Arrow[] {
    const arrows: Arrow[] = []
    if (midpoints.length < 2) return arrows
    let last = map.latLngToLayerPoint(midpoints[0]!.midpointlnglat)
    for (let index = 2; index < midpoints.length - 1; index++) {
      const { midpointlnglat: value, postionvalue } = midpoints[index]!
      const place = map.latLngToLayerPoint(value)
      if (place.distanceTo(last) <= (index === 2 ? 30 : 55)) continue
      if (map.distance(value, midpoints[index + 1]!.midpointlnglat) >= 200_000) continue
      last = place
      const end = list[postionvalue]!
      arrows.push({ value, directvalue: GPSCorrect(end.latitude! / LATLON, end.longitude! / LATLON) })
    }
    return arrows
  },
}
