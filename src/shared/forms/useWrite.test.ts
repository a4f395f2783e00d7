/*
 * Calls the function from `useWrite` as a button would, with a `send` that the test finishes by
 * hand, and counts the calls of `send` and `done`.
 */
import { flushPromises, mount } from '@vue/test-utils'
import { createMemoryHistory, createRouter } from 'vue-router'
import { expect, test, vi } from 'vitest'
import { useWrite } from './useWrite'

test('a button sends once at a time, and leads on only from its own screen', async () => {
  let answer = () => {}
  const send = vi.fn(() => new Promise<void>((resolve) => (answer = resolve)))
  const done = vi.fn()
  const form = { setup: () => ({ save: useWrite({ send, done }) }), render: () => null }
  const routes = ['/form', '/home'].map((path) => ({ path, component: form }))
  const router = createRouter({ history: createMemoryHistory(), routes })
  await router.push('/form')
  const { save } = mount(form, { global: { plugins: [router] } }).vm as unknown as { save: () => Promise<void> }

  void save()
  void save()
  // The second call came before this answer, so it returned without sending.
  answer()
  await flushPromises()
  expect([send.mock.calls.length, done.mock.calls.length]).toEqual([1, 1])

  void save()
  // The path is now `/home` instead of `/form`, so `done` stays at one call although the second
  // request succeeds.
  await router.push('/home')
  answer()
  await flushPromises()
  expect([send.mock.calls.length, done.mock.calls.length]).toEqual([2, 1])
})
