import { flushPromises, mount, type VueWrapper } from '@vue/test-utils'
import { defineComponent, h, ref } from 'vue'
import { createRouter, createWebHashHistory, type Router } from 'vue-router'
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import App from '@/App.vue'
import { dropAllScreens, useKeptFor, watchKeptScreens } from '@/router/keptScreens'
import { stepBack } from '@/router/navigation'
import { closeAtStepBack, watchStepsBack } from '@/router/stepsBack'
import ViewPage from '@/shared/frame/ViewPage.vue'
import { confirm, withdraw } from '@/utils/dialogs'
import { useUnsavedInput } from './useUnsavedInput'
import { useWrite } from './useWrite'

vi.mock('@/utils/dialogs', async (original) => ({ ...(await original<object>()), confirm: vi.fn(), withdraw: vi.fn() }))

const [text, sheet] = [ref(''), ref(false)]
let save: () => Promise<void>
let router: Router
let app: VueWrapper

beforeEach(async () => {
  vi.mocked(confirm).mockReset()
  text.value = ''
  const form = defineComponent({
    name: 'dynamicReport',
    setup() {
      useKeptFor(['FilePage'])
      useUnsavedInput(() => !!text.value)
      closeAtStepBack(sheet)
      save = useWrite({ send: async () => {}, done: () => stepBack(router) })
      return () => h(ViewPage, { title: 'a form' })
    },
  })
  const plain = (name: string) => ({ name, path: `/${name}`, component: { name, render: () => name } })
  router = createRouter({
    history: createWebHashHistory(),
    routes: [plain('list'), plain('FilePage'), { name: 'dynamicReport', path: '/form', component: form }],
  })
  watchStepsBack(router)
  watchKeptScreens(router)
  await router.push('/list')
  await router.push('/form')
  app = mount(App, { global: { plugins: [router] } })
  await flushPromises()
})
afterEach(() => {
  app.unmount()
  router.options.history.destroy()
  dropAllScreens()
})

const settle = () => new Promise((resolve) => setTimeout(resolve, 50))
const shown = () => [router.currentRoute.value.path, location.hash]
const atForm = ['/form', '#/form']
const atList = ['/list', '#/list']

const waysBack = {
  "the phone's key": () => history.back(),
  'the arrow': () => app.get('.van-nav-bar__left').trigger('click'),
}

test.each(Object.entries(waysBack))('%s asks once before it loses what was typed', async (_, goBack) => {
  text.value = 'half a sentence'
  let answer = (_: boolean) => {}
  vi.mocked(confirm).mockImplementation(() => new Promise((resolve) => (answer = resolve)))
  await goBack()
  await settle()
  // A second press is no answer.
  await goBack()
  await settle()
  expect([shown(), vi.mocked(confirm).mock.calls.length]).toEqual([atForm, 1])
  answer(false)
  await settle()
  expect(shown()).toEqual(atForm)

  await goBack()
  await settle()
  answer(true)
  await vi.waitFor(() => expect(shown()).toEqual(atList))
  expect(confirm).toHaveBeenCalledTimes(2)
})

test.each(Object.entries(waysBack))('%s asks nothing where nothing was typed', async (_, goBack) => {
  await goBack()
  await vi.waitFor(() => expect(shown()).toEqual(atList))
  expect(confirm).not.toHaveBeenCalled()
})

test('a save that ends while the user is being asked takes the question back, and leads on once', async () => {
  text.value = 'a sentence'
  let answer = (_: boolean) => {}
  vi.mocked(confirm).mockImplementation(() => new Promise((resolve) => (answer = resolve)))
  vi.mocked(withdraw).mockImplementation(() => answer(true))
  await router.replace('/list')
  await router.push('/FilePage')
  await router.push('/form')
  history.back()
  await settle()
  await save()
  await settle()
  expect(shown()).toEqual(['/FilePage', '#/FilePage'])
})

test('what was saved can be left, and what lies over a form goes without a question', async () => {
  text.value = 'a sentence'
  sheet.value = true
  history.back()
  await settle()
  expect([shown(), sheet.value]).toEqual([atForm, false])
  await router.push('/FilePage')
  history.back()
  await settle()
  expect(shown()).toEqual(atForm)
  await save()
  expect(shown()).toEqual(atList)
  expect(confirm).not.toHaveBeenCalled()
})
