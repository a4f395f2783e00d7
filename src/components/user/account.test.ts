/*
 * Drives the screens for the password, the settings and the profile through their inputs and
 * buttons, with a stubbed `send` in place of the server. `open` mounts a screen with a router of
 * its own, `fill` and `press` act on it, and the tests then look at the requests, the messages,
 * the stored user and the current route. `screen`, `router` and `send` are shared variables, so a
 * test has to call `open` before the helpers. Language and request stub are set anew before each
 * test, but stored records are not cleared, so tests write or remove the ones they depend on.
 */
import { flushPromises, mount, type VueWrapper } from '@vue/test-utils'
import { afterEach, beforeEach, expect, test, vi, type MockInstance } from 'vitest'
import { createMemoryHistory, createRouter, type Router } from 'vue-router'
import { language, setLanguage, t } from '@/lang'
import { toLogin } from '@/router'
import { hasUnsavedInput } from '@/router/unsavedInput'
import { deviceStore, writeRecord } from '@/utils/deviceStore'
import { alert } from '@/utils/dialogs'
import { apiClient } from '@/utils/request'
import { user } from '@/utils/session'
import { startWork } from '@/utils/unfinished'
import ChangePassword from './ChangePassword.vue'
import Setup from './Setup.vue'
import UserInfo from './UserInfo.vue'

// Ending the session is seen as a call of this mock, while the screens navigate in the memory
// router from `open`.
vi.mock('@/router', () => ({ toLogin: vi.fn() }))
// The other dialogs stay real. The last test depends on that, as it looks for a toast in the
// document.
vi.mock('@/utils/dialogs', async (original) => ({ ...(await original<object>()), alert: vi.fn() }))

let router: Router
let screen: VueWrapper
let send: MockInstance<typeof apiClient.send>

beforeEach(() => {
  // `toLogin` and `alert` are mocked once for the whole module, so their calls would otherwise add
  // up from test to test.
  vi.clearAllMocks()
  setLanguage('zh')
  send = vi.spyOn(apiClient, 'send').mockResolvedValue({ code: '200' })
})
afterEach(() => screen.unmount())

/**
 * Starts at `/UserInfo`, so that a later move to another route can be told from staying. The route
 * components are empty, because the screen under test is mounted directly and not by the router.
 */
async function open(shown: object): Promise<void> {
  const empty = { render: () => null }
  const routes = ['User', 'UserInfo', 'About'].map((name) => ({ name, path: `/${name}`, component: empty }))
  router = createRouter({ history: createMemoryHistory(), routes })
  await router.replace('/UserInfo')
  screen = mount(shown, { global: { plugins: [router] } })
}
const press = async (button: string) => {
  await screen.find(button).trigger('click')
  await flushPromises()
}
/**
 * Texts go to the inputs by position and replace what is there. Inputs beyond the last text keep
 * their value.
 */
const fill = async (...texts: string[]) => {
  for (const [index, text] of texts.entries()) await screen.findAll('input')[index]!.setValue(text)
}
const right = '.van-nav-bar__right button'

test('a new password ends the session, a rejected one does not', async () => {
  await open(ChangePassword)
  // An old password of digits alone, and then two new ones that differ, are stopped by a message
  // before a request is sent.
  await fill('123456', 'abc123', 'abc123')
  await press(right)
  await fill('old123', 'abc123', 'abc124')
  await press(right)
  expect(send).not.toHaveBeenCalled()
  await fill('old123', 'abc123', 'abc123')
  // Applies to one request. The next press gets the default answer with the code 200 from
  // `beforeEach`, so the same input then succeeds.
  send.mockRejectedValueOnce({ code: 'AUTH_005' })
  await press(right)
  expect(vi.mocked(alert).mock.calls.flat()).toEqual([
    t('login.verification01'),
    t('login.verification03'),
    t('message.AUTH_005'),
  ])
  expect(toLogin).not.toHaveBeenCalled()

  await press(right)
  // The repeated password serves the comparison in the form and is not part of the request.
  expect(send.mock.lastCall![0].body).toEqual({ originalPassword: 'old123', password: 'abc123' })
  expect(toLogin).toHaveBeenCalledOnce()
})

test('a user who has left the form of the password finishes his work before he has to log in', async () => {
  let respond = (_: { code: string }) => {}
  // Keeps the request open until the test calls `respond`, so that the user can leave the screen
  // in between.
  send.mockReturnValue(new Promise((resolve) => (respond = resolve)))
  await open(ChangePassword)
  await fill('old123', 'abc123', 'abc123')
  await press(right)
  screen.unmount()
  // The work starts after the screen is gone and before the answer comes. The login therefore has
  // to wait for `end`, although the password has been changed by then.
  const end = startWork()
  respond({ code: '200' })
  await flushPromises()
  expect(toLogin).not.toHaveBeenCalled()
  end()
  await flushPromises()
  expect(toLogin).toHaveBeenCalledOnce()
})

