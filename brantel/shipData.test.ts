/*
 * Checks the ship searches against a stubbed `fetch`: which calls throw before sending, what
 * address and form they send, and how error answers reach the caller. Tests replace `responseData`
 * or the key in the shared `config` before calling; `beforeEach` restores both and clears the
 * recorded requests.
 */
import { beforeEach, expect, it, vi } from 'vitest'

// Vitest runs this block before the imports, so the settings exist when the modules below are
// loaded.
vi.hoisted(() => {
  window.velmoraSettings = { map: { shipDataUrl: 'https://ships.example/' } }
})

import { config } from './leafletExtensions'
import { getPortOfCall, shipAreaSearch, shipDataStatusText, shipIDSearch, shipSearch, shipSuperSearch } from './shipData'

const key = '0123456789abcdef0123456789abcdef'
const none = undefined as never
let responseData: unknown
/**
 * Builds a new `Response` per request, since a body can be read only once, and reads
 * `responseData` at that moment.
 */
const fetchMock = vi.fn((_address: string, _request: RequestInit) => Promise.resolve(Response.json(responseData)))
const body = () => Object.fromEntries(new URLSearchParams(fetchMock.mock.calls[0]![1].body as string))

beforeEach(() => {
  fetchMock.mockClear()
  responseData = { status: '0', data: ['ship'], records: ['call'] }
  vi.stubGlobal('fetch', fetchMock)
  config.mapOptions = { center: [0, 0], zoom: 5, key }
})

it.each([
  ['请输入查询的关键词', () => shipSearch(none)],
  ['请输入查询的船舶id', () => shipIDSearch(none)],
  ['请输入查询的区域坐标', () => shipAreaSearch(0, 1, 2, none)],
  ['请确认已输入查询的开始和结束时间.', () => getPortOfCall('name', 'x', none, 2)],
  ['请确认已输入查询的关键词.', () => getPortOfCall('name', '', 1, 2)],
  ['查询类型只能是<mmsi/imo/shipname/callsign>之一', () => getPortOfCall('name', 'x', 1, 2)],
])('a call with missing or wrong parameters throws "%s" and sends nothing', (text, call) => {
  // The thrown value is a plain string, so it is compared itself rather than an error's message.
  expect(call).toThrow(expect.toSatisfy((thrown) => thrown === text))
  expect(fetchMock).not.toHaveBeenCalled()
})

it('a call without a key throws', () => {
  config.mapOptions = undefined
  // The empty keyword and missing times would fail too, but the key is checked first.
  expect(() => getPortOfCall('name', '', none, none)).toThrow(expect.toSatisfy((thrown) => thrown === '没有获取到 key'))
})

it('a search posts the key and the keyword as a form', async () => {
  await expect(shipSearch('a&b 海')).resolves.toEqual(['ship'])
  expect(fetchMock.mock.calls[0]![0]).toBe('https://ships.example/DataApiServer/apicall/QueryShip')
  // Without encoding, the `&` would split the keyword into two form fields.
  expect(body()).toEqual({ k: key, kw: 'a&b 海', max: '10' })
})

it('one request asks for at most 500 ships', async () => {
  const ids = Array.from({ length: 600 }, (_, index) => index)
  await shipSuperSearch(ids)
  // The search shortens the array it was given, from 600 to 500 ids, so `ids` then equals the list
  // that was sent.
  expect(ids).toHaveLength(500)
  expect(body().id).toBe(ids.join())
})

it('an area search sends its bounds in millionths of a degree', async () => {
  await shipAreaSearch(0, 21.5, 110.1234567, 111)
  const query = Object.fromEntries(new URL(fetchMock.mock.calls[0]![0]).searchParams)
  // 110.1234567 times a million is 110123456.7, rounded up to 110123457. The bound 0 must not
  // count as missing.
  const bounds = { minlat: '0', maxlat: '21500000', minlon: '110123457', maxlon: '111000000' }
  expect(query).toEqual({ k: key, ...bounds, hour: '24' })
})

it('an error status rejects with its text, an HTTP error without showing the key', async () => {
  responseData = { status: 16 }
  await expect(shipSearch('x')).rejects.toBe('区域船接口超出区域外')
  fetchMock.mockResolvedValueOnce(new Response('down', { status: 502 }))
  const failure = await shipAreaSearch(0, 1, 2, 3).catch((error) => error)
  expect(failure).toMatchObject({ status: 502, body: 'down' })
  // `message` and `stack` of an error aren't enumerable, so `JSON.stringify` would leave them out
  // unless listed. The area search carries the key in its address.
  expect(JSON.stringify([failure, failure.message, failure.stack])).not.toContain(key)
  expect([0, 'x', undefined, 42, '16'].map(shipDataStatusText)).toEqual(['', '', '', '其他错误', '区域船接口超出区域外'])
})
