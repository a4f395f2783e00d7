/*
 * Runs the screens for registering and for retrieving a password without a server. `open` mounts
 * one of them in a memory router and fills in its fields, `press` clicks a button and lets pending
 * promises finish, and `alerts` and `shownScreen` tell what the user would see. The tests cover
 * the checks before a request, the messages for failed requests, the route after success and the
 * countdown for another code. Timers, dialogs and requests are replaced, so the hooks have to
 * reset them between tests.
 */
import { flushPromises, mount, type VueWrapper } from '@vue/test-utils'
import { AxiosError } from 'axios'
import { afterEach, beforeEach, expect, test, vi, type MockInstance } from 'vitest'
import { createMemoryHistory, createRouter, type Router } from 'vue-router'
import { t, type MessageKey } from '@/lang'
import { alert } from '@/utils/dialogs'
import { apiClient } from '@/utils/request'
import Register from './Register.vue'
import RetrievePassword from './RetrievePassword.vue'

// Only `alert` is replaced; the module's other exports stay real.
vi.mock('@/utils/dialogs', async (original) => ({ ...(await original<object>()), alert: vi.fn() }))

let router: Router
let screen: VueWrapper
let send: MockInstance<typeof apiClient.send>

beforeEach(() => {
  vi.mocked(alert).mockClear()
  send = vi.spyOn(apiClient, 'send').mockResolvedValue({ code: '200' })
})
// Unmounting comes first, so a screen that clears its interval on leaving does so while the fake
// timers are still in place.
afterEach(() => {
  screen.unmount()
  vi.useRealTimers()
})

/**
 * The texts fill the fields from the first one on. Fewer texts than fields leave the rest empty,
 * which the test of the disabled button uses.
 */
async function open(name: 'Register' | 'RetrievePassword', ...texts: string[]): Promise<void> {
  const empty = { render: () => null }
  const names = ['Login', 'Register', 'RegisterOk', 'RetrievePassword']
  const routes = names.map((name) => ({ name, path: `/${name}`, component: empty }))
  router = createRouter({ history: createMemoryHistory(), routes })
  await router.replace({ name })
  screen = mount(name === 'Register' ? Register : RetrievePassword, { global: { plugins: [router] } })
  const fields = screen.findAll('input')
  for (const [index, text] of texts.entries()) await fields[index]!.setValue(text)
}
const press = async (button: string) => {
  await screen.find(button).trigger('click')
  await flushPromises()
}
const shownScreen = () => router.currentRoute.value.name
const alerts = () => vi.mocked(alert).mock.calls.map(([text]) => text)

const register = '.register button'
const complete = '.van-nav-bar__right button'
const sendCode = '.van-field__button button'

// Some rows break several rules at once, which fixes the order of the checks: phone number, form
// of the passwords, equality, then code. For instance, "abc123" and "abcdef" differ, but the
// message is about their form, and "abc123" and "abc124" are reported as different before the code
// "1" is.
test.each<[typeof register | typeof complete, string[], MessageKey]>([
  [register, ['12345678901', 'abc123', 'abc124'], 'login.verification05'],
  [register, ['13800000000', '123456', '123456'], 'login.verification01'],
  [register, ['13800000000', 'abc123', 'abc124'], 'login.verification03'],
  [complete, ['12800000000', '1', 'abc', 'abd'], 'login.verification05'],
  [complete, ['13800000000', '1', 'abc123', 'abcdef'], 'login.verification01'],
  [complete, ['13800000000', '1', 'abc123', 'abc124'], 'login.verification03'],
  [complete, ['13800000000', '1', 'abc123', 'abc123'], 'login.verification04'],
])('%s with %j says %s and sends nothing', async (button, texts, reason) => {
  // The button decides which screen is opened, as each of the two exists on one of them.
  await open(button === register ? 'Register' : 'RetrievePassword', ...texts)
  await press(button)
  // Compares the whole list, so a second message for the same press would fail the test.
  expect(alerts()).toEqual([t(reason)])
  expect(send).not.toHaveBeenCalled()
})

