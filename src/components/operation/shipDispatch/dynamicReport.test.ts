/*
 * Checks which screen a tap on a report card opens, going through the mounted list with a mocked
 * API and a router whose push is watched.
 */
import { flushPromises, mount } from '@vue/test-utils'
import { createMemoryHistory, createRouter } from 'vue-router'
import { expect, test, vi } from 'vitest'
import { operationSchedulingDynamicInfoGetPageByCondition as page } from '@/api/operation/dispatch'
import { dynamicReport } from './dynamicReport'

vi.mock('@/api/operation/dispatch')

// A kind with a single screen ignores the sub-kind. A sub-kind of another kind, a kind in small
// letters or null opens nothing.
test.each([
  ['DYNAMIC_REPORT', 'DYNAMIC_BERTHING_AFTERNOON', 'newsKongBerthingAnchorNews'],
  ['LEAVE_PORT_REPORT', 'LEAVE_DISCHARGE', 'departureDeclarationDischarge'],
  ['LIFE_REPORT', 'of any sub-kind', 'continuationJourney'],
  ['OTHER_REPORT', null, 'otherReport'],
  ['SAILING_REPORT', 'ANCHORING_MORNING', undefined],
  ['sailing_report', 'SAILING_MORNING', undefined],
  [null, null, undefined],
])('a tap on a %s, %s, opens %s', async (reportType, reportSpecies, screen) => {
  vi.mocked(page).mockResolvedValue({ data: { records: [{ id: '7', reportType, reportSpecies }], total: 1 } })
  const routes = [
    { path: '/', component: dynamicReport },
    { path: '/report', name: screen, component: {} },
  ]
  const router = createRouter({ history: createMemoryHistory(), routes })
  const push = vi.spyOn(router, 'push').mockResolvedValue()
  const list = mount(dynamicReport, { global: { plugins: [router] } })
  await flushPromises()
  // Forgets whatever was pushed while the list was mounted, so that only the tap counts.
  push.mockClear()
  await list.find('.record-card').trigger('click')
  // Without a screen the expected list is empty: push must not be called at all.
  expect(push.mock.calls.flat()).toEqual(screen ? [expect.objectContaining({ name: screen, query: { id: '7' } })] : [])
})
