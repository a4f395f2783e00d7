/*
 * Checks the two ways to correct a position: `GPSCorrect` computes it for ships, and
 * `correctTrackLatLng` looks it up in a grid for tracks. Exact offsets are tested first, then the
 * agreement of both at many ports, and finally the size of the grid.
 */
import { expect, it } from 'vitest'
import { correctTrackLatLng, GPSCorrect, gridOffset } from './correction'
import { offsetGrid } from './offsetGrid'

// Offsets are in millionths of a degree, so -2317 moves latitude 20.25 to 20.247683. In the last
// row the lookup wraps the longitude, but the result stays near -249.75, so that the track remains
// unbroken.
it.each([
  ['in a cell known exactly', 20.25, 110.25, -2317, 4320],
  ['in the free waters of Hong Kong, over a cell', 22.3, 114.1, 0, 0],
  ['on a corner of the free waters', 22.08333, 113.9522, 0, 0],
  ['far from the grid', 50, 10, 0, 0],
  ['on a track that has run past 180°', 20.25, 110.25 - 360, -2317, 4320],
])('a track point %s', (_, lat, lng, offsetLat, offsetLng) => {
  expect(gridOffset({ lat, lng })).toEqual({ offsetLat, offsetLng })
  const corrected = correctTrackLatLng(lat, lng)
  expect(corrected.lat).toBeCloseTo(lat + offsetLat / 1e6, 9)
  expect(corrected.lng).toBeCloseTo(lng + offsetLng / 1e6, 9)
})

/** The smallest and the largest offset of the tiles that is plausible there, in metres. */
const offset = [300, 700]
/**
 * As both limits are zero, the ship must not move at all.
 */
const none = [0, 0]

it.each([
  ['Shanghai', 31.38, 121.6, offset],
  ['Huangpu', 23.09, 113.43, offset],
  ['Shekou', 22.47, 113.91, offset],
  ['Fangchenggang', 21.6, 108.34, offset],
  ['Nanjing', 32.13, 118.75, offset],
  ['Chongqing', 29.62, 106.6, offset],
  ['Dandong', 39.82, 124.15, offset],
  ['Xiamen', 24.45, 118.05, offset],
  ['Hong Kong', 22.33, 114.12, none],
  ['Macau', 22.16, 113.57, none],
  ['Kaohsiung', 22.6, 120.28, none],
  ['Busan', 35.1, 129.05, none],
  ['Incheon', 37.45, 126.6, none],
  ['Nagasaki', 32.74, 129.86, none],
  ['Vladivostok', 43.1, 131.9, none],
  ['Haiphong', 20.87, 106.69, none],
  ['Cam Pha', 21.02, 107.35, none],
  ['Manila', 14.6, 120.95, none],
  ['Singapore', 1.26, 103.82, none],
  ['Rotterdam', 51.95, 4.05, none],
  ['Los Angeles', 33.73, -118.26, none],
])('a ship in %s is shown on its own track', (_, lat, lng, [least, most]) => {
  const ship = GPSCorrect(lat, lng)
  // The two methods may differ slightly, but by less than 30 metres.
  expect(ship.distanceTo(correctTrackLatLng(lat, lng))).toBeLessThan(30)
  expect(ship.distanceTo([lat, lng])).toBeGreaterThanOrEqual(least!)
  expect(ship.distanceTo([lat, lng])).toBeLessThanOrEqual(most!)
})

it('the grid covers the coast and the rivers, not the whole country', () => {
  expect(offsetGrid.size).toBeGreaterThan(8_000)
  expect(offsetGrid.size).toBeLessThan(15_000)
})
