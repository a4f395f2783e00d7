import { enableAutoUnmount, flushPromises, mount } from '@vue/test-utils'
import { createRouter, createWebHashHistory } from 'vue-router'
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { setLanguage } from '@/lang'
import { keptScreens, takeOutdated } from '@/router/keptScreens'
import { hasUnsavedInput } from '@/router/unsavedInput'
import DecisionDialog from './DecisionDialog.vue'
import type { Decision } from './approvalMethods'

// What is said is read at once.
vi.mock('@/utils/dialogs', async (original) => ({ ...(await original<object>()), whenMessagesClosed: async () => {} }))

enableAutoUnmount(afterEach)
beforeEach(() => {
  setLanguage('zh')
  keptScreens.add('dynamicReport')
  takeOutdated('dynamicReport')
})

/** A record, reached from a list. */
async function open(more: object = {}) {
  const router = createRouter({
    history: createWebHashHistory(),
    routes: ['/list', '/record'].map((path) => ({ path, component: { render: () => path } })),
  })
  await router.push('/list')
  await router.push('/record')
  const decide = vi.fn(async (_: Decision): Promise<unknown> => ({}))
  const dialog = mount(DecisionDialog, {
    props: { taskId: 'T1', about: 'Reward 7', decide, ...more },
    global: { plugins: [router] },
  })
  const [returnButton, approveButton] = dialog.findAll('.decision-buttons button')
  const field = () => document.querySelector('textarea')!
  const press = async (button: 'confirm' | 'cancel') => {
    document.querySelector<HTMLElement>(`.van-dialog__${button}`)!.click()
    await flushPromises()
  }
  return {
    router,
    decide,
    field,
    press,
    askToReturn: () => returnButton!.trigger('click'),
    askToApprove: () => approveButton!.trigger('click'),
    async type(text: string) {
      field().value = text
      field().dispatchEvent(new Event('input'))
      await flushPromises()
    },
    path: () => router.currentRoute.value.path,
  }
}
const said = () => document.querySelector('.van-notify')?.textContent

test('what a record lacks comes first, then the reason for its return, which a refusal leaves in place', async () => {
  let lack: string | undefined = '请选择处理部门'
  const { decide, field, press, askToReturn, askToApprove, type, path } = await open({ refusal: () => lack })
  await askToApprove()
  expect(said()).toBe('请选择处理部门')
  expect(document.querySelector('.van-dialog')).toBeNull()

  lack = undefined
  await askToReturn()
  await press('confirm')
  expect(said()).toBe('请填写退回原因')
  expect(decide).not.toHaveBeenCalled()

  decide.mockRejectedValue({ code: '500' })
  await askToReturn()
  await type('缺附件')
  await press('confirm')
  expect([said(), field().value, path()]).toEqual(['操作失败', '缺附件', '/record'])
})

test('a reason that was typed and cancelled is there for the next return, and is no opinion of an approval', async () => {
  const { decide, field, press, askToReturn, askToApprove, type } = await open()
  await askToReturn()
  await type('缺附件')
  await press('cancel')
  expect(hasUnsavedInput()).toBe(true)
  decide.mockRejectedValue({ code: '500' })
  await askToApprove()
  expect(field().value).toBe('')
  await press('confirm')
  expect(field().value).toBe('审核通过')
  await askToReturn()
  expect(field().value).toBe('缺附件')
  expect(decide.mock.calls).toEqual([[{ approved: true, auditMind: '审核通过' }]])
})

test('where cancelling forgets the opinion, the next decision starts without it', async () => {
  const { field, press, askToReturn, type } = await open({ clearOnCancel: true })
  await askToReturn()
  await type('缺附件')
  await press('cancel')
  await askToReturn()
  expect(field().value).toBe('')
})

test('a decision leads back to the list, which hears of it', async () => {
  const { askToApprove, press, path } = await open()
  await askToApprove()
  await press('confirm')
  await vi.waitFor(() => expect(path()).toBe('/list'))
  expect([said(), takeOutdated('dynamicReport')]).toEqual(['操作成功', true])
})

test('one that arrives late says what it was about', async () => {
  const { decide, press, askToApprove, router } = await open()
  let arrive = (_: object) => {}
  decide.mockReturnValue(new Promise((resolve) => (arrive = resolve)))
  await askToApprove()
  await press('confirm')
  await router.push('/list')
  expect(takeOutdated('dynamicReport')).toBe(false)
  arrive({})
  await flushPromises()
  expect([said(), takeOutdated('dynamicReport')]).toEqual(['Reward 7: 操作成功', true])
})
