import { flushPromises } from '@vue/test-utils'
import { AxiosError } from 'axios'
import { beforeEach, expect, test, vi } from 'vitest'
import { t } from '@/lang'
import { keptScreens, takeOutdated } from '@/router/keptScreens'
import { alert, toast, toastSuccess } from '@/utils/dialogs'
import { createSubmit } from './createSubmit'

vi.mock('@/utils/dialogs', async (original) => ({ ...(await original<object>()), alert: vi.fn(), toastSuccess: vi.fn() }))

const said = () => [alert, toastSuccess].flatMap((tell) => vi.mocked(tell).mock.calls.flat())
let read = () => {}
const answered = (status: number, data: unknown) =>
  new AxiosError('', '', undefined, {}, { status, data, statusText: '', headers: {}, config: {} as never })

beforeEach(async () => {
  vi.mocked(alert).mockReset().mockImplementation(() => new Promise((resolve) => (read = resolve)))
  vi.mocked(toastSuccess).mockReset()
  location.hash = '#/form'
  // The page hears of this step a moment later.
  await new Promise((heard) => setTimeout(heard))
  keptScreens.add('dynamicReport')
  takeOutdated('dynamicReport')
})

test.each<[string, unknown, string | undefined]>([
  ['a refusal', { code: 'FULL', message: 'The folder is full.' }, 'The folder is full.'],
  ['a refusal that the application has words for', { code: 'AUTH_004' }, t('message.AUTH_004')],
  ['a refusal with an HTTP status', answered(403, { code: 'NO_RIGHT' }), t('message.message2')],
  ['a fault of the server', answered(500, {}), t('message.message2')],
  ['no answer', new AxiosError('Network Error', 'ERR_NETWORK'), t('network.noAnswer')],
  ['the answer of a gateway', answered(502, '<html>'), t('network.noAnswer')],
  ['the page of a hotel', answered(200, '<html>'), t('network.noAnswer')],
  ['an empty answer', undefined, t('network.noAnswer')],
  ['the end of the session, of which the client tells', answered(401, { code: 401 }), undefined],
])('%s is told as what it is; the lists hear of it, and the user stays', async (_, reason, text) => {
  const next = vi.fn()
  void createSubmit({ send: () => Promise.reject(reason), successMessage: 'message.message1', onSuccess: next })()
  await flushPromises()
  expect([said(), takeOutdated('dynamicReport'), next.mock.calls.length]).toEqual([text ? [text] : [], true, 0])
})

test('without a connection nothing is sent, and nothing has changed', async () => {
  vi.spyOn(navigator, 'onLine', 'get').mockReturnValue(false)
  const send = vi.fn()
  void createSubmit({ send })()
  await flushPromises()
  expect([said(), send.mock.calls.length, takeOutdated('dynamicReport')]).toEqual([[t('network.notSent')], 0, false])
})

test('it is sent once, however often the button is tapped before the user has read of the failure', async () => {
  const send = vi.fn(() => Promise.reject({ code: 'BUSY' }))
  const save = createSubmit({ send })
  for (const _ of [1, 2, 3]) {
    void save()
    await flushPromises()
  }
  expect(send).toHaveBeenCalledTimes(1)
  read()
  await flushPromises()
  void save()
  await flushPromises()
  expect(send).toHaveBeenCalledTimes(2)
})

test('what was said of the last one does not pass for the outcome of this one', async () => {
  toast('saved')
  await flushPromises()
  const note = document.querySelector('.van-toast')!
  expect(note.textContent).toBe('saved')
  void createSubmit({ send: () => new Promise(() => {}) })()
  await flushPromises()
  expect(note.textContent).toBe('')
})

test('who has gone on hears what it was about, and is led nowhere; a step back uncovers the screen', async () => {
  const isCovered = () => document.body.matches('.van-toast--unclickable')
  let arrive = () => {}
  const next = vi.fn()
  const send = () => new Promise<void>((resolve) => (arrive = resolve))
  const save = createSubmit({ send, successMessage: 'message.message1', subject: () => 'Bill 7', onSuccess: next })
  void save()
  await flushPromises()
  expect(isCovered()).toBe(true)
  location.hash = '#/list'
  window.dispatchEvent(new PopStateEvent('popstate'))
  await flushPromises()
  expect(isCovered()).toBe(false)
  arrive()
  await flushPromises()
  expect([said(), next.mock.calls.length]).toEqual([[`Bill 7: ${t('message.message1')}`], 0])
})
