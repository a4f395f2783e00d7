/*
 * Sends requests through the real `apiClient` to a fake adapter, `server`, which a test can
 * replace, and checks the messages, logs and exits to the login screen that follow. `alert` and
 * `toast` are mocked, but the session and the unfinished work are real and carry over between
 * tests, so a test has to let go of what it holds. Only the mocks, the adapter and the online flag
 * are reset before each test.
 */
import { inspect } from 'node:util'
import { flushPromises } from '@vue/test-utils'
import axios, { AxiosError, type AxiosAdapter, type AxiosRequestConfig } from 'axios'
import { beforeEach, expect, test, vi } from 'vitest'
import { t } from '@/lang'
import { writeRecord } from './deviceStore'
import { alert, toast } from './dialogs'
import { readAuthToken } from './pageSession'
import { endSession } from './sessionEnd'
import { trackWork, hasUnfinishedWork, startWork } from './unfinished'

vi.mock('./dialogs', async (original) => ({ ...(await original<object>()), alert: vi.fn(), toast: vi.fn() }))

/**
 * The empty request object without a response leads `handleHttpError` to its branch for a lost
 * connection.
 */
const lost: AxiosAdapter = async (config) => {
  throw new AxiosError('Network Error', 'ERR_NETWORK', config, {})
}
let server = lost
// The HTTP client copies the defaults when its module is loaded.
axios.defaults.adapter = (config) => server(config)
const { apiClient, onLoginRequired, saveAuthToken } = await import('./request')

const toLogin = vi.fn()
onLoginRequired(toLogin)

beforeEach(() => {
  vi.clearAllMocks()
  server = lost
  writeRecord('isOnline', true)
})

// A write counts as unfinished work until its response has been handled, so `hasUnfinishedWork` is
// still true when the error is shown, and `toLogin` isn't called.
test.each([
  ['a read opens the login screen', { method: 'get' }, false, 1, 1],
  ['a read does not leave unsaved input', { method: 'get' }, true, 1, 0],
  ['a write stays on its screen', { method: 'post' }, false, 1, 0],
  ['a transfer shows its own error', { method: 'get', transfer: true }, false, 0, 0],
] as const)('after a lost connection, %s', async (_, request, typing, alerts, exits) => {
  const warn = vi.spyOn(console, 'warn').mockReturnValue()
  const end = typing ? startWork() : () => {}
  await expect(apiClient.send({ path: '/any', ...request })).rejects.toThrow()
  end()
  expect(alert).toHaveBeenCalledTimes(alerts)
  expect(toLogin).toHaveBeenCalledTimes(exits)
  expect(warn.mock.calls).toEqual([['request failed:', 'ERR_NETWORK', 'no answer']])
})

test.each([
  ['is accepted', { code: '200' }],
  ['is refused', { code: 'E1' }],
  ['loses its connection', undefined],
])('a write that %s after the next login has no effects in the new session', async (_, data) => {
  let answer = () => {}
  const answered = new Promise<void>((resolve) => (answer = resolve))
  server = async (config) => {
    await answered
    return data ? { data, status: 200, statusText: '', headers: {}, config } : lost(config)
  }
  saveAuthToken('first')
  const followUp = vi.fn()
  trackWork(apiClient.send({ method: 'post', path: '/any' })).then(followUp, followUp)
  saveAuthToken('second')
  answer()
  await flushPromises()
  for (const happening of [followUp, alert, toLogin]) expect(happening).not.toHaveBeenCalled()
  // The work of the write still ends, since `send` ties it to the response and not to the promise
  // that never settles.
  expect(hasUnfinishedWork()).toBe(false)
})

test.each(['before requests', 'before their responses'])('a login in another page %s shows one message and has no other effects', async (moment) => {
  const loginElsewhere = () => localStorage.setItem('sessionId', 'newer')
  let requests = 0
  server = async (config) => {
    requests++
    // The adapter runs synchronously within `send`. Without this wait, the first request would
    // store the newer login before the second is sent, and `requests` would be 1.
    await Promise.resolve()
    loginElsewhere()
    return lost(config)
  }
  saveAuthToken('T1')
  if (moment === 'before requests') loginElsewhere()
  const followUp = vi.fn()
  for (const method of ['get', 'post'] as const) {
    trackWork(apiClient.send({ method, path: '/any' })).then(followUp, followUp)
  }
  await flushPromises()
  expect(requests).toBe(moment === 'before requests' ? 0 : 2)
  // The first request to notice the other login ends the page session and removes its token, so
  // the second no longer finds a session ended elsewhere.
  expect([followUp.mock.calls.length, hasUnfinishedWork(), toLogin.mock.calls.length]).toEqual([0, false, 1])
  expect(vi.mocked(alert).mock.calls).toEqual([[t('network.endedElsewhere')]])
  // The newer login belongs to the other page, so ending this session must leave its id in place.
  expect([readAuthToken(), localStorage.getItem('sessionId')]).toEqual([null, 'newer'])
})

