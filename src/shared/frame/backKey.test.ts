import { flushPromises, mount, type VueWrapper } from '@vue/test-utils'
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { createRouter, createWebHashHistory, type Router } from 'vue-router'
import { ref } from 'vue'
import App from '@/App.vue'
import { useKeepAliveFor, watchKeptScreens } from '@/router/keptScreens'
import { stepBack as stepBackItself } from '@/router/navigation'
import { closeOnBack, watchStepsBack } from '@/router/backNavigation'
import { alert, confirm } from '@/utils/dialogs'
import { useQuitOnBack } from './backKey'

const phone = { toast: vi.fn(), quit: vi.fn(), onBackKey: vi.fn() }
const [sheet, picker] = [ref(false), ref(false)]
let router: Router
let app: VueWrapper

beforeEach(async () => {
  vi.clearAllMocks()
  window.velmoraRuntime = phone
  const tab = (name: string) => ({ name, setup: () => (useQuitOnBack(() => 'once more'), () => name) })
  const record = {
    name: 'record',
    setup() {
      useKeepAliveFor(() => true)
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
  watchStepsBack(router)
  watchKeptScreens(router)
  // The first page of all: nothing lies behind it.
  await router.replace('/home')
  app = mount(App, { global: { plugins: [router] } })
  await flushPromises()
})
afterEach(() => {
  app.unmount()
  router.options.history.destroy()
  delete window.velmoraRuntime
})

/** A step that is refused is followed by one forward again. */
async function stepBack(steps = 2): Promise<void> {
  history.back()
  for (; steps; steps--) await new Promise((moved) => window.addEventListener('popstate', moved, { once: true }))
  await flushPromises()
}

test('a step back stays and says how to quit; the next one within a second quits', async () => {
  const now = vi.spyOn(performance, 'now').mockReturnValue(10_000)
  await stepBack()
  expect(phone.toast.mock.calls).toEqual([['once more']])
  now.mockReturnValue(11_200)
  await stepBack()
  expect(phone.toast).toHaveBeenCalledTimes(2)
  expect(phone.quit).not.toHaveBeenCalled()
  now.mockReturnValue(12_000)
  await stepBack()
  expect(phone.quit).toHaveBeenCalledOnce()
  expect(app.text()).toBe('home')
})

test("the phone's own key does the same, until the screen is left", async () => {
  const press = () => phone.onBackKey.mock.lastCall![0]()
  void alert('not sent')
  await flushPromises()
  press()
  expect(phone.toast).not.toHaveBeenCalled()
  await flushPromises()
  press()
  press()
  expect(phone.quit).toHaveBeenCalledOnce()

  await router.push('/record')
  press()
  press()
  expect(phone.quit).toHaveBeenCalledOnce()
  await stepBack(1)
  expect(app.text()).toBe('home')
  expect(phone.toast).toHaveBeenCalledOnce()
})

test('each of these screens binds the key, whichever was shown before', async () => {
  for (const name of ['tasks', 'home']) {
    await router.replace({ name })
    await flushPromises()
    phone.toast.mockClear()
    phone.onBackKey.mock.lastCall![0]()
    expect([app.text(), phone.toast.mock.calls.length]).toEqual([name, 1])
  }
})

test('a step back closes what lies over a screen, the topmost first, before it leaves the screen', async () => {
  await router.push('/record')
  sheet.value = true
  picker.value = true
  const answer = confirm('Delete it?')
  await flushPromises()
  const seen = []
  for (const steps of [2, 2, 2, 1]) {
    await stepBack(steps)
    seen.push([app.text(), sheet.value, picker.value])
  }
  expect(await answer).toBe(false)
  expect(seen).toEqual([
    ['a record', true, true],
    ['a record', true, false],
    ['a record', false, false],
    ['home', false, false],
  ])

  await router.push('/record')
  sheet.value = true
  await router.push('/tasks')
  await flushPromises()
  expect(sheet.value).toBe(false)
})

test('where the application steps back by itself, what it has said stays to be read', async () => {
  await router.push('/record')
  const read = vi.fn()
  void alert('not sent').then(read)
  await flushPromises()
  await stepBackItself(router)
  await flushPromises()
  expect([app.text(), read.mock.calls.length]).toEqual(['home', 0])
  await stepBack()
  expect(read).toHaveBeenCalledOnce()
})
