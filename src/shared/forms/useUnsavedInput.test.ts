/*
 * Runs the whole application with a list, a form and a second screen over the form, and goes back
 * by browser history or by the arrow. The tests set `text` to make the form dirty, decide through
 * the mocked `confirm` when and how the user answers, and then compare both the route and the
 * address. They cover leaving, saving, closing what lies over the form, and leaving while a
 * request is pending.
 */
import { flushPromises, mount, type VueWrapper } from '@vue/test-utils'
import { defineComponent, h, ref } from 'vue'
import { createRouter, createWebHashHistory, type Router } from 'vue-router'
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import App from '@/App.vue'
import { t } from '@/lang'
import { dropAllScreens, useKeepAliveFor, watchKeptScreens } from '@/router/keptScreens'
import { stepBack } from '@/router/navigation'
import { closeOnBack } from '@/router/backNavigation'
import { watchBrowserMoves } from '@/router/browserMoves'
import ViewPage from '@/shared/frame/ViewPage.vue'
import { createSubmit } from '@/shared/submit/createSubmit'
import { confirm, dismissQuestion } from '@/utils/dialogs'
import { endSession } from '@/utils/sessionEnd'
import { useUnsavedInput } from './useUnsavedInput'

vi.mock('@/utils/dialogs', async (original) => ({ ...(await original<object>()), confirm: vi.fn(), dismissQuestion: vi.fn() }))

/**
 * These live outside the component so that a test can type input or open the sheet without
 * touching the screen.
 */
const [text, sheet] = [ref(''), ref(false)]
let save: () => Promise<unknown>
let router: Router
let app: VueWrapper

beforeEach(async () => {
  // After the reset `confirm` returns undefined, which is no consent, so a test that sets no
  // answer stays on the form.
  vi.mocked(confirm).mockReset()
  text.value = ''
  const form = defineComponent({
    name: 'dynamicReport',
    setup() {
      useKeepAliveFor(['FilePage'])
      useUnsavedInput(() => !!text.value)
      closeOnBack(sheet)
      save = createSubmit({ send: async () => {}, onSuccess: () => stepBack(router) })
      return () => h(ViewPage, { title: 'a form' })
    },
  })
  const plain = (name: string) => ({ name, path: `/${name}`, component: { name, render: () => name } })
  router = createRouter({
    history: createWebHashHistory(),
    routes: [plain('list'), plain('FilePage'), { name: 'dynamicReport', path: '/form', component: form }],
  })
  watchBrowserMoves(router)
  watchKeptScreens(router)
  await router.push('/list')
  await router.push('/form')
  app = mount(App, { global: { plugins: [router] } })
  await flushPromises()
})
afterEach(() => {
  app.unmount()
  // Detaches the router's popstate listener, which would otherwise also react to the steps of the
  // next test.
  router.options.history.destroy()
  dropAllScreens()
})

/**
 * The browser changes the address before a guard can object, so a prevented step is complete only
 * when the hash is back too.
 */
const shown = () => [router.currentRoute.value.path, location.hash]
const atForm = ['/form', '#/form']
const atList = ['/list', '#/list']

/** If the application prevents the step back, it steps forward again, which fires a second popstate event. */
async function pressKey(events = 2): Promise<void> {
  history.back()
  // Popstate fires asynchronously, so a listener added after `back` is still in time. Waiting for
  // too few events would let the second one run into the next step.
  for (; events; events--) await new Promise((resolve) => window.addEventListener('popstate', resolve, { once: true }))
  await flushPromises()
}
const tapArrow = () => app.get('.van-nav-bar__left').trigger('click')

test.each([
  ["the phone's key", pressKey],
  ['the arrow', tapArrow],
])('%s asks once before it discards input', async (_, goBack) => {
  text.value = 'half a sentence'
  let answer = (_: boolean) => {}
  // Keeps the promise open until the test calls `answer`, as if the user were still reading the
  // question.
  vi.mocked(confirm).mockImplementation(() => new Promise((resolve) => (answer = resolve)))
  await goBack()
  // The second attempt comes while the question is still open and must not add another, hence one
  // call.
  await goBack()
  expect([shown(), vi.mocked(confirm).mock.calls.length]).toEqual([atForm, 1])
  answer(false)
  await flushPromises()
  expect(shown()).toEqual(atForm)

  // A refusal holds for one attempt only: the next one asks again, which makes two calls in all.
  await goBack()
  answer(true)
  await vi.waitFor(() => expect(shown()).toEqual(atList))
  expect(confirm).toHaveBeenCalledTimes(2)
})

test.each([
  ["the phone's key", () => pressKey(1)],
  ['the arrow', tapArrow],
])('%s does not ask if there is no input', async (_, goBack) => {
  await goBack()
  await vi.waitFor(() => expect(shown()).toEqual(atList))
  expect(confirm).not.toHaveBeenCalled()
})

test('a successful save closes the open question and steps back only once', async () => {
  text.value = 'a sentence'
  let answer = (_: boolean) => {}
  vi.mocked(confirm).mockImplementation(() => new Promise((resolve) => (answer = resolve)))
  // Here closing the question counts as consent. That is the harder case, because consent leads to
  // a step back of its own besides the one after the save.
  vi.mocked(dismissQuestion).mockImplementation(() => answer(true))
  // The history now ends in list, FilePage, form. One step back shows FilePage, and a second one
  // would be noticed because it shows the list.
  await router.replace('/list')
  await router.push('/FilePage')
  await router.push('/form')
  await pressKey()
  await save()
  // A second step back would happen within this time.
  await new Promise((resolve) => setTimeout(resolve, 50))
  expect(shown()).toEqual(['/FilePage', '#/FilePage'])
})

test('no question for saved input, nor for closing a popup or a screen over the form', async () => {
  text.value = 'a sentence'
  sheet.value = true
  await pressKey()
  expect([shown(), sheet.value]).toEqual([atForm, false])
  await router.push('/FilePage')
  // The form is kept while FilePage is open, so nothing prevents this step and only one popstate
  // event comes.
  await pressKey(1)
  expect(shown()).toEqual(atForm)
  // `text` is still filled here; the successful save is what lets the form go without a question.
  await save()
  expect(shown()).toEqual(atList)
  expect(confirm).not.toHaveBeenCalled()
})

test('while a request is pending, the question says whether the input is being sent with it', async () => {
  const questions = () => vi.mocked(confirm).mock.calls.map(([question]) => question)
  // This promise never settles, so both requests stay pending until the test ends.
  const send = () => new Promise(() => {})
  const [isSent, getsLost] = [t('showMessage.leaveWhileSending'), t('showMessage.backPrompt')]
  text.value = 'a sentence'
  void createSubmit({ send, sendsInput: false })()
  await pressKey()
  expect(questions()).toEqual([getsLost])
  void createSubmit({ send })()
  await pressKey()
  expect(questions()).toEqual([getsLost, isSent])

  // The form is kept behind this screen.
  await router.push('/FilePage')
  // Changing the hash acts like a link to the list. The hidden form would not outlast that, so the
  // user is asked although another screen is in front.
  location.hash = '#/list'
  await vi.waitFor(() => expect(questions()).toEqual([getsLost, isSent, getsLost]))
  endSession()
})
