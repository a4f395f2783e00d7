import { flushPromises } from '@vue/test-utils'
import { expect, test } from 'vitest'
import { alert, confirm, loadingOverlay, toast, withdraw } from './dialogs'

const shown = () => document.querySelector('.van-dialog__message')?.textContent
const close = async (button: 'confirm' | 'cancel') => {
  document.querySelector<HTMLElement>(`.van-dialog__${button}`)!.click()
  await flushPromises()
}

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
  withdraw('session over')
  expect(shown()).toBe('leave?')
  withdraw('leave?')
  await flushPromises()
  expect([answers.at(-1), shown()]).toEqual(['leave false', 'session over'])
})

test('a note that says why something failed stays when the waiting for it ends', async () => {
  const sign = () => document.querySelector('.van-toast')!
  const isGoing = () => /leave/.test(sign().className)
  loadingOverlay.say('提交中')
  await flushPromises()
  toast('no connection')
  loadingOverlay.close()
  await flushPromises()
  expect([sign().textContent, isGoing()]).toEqual(['no connection', false])

  loadingOverlay.open()
  loadingOverlay.close()
  await flushPromises()
  expect(isGoing()).toBe(true)
})
