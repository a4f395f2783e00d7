/*
 * Checks the points, labels and zoom of a track drawn from a stubbed answer. `drawn` adds a
 * `Trace` to the shared map, waits for it and returns the circles found there.
 */
import L from 'leaflet'
import { afterEach, beforeEach, expect, it, vi } from 'vitest'

vi.hoisted(() => {
  window.velmoraSettings = { map: { trackUrl: 'https://tracks.example' } }
})

import { QvMap } from './qvMap'
import { Trace, type TraceOptions } from './trace'
import type { TrackPoint } from './trackUtil'

let map: QvMap

beforeEach(() => {
  vi.spyOn(console, 'info').mockImplementation(() => {})
  const element = document.createElement('div')
  // A detached element has no size, and Leaflet needs one to find the zoom at which bounds fit.
  Object.defineProperties(element, { clientWidth: { value: 400 }, clientHeight: { value: 400 } })
  map = new QvMap(element, { center: [30, 120], zoom: 5, mapType: 'chart', key: 'k' })
})
afterEach(() => map.remove())

async function drawn(points: Partial<TrackPoint>[], options?: TraceOptions): Promise<L.CircleMarker[]> {
  // Unless a test says otherwise, the points lie 0.001° apart on one parallel.
  const data = points.map((point, index) => ({ lat: 30_000_000, lon: 120_000_000 + index * 1000, ...point }))
  vi.stubGlobal('fetch', async () => Response.json({ data }))
  const trace = new Trace('413000000', 0, 1, options)
  trace.addTo(map)
  await trace.drawn
  const circles: L.CircleMarker[] = []
  map.eachLayer((layer) => layer instanceof L.CircleMarker && circles.push(layer))
  return circles
}

/**
 * Months count from 0, so 2 is March. Local time makes the label the same in any time zone.
 */
const noon = Math.floor(new Date(2024, 2, 5, 12).getTime() / 1000)

// Speeds of 0 and 102.3 take the colour from the options, and 102.3 is left out of the label. A
// point without time, speed and course gets no label.
it.each<[Partial<TrackPoint>, string, string | undefined]>([
  [{ speed: 12.5, course: 90, utc: noon }, '#17bf00', '&nbsp;03-05 12:00 &nbsp;&nbsp;12.5kn/90°'],
  [{ speed: '7', course: 0 }, '#ff9f19', '&nbsp; &nbsp;&nbsp;7kn/°'],
  [{ speed: 3 }, '#f23030', '&nbsp; &nbsp;&nbsp;3kn/°'],
  [{ speed: '0', utc: noon }, '#123456', '&nbsp;03-05 12:00 &nbsp;&nbsp;0kn/°'],
  [{ speed: 0, course: 0 }, '#123456', undefined],
  [{ speed: 102.3, course: 90 }, '#123456', '&nbsp; &nbsp;&nbsp;kn/90°'],
])('the point %o has the colour %s and the label "%s"', async (point, colour, text) => {
  const [circle] = await drawn([point], { pointColor: '#123456', timeFormat: 'MM-dd hh:mm' })
  expect(circle!.options.color).toBe(colour)
  expect(circle!.getTooltip()?.getContent()).toBe(text)
})

it('leaves out points without a position', async () => {
  const nowhere = [null, {}, { lat: null, lon: null }, { lat: 0, lon: 0 }, { lat: 91_000_000, lon: 181_000_000 }]
  // Reads `data` only when a request is made, so the second track gets the list assigned later.
  vi.stubGlobal('fetch', async () => Response.json({ data }))
  let data: unknown[] = [nowhere[0], { lat: 30_000_000, lon: 122_000_000 }, ...nowhere, { lat: 31_000_000, lon: 123_000_000 }]
  const track = new Trace('413000000', 0, 1)
  track.addTo(map)
  expect(await track.drawn).toBe(true)
  // The order is west, south, east, north. A point at 0/0 or 91/181 would have widened it.
  expect(track._traceBounds!.toBBoxString()).toBe('122,30,123,31')
  data = nowhere
  expect(await new Trace('413000000', 0, 1).drawn).toBe(false)
})

it('zooms to the track, but not further than 15 for a ship that hardly moves', async () => {
  await drawn([{}, { lon: 121_000_000 }], { fitBounds: true })
  // At zoom 9 one degree of longitude spans about 364 of the 400 pixels; at zoom 10 it would be
  // 728.
  expect(map.getZoom()).toBe(9)
  await drawn([{}, { lon: 120_000_100 }], { fitBounds: true })
  // 0.0001° is about 2 pixels wide at zoom 15, so the bounds alone would allow a closer view.
  expect(map.getZoom()).toBe(15)
})
