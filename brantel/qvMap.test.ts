import L from 'leaflet'
import { afterEach, expect, it, vi } from 'vitest'

vi.hoisted(() => {
  window.velmoraSettings = { map: { chartTilesUrl: 'https://chart.example', baseTilesUrl: 'https://tiles.example' } }
})

import { QvMap } from './qvMap'

const maps: QvMap[] = []
afterEach(() => maps.splice(0).forEach((map) => map.remove()))

function newMap(): QvMap {
  const map = new QvMap(document.createElement('div'), { center: [30, 120], zoom: 11, mapType: 'chart' })
  maps.push(map)
  return map
}

it('keeps its centre and zoom when the base layer changes, also under a weather layer', () => {
  const map = newMap()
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
