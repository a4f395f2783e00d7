/*
 * Mounts whole purchase screens against a fake server and a router in memory, then checks what a
 * user can open or decide. One test taps a comparison in the list, the other counts the decision
 * buttons of an order.
 */
import { enableAutoUnmount, flushPromises, mount } from '@vue/test-utils'
import type { Component } from 'vue'
import { createMemoryHistory, createRouter } from 'vue-router'
import { afterEach, beforeEach, expect, test } from 'vitest'
import type { Data } from '@/api/call'
import { fakeServer } from '@/api/fakeServer'
import { routeTable } from '@/router/table'
import { writeRecord } from '@/utils/deviceStore'
import { MaterialParityList } from './comparison/MaterialParity'
import { naviPurchaseDetail } from './order/naviPurchase'

enableAutoUnmount(afterEach)
beforeEach(() => writeRecord('isOnline', true))

/**
 * The answer is set before mounting, so that it is ready when the screen loads. All routes of the
 * application exist with empty components, so a tap can lead to any named screen without rendering
 * it. The start address carries `id=7` for detail screens.
 */
async function show(screen: Component, data: Data) {
  fakeServer.answer = { data }
  const routes = Object.values(routeTable).flatMap((entries) => entries.map(([name, path]) => ({ name, path, component: {} })))
  const router = createRouter({ history: createMemoryHistory(), routes })
  await router.push('/home?id=7')
  const page = mount(screen, { global: { plugins: [router] } })
  await flushPromises()
  return { page, router }
}

// Staying at 'Home' means that the tap opened nothing. A missing flag counts as closed.
test.each([
  ['OK', 'MaterialParityDetail'],
  ['NO', 'Home'],
  [undefined, 'Home'],
])('quotations for materials stay sealed until their opening: with the flag %s a tap leads to %s', async (openFlag, target) => {
  const { page, router } = await show(MaterialParityList, { records: [{ enquiryId: 'E1', openFlag }], total: 1 })
  await page.get('.record-card').trigger('click')
  await flushPromises()
  expect(router.currentRoute.value.name).toBe(target)
})

// Two buttons need both the right to approve and a task: with `btnApprove` false there are none,
// although the task is T1.
test.each([
  [true, 'T1', 2],
  [false, 'T1', 0],
  [true, '', 0],
])('an order for charts that is up for approval: %s, with the task "%s": %i buttons decide it', async (btnApprove, taskId, buttons) => {
  const { page } = await show(naviPurchaseDetail, { purchaseId: '7', btnApprove, taskId })
  expect(page.findAll('.decision-buttons button')).toHaveLength(buttons)
})
