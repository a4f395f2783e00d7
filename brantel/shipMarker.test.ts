/*
 * Checks ships on a Leaflet map, from the stubbed answer of the service to the icon, its rotation
 * and the label. Most tests go through `drawn`, which adds a ship and waits until its position has
 * been handled; those about timing stub `fetch` themselves and decide when it answers. The shared
 * `map` is renewed before each test, and a test that removes it must leave a new one for
 * `afterEach`.
 */
import { afterEach, beforeEach, expect, it, vi } from 'vitest'

vi.hoisted(() => {
  window.velmoraSettings = { map: { shipDataUrl: 'https://ships.example' } }
})

import { EventBus, MAP_TYPE_CHANGE_KEY } from './eventBus'
import { QvMap } from './qvMap'
import type { ShipPosition } from './shipData'
import { AddShip, type ShipMarkerOptions } from './shipMarker'

let map: QvMap
const options = { zoom: 5, mapType: 'chart', key: 'k' } as const
const newMap = () => new QvMap(document.createElement('div'), { ...options, center: [30, 120] })

beforeEach(() => {
  map = newMap()
})
// Removing the map also unsubscribes its ships from the shared `EventBus`. A leftover subscriber
// would make `fire` return true in the test that expects false.
afterEach(() => map.remove())

async function drawn(position: ShipPosition = {}, options?: ShipMarkerOptions): Promise<AddShip> {
  // Coordinates are in millionths of a degree. A field passed as undefined overrides the default
  // and then disappears from the JSON.
  const body = { status: 0, data: [{ lat: 31_230_000, lon: 121_470_000, ...position }] }
  vi.stubGlobal('fetch', async () => Response.json(body))
  const ship = new AddShip('413000000', options)
  ship.addTo(map)
  // `drawn` settles only after the queue and the wait for the next drawing, so the marker can't be
  // examined earlier.
  await ship.drawn
  return ship
}

const iconWidth = (ship: AddShip) => (ship.marker()!.options.icon!.options.iconSize as number[])[0]

it('uses the position for the map type, also after it was moved', async () => {
  const ship = await drawn()
  expect(ship.getLatLng()).toMatchObject({ lat: 31.23, lng: 121.47 })
  map.setMapType('sat')
  // Other map types show the corrected position, here more than 300 metres from the reported one.
  expect(ship.getLatLng()!.distanceTo([31.23, 121.47])).toBeGreaterThan(300)
  ship.setLatLng(30, 122)
  // `setLatLng` takes the uncorrected position, so the marker is shown elsewhere until the map is
  // a chart again.
  expect(ship.getLatLng()!.lat).not.toBe(30)
  map.setMapType('chart')
  expect(ship.getLatLng()).toMatchObject({ lat: 30, lng: 122 })
})

// A heading of 0 or 511 gives way to the course, and without either the angle is 0. Width 32 means
// moving, 26 at rest: 3.1 knots overrides status 5, while 2.5 knots needs status 1 or none. The
// speeds 'fast' and 102.3 count as no movement.
it.each([
  [{ heading: 0, course: 90, speed: 3.1, nav_status: 5 }, 90, 32],
  [{ heading: 45, course: 90, speed: '2.5', nav_status: '1' }, 45, 32],
  [{ heading: 511, course: 90, speed: 5 }, 90, 32],
  [{ speed: 2.5 }, 0, 32],
  [{ speed: 2.5, nav_status: 5 }, 0, 26],
  [{ speed: 0.3 }, 0, 26],
  [{ speed: 'fast' }, 0, 26],
  [{ speed: 102.3 }, 0, 26],
])('%o rotates the icon by %i degrees and makes it %i pixels wide', async (position, rotation, width) => {
  const ship = await drawn(position)
  expect(ship.marker()!.options.rotationAngle).toBe(rotation)
  // Leaflet rewrites the transform whenever it places the icon, so the angle must be in the
  // element's style and not only in the options.
  expect(ship.marker()!._icon!.style.transform).toContain(`rotate(${rotation}deg)`)
  expect(iconWidth(ship)).toBe(width)
})

