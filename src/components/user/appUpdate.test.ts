/*
 * Checks the update test with higher, lower and equal version numbers, and with no offer at all.
 */
import { expect, test } from 'vitest'
import { deviceStore } from '@/utils/deviceStore'
import { hasAppUpdate } from './appUpdate'

test.each([
  ['1.1.9', '1.2.0', true],
  ['1.1.9', '1.1.10', true],
  ['1.1.10', '1.1.9', false],
  ['1.1.9', '1.1.9', false],
  ['1.1.9', undefined, false],
])('with version %s installed and %s offered, there is an update: %s', (installed, offered, isUpdate) => {
  localStorage.clear()
  deviceStore.set('appVersion', installed)
  // The last row leaves the key unset, which stands for no offer.
  if (offered) deviceStore.set('cancelInstallAppVersion', offered)
  expect(hasAppUpdate()).toBe(isUpdate)
})
