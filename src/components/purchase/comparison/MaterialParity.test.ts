/*
 * Checks that a tap in the list of comparisons for materials opens the detail screen only if the
 * row's `openFlag` is 'OK'. The router knows just the list and the detail screen, and the test
 * starts at the list.
 */
import { enableAutoUnmount, flushPromises, mount } from '@vue/test-utils'
import { createMemoryHistory, createRouter } from 'vue-router'
import { afterEach, expect, test } from 'vitest'
import { fakeServer } from '@/api/fakeServer'
import { writeRecord } from '@/utils/deviceStore'
import { MaterialParityList } from './MaterialParity'

enableAutoUnmount(afterEach)

// For 'NO' and for a missing flag the route must stay the list, because the tap then shows a
// message instead of navigating.
test.each([
  ['OK', 'MaterialParityDetail'],
  ['NO', 'MaterialParityList'],
  [undefined, 'MaterialParityList'],
])('the quotations can be seen only once they are opened: with the flag %s, a tap leads to %s', async (openFlag, target) => {
  writeRecord('isOnline', true)
  fakeServer.response = { data: { records: [{ enquiryId: 'E1', openFlag }], total: 1 } }
  const routes = ['MaterialParityList', 'MaterialParityDetail'].map((name) => ({ name, path: `/${name}`, component: {} }))
  const router = createRouter({ history: createMemoryHistory(), routes })
  await router.push('/MaterialParityList')
  const list = mount(MaterialParityList, { global: { plugins: [router] } })
  await flushPromises()
  await list.get('.record-card').trigger('click')
  await flushPromises()
  expect(router.currentRoute.value.name).toBe(target)
})
