/*
 * Checks the postponements tab of `maintenanceHistoryDetail` when its rows arrive, are empty or
 * fail to load. `open` has to stub the client and push the route before it mounts the screen, and
 * it then flushes promises so that the tabs are read after the answers have come in.
 */
import { enableAutoUnmount, flushPromises, mount } from '@vue/test-utils'
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { createMemoryHistory, createRouter } from 'vue-router'
import { t } from '@/lang'
import { apiClient } from '@/utils/request'
import { writeRecord } from '@/utils/deviceStore'
import { maintenanceHistoryDetail } from './maintenanceHistory'

enableAutoUnmount(afterEach)
beforeEach(() => writeRecord('isOnline', true))

/** Opens a work order whose postponements come from `load`. */
async function open(load: () => Promise<object>) {
  // One stub answers both calls: a path with 'DelayOrCancel' gets what `load` returns, any other
  // path a record with nothing but an id. That id must be truthy, since the screen asks for
  // postponements only if the order has one.
  vi.spyOn(apiClient, 'send').mockImplementation(
    async ({ path }) => (path.includes('DelayOrCancel') ? load() : { data: { id: '7' } }) as never,
  )
  const routes = [{ name: 'maintenanceHistoryDetail', path: '/', component: {} }]
  const router = createRouter({ history: createMemoryHistory(), routes })
  await router.push('/?id=7')
  const screen = mount(maintenanceHistoryDetail, { global: { plugins: [router] } })
  await flushPromises()
  return { screen, tabs: () => screen.findAll('.van-tab').map((tab) => tab.text()) }
}

/**
 * The tab for used parts isn't expected, as the stubbed record carries no parts.
 */
const withRows = [t('wb.common.basicInfo'), t('wb.report.delayCancelHistory')]

test('a tab for lazy rows appears only if there are rows', async () => {
  expect((await open(async () => ({ data: [{ operateOpinion: 'No dock' }] }))).tabs()).toEqual(withRows)
  expect((await open(async () => ({ data: [] }))).tabs()).not.toContain(withRows[1])
})

test('a tab whose rows failed to load offers another try', async () => {
  const load = vi.fn(async (): Promise<object> => ({ data: [{ operateOpinion: 'No dock' }] }))
  // Only the first call is rejected. The second falls back to the function above, so the retry
  // finds the row.
  load.mockRejectedValueOnce(new Error('502'))
  const { screen, tabs } = await open(load)
  // The tab has to appear after a failure too, or the button for another try would have no place.
  expect(tabs()).toEqual(withRows)
  await screen.findAll('.van-tab')[1]!.trigger('click')
  await flushPromises()
  await screen.get('.failure-page button').trigger('click')
  await flushPromises()
  expect(screen.text()).toContain('No dock')
})
