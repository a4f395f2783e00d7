/*
 * Mounts the tables with mocked answers from the server and compares the texts of their panels
 * with the expected ones. `openPanels` mounts a table and opens it fully, and `panelsOf` shortens
 * each panel to its title and first figure, which is enough to check the order of the rows. Each
 * test sets its answers before it mounts anything, since the tables fetch their rows at once. The
 * last test mounts a chart directly and checks the data it hands on.
 */
import { flushPromises, mount } from '@vue/test-utils'
import { shallowRef, type Component } from 'vue'
import { createMemoryHistory, createRouter } from 'vue-router'
import { beforeAll, expect, test, vi } from 'vitest'
import type { Data } from '@/api/call'
import {
  monthlyOperatingStatisticsSelectMonthIncomeInfo as ofShips,
  monthlyOperatingStatisticsSelectMonthlyOperating as ofFleet,
  operationAnalysisTableGetPage as analysis,
  operationMonthlyIndexStatisticsDetails as indexDetails,
  operationMonthlyCompleteStatisticalInfoGetPageByCondition as budgetCompletion,
  operationMonthlyPortStatisticsGetBeforeMonth as portCharges,
  statisticalAnalysisInfoSelectMonthIncomeInfo as revenue,
  statisticalAnalysisInfoYearOptions as years,
} from '@/api/operation/plans'
import ChartCard from '@/shared/charts/ChartCard.vue'
import { deviceStore } from '@/utils/deviceStore'
import { AnalysisTable } from './AnalysisTable'
import IncomeChart from './IncomeChart.vue'
import { MonthlyBudgetCompletionStatistics } from './MonthlyBudgetCompletionStatistics'
import { MonthlyComprehensivePortChargesStatistics } from './MonthlyComprehensivePortChargesStatistics'
import { MonthlyOperationIndexStatisticsInfo } from './MonthlyOperationIndexStatistics'
import { MonthlyOperationRateStatistics } from './MonthlyOperationRateStatistics'
import { MonthlyRevenueStatistics } from './MonthlyRevenueStatistics'
import { months } from './months'

// Vitest moves this call above the imports, so the tables use the same mocked functions that the
// tests give answers to.
vi.mock('@/api/operation/plans')
beforeAll(() => {
  deviceStore.set('isOnline', 'true')
})

/**
 * The tables contain links and may read the route, so they need a router; one in memory with a
 * single route is enough.
 */
async function openPanels(screen: Component) {
  const routes = [{ path: '/', component: screen }]
  const table = mount(screen, { global: { plugins: [createRouter({ history: createMemoryHistory(), routes })] } })
  await flushPromises()
  // A table can start with only some panels open, as with `open: 1`. Each click is awaited so that
  // the page is up to date before the next one.
  for (const closed of table.findAll('.figures-panel [aria-expanded=false]')) await closed.trigger('click')
  return table.findAll('.figures-panel')
}

/** The panels of a table with their first figure. */
async function panelsOf(screen: Component): Promise<string[]> {
  const panels = await openPanels(screen)
  // `find` takes the first match, so later figures of a panel are ignored here.
  return panels.map((panel) => `${panel.find('.van-collapse-item__title').text()} ${panel.find('dd').text()}`)
}

/**
 * The name differs from the expected '合计' on purpose: the test fails if the server's name is kept.
 */
const fleet = { data: { vesselName: 'server', noLoad: 9 } }
const ships = { data: [{ vesselName: '长风', noLoad: 4 }, { vesselName: '天山', noLoad: 5 }] }

test.each([
  ['is the first row, under its own name', fleet, ships, ['合计 9', '长风 4', '天山 5']],
  ['is left out if the server sends none', {}, ships, ['长风 4', '天山 5']],
  ['is left out if its request fails', undefined, ships, ['长风 4', '天山 5']],
  ['is the only row if the request for the ships fails', fleet, undefined, ['合计 9']],
])('the distance of the fleet %s', async (_, ofAll, ofEach, panels) => {
  // An undefined answer stands for a failed request, while `{}` is a successful one without
  // `data`. The rejection is created only when the function is called, so none is left unhandled.
  const respondWith = (response?: Data) => async () => response ?? Promise.reject(new Error('502'))
  vi.mocked(ofFleet).mockImplementation(respondWith(ofAll))
  vi.mocked(ofShips).mockImplementation(respondWith(ofEach))
  expect(await panelsOf(MonthlyOperationRateStatistics)).toEqual(panels)
})

/**
 * The month appears twice because it is both the title of the panel and its first figure.
 */
