import { enableAutoUnmount, flushPromises, mount } from '@vue/test-utils'
import { createMemoryHistory, createRouter } from 'vue-router'
import { afterEach, beforeAll, beforeEach, expect, test, vi } from 'vitest'
import { loadTexts, setLanguage } from '@/lang'
import { notify } from '@/utils/dialogs'
import DecisionDialog from './DecisionDialog.vue'
import type { Decision } from './kinds'

vi.mock('@/utils/dialogs', async (original) => ({ ...(await original<object>()), notify: vi.fn() }))
enableAutoUnmount(afterEach)

beforeAll(async () => {
  await loadTexts()
  setLanguage('zh')
})
beforeEach(() => vi.clearAllMocks())

/** A record with the dialog, opened from a list; its server answers when the test says so. */
async function open() {
  let answer = () => {}
  const decide = vi.fn((_: Decision) => new Promise<void>((resolve) => (answer = resolve)))
  const component = { render: () => null }
  const routes = ['/list', '/record', '/home'].map((path) => ({ path, component }))
  const router = createRouter({ history: createMemoryHistory(), routes })
  await router.push('/list')
  await router.push('/record')
  const record = mount(DecisionDialog, { props: { decide }, global: { plugins: [router] } })
  const press = async (name: '退回' | '审核通过') => {
    await record.findAll('button').find((button) => button.text() === name)!.trigger('click')
    document.querySelector<HTMLElement>('.van-dialog__confirm')!.click()
    await flushPromises()
  }
  return { decide, press, router, answer: () => (answer(), flushPromises()) }
}

test('a return without a reason says what is missing; one decision is sent, and leads back', async () => {
  const { decide, press, router, answer } = await open()
  await press('退回')
  expect(vi.mocked(notify).mock.calls).toEqual([['请填写退回原因', 'danger']])
  expect(decide).not.toHaveBeenCalled()

  await press('审核通过')
  await press('审核通过')
  expect(decide.mock.calls).toEqual([[{ approved: true, auditMind: '审核通过' }]])
  await answer()
  expect(router.currentRoute.value.path).toBe('/list')
})

test('an answer that comes late moves nobody who has gone elsewhere', async () => {
  const { press, router, answer } = await open()
  await press('审核通过')
  await router.push('/home')
  await answer()
  expect(router.currentRoute.value.path).toBe('/home')
})
