/*
 * Follows one toast element through overlapping messages and loadings, and checks both its text
 * and whether taps are blocked.
 */
import { flushPromises } from '@vue/test-utils'
import { expect, test, vi } from 'vitest'
import { showLoading, showOverlay, toast } from './toast'

test('a message hides the loading toast until it expires, and each loading ends on its own', async () => {
  const element = () => document.querySelector('.van-toast')!
  const shown = async () => {
    await flushPromises()
    return [/leave/.test(element().className) ? '' : element().textContent, document.body.matches('.van-toast--unclickable')]
  }
  vi.useFakeTimers({ toFake: ['setTimeout', 'performance'] })
  const [endFirst, endSecond] = [showLoading('提交中'), showOverlay()]
  toast('no connection')
  // The message still shows, and the second loading still blocks taps.
  endFirst()
  expect(await shown()).toEqual(['no connection', true])
  vi.advanceTimersByTime(2000)
  expect(await shown()).toEqual(['', true])
  endSecond()
  expect(await shown()).toEqual(['', false])

  const end = showOverlay()
  toast('saved')
  end()
  expect(await shown()).toEqual(['saved', false])
  // Lets the timer of the last message run out while the clock is still fake.
  vi.advanceTimersByTime(2000)
  vi.useRealTimers()
})
