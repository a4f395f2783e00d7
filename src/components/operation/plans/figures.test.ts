import { flushPromises, mount } from '@vue/test-utils'
import type { Component } from 'vue'
import { createMemoryHistory, createRouter } from 'vue-router'
import { beforeAll, expect, test, vi } from 'vitest'
import {
  monthlyOperatingStatisticsSelectMonthIncomeInfo as ofShips,
  monthlyOperatingStatisticsSelectMonthlyOperating as ofFleet,
  operationAnalysisTableGetPage as analysis,
} from '@/api/operation/plans'
import { deviceStore } from '@/utils/deviceStore'
import { AnalysisTable } from './AnalysisTable'
import { MonthlyOperationRateStatistics } from './MonthlyOperationRateStatistics'

vi.mock('@/api/operation/plans')
beforeAll(() => {
  deviceStore.set('isOnline', 'true')
  // jsdom doesn't scroll.
  Element.prototype.scrollTo = () => {}
})

/** The panels of a table with their first figure. */
async function panelsOf(screen: Component): Promise<string[]> {
  const routes = [{ path: '/', component: screen }]
  const table = mount(screen, { global: { plugins: [createRouter({ history: createMemoryHistory(), routes })] } })
  await flushPromises()
  for (const closed of table.findAll('.figures-panel [aria-expanded=false]')) await closed.trigger('click')
  const panels = table.findAll('.figures-panel')
  return panels.map((panel) => `${panel.find('.van-collapse-item__title').text()} ${panel.find('dd').text()}`)
}

test.each([
  ['stands first, under its own name', { data: { vesselName: 'server', noLoad: 9 } }, ['合计 9', '长风 4', '天山 5']],
  ['is left out if it is not there', {}, ['长风 4', '天山 5']],
  ['is left out if it could not be had', new Error('502'), ['长风 4', '天山 5']],
])('the distance of the fleet %s', async (_, answer, panels) => {
  vi.mocked(ofFleet).mockImplementation(async () => {
    if (answer instanceof Error) throw answer
    return answer
  })
  vi.mocked(ofShips).mockResolvedValue({ data: [{ vesselName: '长风', noLoad: 4 }, { vesselName: '天山', noLoad: 5 }] })
  expect(await panelsOf(MonthlyOperationRateStatistics)).toEqual(panels)
})

test.each([
  ['the last row, before the months of the ships', ['长风', '长风', '合计'], ['合计 3 (30%)', '长风 2026-1 2026-1', '长风 2026-2 2026-2']],
  ['nothing without rows', [], ['合计 -- (--)']],
])('the total of the voyage times shows %s', async (_, names, panels) => {
  const records = names.map((vesselName, index) => ({
    vesselName,
    actualMonth: `2026-${index + 1}`,
    voyageTime: index + 1,
    voyageTimePercentage: `${index + 1}0%`,
  }))
  vi.mocked(analysis).mockResolvedValue({ data: { records, total: records.length } })
  expect(await panelsOf(AnalysisTable)).toEqual(panels)
})
