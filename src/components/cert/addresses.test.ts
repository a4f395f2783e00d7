import { createMemoryHistory, createRouter } from 'vue-router'
import { expect, test } from 'vitest'
import * as screens from './screens'

test.each([
  ['/CertDetail?id=7', '/CertDetail?id=7'],
  // A survey is added from the certificate, not by an address.
  ['/CertDetail?forward=1&id=7', '/CertDetail?forward=1&id=7'],
  ['/CertDetail?forward=2&id=7', '/CertCheckComplete?id=7'],
  ['/CertList?sta=check', '/CertList?sta=check'],
  ['/CertList?src=home', '/CertAdd'],
])('%s opens %s', async (asked, opened) => {
  const routes = Object.entries(screens).map(([name, component]) => ({ name, path: `/${name}`, component }))
  const router = createRouter({ history: createMemoryHistory(), routes })
  await router.push(asked)
  expect(router.currentRoute.value.fullPath).toBe(opened)
})
