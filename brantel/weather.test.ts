/*
 * Checks which tile directory a forecast layer requests for a given time. Each layer fetches the
 * start of the forecast through the stubbed `XMLHttpRequest`, whose answer depends on `status`,
 * and the tests then read the resulting tile template.
 */
import { beforeEach, expect, it, vi } from 'vitest'

// Hoisted above the imports, so the settings exist before the weather module loads.
vi.hoisted(() => {
  window.velmoraSettings = { map: { weatherUrl: 'https://weather.example' } }
})

import { weather } from './weather'

const begin = 1_700_000_000
const hour = 3600
let status: number

beforeEach(() => {
  status = 200
  vi.stubGlobal(
    'XMLHttpRequest',
    class {
      status = 0
      responseText = ''
      open() {}
      setRequestHeader() {}
      /**
       * Answers within the call, because the layer reads the status directly after its synchronous
       * `send`.
       */
      send() {
        this.status = status
        this.responseText = String(begin)
      }
    },
  )
})

const address = (layer: object) => (layer as { _url: string })._url

// Hours are rounded down to a multiple of three: 100 becomes 99, and just under 120 becomes 117.
it.each([
  [1, '000'],
  [3 * hour - 1, '000'],
  [3 * hour, '003'],
  [100 * hour, '099'],
  [120 * hour - 1, '117'],
])('%i seconds after the start of the forecast, the tiles of step %s are shown', (seconds, step) => {
  const layer = weather.wave({ time: begin + 7 * hour })
  expect(address(layer)).toBe('https://weather.example/tilepic/wave/006/{z}/{z}-{x}-{y}.png')
  expect(address(layer.setTime(begin + seconds))).toContain(`/wave/${step}/`)
})

// Both limits are exclusive: the start itself and exactly 120 hours after it are refused before
// the URL changes.
it('throws for times outside the forecast and keeps the time it had', () => {
  const layer = weather.wind({ time: begin + 1 })
  const refusal = (time: number) => {
    try {
      layer.setTime(time)
    } catch (text) {
      return text
    }
  }
  expect(refusal(begin)).toBe('Time must be less than the current time')
  expect(refusal(begin + 120 * hour)).toBe('Predict data time should less than five days.')
  expect(address(layer)).toContain('/wind/000/')
})

// Without a start time `setTime` compares with `Infinity`, so it refuses every time.
it('requests no tiles if the start of the forecast is unknown', () => {
  status = 404
  const layer = weather.pressure()
  expect(address(layer)).toMatch(/^data:/)
  expect(() => layer.setTime(begin + hour)).toThrow()
})
