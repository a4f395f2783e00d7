/*
 * Mounts the dialog on a record screen and works it through its buttons and text field, with a
 * mocked decide in place of the server. The tests follow what is sent, which text survives, which
 * message appears and whether the user returns to the list. Kept screens and pending decisions are
 * shared beyond a single dialog, so the setup resets the first, and later tests use new task ids
 * because of the second.
 */
import { enableAutoUnmount, flushPromises, mount } from '@vue/test-utils'
import { createRouter, createWebHashHistory } from 'vue-router'
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { setLanguage } from '@/lang'
import { keptScreens, clearOutdated } from '@/router/keptScreens'
import { shownScreen } from '@/router/screenComponent'
import { hasUnsavedInput } from '@/router/unsavedInput'
import { trackDecision } from '@/shared/submit/pendingDecisions'
import DecisionDialog from './DecisionDialog.vue'
import type { Decision } from './approvalMethods'

// Messages count as read at once.
vi.mock('@/utils/dialogs', async (original) => ({ ...(await original<object>()), whenMessagesClosed: async () => {} }))

// The helpers search the whole document, so a dialog left over from one test could be found by the
// next.
enableAutoUnmount(afterEach)
beforeEach(() => {
  setLanguage('zh')
  keptScreens.add('dynamicReport')
  // The call also tells whether the mark was set, which the tests below use. Here it just removes
  // a mark left by an earlier test.
  clearOutdated('dynamicReport')
})

/** Opens a record from a list. */
async function open(more: object = {}) {
  const router = createRouter({
    history: createWebHashHistory(),
    routes: ['/list', '/record'].map((path) => ({ path, component: { render: () => path } })),
  })
  // Two pushes give the record a previous entry, the list, to which a successful decision can
  // return.
  await router.push('/list')
  await router.push('/record')
  const decide = vi.fn(async (_: Decision): Promise<unknown> => ({}))
  const dialog = mount(DecisionDialog, {
    props: { taskId: 'T1', subject: 'Reward 7', decide, ...more },
    global: { plugins: [router] },
  })
  // The order of the buttons in the dialog's template counts here: return first, approve second.
  const [returnButton, approveButton] = dialog.findAll('.decision-buttons button')
  // Looked up at each call, because the dialog isn't in the document before it is first opened.
  const field = () => document.querySelector('textarea')!
  const press = async (button: 'confirm' | 'cancel') => {
    document.querySelector<HTMLElement>(`.van-dialog__${button}`)!.click()
    await flushPromises()
  }
  return {
    router,
    dialog,
    decide,
    field,
    press,
    askToReturn: () => returnButton!.trigger('click'),
    askToApprove: () => approveButton!.trigger('click'),
    async type(text: string) {
      field().value = text
      // Setting the value from a script fires no event, so the component would not notice the text
      // without this one.
      field().dispatchEvent(new Event('input'))
      await flushPromises()
    },
    path: () => router.currentRoute.value.path,
  }
}
const message = () => document.querySelector('.van-notify')?.textContent

test('a decision needs a valid record, a return needs a reason, and the reason stays after an error', async () => {
  let error: string | undefined = '请选择处理部门'
  // The function reads the variable when it is called, so clearing the error further down works
  // without new props.
  const { decide, field, press, askToReturn, askToApprove, type, path } = await open({ validate: () => error })
  await askToApprove()
  expect(message()).toBe('请选择处理部门')
  expect(document.querySelector('.van-dialog')).toBeNull()

  error = undefined
  await askToReturn()
  await press('confirm')
  expect(message()).toBe('请填写退回原因')
  expect(decide).not.toHaveBeenCalled()

  // With a plain object instead of an Error, the failure looks like a refusal by the server.
  decide.mockRejectedValue({ code: '500' })
  await askToReturn()
  await type('缺附件')
  await press('confirm')
  expect([message(), field().value, path()]).toEqual(['操作失败', '缺附件', '/record'])
})

