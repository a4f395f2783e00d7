import { expect, it } from 'vitest'
import { correctTrackLatLng, GPSCorrect, gridOffset } from './correction'
import { offsetGrid } from './offsetGrid'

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

it('the grid covers the coast, and ships and tracks are moved alike', () => {
  expect(offsetGrid.size).toBeGreaterThan(8_000)
  expect(offsetGrid.size).toBeLessThan(15_000)
  const ship = GPSCorrect(30, 122)
  const track = correctTrackLatLng(30, 122)
  expect(ship.distanceTo(track)).toBeLessThan(10)
  expect(ship.distanceTo([30, 122])).toBeGreaterThan(300)
  expect(GPSCorrect(35, -150)).toMatchObject({ lat: 35, lng: -150 })
})