it('escapes names, and shows an HTML element as it is', async () => {
  const ship = await drawn({}, { tag: '<img src=x>', showTag: true })
  const tooltip = () => map.getPane('tooltipPane')!
  expect(tooltip().textContent).toContain('<img src=x>')
  expect(tooltip().querySelector('img')).toBeNull()
  ship.setContent('<b>x</b>')
  expect(tooltip().textContent).toBe('<b>x</b>')
  const element = document.createElement('b')
  ship.setContent(element)
  // The element itself is inserted, not a copy, so the caller can go on changing it.
  expect(tooltip().contains(element)).toBe(true)
})

it('opens its label only on request, and keeps that state when it is added to the map again', async () => {
  // `drawShip` opens the label only for the boolean true, so the string 'true' leaves it closed.
  const ship = await drawn({}, { tag: 'A', showTag: 'true' as never })
  const isOpen = () => ship.marker()!.isTooltipOpen()
  expect(isOpen()).toBe(false)
  ship.remove()
  ship.addTo(map)
  expect(isOpen()).toBe(false)
  ship.showTag()
  ship.remove()
  ship.addTo(map)
  expect(isOpen()).toBe(true)
})

it('keeps its label closed if its position arrives while the user drags the map', async () => {
  const isMoving = vi.spyOn(map.dragging as unknown as { moving(): boolean }, 'moving').mockReturnValue(true)
  const ship = await drawn({}, { tag: 'A' })
  isMoving.mockReturnValue(false)
  // The end of the drag must not open a label that was never asked for.
  map.fire('moveend')
  expect(ship.marker()!.isTooltipOpen()).toBe(false)
})

it('unsubscribes from the event bus when it or its map is removed', async () => {
  const ship = await drawn()
  expect(EventBus.fire(MAP_TYPE_CHANGE_KEY)).toBe(true)
  ship.remove()
  expect(EventBus.fire(MAP_TYPE_CHANGE_KEY)).toBe(false)
  ship.addTo(map)
  expect(EventBus.fire(MAP_TYPE_CHANGE_KEY)).toBe(true)
  // The ship isn't removed itself here; its layer group hears of it from the map.
  map.remove()
  expect(EventBus.fire(MAP_TYPE_CHANGE_KEY)).toBe(false)
  map = newMap()
})

// 91° and 181° lie outside the valid ranges, and 0/0 counts as no position. `drawn` then resolves
// to false instead of rejecting.
it.each([
  ['missing', { lat: undefined, lon: undefined }],
  ['empty', { lat: '', lon: null as never }],
  ['not available', { lat: 91_000_000, lon: 181_000_000 }],
  ['0° N 0° E', { lat: 0, lon: '0' }],
])('draws nothing if the position is %s', async (_, position) => {
  const ship = await drawn(position)
  expect(await ship.drawn).toBe(false)
  expect(ship.marker()).toBeUndefined()
})

it('replaces its marker when a newer position is drawn, and keeps it when the first response arrives later', async () => {
  let respond = (_: Response) => {}
  vi.stubGlobal('fetch', () => new Promise((resolve) => (respond = resolve)))
  const ship = new AddShip('413000000')
  ship.addTo(map)
  // The second call removes the first marker. Both mark the request already sent as drawn, so its
  // late answer with latitude 29 is ignored.
  for (const lat of [30_000_000, 31_000_000]) ship.drawShip({ lat, lon: 122_000_000 })
  respond(Response.json({ status: 0, data: [{ lat: 29_000_000, lon: 122_000_000 }] }))
  await ship.drawn
  expect(ship.getLatLng()!.lat).toBe(31)
  expect(ship.layers.getLayers()).toHaveLength(1)
})

it('aborts its requests when it is removed, and asks for its position when it is added again', async () => {
  const signals: AbortSignal[] = []
  vi.stubGlobal('fetch', (_: string, { signal }: RequestInit) => {
    signals.push(signal!)
    return new Promise(() => {})
  })
  const ship = new AddShip('413000000')
  ship.addTo(map)
  // Adds a second request beside the one the constructor sent; both share the signal that removal
  // aborts.
  void ship.getShip()
  map.remove()
  map = newMap()
  // A ship without a marker loads again when it is added, now with a new signal, hence the false
  // at the end.
  ship.addTo(map)
  expect(signals.map(({ aborted }) => aborted)).toEqual([true, true, false])
})

