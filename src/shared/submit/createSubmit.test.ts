/*
 * Runs createSubmit with the alert and the success toast replaced by mocks, so that an outcome can
 * be read as the list of texts the user would have seen. Requests are promises that reject at
 * once, stay pending or are resolved by hand, and flushPromises lets a submit advance to its next
 * wait. The tests share the mocks, the shown screen and the outdated mark of one kept screen. A
 * submit is started with `void`, because awaiting one that ends in an alert would hang until
 * closeAlert is called.
 */
import { flushPromises } from '@vue/test-utils'
import { AxiosError } from 'axios'
import { beforeEach, expect, test, vi } from 'vitest'
import { t } from '@/lang'
import { keptScreens, clearOutdated } from '@/router/keptScreens'
import { shownScreen } from '@/router/screenComponent'
import { alert, toast, toastSuccess } from '@/utils/dialogs'
import { createSubmit } from './createSubmit'

// The other dialog functions stay real, because later tests look for the toast and the tap lock in
// the DOM.
vi.mock('@/utils/dialogs', async (original) => ({ ...(await original<object>()), alert: vi.fn(), toastSuccess: vi.fn() }))

/**
 * Lists the alerts before the toasts, whatever the order of the calls.
 */
const messages = () => [alert, toastSuccess].flatMap((show) => vi.mocked(show).mock.calls.flat())
/**
 * Closes only the latest alert, since each call of the mock replaces it.
 */
let closeAlert = () => {}
const httpError = (status: number, data: unknown) =>
  new AxiosError('', '', undefined, {}, { status, data, statusText: '', headers: {}, config: {} as never })

beforeEach(() => {
  vi.mocked(alert).mockReset().mockImplementation(() => new Promise((resolve) => (closeAlert = resolve)))
  vi.mocked(toastSuccess).mockReset()
  keptScreens.add('dynamicReport')
  // Drops a mark left by an earlier test. The tests use the return value to see whether a submit
  // has set it again.
  clearOutdated('dynamicReport')
})

// An undefined text means that no message may appear. Without a code in the body the status
// decides: 500 still counts as refused, but 502 and 200 with HTML count as no response.
test.each<[string, unknown, string | undefined]>([
  ['an error with a message', { code: 'FULL', message: 'The folder is full.' }, 'The folder is full.'],
  ['an error code with a text of ours', { code: 'AUTH_004' }, t('message.AUTH_004')],
  ['an error code with an HTTP status', httpError(403, { code: 'NO_RIGHT' }), t('message.message2')],
  ['status 500', httpError(500, {}), t('message.message2')],
  ['no response', new AxiosError('Network Error', 'ERR_NETWORK'), t('network.noAnswer')],
  ['the HTML page of a gateway', httpError(502, '<html>'), t('network.noAnswer')],
  ['the login page of a Wi-Fi network', httpError(200, '<html>'), t('network.noAnswer')],
  ['an empty response', undefined, t('network.noAnswer')],
  ['the end of the session, which the HTTP client reports', httpError(401, { code: 401 }), undefined],
])('after %s, the right message is shown, the lists are outdated and the user stays', async (_, reason, text) => {
  const onSuccess = vi.fn()
  void createSubmit({ send: () => Promise.reject(reason), successMessage: 'message.message1', onSuccess })()
  await flushPromises()
  expect([messages(), clearOutdated('dynamicReport'), onSuccess.mock.calls.length]).toEqual([text ? [text] : [], true, 0])
})

test('offline, nothing is sent and the lists are not outdated', async () => {
  vi.spyOn(navigator, 'onLine', 'get').mockReturnValue(false)
  const send = vi.fn()
  void createSubmit({ send })()
  await flushPromises()
  // The last value is false because submit returns before it sends or marks anything.
  expect([messages(), send.mock.calls.length, clearOutdated('dynamicReport')]).toEqual([[t('network.notSent')], 0, false])
})

test('repeated taps send nothing until the user has closed the error message', async () => {
  const send = vi.fn(() => Promise.reject({ code: 'BUSY' }))
  const save = createSubmit({ send })
  for (const _ of [1, 2, 3]) {
    void save()
    // Lets the first request fail, so that the later taps meet the open alert and not just a
    // pending request.
    await flushPromises()
  }
  expect(send).toHaveBeenCalledTimes(1)
  closeAlert()
  await flushPromises()
  void save()
  await flushPromises()
  expect(send).toHaveBeenCalledTimes(2)
})

test('submitting removes the message of the previous request', async () => {
  toast('saved')
  await flushPromises()
  const note = document.querySelector('.van-toast')!
  expect(note.textContent).toBe('saved')
  // This request never settles, so the old message must go at the start and not with the outcome.
  void createSubmit({ send: () => new Promise(() => {}) })()
  await flushPromises()
  expect(note.textContent).toBe('')
})

test('once the user has left, there is no overlay, the message names the record, and onSuccess does not run', async () => {
  const isCovered = () => document.body.matches('.van-toast--unclickable')
  let respond = () => {}
  const onSuccess = vi.fn()
  const send = () => new Promise<void>((resolve) => (respond = resolve))
  const save = createSubmit({ send, successMessage: 'message.message1', subject: () => 'Bill 7', onSuccess })
  void save()
  await flushPromises()
  expect(isCovered()).toBe(true)
  // The user may open the same address again.
  shownScreen.value = {}
  // The watcher that removes the overlay runs asynchronously, not on the assignment itself.
  await flushPromises()
  expect(isCovered()).toBe(false)
  respond()
  await flushPromises()
  expect([messages(), onSuccess.mock.calls.length]).toEqual([[`Bill 7: ${t('message.message1')}`], 0])
})

test('each screen can submit once at a time, and the user learns the outcome of those that he has left', async () => {
  const respond: (() => void)[] = []
  // Without a success message, the screen shows the success itself.
  const save = createSubmit({ send: () => new Promise<void>((resolve) => respond.push(resolve)), subject: () => 'Delete' })
  // Two separate objects count as two screens, so four calls give two requests.
  for (const screen of [{}, {}]) {
    shownScreen.value = screen
    void save()
    void save()
  }
  expect(respond).toHaveLength(2)
  respond.forEach((succeed) => succeed())
  await flushPromises()
  // Only the first screen has been left. The second is still shown and has no success message, so
  // it adds nothing.
  expect(messages()).toEqual([`Delete: ${t('message.message1')}`])
})
