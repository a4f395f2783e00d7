/*
 * Checks the calculations behind a drawn track: continuous longitudes, thinning, merging of stops,
 * and arrows. `at` builds points on the equator in scaled integers, and `longitudes` turns results
 * back into degrees. The stub map equates a degree with a pixel, so expected spacings can be read
 * straight from the coordinates.
 */
import L from 'leaflet'
import { describe, expect, it } from 'vitest'
import type { QvMap } from './qvMap'
import { TrackUtil, type TrackPoint } from './trackUtil'

/**
 * Must equal `LATLON`, which `curTracksUtil`, `getDateLineByShip` and the arrows use without
 * taking a scale.
 */
const scale = 1_000_000
const at = (...degrees: number[]): TrackPoint[] =>
  degrees.map((longitude) => ({ lat: 0, lon: 0, latitude: 0, longitude: Math.round(longitude * scale) }))
const longitudes = (points?: TrackPoint[]) => points?.map(({ longitude }) => longitude! / scale)

describe('a track across the 180° meridian', () => {
  // From 179.9 to -179.9 the difference is 359.8, so shifting starts and adds 360, giving 180.1.
  // The jump from -179.5 to 179.8 ends it, and 179.8 stays. A difference of exactly 180 already
  // counts.
  it.each([
    ['eastwards and back', [179.9, -179.9, -179.5, 179.8], [179.9, 180.1, 180.5, 179.8]],
    ['westwards', [-179.9, 179.9], [-179.9, -180.1]],
    ['by a jump of exactly half a turn', [90, -90], [90, 270]],
    ['not at all', [120, 121, 122], [120, 121, 122]],
  ])('gets continuous longitudes: %s', (_, before, after) => {
    expect(longitudes(TrackUtil.calcuteDateLineVals(at(...before), 'longitude', scale))).toEqual(after)
  })

  // Walking back from -179.8, the step to 179.5 starts the shift, so 360 is subtracted from all
  // three points. `getDateLineByShip` uses only the sign of the ship's longitude, so -170 needs no
  // scaling.
  it('can be unwrapped starting from its end', () => {
    expect(longitudes(TrackUtil.curTracksUtil(at(175, 178, 179.5), -179.8 * scale))).toEqual([-185, -182, -180.5])
    expect(longitudes(TrackUtil.getDateLineByShip(at(179, -179), -170, 'longitude'))).toEqual([-181, -179])
  })
})

/** One pixel per degree. */
const map = {
  latLngToLayerPoint: (place: L.LatLngExpression) => L.point(L.latLng(place).lng, -L.latLng(place).lat),
  // Far below the limit of 200,000 for a segment, so here only the spacing in pixels decides about
  // arrows.
  distance: () => 1000,
  getBounds: () => L.latLngBounds([-90, -2000], [90, 2000]),
  getMapType: () => 'chart',
} as unknown as QvMap

it.each([
  [undefined, [0, 70]],
  [30, [0, 40, 70]],
])('points closer than %s pixels are left out, except for the first and the last', (limit, kept) => {
  const thinned = TrackUtil.pointDataSparing(at(0, 40, 70), 'latitude', 'longitude', scale, map, limit)
  expect(longitudes(thinned)).toEqual(kept)
})

// Three points get past the early return for short lists. The missing map then throws, and the
// catch hands back the same array.
it('without a map, no point is left out', () => {
  const points = at(0, 1, 2)
  expect(TrackUtil.pointDataSparing(points, 'latitude', 'longitude', scale, undefined)).toBe(points)
})

it('start and stop entries are merged into the track by time', () => {
  const entry = (postime: number, navigate_status?: string) => ({ lat: 0, lon: 0, postime, navigate_status })
  // Latest first, as the merge reads from the end. The unmatched entry with status 1 is dropped,
  // 20 passes its status to the track's point, and 25 is inserted.
  const special = [entry(25, '2'), entry(20, '3'), entry(5, '1')]
  const merged = TrackUtil.dataListMerge([entry(10), entry(20), entry(30)], special)
  expect(merged).toEqual([entry(10), entry(20, '3'), entry(25, '2'), entry(30)])
})

describe('arrows', () => {
  it.each([
    ['north', 1, 0, 0],
    ['north-east', 1, 1, 45],
    ['east', 0, 1, 90],
    ['south', -1, 0, 180],
    ['south-west', -1, -1, 225],
    ['west', 0, -1, 270],
  ])('point %s', (_, lat, lng, bearing) => {
    expect(TrackUtil.getVoMarkerRotate(L.latLng(0, 0), L.latLng(lat, lng))).toBe(bearing)
  })

  it('need six points, and have the right direction on short segments with corrected positions', () => {
    const arrows = (count: number, step: number) => {
      const points = at(...Array.from({ length: count }, (_, index) => -150 - index * step))
      return TrackUtil.getDirectionLayer(points, map)!.getLayers() as L.Marker[]
    }
    // Five points have four midpoints, of which only index 2 is a candidate, and a single arrow is
    // not drawn. A sixth point adds index 3.
    expect(arrows(5, 100)).toHaveLength(0)
    expect(arrows(6, 100)).toHaveLength(2)

    // At 100,000 pixels per degree, steps of 0.001° are 100 pixels apart, enough for arrows on
    // very short segments.
    const close = { ...map, latLngToLayerPoint: (place: L.LatLng) => L.point(place.lng * 1e5, 0) } as unknown as QvMap
    const eastwards = Array.from({ length: 8 }, (_, index) => at(122 + index / 1000)[0]!)
    for (const point of eastwards) point.latitude = 30 * scale
    for (const arrow of TrackUtil.getDirectionLayer(eastwards, close)!.getLayers() as L.Marker[]) {
      expect(arrow.options.rotationAngle).toBeCloseTo(90, 0)
    }
  })
})
