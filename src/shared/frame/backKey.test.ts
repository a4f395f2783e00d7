/*
 * Runs the application with two tabs that quit on a repeated step back and a record with two
 * popups, against a mocked phone. Steps come either through browser history or through the handler
 * that the application gave to `onBackKey`. The tests check what a step does first: close a
 * dialog, close a popup, leave the screen, show the hint or quit.
 */
import { flushPromises, mount, type VueWrapper } from '@vue/test-utils'
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { createRouter, createWebHashHistory, type Router } from 'vue-router'
import { ref } from 'vue'
import App from '@/App.vue'
import { useKeepAliveFor, watchKeptScreens } from '@/router/keptScreens'
import { stepBack as applicationStepsBack } from '@/router/navigation'
import { closeOnBack } from '@/router/backNavigation'
import { watchBrowserMoves } from '@/router/browserMoves'
import { alert, confirm } from '@/utils/dialogs'
import { useQuitOnBack } from './backKey'

const phone = { toast: vi.fn(), quit: vi.fn(), onBackKey: vi.fn() }
const [sheet, picker] = [ref(false), ref(false)]
let router: Router
let app: VueWrapper

beforeEach(async () => {
  vi.clearAllMocks()
  // Set before the application is mounted, so that the screens find the phone when they are set
  // up.
  window.velmoraRuntime = phone
  const tab = (name: string) => ({ name, setup: () => (useQuitOnBack(() => 'once more'), () => name) })
  const record = {
    name: 'record',
    setup() {
      useKeepAliveFor('all')
      for (const layer of [sheet, picker]) closeOnBack(layer)
      return () => 'a record'
    },
  }
  router = createRouter({
    history: createWebHashHistory(),
    routes: [
      { name: 'home', path: '/home', component: tab('home') },
      { name: 'tasks', path: '/tasks', component: tab('tasks') },
      { name: 'record', path: '/record', component: record },
    ],
  })
  watchBrowserMoves(router)
  watchKeptScreens(router)
  // The first history entry
  await router.replace('/home')
  app = mount(App, { global: { plugins: [router] } })
  await flushPromises()
})
afterEach(() => {
  app.unmount()
  router.options.history.destroy()
  delete window.velmoraRuntime
})

/** Waits for so many moves: if a guard prevents a step back, vue-router steps forward again. */
async function stepBack(moves = 2): Promise<void> {
  history.back()
  // The count must match what happens: 2 for a prevented step, 1 for a step that really leaves the
  // screen.
  for (; moves; moves--) await new Promise((moved) => window.addEventListener('popstate', moved, { once: true }))
  await flushPromises()
}

test('a step back shows how to quit, and a second one within a second quits', async () => {
  const now = vi.spyOn(performance, 'now').mockReturnValue(10_000)
  await stepBack()
  expect(phone.toast.mock.calls).toEqual([['once more']])
  // 1,200 ms after the first step is too late, so this one counts as a first step again and
  // repeats the hint.
  now.mockReturnValue(11_200)
  await stepBack()
  expect(phone.toast).toHaveBeenCalledTimes(2)
  expect(phone.quit).not.toHaveBeenCalled()
  // 800 ms after the last hint, so this step quits.
  now.mockReturnValue(12_000)
  await stepBack()
  expect(phone.quit).toHaveBeenCalledOnce()
  expect(app.text()).toBe('home')
})

test("the phone's back key does the same while the screen is shown", async () => {
  // Calls the handler registered last, as the phone would.
  const press = () => phone.onBackKey.mock.lastCall![0]()
  void alert('not sent')
  await flushPromises()
  // The open message takes this press, so neither the hint nor the quitting starts.
  press()
  expect(phone.toast).not.toHaveBeenCalled()
  await flushPromises()
  press()
  press()
  expect(phone.quit).toHaveBeenCalledOnce()

  await router.push('/record')
  // The record doesn't quit on back, so two presses here leave the count of `quit` at one.
  press()
  press()
  expect(phone.quit).toHaveBeenCalledOnce()
  await stepBack(1)
  expect(app.text()).toBe('home')
  expect(phone.toast).toHaveBeenCalledOnce()
})

test('each of these screens handles the key, whichever was shown before', async () => {
  for (const name of ['tasks', 'home']) {
    await router.replace({ name })
    await flushPromises()
    // Cleared for each screen, so that exactly one hint must come from the one now shown.
    phone.toast.mockClear()
    phone.onBackKey.mock.lastCall![0]()
    expect([app.text(), phone.toast.mock.calls.length]).toEqual([name, 1])
  }
})

test('steps back close the dialog, then the popups, and only then leave the screen', async () => {
  await router.push('/record')
  sheet.value = true
  picker.value = true
  const confirmed = confirm('Delete it?')
  await flushPromises()
  const seen = []
  // The dialog goes first, then the picker, which was opened after the sheet, then the sheet.
  // These three steps are prevented and take two moves each; the last one leaves.
  for (const moves of [2, 2, 2, 1]) {
    await stepBack(moves)
    seen.push([app.text(), sheet.value, picker.value])
  }
  // Closing the dialog by a step back counts as a refusal.
  expect(await confirmed).toBe(false)
  expect(seen).toEqual([
    ['a record', true, true],
    ['a record', true, false],
    ['a record', false, false],
    ['home', false, false],
  ])

  await router.push('/record')
  sheet.value = true
  // Opening another screen closes the popup too, although the record itself is kept.
  await router.push('/tasks')
  await flushPromises()
  expect(sheet.value).toBe(false)
})

test('a message stays open if the application itself steps back', async () => {
  await router.push('/record')
  const closed = vi.fn()
  void alert('not sent').then(closed)
  await flushPromises()
  // This step isn't the user's, so the message must survive the change of screen; the user's own
  // step below then closes it.
  await applicationStepsBack(router)
  await flushPromises()
  expect([app.text(), closed.mock.calls.length]).toEqual(['home', 0])
  await stepBack()
  expect(closed).toHaveBeenCalledOnce()
})