test('a registration is confirmed, or rejected with a reason', async () => {
  await open('Register', '13800000000', 'secret6', 'secret6')
  // The form stays filled in after a failure, so four presses in a row give four messages. A code
  // without a text of its own, here NEW_001, leads to a general one, and a missing answer to yet
  // another.
  for (const failure of [{ code: 'AUTH_003' }, { code: 'OPERATION_002' }, { code: 'NEW_001' }, new AxiosError('no answer')]) {
    send.mockRejectedValueOnce(failure)
    await press(register)
  }
  expect(alerts()).toEqual([t('message.AUTH_003'), '该手机已注册过账户', '注册失败', t('login.registrationOpen')])
  expect(shownScreen()).toBe('Register')

  // The failures are used up, so this request gets the successful answer from `beforeEach`.
  await press(register)
  expect(send.mock.lastCall![0]).toMatchObject({
    path: '/visitorRegister/api/create',
    body: { linkmanPhone: '13800000000', password: 'secret6', serviceType: 'COAST_CLIENT', veriCode: '' },
  })
  expect(shownScreen()).toBe('RegisterOk')
})

test('a password that is too long for its field is cut off, and a message says so', async () => {
  await open('Register', '13800000000', 'abcdefgh')
  expect(screen.find('.van-field__error-message').exists()).toBe(false)
  // Of these 16 characters the first 11 remain. The 8 characters before were accepted without a
  // message.
  await screen.findAll('input')[1]!.setValue('abcdefgh12345678')
  expect([screen.findAll('input')[1]!.element.value, screen.get('.van-field__error-message').text()]).toEqual([
    'abcdefgh123',
    t('login.passwordFull'),
  ])
})

test('a new password needs all fields and the right code, and leads back to the login', async () => {
  await open('RetrievePassword', '13800000000', '123456', 'abc123')
  // The fourth field, the repeated password, is still empty, and this alone keeps the button
  // disabled.
  expect(screen.find(complete).attributes()).toHaveProperty('disabled')
  await screen.findAll('input')[3]!.setValue('abc123')
  // A rejected code leaves the user on the screen with his input, so the next press can send it
  // again.
  send.mockRejectedValueOnce({ code: 'AUTH_004' })
  await press(complete)
  expect(alerts()).toEqual([t('message.AUTH_004')])
  expect(shownScreen()).toBe('RetrievePassword')

  await press(complete)
  expect(send.mock.lastCall![0]).toMatchObject({
    path: '/auth/api/retrievePassword',
    body: { mobilePhone: '13800000000', veriCode: '123456', password: 'abc123' },
  })
  expect(shownScreen()).toBe('Login')
})

test('another code can be requested after a minute, or at once if the number is unknown', async () => {
  // Just the interval is faked. Other timers and promises run as usual, so `flushPromises` is not
  // held up.
  vi.useFakeTimers({ toFake: ['setInterval', 'clearInterval'] })
  await open('RetrievePassword', '13800000000')
  const caption = () => screen.find(sendCode).text()
  await press(sendCode)
  expect(caption()).toBe(`${t('login.retry')}(60)s`)
  await vi.advanceTimersByTimeAsync(60_000)
  // The count includes zero: 60 seconds bring it from 60 to 0, and one more second brings back the
  // normal caption.
  expect(caption()).toBe(`${t('login.retry')}(0)s`)
  await vi.advanceTimersByTimeAsync(1000)
  expect(caption()).toBe(t('login.sendVerification'))

  // For an unknown number no code is on its way, so the button is free again at once instead of
  // counting down.
  send.mockRejectedValueOnce({ code: 'AUTH_003' })
  await press(sendCode)
  expect(alerts()).toEqual([t('message.AUTH_003')])
  expect(caption()).toBe(t('login.sendVerification'))
})

// A failed request doesn't prove that no code was sent, so the first two cases still count down.
// Offline, no request leaves the phone and there is nothing to wait for.
test.each([
  ['the server rejects the request for another reason', { code: 'OTHER_001' }, true, `${t('login.retry')}(60)s`],
  ['no response arrives', new AxiosError('no answer'), true, `${t('login.retry')}(60)s`],
  ['the phone is offline and sends nothing', undefined, false, t('login.sendVerification')],
])('the countdown runs only while a code may still arrive: %s', async (_, failure, online, caption) => {
  vi.spyOn(navigator, 'onLine', 'get').mockReturnValue(online)
  if (failure) send.mockRejectedValueOnce(failure)
  await open('RetrievePassword', '13800000000')
  await press(sendCode)
  expect(screen.find(sendCode).text()).toBe(caption)
  expect(send).toHaveBeenCalledTimes(online ? 1 : 0)
})
