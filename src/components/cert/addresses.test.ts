/*
 * Opens addresses in a real router with the certificate screens and compares where the user ends
 * up, which covers the redirects that the screens decide themselves.
 */
import { createMemoryHistory, createRouter } from 'vue-router'
import { expect, test } from 'vitest'
import * as screens from './screens'

// The first column is the address that is entered, the second the one expected after all
// redirects.
test.each([
  ['/CertDetail?id=7', '/CertDetail?id=7'],
  // Surveys are added on the certificate, so `forward=1` opens the certificate itself.
  ['/CertDetail?forward=1&id=7', '/CertDetail?forward=1&id=7'],
  ['/CertDetail?forward=2&id=7', '/CertCheckComplete?id=7'],
  ['/CertList?sta=check', '/CertList?sta=check'],
  ['/CertList?src=home', '/CertAdd'],
])('%s opens %s', async (address, opened) => {
  // The name of an export becomes both the route's name and its path, so a redirect finds its
  // target only if that name is exported by `screens`.
  const routes = Object.entries(screens).map(([name, component]) => ({ name, path: `/${name}`, component }))
  const router = createRouter({ history: createMemoryHistory(), routes })
  // Resolves after the guards and any redirect have finished, so the address can be read right
  // away.
  await router.push(address)
  expect(router.currentRoute.value.fullPath).toBe(opened)
})
