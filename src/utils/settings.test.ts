/*
 * Loads the settings module with different values on `window` and checks which addresses it keeps,
 * what replaces the others and what the console says.
 */
import { expect, test, vi } from 'vitest'

test.each([
  ['https://ships.example.com/pb/', true],
  ['http://127.0.0.1:8080/pb/', true],
  ['/pb/', true],
  ['http://ships.example.com/pb/', false],
  ['http://127.0.0.1.example.com/', false],
  ['//ships.example.com/pb/', false],
  ['ships.example.com/pb/', false],
  ['javascript:alert(1)', false],
  [undefined, false],
])('the address %s is accepted: %s', async (address, used) => {
  // The module reads `window.velmoraSettings` once, while it loads. Without this reset, the later
  // cases would get the settings of the first.
  vi.resetModules()
  const warn = vi.spyOn(console, 'warn').mockReturnValue()
  window.velmoraSettings = { serverBaseUrl: address, webMapUrl: address }
  const { settings } = await import('./settings')
  expect(settings.webMapUrl).toBe(used ? address : '')
  expect(settings.serverBaseUrl).toBe(used ? address : '/pb/')
  const ignored = !used && address
  // A missing address takes the default silently. A refused one gives two warnings: first for
  // `serverBaseUrl`, which has a default, then for `webMapUrl`, which has none.
  expect(warn.mock.calls.map(([text]) => text)).toEqual(
    ignored ? [expect.stringMatching(/serverBaseUrl .* so "\/pb\/" is used/), expect.stringContaining(ignored)] : [],
  )
})

test('the console names a misspelt setting', async () => {
  vi.resetModules()
  const warn = vi.spyOn(console, 'warn').mockReturnValue()
  window.velmoraSettings = { serverBaseURL: '/pb/', webMapUrl: '', map: { trackUrl: '', tracksUrl: '/tracks' } } as object
  await import('./settings')
  expect(warn.mock.calls.flat()).toEqual([
    expect.stringMatching(/"serverBaseURL".*serverBaseUrl/),
    expect.stringMatching(/"map\.tracksUrl".*trackUrl/),
  ])
})