test('a cancelled reason is kept for the next return and is not sent with an approval', async () => {
  const { decide, field, press, askToReturn, askToApprove, type } = await open()
  await askToReturn()
  await type('缺附件')
  await press('cancel')
  // The reason still counts as unsaved input although its dialog is closed.
  expect(hasUnsavedInput()).toBe(true)
  // The approval must fail, because a success would leave the record before the kept reason could
  // be looked at.
  decide.mockRejectedValue({ code: '500' })
  await askToApprove()
  expect(field().value).toBe('')
  await press('confirm')
  // The empty opinion was replaced by the standard text, which is also what was sent.
  expect(field().value).toBe('审核通过')
  await askToReturn()
  expect(field().value).toBe('缺附件')
  expect(decide.mock.calls).toEqual([[{ approved: true, auditMind: '审核通过' }]])
})

test('with clearOnCancel, cancelling clears the text', async () => {
  const { field, press, askToReturn, type } = await open({ clearOnCancel: true })
  await askToReturn()
  await type('缺附件')
  await press('cancel')
  await askToReturn()
  expect(field().value).toBe('')
})

test('a decision returns to the list and marks it as outdated', async () => {
  const { askToApprove, press, path } = await open()
  await askToApprove()
  await press('confirm')
  // The move to the list needn't be finished when press returns, so the path is polled.
  await vi.waitFor(() => expect(path()).toBe('/list'))
  expect([message(), clearOutdated('dynamicReport')]).toEqual(['操作成功', true])
})

test('if the response arrives after the user has left, the message names the record', async () => {
  const { decide, press, askToApprove, router } = await open()
  // The promise below puts its resolve function here as soon as it is created, so the test decides
  // when the response arrives.
  let respond = (_: object) => {}
  decide.mockReturnValue(new Promise((resolve) => (respond = resolve)))
  await askToApprove()
  await press('confirm')
  await router.push('/list')
  // The dialog is mounted without a router view, so the test itself has to say that another screen
  // is shown.
  shownScreen.value = {}
  expect(clearOutdated('dynamicReport')).toBe(false)
  respond({})
  await flushPromises()
  expect([message(), clearOutdated('dynamicReport')]).toEqual(['Reward 7: 操作成功', true])
})

test('a pending decision blocks its own task, but not the next record on the same screen', async () => {
  const { dialog, decide, press, askToApprove } = await open()
  // These promises never settle, so T1 and T2 stay pending from here on. The tests below use T3
  // and T4 for that reason.
  decide.mockReturnValue(new Promise(() => {}))
  // Three attempts give two calls: the first T1 and T2 are sent, the second T1 is held back.
  for (const taskId of ['T1', 'T1', 'T2']) {
    await dialog.setProps({ taskId })
    await askToApprove()
    await press('confirm')
  }
  expect(decide).toHaveBeenCalledTimes(2)
})

test('after a reload, the decision is about the record on the screen, and a dialog about an earlier task closes', async () => {
  const { dialog, decide, field, press, askToApprove, type } = await open({ taskId: 'T3' })
  await askToApprove()
  await type('同意')
  const decideNewRecord = vi.fn(async () => ({}))
  await dialog.setProps({ taskId: 'T4', decide: decideNewRecord })
  // A closed dialog stays in the document and is merely hidden, so its style is checked, not its
  // absence.
  expect(document.querySelector<HTMLElement>('.van-dialog')!.style.display).toBe('none')
  await askToApprove()
  expect(field().value).toBe('')
  await press('confirm')
  // The text and the function of T3 must both be gone: nothing is sent through the old decide, and
  // one call goes through the new one.
  expect([decide.mock.calls.length, decideNewRecord.mock.calls.length]).toEqual([0, 1])
})

test('a decision can only be confirmed once its record has reloaded', async () => {
  const { decide, press, askToApprove } = await open({ taskId: 'T3' })
  await askToApprove()
  let loaded = () => {}
  // Makes T3 pending while its dialog is already open. Awaiting this would block the test, since
  // the promise settles only when loaded is called.
  void trackDecision('T3', new Promise<void>((resolve) => (loaded = resolve)))
  await flushPromises()
  await press('confirm')
  expect(decide).not.toHaveBeenCalled()
  loaded()
  await flushPromises()
  // The dialog has stayed open through the refused press, so it can be confirmed without being
  // opened again.
  await press('confirm')
  expect(decide).toHaveBeenCalledOnce()
})
