import { expect, test } from 'vitest'
import { router, toLogin } from '.'
import { keptScreens } from './keptScreens'

test('the way to the login screen lets go of every screen of the session', async () => {
  keptScreens.add('dynamicReport')
  await toLogin()
  expect(router.currentRoute.value.name).toBe('Login')
  expect([...keptScreens]).toEqual([])
})
