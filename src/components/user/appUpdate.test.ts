import { expect, test } from 'vitest'
import { deviceStore } from '@/utils/deviceStore'
import { hasAppUpdate } from './appUpdate'

test.each([
  ['1.1.9', '1.2.0', true],
  ['1.1.9', '1.1.10', false],
  ['1.1.9', undefined, false],
])('installed %s, offered %s: an update is there: %s', (installed, offered, isThere) => {
  localStorage.clear()
  deviceStore.set('appVersion', installed)
  if (offered) deviceStore.set('cancelInstallAppVersion', offered)
  expect(hasAppUpdate()).toBe(isThere)
})
