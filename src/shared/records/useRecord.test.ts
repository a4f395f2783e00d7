/*
 * Mounts the real App with a small router and a screen that calls useRecord, then moves between
 * addresses as a user would. The tests watch when fetchRecord is called and what the record holds
 * meanwhile.
 */
import { flushPromises, mount } from '@vue/test-utils'
import { defineComponent, h } from 'vue'
import { createWebHashHistory, createRouter } from 'vue-router'
import { describe, expect, it, vi } from 'vitest'
import App from '@/App.vue'
import { useKeepAliveFor, watchKeptScreens } from '@/router/keptScreens'
import { screenComponent } from '@/router/screenComponent'
import type { ApiResponse } from '@/utils/request'
import { useRecord } from './useRecord'

async function open(fetchRecord: (params: { id: string }) => Promise<ApiResponse>) {
  let state!: ReturnType<typeof useRecord>
  const component = defineComponent({
    setup() {
      // Keeps the screen's state while FilePage is open, so that coming back shows the same
      // instance instead of running setup again.
      useKeepAliveFor(['FilePage'])
      state = useRecord({ fetchRecord })
      return () => h('p')
    },
  })
  const router = createRouter({
    history: createWebHashHistory(),
    routes: [
      { path: '/record', name: 'otherReport', component: screenComponent('otherReport', component) },
      { path: '/file', name: 'FilePage', component: { render: () => h('p') } },
    ],
  })
  watchKeptScreens(router)
  await router.push('/record?id=1')
  mount(App, { global: { plugins: [router] } })
  const go = async (path: string) => {
    await router.push(path)
    await flushPromises()
  }
  const back = async () => {
    // `back` returns no promise and the route changes later, so the helper waits for the route
    // before it flushes.
    router.back()
    await vi.waitFor(() => expect(router.currentRoute.value.name).toBe('otherReport'))
    await flushPromises()
  }
  // `state` is a function because useRecord reads the address once, in setup: another id needs a
  // new setup, which replaces the variable.
  return { state: () => state, go, back }
}

describe('useRecord', () => {
  it('loads another record only if the id in the address changes', async () => {
    const fetchRecord = vi.fn(async ({ id }: { id: string }) => ({ data: { id } }))
    const { state, go, back } = await open(fetchRecord)
    await flushPromises()
    // The 9 is the id of the file page. It must not be taken for the record's id, so fetchRecord
    // still has one call after the return.
    await go('/file?id=9')
    await back()
    expect(fetchRecord.mock.calls).toEqual([[{ id: '1' }]])
    await go('/record?id=2')
    expect(state().record.value).toEqual({ id: '2' })
  })

  it('clears the record while the next one is loading, and ignores late responses', async () => {
    // Holds a resolver for each id, so that a test can answer the requests in any order.
    const responses: Record<string, () => void> = {}
    const fetchRecord = ({ id }: { id: string }) =>
      new Promise<ApiResponse>((resolve) => (responses[id] = () => resolve({ data: { id } })))
    const { state, go } = await open(fetchRecord)
    responses['1']!()
    await flushPromises()
    expect(state().record.value).toEqual({ id: '1' })
    await go('/record?id=2')
    expect(state().record.value).toBeUndefined()
    await go('/record?id=3')
    responses['3']!()
    // Record 2 answers last, but the screen now shows record 3 and must keep it.
    responses['2']!()
    await flushPromises()
    expect(state().record.value).toEqual({ id: '3' })
  })

  it('after a failure, loads again on retry and on the next visit', async () => {
    const error = new Error('502')
    // The first rejection meets the initial load, the second the retry, and the success the visit
    // after FilePage.
    const fetchRecord = vi.fn().mockRejectedValueOnce(error).mockRejectedValueOnce(error).mockResolvedValue({ data: { id: '1' } })
    const { state, go, back } = await open(fetchRecord)
    await flushPromises()
    expect(state().asyncRecord.failed).toBe(true)
    await state().asyncRecord.load()
    expect(fetchRecord).toHaveBeenCalledTimes(2)
    await go('/file')
    await back()
    expect(state().record.value).toEqual({ id: '1' })
  })

  it('keeps the record if a reload fails', async () => {
    const fetchRecord = vi.fn().mockResolvedValueOnce({ data: { id: '1' } }).mockRejectedValue(new Error('502'))
    const { state, go, back } = await open(fetchRecord)
    await flushPromises()
    await state().asyncRecord.load()
    await go('/file')
    await back()
    expect(state().record.value).toEqual({ id: '1' })
    // The two calls are the first load and the failed reload. Coming back adds none, since a visit
    // loads only where there is no record.
    expect(fetchRecord).toHaveBeenCalledTimes(2)
  })
})
