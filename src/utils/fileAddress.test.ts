/*
 * Checks how stored paths become file names, full addresses and links, without any network. In the
 * link cases, the host and protocol of the application come from a stubbed `location`: files on
 * another host keep their address, while those on the same host go to the viewer.
 */
import { expect, test, vi } from 'vitest'
import { deviceStore } from './deviceStore'
import { fullFileUrl, fileNameOf, linkAddress, openableAddress } from './fileAddress'

// Decoding comes before the split at slashes, so an encoded slash also separates folders, and
// "..%2Fsettings.js" gives only "settings.js".
test.each([
  ['http://files/saas/F1/%E8%AF%81%E4%B9%A6.png?token=1', '证书.png'],
  ['saas/F1/100%.png', '100%.png'],
  ['saas/F1/..%2Fsettings.js', 'settings.js'],
  [undefined, ''],
])('the file name of %s is "%s"', (address, name) => {
  expect(fileNameOf(address)).toBe(name)
})

test.each(['https://files.example/saas', 'https://files.example/saas/'])('a file on the server %s', (server) => {
  deviceStore.set('systemFileUrl', server)
  const file = 'https://files.example/saas/a/http.pdf'
  // The name "http.pdf" shows that only a scheme at the start makes a path a full address.
  expect(['a/http.pdf', '/a/http.pdf', file].map(fullFileUrl)).toEqual([file, file, file])
  expect(fullFileUrl('http://other.example//b.pdf')).toBe('http://other.example//b.pdf')
})

test('only web addresses are opened', () => {
  expect(openableAddress('https://files.example/船 1.pdf')).toBe('https://files.example/%E8%88%B9%201.pdf')
  // The URL parser trims the space and lowers the case of the scheme, so the first one still
  // counts as a script.
  const others = [' JavaScript:alert(1)', 'data:text/html,x', 'file:///etc/passwd', '', undefined]
  expect(others.map(openableAddress)).toEqual(others.map(() => undefined))
})

test.each([
  ['https:', 'http://files.example/a.html', 'http://files.example/a.html'],
  // The page can fetch the file only over its own protocol.
  ['https:', 'http://ship.example/f/a%20b.pdf', '#/public/fileshow?url=https%3A%2F%2Fship.example%2Ff%2Fa%2520b.pdf&title=a+b.pdf'],
  ['http:', 'https://ship.example/a.html', '#/public/fileshow?url=http%3A%2F%2Fship.example%2Fa.html&title=a.html'],
  ['https:', 'https://ship.example/#/home', undefined],
])('in an application at %s//ship.example, a link to %s opens %s', (protocol, address, target) => {
  vi.stubGlobal('location', new URL(`${protocol}//ship.example/`))
  expect(linkAddress(address)).toBe(target)
  vi.unstubAllGlobals()
})