test('the end of the session aborts reads and transfers, but not writes', async () => {
  const signals: (AxiosRequestConfig['signal'] | undefined)[] = []
  let answer = () => {}
  const answered = new Promise<void>((resolve) => (answer = resolve))
  server = async (config) => {
    signals.push(config.signal)
    await answered
    return lost(config)
  }
  const requests = [{ method: 'get' }, { method: 'post', transfer: true }, { method: 'post' }] as const
  for (const request of requests) void apiClient.send({ path: '/any', ...request })
  endSession()
  // The transfer is a post too, but it can be aborted. The plain write gets no signal at all.
  expect(signals.map((signal) => signal?.aborted)).toEqual([true, true, undefined])
  // The adapter ignores the signals, so without an answer both post requests would stay counted as
  // unfinished work in later tests.
  answer()
  await flushPromises()
})

test('the log of an error contains neither the token nor the request body', async () => {
  const warn = vi.spyOn(console, 'warn').mockReturnValue()
  saveAuthToken('T-secret')
  await apiClient.send({ method: 'post', path: '/any', body: { password: 'P-secret' } }).catch(() => {})
  expect(warn).toHaveBeenCalled()
  expect(inspect(warn.mock.calls, { depth: null })).not.toContain('secret')
})

const failingWith =
  (code: unknown): AxiosAdapter =>
  async (config) => {
    const response = { data: { code }, status: 403, statusText: '', headers: {}, config }
    throw new AxiosError('', 'ERR_BAD_REQUEST', config, {}, response)
  }

// `endsSession` compares strictly, so "403" doesn't match the number 403, and the session goes on.
test('an error code that is a string shows the message of the HTTP status', async () => {
  const warn = vi.spyOn(console, 'warn').mockReturnValue()
  server = failingWith('403')
  await expect(apiClient.send({ method: 'get', path: '/any' })).rejects.toThrow()
  expect(vi.mocked(toast).mock.calls).toEqual([[t('network.403')]])
  expect(alert).not.toHaveBeenCalled()
  expect(warn.mock.calls).toEqual([['request failed:', 'ERR_BAD_REQUEST', 403]])
})

test('the end of a session shows one message, however many requests fail', async () => {
  const warn = vi.spyOn(console, 'warn').mockReturnValue()
  server = failingWith(403)
  const fail = () => expect(apiClient.send({ method: 'get', path: '/any' })).rejects.toThrow()
  for (const times of [1, 2]) {
    let close = () => {}
    // While this alert is open, `isLeaving` makes the second failure return without a message. The
    // second round shows that the flag is reset.
    vi.mocked(alert).mockReturnValueOnce(new Promise((closed) => (close = closed)))
    await Promise.all([fail(), fail()])
    close()
    // The logout request fails too.
    await flushPromises()
    expect(vi.mocked(alert).mock.calls).toEqual(Array(times).fill([t('network.loginTimeout')]))
    expect(toLogin).toHaveBeenCalledTimes(times)
  }
  // Two rounds of two reads give 4 lines. The logout request belongs to a session that has ended
  // by the time it fails, so it adds none.
  expect(warn.mock.calls).toEqual(Array(4).fill(['request failed:', 'ERR_BAD_REQUEST', 403]))
})

test('an HTML page instead of JSON is an error', async () => {
  const warn = vi.spyOn(console, 'warn').mockReturnValue()
  server = async (config) => ({ data: '<html>', status: 200, statusText: '', headers: {}, config })
  await expect(apiClient.send({ method: 'post', path: '/any' })).rejects.toThrow()
  expect(toast).toHaveBeenCalledWith(t('network.timeout'))
  expect(warn.mock.calls).toEqual([['request failed:', 'ERR_BAD_RESPONSE', 200]])
  expect(toLogin).not.toHaveBeenCalled()
})

// The cleaning runs from the innermost list outwards, so the list within `data` loses its null
// either way.
test.each([
  [undefined, [[{ id: 1 }]]],
  [true, [null, [{ id: 1 }], null]],
])('null rows are removed from lists, except from `data` with keepNullItems: %s', async (keepNullItems, data) => {
  // The answer has to be text, because the lists are cleaned only while JSON is parsed.
  const answer = JSON.stringify({ code: '200', data: [null, [null, { id: 1 }], null] })
  server = async (config) => ({ data: answer, status: 200, statusText: '', headers: {}, config })
  expect(await apiClient.send({ method: 'get', path: '/any', keepNullItems })).toEqual({ code: '200', data })
})
