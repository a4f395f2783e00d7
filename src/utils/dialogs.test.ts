/*
 * Checks the queue of dialogs by reading and clicking what is really on the page. The queue
 * outlives a test, so each test closes its last dialog.
 */
import { flushPromises } from '@vue/test-utils'
import { beforeEach, expect, test } from 'vitest'
import { alert, clearMessages, confirm, dismissQuestion, isMessageShown } from './dialogs'

const shown = () => document.querySelector('.van-dialog__message')?.textContent
const close = async (button: 'confirm' | 'cancel') => {
  document.querySelector<HTMLElement>(`.van-dialog__${button}`)!.click()
  // Lets the promises settle, so that the next waiting dialog is open when this returns.
  await flushPromises()
}

beforeEach(clearMessages)

test('dialogs open one after the other, show their text without markup, and never repeat a pending text', async () => {
  const answers: string[] = []
  // An alert resolves without a value and is logged as "closed"; a question logs true or false.
  const log = (name: string) => (answer: unknown) => void answers.push(`${name} ${answer ?? 'closed'}`)
  void alert('session over').then(log('session'))
  void alert('session over').then(log('again'))
  void alert('no <b>connection</b>').then(log('connection'))
  void confirm('sure?').then(log('sure'))
  void confirm('sure?').then(log('again'))
  await flushPromises()

  expect(shown()).toBe('session over')
  await close('confirm')
  // One click answers both calls, because a repeated text shares the promise of the pending one.
  expect(answers).toEqual(['session closed', 'again closed'])
  expect(shown()).toBe('no <b>connection</b>')
  await close('confirm')
  expect(shown()).toBe('sure?')
  await close('cancel')
  expect(answers.slice(2)).toEqual(['connection closed', 'sure false', 'again false'])

  void confirm('leave?').then(log('leave'))
  void alert('session over')
  await flushPromises()
  // Has no effect, since this text belongs to a waiting alert and not to the open question.
  dismissQuestion('session over')
  expect(shown()).toBe('leave?')
  dismissQuestion('leave?')
  await flushPromises()
  expect([answers.at(-1), shown()]).toEqual(['leave false', 'session over'])
  await close('confirm')
})

test('an alert counts as shown until the user closes it', async () => {
  const answered = alert('not sent')
  await flushPromises()
  expect(isMessageShown()).toBe(true)
  await close('confirm')
  // The text leaves the pending list before this promise settles, so the check below can follow
  // directly.
  await answered
  expect(isMessageShown()).toBe(false)
})
