/*
 * Simulates releases by swapping the start page and files of a stubbed server, and counts the
 * calls of a stubbed `reload`. Each start imports the module afresh while session storage stays,
 * as after a real reload.
 */
import { flushPromises } from '@vue/test-utils'
import { beforeEach, expect, test, vi } from 'vitest'

const startPage = (version: string) =>
  `<script src="./static/brantel.js?${version}"></script><script type="module" src="./assets/${version}.js"></script>`

/** The server's files by path. */
let files: Record<string, string> = {}
const reload = vi.fn()

beforeEach(() => {
  reload.mockClear()
  sessionStorage.clear()
  // Offline, `reloadWhenFinished` would skip the reload.
  localStorage.setItem('isOnline', 'true')
  document.head.innerHTML = startPage('1')
  files = { '/': startPage('2'), '/assets/2.js': '' }
  vi.stubGlobal('location', { href: 'http://localhost:3000/', reload })
  // A path without a file gets the start page as HTML, so a file not yet copied doesn't show as a
  // failed request.
  vi.stubGlobal('fetch', async (address: string) => {
    const content = files[new URL(address).pathname]
    const type = content === undefined ? 'text/html' : 'text/javascript'
    return new Response(content ?? files['/'], { headers: { 'content-type': type } })
  })
})

/** Starts a page that can't load one of its files. */
async function startWithMissingFile(): Promise<void> {
  // A fresh module has `isChecking` false. Otherwise the 30 seconds after the first check would
  // block the next start.
  vi.resetModules()
  const { reloadIfReplaced } = await import('./reload')
  void reloadIfReplaced()
  await flushPromises()
}

test('a page reloads once for each new version', async () => {
  await startWithMissingFile()
  expect(reload).toHaveBeenCalledTimes(1)
  // The reload has loaded the old page again.
  await startWithMissingFile()
  expect(reload).toHaveBeenCalledTimes(1)
  files = { '/': startPage('3'), '/assets/3.js': '' }
  await startWithMissingFile()
  expect(reload).toHaveBeenCalledTimes(2)
})

test.each([
  ['the server has no other version', { '/': startPage('1') }],
  ['the new version has not been copied completely', { '/': startPage('2') }],
  ['the response is another page', { '/': '<script src="/login.js"></script>' }],
])('no reload when %s', async (_, serverFiles) => {
  files = serverFiles
  await startWithMissingFile()
  expect(reload).not.toHaveBeenCalled()
})