test('the language changes at once and is stored; a logout does not wait for the response', async () => {
  await open(Setup)
  await screen.findAll('.van-cell')[1]!.trigger('click')
  await flushPromises()
  expect([language(), deviceStore.get('lan')]).toEqual(['en', 'en'])
  expect(screen.find('.van-nav-bar__title').text()).toBe('Settings')

  // This promise stays pending for good. If the logout waited for it, `toLogin` would not have
  // been called below.
  send.mockReturnValueOnce(new Promise(() => {}))
  await press('.log-out')
  expect(send.mock.lastCall![0].path).toBe('/auth/api/logout')
  expect(toLogin).toHaveBeenCalledOnce()
})

test('without a stored record, the profile is filled in when the record has loaded', async () => {
  // A record left by an earlier test would fill in the form at once and hide the loading that is
  // tested here.
  deviceStore.remove('user')
  const data = { staffId: 'S1', staffName: '李娜', majorRole: { roleName: '船长' } }
  send.mockResolvedValue({ code: '200', data } as never)
  await open(UserInfo)
  // There is no button to save until the record has arrived.
  expect(screen.find(right).exists()).toBe(false)
  const names = screen.findAll('input')
  // The user types before the record has loaded.
  await names[1]!.setValue('Lina')
  await flushPromises()
  // The untouched first field takes the loaded name, but the second keeps what the user typed in
  // the meantime.
  expect([...names.map(({ element }) => element.value), screen.find(right).exists()]).toEqual(['李娜', 'Lina', true])
})

test('a user without a Chinese name can change the English one', async () => {
  writeRecord('user', { staffId: 'S1', staffName: '', staffNameEn: 'Lna' })
  await open(UserInfo)
  await fill('', 'Lina')
  await press(right)
  // Looks at the first request, since a successful save can be followed by others that fetch the
  // record again.
  expect(send.mock.calls[0]?.[0].body).toEqual({ staffId: 'S1', staffName: '', staffNameEn: 'Lina' })
})

test('after a save whose response was lost, a name that the user has set back still needs saving', async () => {
  writeRecord('user', { staffId: 'S1', staffName: '李娜', staffNameEn: 'Lina' })
  await open(UserInfo)
  await fill('李娜', 'Wrong')
  // The server may have stored "Wrong" although no answer came. So "Lina" counts as a change, even
  // though it equals the stored record, until a save succeeds.
  send.mockRejectedValueOnce(new Error('no response'))
  await press(right)
  await fill('李娜', 'Lina')
  expect(hasUnsavedInput()).toBe(true)
  await press(right)
  expect(hasUnsavedInput()).toBe(false)
})

test('the profile keeps the Chinese name, even if the record was fetched in English', async () => {
  setLanguage('en')
  // In a record fetched in English, `staffName` holds the English name, and the Chinese one is
  // found in `staffNameZh`. The form has to send the Chinese name as `staffName` all the same.
  const kept = { staffId: 'S1', staffName: 'Li Na', staffNameEn: 'Li Na', staffNameZh: '李娜', compName: 'Shipping' }
  writeRecord('user', kept)
  await open(UserInfo)
  await fill('李娜', 'Lina')
  const server: Record<string, unknown> = {
    '/staff/api/changeInfo': {},
    '/staff/query/getCurrentUserInfo': {
      ...kept,
      staffName: '李娜',
      staffNameEn: 'Lina',
      majorRole: { roleNameEn: 'Master' },
    },
    '/company/query/companyInfo': undefined,
  }
  // An undefined entry makes its request fail, while the empty object counts as an answer. So the
  // change is accepted and the user is fetched, but the company is not.
  send.mockImplementation(async ({ path }) => {
    if (!server[path]) throw new Error('no answer')
    return { code: '200', data: server[path] } as never
  })
  await press(right)
  expect(send.mock.calls[0]![0].body).toEqual({ staffId: 'S1', staffName: '李娜', staffNameEn: 'Lina' })
  // With one of the answers lacking, the stored record stays as it was instead of being updated in
  // part. The screen stays open, yet the input counts as saved, because the server has accepted
  // the change.
  expect(user()).toEqual(kept)
  expect(router.currentRoute.value.name).toBe('UserInfo')
  expect(hasUnsavedInput()).toBe(false)
  await fill('李娜', 'Lina Li')
  expect(hasUnsavedInput()).toBe(true)
  await fill('李娜', 'Lina')

  // Now the company can be fetched too, so the same save completes and leads to the `User` route.
  server['/company/query/companyInfo'] = { compName: '航运', compNameEn: 'Corvana' }
  await press(right)
  // The record is stored in the current language: the name, role and company come from the English
  // fields of the answers, and the Chinese name moves to `staffNameZh`.
  expect(user()).toMatchObject({ staffName: 'Lina', staffNameZh: '李娜', roleName: 'Master', compName: 'Corvana' })
  expect(router.currentRoute.value.name).toBe('User')
  expect(document.querySelector('.van-toast:has(.van-icon-success)')?.textContent).toBe(t('showMessage.saveSuccessfully'))
})
