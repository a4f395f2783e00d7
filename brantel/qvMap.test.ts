/*
 * Tests `QvMap` on real Leaflet maps: the view and the shared chart when base layers change, and
 * the repeated requests for failed tiles.
 */
import L from 'leaflet'
import { afterEach, expect, it, vi } from 'vitest'

// Must run before the imports, because `qvMap` reads its tile URLs once, while it is loaded.
vi.hoisted(() => {
  window.velmoraSettings = { map: { chartTilesUrl: 'https://chart.example', baseTilesUrl: 'https://tiles.example' } }
})

import { QvMap } from './qvMap'

const maps: QvMap[] = []
afterEach(() => maps.splice(0).forEach((map) => map.remove()))

function newMap(): QvMap {
  const element = document.createElement('div')
  // Leaflet takes the map's size from these and chooses the tiles to create by it.
  Object.defineProperties(element, { clientWidth: { value: 400 }, clientHeight: { value: 400 } })
  document.body.append(element)
  const map = new QvMap(element, { center: [30, 120], zoom: 11, mapType: 'chart' })
  maps.push(map)
  return map
}

it('keeps its centre and zoom when the base layer changes, also under a weather layer', () => {
  const map = newMap()
  // Its `maxZoom` of 6 would pull the map down from zoom 11 if the map had no limits of its own.
  L.tileLayer('https://weather.example/{z}/{x}/{y}', { minZoom: 2, maxZoom: 6 }).addTo(map)
  for (const type of ['map', 'sat', 'chart']) {
    map.setMapType(type)
    expect(map.getZoom()).toBe(11)
    expect(map.getCenter().distanceTo([30, 120])).toBeLessThan(100)
  }
})

it('does not remove the chart from another map when its own base layer changes', () => {
  const [first, second] = [newMap(), newMap()]
  const chart = second.layer!
  first.setMapType('map')
  expect(second.hasLayer(chart)).toBe(true)
  first.setMapType('chart')
  expect(first.layer).toBe(chart)
})

it.each(['map', 'chart'])('requests failed tiles of the type "%s" again until they load, less and less often', (type) => {
  vi.useFakeTimers()
  const map = newMap()
  map.setMapType(type)
  const tile = map.getContainer().querySelector<HTMLImageElement>('.leaflet-tile')!
  const address = tile.src
  const requests: number[] = []
  const start = Date.now()
  const setSource = vi.spyOn(tile, 'src', 'set').mockImplementation((source) => {
    // Leaves out the image for failed tiles, which Leaflet sets as a source too.
    if (source === address) requests.push((Date.now() - start) / 1000)
  })
  // The chart has an image for failed tiles. Without a connection, that fails too.
  const fail = () => [0, 1].forEach(() => tile.dispatchEvent(new Event('error')))
  fail()
  for (const seconds of [5, 10]) {
    vi.advanceTimersByTime(seconds * 1000)
    fail()
  }
  map.remove()
  maps.pop()
  vi.advanceTimersByTime(100_000)
  // The pauses are 5 s and 10 s. The third, 20 s, would end at 35 s, but by then the tile has left
  // the page with its map.
  expect(requests).toEqual([5, 15])
  setSource.mockRestore()
  vi.useRealTimers()
})