const [may, june] = ['2026-05 2026-05', '2026-06 2026-06']
test.each([
  ['the last row without a month', ['2026-05', '2026-06', ''], 3, ['合计 3 (30%)', may, june]],
  ['the last row, if all have a month', ['2026-05', '2026-06', '2026-06'], 3, ['合计 3 (30%)', may, june]],
  ['nothing until the last page has arrived', ['2026-05', '2026-06'], 3, ['合计 -- (--)', may, june]],
  ['nothing without rows', [], 0, ['合计 -- (--)']],
])('the total of the voyage times shows %s', async (_, monthsOfRows, total, panels) => {
  // The figures tell which row became the total: the third has a time of 3 and '30%', hence '合计 3
  // (30%)'. With two rows of a `total` of 3, the last page is still to come.
  const records = monthsOfRows.map((actualMonth, index) => ({
    actualMonth,
    voyageTime: index + 1,
    voyageTimePercentage: `${index + 1}0%`,
  }))
  vi.mocked(analysis).mockResolvedValue({ data: { records, total } })
  expect(await panelsOf(AnalysisTable)).toEqual(panels)
})

const inFields = (names: string[], figures: unknown[]): Data =>
  Object.fromEntries(names.map((name, index) => [name, figures[index]]))
/**
 * The order is month, then year, for each name in turn. In the first row below, 120 and 500 are
 * thus the income, 100 and 1000 the target, and null and 0.5 the progress.
 */
const budgetFields = ['totalIncome', 'totalBudgetTarget', 'totalProgress'].flatMap((name) => [`${name}Month`, `${name}Year`])

// Progress must come from the sums, not from the ships' own rates. For the year, 3500 / 4000 gives
// 0.875, whereas the mean of 0.5 and 1 would be 0.75. For the port charges, the empty budget adds
// nothing, so 150 / 100 gives '150%'.
test.each([
  [
    'budget: the month and the year each have a completion',
    MonthlyBudgetCompletionStatistics,
    budgetCompletion,
    [
      inFields(budgetFields, [120, 500, 100, 1000, null, 0.5]),
      inFields(budgetFields, [180, 3000, 300, 3000, 0.6, 1]),
    ],
    ['300', '400', '0.75', '3500', '4000', '0.875'],
  ],
  [
    'port charges: an overspent budget',
    MonthlyComprehensivePortChargesStatistics,
    portCharges,
    [
      { portBudgetYear: 100, portTotalSpending: 100, progress: '100%' },
      { portBudgetYear: '', portTotalSpending: 50, progress: '' },
    ],
    ['100', '150', '150%'],
  ],
  [
    'revenue: each month has the sum of the ships',
    MonthlyRevenueStatistics,
    revenue,
    [inFields(months, months.map((_, index) => index)), inFields(months, months.map(() => 100))],
    months.map((_, index) => String(100 + index)),
  ],
])('the figures of the fleet. %s', async (_, table, call, rows, figures) => {
  // The year filter of the revenue table loads its options with this call.
  vi.mocked(years).mockResolvedValue([{ text: '2026', value: '2026' }])
  vi.mocked(call).mockResolvedValue({ data: rows })
  const [fleet] = await openPanels(table)
  expect(fleet!.findAll('dd').map((figure) => figure.text())).toEqual(figures)
})

test.each([
  [[10, 1, 2, undefined]],
  [['10', '1', '2', '']],
  [['10', 1, '2', null]],
  [['10', 1, '2', 0]],
])('first the total, then the voyages in the order of their numbers: %j', async (numbers) => {
  // `noLoad` repeats the number so that the first figure identifies the row. Undefined, '', null
  // and 0 are all falsy and become 'total'.
  vi.mocked(indexDetails).mockResolvedValue({ data: numbers.map((itemNum) => ({ itemNum, noLoad: itemNum || 'total' })) })
  const panels = await openPanels(MonthlyOperationIndexStatisticsInfo)
  expect(panels.map((panel) => panel.find('dd').text())).toEqual(['total', '1', '2', '10'])
})

test('each line of the income chart has the right name', () => {
  // Three different values, so that a line under the wrong name is noticed.
  const operatingRateGraphics = { valueList: [3], valueListA: [2], valueListB: [1] }
  // Only these two members of the list are provided, which is why the cast below is needed.
  const list = { query: { actualMonth: '2026' }, totals: shallowRef({ operatingRateGraphics }) }
  const chart = mount(IncomeChart, { props: { list: list as never } })
  const { series } = chart.findComponent(ChartCard).props('data')!
  expect(series.map(({ name, values }) => [name, ...values])).toEqual([['2026年收入', 3], ['2025年收入', 2], ['2026预算收入', 1]])
})
