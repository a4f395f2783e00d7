import { flushPromises } from '@vue/test-utils'
import { createPinia, setActivePinia } from 'pinia'
import { afterEach, beforeEach, expect, onTestFinished, test, vi } from 'vitest'
import { writeRecord } from '@/utils/deviceStore'
import { toast } from '@/utils/dialogs'
import { onlineStatus } from '@/utils/session'
import { startWork } from '@/utils/unfinished'
import { watchDevice } from './device'

beforeEach(() => {
  setActivePinia(createPinia())
  vi.spyOn(window, 'addEventListener')
})
// The page of one test hears nothing of the next.
afterEach(() => {
  for (const [type, listener] of vi.mocked(window.addEventListener).mock.calls) window.removeEventListener(type, listener)
  vi.unstubAllGlobals()
})

test('the page knows that it opens with a connection, and starts afresh with a new one, but neither over typed text nor without it', async () => {
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout', 'performance'] })
  onTestFinished(() => void vi.useRealTimers())
  const reload = vi.fn()
  vi.stubGlobal('location', { reload })
  // It was closed without one.
  writeRecord('isOnline', false)
  watchDevice()
  expect(onlineStatus()).toBe(true)

  const connection = async (event: 'online' | 'offline') => {
    window.dispatchEvent(new Event(event))
    await flushPromises()
  }
  let save = startWork()
  await connection('online')
  expect(reload).not.toHaveBeenCalled()
  await connection('offline')
  save()
  await flushPromises()
  expect(reload).not.toHaveBeenCalled()

  save = startWork()
  await connection('online')
  toast('saved', 700)
  save()
  await vi.advanceTimersByTimeAsync(699)
  expect(reload).not.toHaveBeenCalled()
  await vi.advanceTimersByTimeAsync(1)
  expect(reload).toHaveBeenCalledOnce()
})

test('the browser asks before a page is loaded afresh that holds something unsaved', () => {
  watchDevice()
  const goesAtOnce = () => window.dispatchEvent(new Event('beforeunload', { cancelable: true }))
  const save = startWork()
  expect(goesAtOnce()).toBe(false)
  save()
  expect(goesAtOnce()).toBe(true)
})

test('the page starts afresh also when the last note is a month old', async () => {
  const [now, wait] = [performance.now(), setTimeout]
  vi.spyOn(performance, 'now').mockReturnValue(now + 2 ** 31)
  // As in a browser, which keeps 32 bits of the time to wait.
  vi.stubGlobal('setTimeout', (act: () => void, time: number) => wait(act, time | 0))
  const reload = vi.fn()
  vi.stubGlobal('location', { reload })
  watchDevice()
  const save = startWork()
  window.dispatchEvent(new Event('online'))
  save()
  await vi.waitFor(() => expect(reload).toHaveBeenCalled())
})
