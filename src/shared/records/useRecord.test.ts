import { flushPromises, mount } from '@vue/test-utils'
import { defineComponent, h } from 'vue'
import { createMemoryHistory, createRouter } from 'vue-router'
import { describe, expect, it, vi } from 'vitest'
import type { ApiResponse } from '@/utils/request'
import { useRecord } from './useRecord'

async function open(find: (asked: { id: string }) => Promise<ApiResponse>) {
  const component = defineComponent({
    setup: () => useRecord({ fetchRecord: find }),
    render: () => h('p'),
  })
  const router = createRouter({
    history: createMemoryHistory(),
    routes: [
      { path: '/record', name: 'otherReport', component },
      { path: '/file', name: 'FilePage', component: { render: () => h('p') } },
    ],
  })
  await router.push('/record?id=1')
  const screen = mount(component, { global: { plugins: [router] } })
  const go = async (path: string) => {
    await router.push(path)
    await flushPromises()
  }
  return { screen, go }
}

describe('the record of a screen', () => {
  it('is asked for again only when the address names another one', async () => {
    const find = vi.fn(async ({ id }: { id: string }) => ({ data: { id } }))
    const { screen, go } = await open(find)
    await flushPromises()
    await go('/file?id=9')
    await go('/record?id=1')
    expect(find.mock.calls).toEqual([[{ id: '1' }]])
    await go('/record?id=2')
    expect(screen.vm.record).toEqual({ id: '2' })
  })

  it('is gone while the next one is on its way, and never comes late', async () => {
    const answers: Record<string, () => void> = {}
    const find = ({ id }: { id: string }) =>
      new Promise<ApiResponse>((resolve) => (answers[id] = () => resolve({ data: { id } })))
    const { screen, go } = await open(find)
    answers['1']!()
    await flushPromises()
    expect(screen.vm.record).toEqual({ id: '1' })
    await go('/record?id=2')
    expect(screen.vm.record).toBeUndefined()
    await go('/record?id=3')
    answers['3']!()
    answers['2']!()
    await flushPromises()
    expect(screen.vm.record).toEqual({ id: '3' })
  })

  it('is asked for again by a tap, or on the next visit, after it could not be had', async () => {
    const lost = new Error('502')
    const find = vi.fn().mockRejectedValueOnce(lost).mockRejectedValueOnce(lost).mockResolvedValue({ data: { id: '1' } })
    const { screen, go } = await open(find)
    await flushPromises()
    expect(screen.vm.found.failed).toBe(true)
    await screen.vm.found.load()
    expect(find).toHaveBeenCalledTimes(2)
    await go('/file')
    await go('/record?id=1')
    expect(screen.vm.record).toEqual({ id: '1' })
  })

  it('stays in sight while it is asked for again, and when that fails', async () => {
    const find = vi.fn().mockResolvedValueOnce({ data: { id: '1' } }).mockRejectedValue(new Error('502'))
    const { screen, go } = await open(find)
    await flushPromises()
    await screen.vm.found.load()
    await go('/file')
    await go('/record?id=1')
    expect(screen.vm.record).toEqual({ id: '1' })
    expect(find).toHaveBeenCalledTimes(2)
  })
})
