import { flushPromises, mount } from '@vue/test-utils'
import { defineComponent, h } from 'vue'
import { createMemoryHistory, createRouter } from 'vue-router'
import { describe, expect, it, vi } from 'vitest'
import type { ApiResponse } from '@/utils/request'
import { useRecord } from './useRecord'

async function open(fetchRecord: (params: { id: string }) => Promise<ApiResponse>) {
  const component = defineComponent({
    setup: () => useRecord({ fetchRecord }),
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

describe('useRecord', () => {
  it('loads another record only if the id in the address changes', async () => {
    const fetchRecord = vi.fn(async ({ id }: { id: string }) => ({ data: { id } }))
    const { screen, go } = await open(fetchRecord)
    await flushPromises()
    await go('/file?id=9')
    await go('/record?id=1')
    expect(fetchRecord.mock.calls).toEqual([[{ id: '1' }]])
    await go('/record?id=2')
    expect(screen.vm.record).toEqual({ id: '2' })
  })

  it('clears the record while the next one is loading, and ignores late responses', async () => {
    const responses: Record<string, () => void> = {}
    const fetchRecord = ({ id }: { id: string }) =>
      new Promise<ApiResponse>((resolve) => (responses[id] = () => resolve({ data: { id } })))
    const { screen, go } = await open(fetchRecord)
    responses['1']!()
    await flushPromises()
    expect(screen.vm.record).toEqual({ id: '1' })
    await go('/record?id=2')
    expect(screen.vm.record).toBeUndefined()
    await go('/record?id=3')
    responses['3']!()
    responses['2']!()
    await flushPromises()
    expect(screen.vm.record).toEqual({ id: '3' })
  })

  it('after a failure, loads again on retry and on the next visit', async () => {
    const error = new Error('502')
    const fetchRecord = vi.fn().mockRejectedValueOnce(error).mockRejectedValueOnce(error).mockResolvedValue({ data: { id: '1' } })
    const { screen, go } = await open(fetchRecord)
    await flushPromises()
    expect(screen.vm.asyncRecord.failed).toBe(true)
    await screen.vm.asyncRecord.load()
    expect(fetchRecord).toHaveBeenCalledTimes(2)
    await go('/file')
    await go('/record?id=1')
    expect(screen.vm.record).toEqual({ id: '1' })
  })

  it('keeps the record if a reload fails', async () => {
    const fetchRecord = vi.fn().mockResolvedValueOnce({ data: { id: '1' } }).mockRejectedValue(new Error('502'))
    const { screen, go } = await open(fetchRecord)
    await flushPromises()
    await screen.vm.asyncRecord.load()
    await go('/file')
    await go('/record?id=1')
    expect(screen.vm.record).toEqual({ id: '1' })
    expect(fetchRecord).toHaveBeenCalledTimes(2)
  })
})
