import { flushPromises, mount } from '@vue/test-utils'
import { reactive, type Component } from 'vue'
import { createMemoryHistory, createRouter } from 'vue-router'
import { beforeAll, expect, test, vi } from 'vitest'
import type { Data } from '@/api/call'
import {
  monthlyOperatingStatisticsSelectMonthIncomeInfo as ofShips,
  monthlyOperatingStatisticsSelectMonthlyOperating as ofFleet,
  operationAnalysisTableGetPage as analysis,
  operationMonthlyCompleteStatisticalInfoGetPageByCondition as budgetCompletion,
  operationMonthlyPortStatisticsGetBeforeMonth as portCharges,
  operationMonthOperatingRateSelectMonthOperatingRate as income,
  statisticalAnalysisInfoSelectMonthIncomeInfo as revenue,
  statisticalAnalysisInfoYearOptions as years,
} from '@/api/operation/plans'
import ChartCard from '@/shared/charts/ChartCard.vue'
import { deviceStore } from '@/utils/deviceStore'
import { AnalysisTable } from './AnalysisTable'
import IncomeChart from './IncomeChart.vue'
import { MonthlyBudgetCompletionStatistics } from './MonthlyBudgetCompletionStatistics'
import { MonthlyComprehensivePortChargesStatistics } from './MonthlyComprehensivePortChargesStatistics'
import { MonthlyOperationRateStatistics } from './MonthlyOperationRateStatistics'
import { MonthlyRevenueStatistics } from './MonthlyRevenueStatistics'

vi.mock('@/api/operation/plans')
beforeAll(() => {
  deviceStore.set('isOnline', 'true')
})

async function openPanels(screen: Component) {
  const routes = [{ path: '/', component: screen }]
  const table = mount(screen, { global: { plugins: [createRouter({ history: createMemoryHistory(), routes })] } })
  await flushPromises()
  for (const closed of table.findAll('.figures-panel [aria-expanded=false]')) await closed.trigger('click')
  return table.findAll('.figures-panel')
}

/** The panels of a table with their first figure. */
async function panelsOf(screen: Component): Promise<string[]> {
  const panels = await openPanels(screen)
  return panels.map((panel) => `${panel.find('.van-collapse-item__title').text()} ${panel.find('dd').text()}`)
}

const fleet = { data: { vesselName: 'server', noLoad: 9 } }
const ships = { data: [{ vesselName: '长风', noLoad: 4 }, { vesselName: '天山', noLoad: 5 }] }

test.each([
  ['is the first row, under its own name', fleet, ships, ['合计 9', '长风 4', '天山 5']],
  ['is left out if the server sends none', {}, ships, ['长风 4', '天山 5']],
  ['is left out if its request fails', undefined, ships, ['长风 4', '天山 5']],
  ['is the only row if the request for the ships fails', fleet, undefined, ['合计 9']],
])('the distance of the fleet %s', async (_, ofAll, ofEach, panels) => {
  const respondWith = (response?: Data) => async () => response ?? Promise.reject(new Error('502'))
  vi.mocked(ofFleet).mockImplementation(respondWith(ofAll))
  vi.mocked(ofShips).mockImplementation(respondWith(ofEach))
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

/** A ship that has the same figure in every field. */
const ship = (figure: number): Data =>
  new Proxy({}, { get: (_, field) => (typeof field === 'string' && !field.startsWith('__v_') ? figure : undefined) })

test.each([
  ['budget', MonthlyBudgetCompletionStatistics, budgetCompletion],
  ['port charges', MonthlyComprehensivePortChargesStatistics, portCharges],
  ['revenue', MonthlyRevenueStatistics, revenue],
])('%s: every figure of the fleet is the sum of those of its ships', async (_, table, call) => {
  vi.mocked(years).mockResolvedValue([{ text: '2026', value: '2026' }])
  vi.mocked(call).mockResolvedValue({ data: [ship(4), ship(5)] })
  const [fleet] = await openPanels(table)
  expect(new Set(fleet!.findAll('dd').map((figure) => figure.text()))).toEqual(new Set(['9']))
})

test('each line of the income chart has the right name', async () => {
  const operatingRateGraphics = { valueList: [3], valueListA: [2], valueListB: [1] }
  vi.mocked(income).mockResolvedValue({ data: { operatingRateGraphics } })
  const chart = mount(IncomeChart, { props: { list: { query: reactive({ actualMonth: '2026' }) } as never } })
  await flushPromises()
  const { series } = chart.findComponent(ChartCard).props('data')!
  expect(series.map(({ name, values }) => [name, ...values])).toEqual([['2026年收入', 3], ['2025年收入', 2], ['2026预算收入', 1]])
})
