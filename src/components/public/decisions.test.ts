/*
 * Runs the approval and return screens inside the real app, with a stub list and a stub record
 * behind them, and checks what is sent, where the user ends up and which kept screens must reload.
 * `open` builds the history list, record, decision, and the tests then act through the small
 * helpers below it. The router, the app, the spy and the build counter are shared variables that
 * are set anew for each test.
 */
import { flushPromises, mount, type VueWrapper } from '@vue/test-utils'
import { createRouter, createWebHashHistory, type Router } from 'vue-router'
import { afterEach, beforeAll, beforeEach, expect, test, vi, type MockInstance } from 'vitest'
import App from '@/App.vue'
import { setLanguage, t } from '@/lang'
import { dropAllScreens, clearOutdated, useKeepAliveFor, watchKeptScreens } from '@/router/keptScreens'
import { shownScreen } from '@/router/screenComponent'
import { openScreen } from '@/router/navigation'
import type { ApprovalQuery } from '@/shared/approval/approvalMethods'
import { apiClient } from '@/utils/request'
import { hasUnfinishedWork } from '@/utils/unfinished'
import AuditOpinion from './AuditOpinion.vue'
import ReturnReason from './ReturnReason.vue'

let router: Router
let app: VueWrapper
let recordsBuilt: number
let send: MockInstance<typeof apiClient.send>

// Don't wait for the user to read a message.
vi.mock('@/utils/dialogs', async (original) => ({ ...(await original<object>()), whenMessagesClosed: async () => {} }))

beforeAll(async () => {
  setLanguage('zh')
})
// `void` keeps the spy from being returned: Vitest would take a returned function for a cleanup
// and call it after the test.
beforeEach(() => void (send = vi.spyOn(apiClient, 'send').mockResolvedValue({ code: '200' })))
// The dialog is closed while the app is still mounted. Destroying the history removes its
// listeners from the window, and dropping the kept screens clears state that outlives the app, so
// the next test starts afresh.
afterEach(async () => {
  await closeDialog()
  app.unmount()
  router.options.history.destroy()
  dropAllScreens()
})

/** Opens the screen from a list and a record, as users do. */
async function open(name: 'AuditOpinion' | 'ReturnReason', query: ApprovalQuery = { taskId: 'T1' }) {
  recordsBuilt = 0
  const list = {
    name: 'dynamicReport',
    setup() {
      useKeepAliveFor(['otherReport'])
      return () => 'a list'
    },
  }
  const record = {
    name: 'otherReport',
    setup() {
      useKeepAliveFor(['AuditOpinion', 'ReturnReason'])
      // A kept record is shown again without running `setup`, so this number tells a rebuilt
      // record from a reused one.
      recordsBuilt++
      return () => 'a record'
    },
  }
  router = createRouter({
    history: createWebHashHistory(),
    routes: [
      { path: '/list', name: 'dynamicReport', component: list },
      { path: '/record', name: 'otherReport', component: record },
      { path: '/audit', name: 'AuditOpinion', component: AuditOpinion },
      { path: '/return', name: 'ReturnReason', component: ReturnReason },
    ],
  })
  // The watcher is installed before the first navigation, so that it sees the whole path to the
  // decision.
  watchKeptScreens(router)
  await router.push('/list')
  app = mount(App, { global: { plugins: [router] } })
  await router.push('/record?id=7')
  await openScreen(router, { name, query })
  await flushPromises()
}

const type = (text: string) => app.find('textarea').setValue(text)
const complete = () => app.find('.complete').trigger('click')
const shown = () => router.currentRoute.value.path
const toastText = () => document.querySelector('.van-toast__text')?.textContent
const dialogText = () => document.querySelector('.van-dialog__message')?.textContent
/**
 * Does nothing but wait if no dialog is open, so it suits tests with and without one.
 */
async function closeDialog(): Promise<void> {
  document.querySelector<HTMLElement>('.van-dialog__confirm')?.click()
  await flushPromises()
}

test('an approval sends its default opinion once and steps back to the list, and the record reloads next time', async () => {
  await open('AuditOpinion')
  await complete()
  // The second tap comes before the response is handled and the third after it; neither may send
  // the decision again.
  await complete()
  await flushPromises()
  await complete()
  // Stepping back in the browser's history is asynchronous, so the test polls for the path.
  await vi.waitFor(() => expect(shown()).toBe('/list'))
  expect(send.mock.calls.map(([{ body }]) => body)).toEqual([
    { taskId: 'T1', approved: true, needReapply: true, auditMind: '审核通过' },
  ])
  expect(toastText()).toBe('操作成功')
  expect(clearOutdated('dynamicReport')).toBe(true)
  await router.push('/record?id=7')
  await flushPromises()
  // One build when the record was first opened and one now; a reused record would leave the count
  // at 1.
  expect(recordsBuilt).toBe(2)
})

test.each([
  ['a refusal', '操作失败', () => Promise.reject({ code: '500' })],
  ['an empty response', t('network.noAnswer'), async () => ''],
  ['a response without a result', t('network.noAnswer'), async () => ({ error: 'quota' })],
])('a return needs a reason, and keeps it after %s', async (_, message, respond) => {
  send.mockImplementation(respond as () => Promise<never>)
  await open('ReturnReason')
  // With an empty reason the tap sends nothing, and an untouched form doesn't count as unfinished
  // work.
  await complete()
  expect(send).not.toHaveBeenCalled()
  expect(hasUnfinishedWork()).toBe(false)

  await type('缺发票')
  expect(hasUnfinishedWork()).toBe(true)
  await complete()
  await flushPromises()
  expect(send).toHaveBeenCalledTimes(1)
  // Some failures are reported in a toast and others in a dialog, so either place will do.
  expect([toastText(), dialogText()]).toContain(message)
  expect(shown()).toBe('/return')
  expect(app.find('textarea').element.value).toBe('缺发票')
  // The decision may have been saved although its response was lost, so the record has to reload.
  expect(clearOutdated('otherReport')).toBe(true)

  // An open dialog is closed first; the second request then shows that the button works again
  // after a failure.
  await closeDialog()
  await complete()
  expect(send).toHaveBeenCalledTimes(2)
})

test('an application that could not be saved is not approved', async () => {
  send.mockRejectedValue({ code: '500' })
  await open('AuditOpinion', { taskId: 'T1', wasteDetail: '' })
  await complete()
  await flushPromises()
  // `wasteDetail` in the query makes the screen save the application first. That request fails, so
  // it stays the only one and no approval follows.
  expect(send.mock.calls.map(([{ path }]) => path)).toEqual(['/wasteMaterialsApplyInfo/api/changeInfo'])
  expect(shown()).toBe('/audit')
  expect(toastText()).toBe('操作失败')
})

test('a late response does not step back if the user has left the screen', async () => {
  // Keeps the promise's `resolve`, so that the test decides when the response arrives.
  let respond = (_: object) => {}
  send.mockReturnValue(new Promise((resolve) => (respond = resolve)))
  await open('AuditOpinion')
  await complete()
  await router.push('/list')
  // Stands for another screen being shown, since the late response must find that the decision
  // screen is no longer the current one.
  shownScreen.value = {}
  respond({ code: '200' })
  await flushPromises()
  // A step back would take effect with a delay, so the test leaves time for one before it checks
  // that none happened.
  await new Promise((resolve) => setTimeout(resolve, 50))
  expect(shown()).toBe('/list')
  // The path alone proves little, because the history holds two `/list` entries. The one reached
  // from the audit screen has that screen behind it.
  expect(router.options.history.state.back).toBe('/audit?taskId=T1')
})