it.each([29, 100])('draws nothing if the service answers %i: no position or a wrong id', async (status) => {
  vi.stubGlobal('fetch', async () => Response.json({ status }))
  const ship = new AddShip('413000000')
  expect(await ship.drawn).toBe(false)
  ship.setTag('x')
  expect(ship.marker()).toBeUndefined()
  // Drawing treats these statuses as an empty result, but `getShip` passes the bare number on to
  // its caller.
  await expect(ship.getShip()).rejects.toBe(status)
  expect(() => new AddShip('')).toThrow(expect.toSatisfy((thrown) => thrown === '没有船舶 id'))
})

it('moves the icon of a drawn ship, because the user may be dragging the map by it', async () => {
  const ship = await drawn({ speed: 10, course: 10 })
  const icon = ship.marker()!.getElement()
  vi.stubGlobal('fetch', async () => Response.json({ status: 0, data: [{ lat: 31e6, lon: 122e6, course: 20, speed: 0 }] }))
  await ship.update()
  // Compares identity: a new element would end the touch sequence that began on the old one.
  expect(ship.marker()!.getElement()).toBe(icon)
  expect(ship.getLatLng()).toMatchObject({ lat: 31, lng: 122 })
  expect([ship.marker()!.options.rotationAngle, iconWidth(ship)]).toEqual([20, 26])
})

it('draws the newest position, in whatever order the responses arrive', async () => {
  const ship = await drawn()
  const respond: ((response: Response) => void)[] = []
  vi.stubGlobal('fetch', () => new Promise((resolve) => respond.push(resolve)))
  const updates = Array.from({ length: 3 }, () => ship.update())
  // Pairs of the request answered and the latitude then shown. Answer 1 comes after answer 2, so
  // it is outdated and the ship stays at 12.
  for (const [request, shown] of [[0, 10], [2, 12], [1, 12]] as const) {
    respond[request]!(Response.json({ status: 0, data: [{ lat: (10 + request) * 1e6, lon: 122e6 }] }))
    await updates[request]
    expect(ship.getLatLng()!.lat).toBe(shown)
  }
})

// The first stub settles only when its signal is aborted, so that case also needs the library to
// give up waiting by itself.
it.each([
  ['does not answer for 20 seconds', (signal: AbortSignal) =>
    new Promise<Response>((_, reject) => signal.addEventListener('abort', () => reject(signal.reason)))],
  ['is busy', async () => Response.json({ status: 13 })],
  ['fails', async () => new Response('', { status: 502 })],
])('all ships of a fleet appear after a time in which the service %s', async (_, answerInTrouble) => {
  // The simulated clock starts at 0, but the library has noted by the real one when the last response arrived.
  const now = performance.now()
  vi.useFakeTimers()
  vi.advanceTimersByTime(now)
  let isInTrouble = true
  const position = { lat: 31_230_000, lon: 121_470_000 }
  const fetchMock = vi.fn((_: string, { signal }: RequestInit) =>
    isInTrouble ? answerInTrouble(signal!) : Promise.resolve(Response.json({ status: 0, data: [position] })),
  )
  vi.stubGlobal('fetch', fetchMock)
  const failed = vi.fn()
  const ships = Array.from({ length: 60 }, (_, index) => new AddShip(index + 1, { failed }))
  for (const ship of ships) ship.addTo(map)
  // The asynchronous variant lets promise callbacks run between timers, without which the queue
  // couldn't go on.
  await vi.advanceTimersByTimeAsync(20_000)
  expect(failed).toHaveBeenCalled()
  // Don't flood a service that is down.
  expect(fetchMock.mock.calls.length).toBeLessThan(40)
  isInTrouble = false
  await vi.advanceTimersByTimeAsync(15_000)
  // The next case reads the real clock at its start, so it must be back by then.
  vi.useRealTimers()
  expect(ships.filter((ship) => !ship.marker())).toEqual([])
})
