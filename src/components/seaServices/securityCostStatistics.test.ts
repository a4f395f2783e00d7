/*
 * Mounts the statistics screen with a mocked server and checks the charts, the list and the
 * requests sent. The rows pass through the screen once, and the test then changes the filters to
 * see what each request contains.
 */
import { flushPromises, mount } from '@vue/test-utils'
import { createMemoryHistory, createRouter } from 'vue-router'
import { expect, test, vi } from 'vitest'
import { monitorSecurityStatisticsGetListByCondition as statistics, securityDeptOptions } from '@/api/sea'
import ChartCard from '@/shared/charts/ChartCard.vue'
import FiguresPanel from '@/shared/figures/FiguresPanel.vue'
import ListFilters from '@/shared/lists/ListFilters.vue'
import { deviceStore } from '@/utils/deviceStore'
import securityCostStatistics from './securityCostStatistics.vue'

// Vitest moves this call above the imports, so the screen gets the mocks too.
vi.mock('@/api/sea')

test('the total is first in the list and not in the charts, and the server gets only the first year', async () => {
  deviceStore.set('isOnline', 'true')
  // The amounts are 1, 2 and 3, with the total last. No other figure is set, so the second series
  // in the chart is undefined for both subjects.
  const rows = ['Lifeboats', 'Training', 'Total'].map((subjectDetailName, index) => ({ subjectDetailName, estAmount: index + 1 }))
  vi.mocked(statistics).mockResolvedValue({ data: rows })
  vi.mocked(securityDeptOptions).mockReturnValue([])
  const routes = [{ path: '/', component: securityCostStatistics }]
  const screen = mount(securityCostStatistics, {
    global: { plugins: [createRouter({ history: createMemoryHistory(), routes })] },
  })
  await flushPromises()
  expect(screen.findComponent(ChartCard).props('data')).toMatchObject({
    names: ['Lifeboats', 'Training'],
    series: [{ values: [1, 2] }, { values: [undefined, undefined] }],
  })
  // The second tab holds the list, whose panels are looked up after the click.
  await screen.findAll('.van-tab')[1]!.trigger('click')
  await flushPromises()
  const panels = screen.findAllComponents(FiguresPanel)
  expect(panels.map((panel) => panel.props('row').subjectDetailName)).toEqual(['Total', 'Lifeboats', 'Training'])

  const filters = screen.findComponent(ListFilters)
  filters.vm.$emit('change', { year: '2024', lastYear: '2025' })
  filters.vm.$emit('change', { year: '', lastYear: '', deptId: '' })
  // `flat` joins the arguments of all calls, so a `lastYear` in a request or an extra call fails
  // the test.
  expect(vi.mocked(statistics).mock.calls.flat()).toEqual([
    { compId: '', deptId: '', year: String(new Date().getFullYear()) },
    { compId: '', deptId: '', year: '2024' },
    { compId: '', deptId: '', year: '' },
  ])
})
