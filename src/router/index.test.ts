/*
 * Drives the application's own router through its guards and checks where each move ends; the
 * tests share that router and the stored session, so each one signs a user in first.
 */
import { expect, test, vi } from 'vitest'
import { deviceStore, writeRecord } from '@/utils/deviceStore'
import { alert } from '@/utils/dialogs'
import { readAuthToken } from '@/utils/pageSession'
import { saveAuthToken } from '@/utils/request'
import { router } from '.'
import { keptScreens } from './keptScreens'

// Compile the screens now, so that compiling doesn't count towards the test's time limit.
import.meta.glob('../components/{home,login,user}/screens.ts', { eager: true })

// The session guard calls `.then(toLogin)` on the result, so the mock has to return a promise.
vi.mock('@/utils/dialogs', async (original) => ({ ...(await original<object>()), alert: vi.fn(async () => {}) }))

test('opening the login screen ends the session, and other screens then need a new login', async () => {
  saveAuthToken('T1')
  writeRecord('userInfo', { userId: 'U1' })
  await router.push('/userinfo')
  keptScreens.add('dynamicReport')
  await router.push('/login')
  // `watchKeptScreens` adds Login before the hook that ends the session runs, so the set is empty
  // only because the session's end clears it.
  expect([deviceStore.get('userInfo'), readAuthToken(), [...keptScreens]]).toEqual([null, null, []])

  await router.push('/userinfo')
  expect(alert).toHaveBeenCalled()
  expect(router.currentRoute.value.name).toBe('Login')
  await router.replace('/register')
  await router.push('/home')
  expect(router.currentRoute.value.name).not.toBe('Home')
})

test('an unknown address opens Home', async () => {
  saveAuthToken('T1')
  writeRecord('userInfo', { userId: 'U1' })
  await router.push('/a/screen/of/last/year?id=1')
  expect(router.currentRoute.value.fullPath).toBe('/home')
})
