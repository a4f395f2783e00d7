import { enableAutoUnmount, flushPromises, mount } from '@vue/test-utils'
import { createRouter, createWebHashHistory } from 'vue-router'
import { afterEach, beforeAll, expect, test, vi } from 'vitest'
import { setLanguage } from '@/lang'
import { keptScreens, takeOutdated } from '@/router/keptScreens'
import { hasUnsavedInput } from '@/router/unsavedInput'
import DecisionDialog from './DecisionDialog.vue'
import type { ApiResponse } from '@/utils/request'
import type { Decision } from './kinds'

enableAutoUnmount(afterEach)
beforeAll(async () => {
  setLanguage('zh')
})

test('a decision on the record itself: what lacks comes first, a failure keeps the text, success leads back and reaches the list', async () => {
  const router = createRouter({
    history: createWebHashHistory(),
    routes: ['/list', '/record'].map((path) => ({ path, component: { render: () => path } })),
  })
  await router.push('/list')
  await router.push('/record')
  let lack: string | undefined = '请选择处理部门'
  const decide = vi.fn((_: Decision): Promise<ApiResponse> => Promise.reject(new Error()))
  const dialog = mount(DecisionDialog, {
    props: { taskId: 'T1', decide, refusal: () => lack },
    global: { plugins: [router] },
  })
  const [returnButton, approveButton] = dialog.findAll('.decision-buttons button')
  const warning = () => document.querySelector('.van-notify')?.textContent
  const field = () => document.querySelector('textarea')!
  const type = (text: string) => {
    field().value = text
    field().dispatchEvent(new Event('input'))
  }
  const confirm = async () => {
    document.querySelector<HTMLElement>('.van-dialog__confirm')!.click()
    await flushPromises()
  }

  await approveButton!.trigger('click')
  expect(warning()).toBe('请选择处理部门')
  expect(document.querySelector('.van-dialog')).toBeNull()

  lack = undefined
  await returnButton!.trigger('click')
  await confirm()
  expect(warning()).toBe('请填写退回原因')
  expect(decide).not.toHaveBeenCalled()

  await returnButton!.trigger('click')
  type('缺附件')
  document.querySelector<HTMLElement>('.van-dialog__cancel')!.click()
  await returnButton!.trigger('click')
  await confirm()
  expect(field().value).toBe('缺附件')
  expect(warning()).toBe('操作失败')
  expect(router.currentRoute.value.path).toBe('/record')

  // An answer that says nothing decides nothing.
  decide.mockResolvedValue({})
  await returnButton!.trigger('click')
  await confirm()
  expect(router.currentRoute.value.path).toBe('/record')

  type('')
  await approveButton!.trigger('click')
  await confirm()
  expect(field().value).toBe('审核通过')
  expect(hasUnsavedInput()).toBe(false)
  await returnButton!.trigger('click')
  expect(field().value).toBe('')

  decide.mockClear().mockResolvedValue({ code: '200' })
  keptScreens.add('dynamicReport')
  await approveButton!.trigger('click')
  await confirm()
  await vi.waitFor(() => expect(router.currentRoute.value.path).toBe('/list'))
  expect(takeOutdated('dynamicReport')).toBe(true)
  expect(decide.mock.calls).toEqual([[{ approved: true, auditMind: '审核通过' }]])

  let arrive = () => {}
  decide.mockReturnValue(new Promise((resolve) => (arrive = () => resolve({ code: '200' }))))
  await router.push('/record')
  await approveButton!.trigger('click')
  await confirm()
  await router.push('/list')
  expect(takeOutdated('dynamicReport')).toBe(false)
  arrive()
  await flushPromises()
  expect(takeOutdated('dynamicReport')).toBe(true)
})

test('where cancelling forgets the opinion, the next decision starts without it', async () => {
  const router = createRouter({ history: createWebHashHistory(), routes: [] })
  const dialog = mount(DecisionDialog, {
    props: { taskId: 'T1', decide: vi.fn(), cancelForgets: true },
    global: { plugins: [router] },
  })
  const [returnButton, approveButton] = dialog.findAll('.decision-buttons button')
  await returnButton!.trigger('click')
  const field = document.querySelector('textarea')!
  field.value = '缺附件'
  field.dispatchEvent(new Event('input'))
  await flushPromises()
  document.querySelector<HTMLElement>('.van-dialog__cancel')!.click()
  await approveButton!.trigger('click')
  expect(field.value).toBe('')
})
