import { flushPromises } from '@vue/test-utils'
import { beforeEach, expect, test, vi } from 'vitest'
import { alert, clearMessages, confirm, showOverlay, showLoading, isMessageShown, toast, dismissQuestion } from './dialogs'

const shown = () => document.querySelector('.van-dialog__message')?.textContent
const close = async (button: 'confirm' | 'cancel') => {
  document.querySelector<HTMLElement>(`.van-dialog__${button}`)!.click()
  await flushPromises()
}

beforeEach(clearMessages)

test('every dialog shows its text as it is and is answered in turn, and nothing is said or asked twice', async () => {
  const answers: string[] = []
  const heard = (name: string) => (answer: unknown) => void answers.push(`${name} ${answer ?? 'closed'}`)
  void alert('session over').then(heard('session'))
  void alert('session over').then(heard('again'))
  void alert('no <b>connection</b>').then(heard('connection'))
  void confirm('sure?').then(heard('sure'))
  void confirm('sure?').then(heard('again'))
  await flushPromises()

  expect(shown()).toBe('session over')
  await close('confirm')
  expect(answers).toEqual(['session closed', 'again closed'])
  expect(shown()).toBe('no <b>connection</b>')
  await close('confirm')
  expect(shown()).toBe('sure?')
  await close('cancel')
  expect(answers.slice(2)).toEqual(['connection closed', 'sure false', 'again false'])

  void confirm('leave?').then(heard('leave'))
  void alert('session over')
  await flushPromises()
  dismissQuestion('session over')
  expect(shown()).toBe('leave?')
  dismissQuestion('leave?')
  await flushPromises()
  expect([answers.at(-1), shown()]).toEqual(['leave false', 'session over'])
  await close('confirm')
})

test('what the user has not answered yet counts as being read', async () => {
  const answered = alert('not sent')
  await flushPromises()
  expect(isMessageShown()).toBe(true)
  await close('confirm')
  await answered
  expect(isMessageShown()).toBe(false)
})

test('a note takes the place of the sign of waiting for its time, and each wait ends by itself', async () => {
  const sign = () => document.querySelector('.van-toast')!
  const shown = async () => {
    await flushPromises()
    return [/leave/.test(sign().className) ? '' : sign().textContent, document.body.matches('.van-toast--unclickable')]
  }
  vi.useFakeTimers({ toFake: ['setTimeout', 'performance'] })
  const [uncoverFirst, uncoverSecond] = [showLoading('提交中'), showOverlay()]
  toast('no connection')
  uncoverFirst()
  expect(await shown()).toEqual(['no connection', true])
  vi.advanceTimersByTime(2000)
  expect(await shown()).toEqual(['', true])
  uncoverSecond()
  expect(await shown()).toEqual(['', false])

  const uncover = showOverlay()
  toast('saved')
  uncover()
  expect(await shown()).toEqual(['saved', false])
  vi.advanceTimersByTime(2000)
  vi.useRealTimers()
})
