/*
 * Fires browser events at the window after `watchDevice` and checks when the page reloads, when
 * the browser asks before unloading and how long a file chooser counts as unfinished work. The
 * reload is a stub on `location`, and `startWork` stands for a save in progress.
 */
import { flushPromises } from '@vue/test-utils'
import { createPinia, setActivePinia } from 'pinia'
import { afterEach, beforeEach, expect, onTestFinished, test, vi } from 'vitest'
import { writeRecord } from '@/utils/deviceStore'
import { toast } from '@/utils/dialogs'
import { onlineStatus } from '@/utils/session'
import { hasUnfinishedWork, startWork } from '@/utils/unfinished'
import { watchDevice } from './device'

beforeEach(() => {
  // `watchDevice` uses a Pinia store, so an active instance has to exist before it is called.
  setActivePinia(createPinia())
  // The spy still adds the listeners, but also records them for the removal in `afterEach`.
  vi.spyOn(window, 'addEventListener')
})
// Otherwise the listeners of one test would react to the events of the next.
afterEach(() => {
  for (const [type, listener] of vi.mocked(window.addEventListener).mock.calls) window.removeEventListener(type, listener)
  vi.unstubAllGlobals()
})

test('the page reloads when it is online again, but only after unfinished work and open messages, and not offline', async () => {
  // The clock is faked together with the timeouts, so that both agree on how long a message has
  // been open.
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout', 'performance'] })
  onTestFinished(() => void vi.useRealTimers())
  const reload = vi.fn()
  vi.stubGlobal('location', { reload })
  // The last visit ended offline.
  writeRecord('isOnline', false)
  watchDevice()
  // The stored value was false, so true shows that `watchDevice` has replaced it with the
  // browser's own state.
  expect(onlineStatus()).toBe(true)

  const connection = async (event: 'online' | 'offline') => {
    window.dispatchEvent(new Event(event))
    await flushPromises()
  }
  let save = startWork()
  await connection('online')
  expect(reload).not.toHaveBeenCalled()
  // The connection is lost again before the work ends. The reload that was waiting must not happen
  // then.
  await connection('offline')
  save()
  await flushPromises()
  expect(reload).not.toHaveBeenCalled()

  save = startWork()
  await connection('online')
  // The work ends at once, but the message stays for 700 ms: no reload after 699, one after 700.
  toast('saved', 700)
  save()
  await vi.advanceTimersByTimeAsync(699)
  expect(reload).not.toHaveBeenCalled()
  await vi.advanceTimersByTimeAsync(1)
  expect(reload).toHaveBeenCalledOnce()
})

test('the browser asks before it reloads a page with unsaved input', () => {
  watchDevice()
  // `dispatchEvent` returns false if a listener has called `preventDefault`, so false means that
  // the browser would ask.
  const unloads = () => window.dispatchEvent(new Event('beforeunload', { cancelable: true }))
  const save = startWork()
  expect(unloads()).toBe(false)
  save()
  expect(unloads()).toBe(true)
})

test.each(['change', 'cancel', 'pointerdown'])('an open file chooser counts as unfinished work until the event %s', async (event) => {
  watchDevice()
  document.body.innerHTML = '<input type="file" />'
  const input = document.querySelector('input')!
  input.click()
  expect(hasUnfinishedWork()).toBe(true)
  input.dispatchEvent(new Event(event, { bubbles: true }))
  // After `change` and `cancel` the work ends in a timeout, not during the event, so the test has
  // to wait.
  await vi.waitFor(() => expect(hasUnfinishedWork()).toBe(false))
})

test('the page also reloads if the last message was a month ago', async () => {
  // The real `setTimeout` is kept before the stub replaces it, as the stub itself needs it.
  const [now, wait] = [performance.now(), setTimeout]
  // 2 ** 31 ms are almost 25 days and one more than a signed 32-bit integer can hold: `2 ** 31 |
  // 0` is -2147483648.
  vi.spyOn(performance, 'now').mockReturnValue(now + 2 ** 31)
  // Browsers convert the delay to a 32-bit integer.
  vi.stubGlobal('setTimeout', (callback: () => void, delay: number) => wait(callback, delay | 0))
  const reload = vi.fn()
  vi.stubGlobal('location', { reload })
  watchDevice()
  const save = startWork()
  window.dispatchEvent(new Event('online'))
  save()
  await vi.waitFor(() => expect(reload).toHaveBeenCalled())
})
