// @vitest-environment jsdom
import { flushPromises } from '@vue/test-utils'
import { PullRefresh } from 'vant'
import { beforeEach, expect, test, vi } from 'vitest'
import type { RouteName } from '@/router/table'
import ChartCard from '@/shared/charts/ChartCard.vue'
import type { Row } from '../../server/kit'
import { mountScreen, responseTo, serve } from './sweep'

// The HTTP client logs the requests that fail here.
beforeEach(() => void vi.spyOn(console, 'warn').mockReturnValue())

// One mounted screen goes through four states: loaded, empty, failed, and loaded again by a retry.
test.each<[screen: RouteName, call: string]>([
  ['defectSumStatistics', 'ship/statisticalAnalysisInfo/query/queryStatisticalAnalysisInfo'],
  ['MonthlyComprehensiveOperationRateStatistics', 'operation/monthOperatingRate/query/selectMonthOperatingRate'],
])('the chart on %s loads again with the rows below it, and says so if it fails', async (name, call) => {
  serve(responseTo)
  const screen = await mountScreen({ name })
  await flushPromises()
  const reload = async (respondToChart: () => unknown) => {
    // Only the chart's call gets the special response. The other calls keep their sample data, so
    // a change in the chart comes from its own request.
    serve((request) => (request.path === call ? respondToChart() : responseTo(request)))
    screen.findComponent(PullRefresh).vm.$emit('refresh')
    await flushPromises()
    await flushPromises()
  }
  const chart = screen.findComponent(ChartCard)
  expect(chart.props('data')?.names.length).toBeGreaterThan(0)
  // A null response counts as no data, not as a failure: the chart's names become an empty list.
  await reload(() => null)
  expect(chart.props('data')?.names).toEqual([])
  await reload(() => {
    throw new Error('502')
  })
  expect(chart.props('failed')).toBe(true)

  // The failing handler stays in force until it is replaced, so this has to come before the retry.
  serve(responseTo)
  chart.vm.$emit('retry')
  await flushPromises()
  await flushPromises()
  expect(chart.props('failed')).toBe(false)
  expect(chart.props('data')?.names.length).toBeGreaterThan(0)
  screen.unmount()
})

test.each<[screen: RouteName, call: string]>([
  ['SpareStatistics', 'supplySparepartStoreStatistics/query/getTotal'],
  ['MaterialStatistics', 'supplyMaterielStoreStatistics/query/getTotal'],
  ['AviationFuelToBeSettled', 'operationAviationOilSettleSum/query/getStatistics'],
  ['CoastalRefinery', 'operationRefineryAbilityInfo/query/getStatistics'],
])('the totals on %s disappear if they fail to load again', async (name, call) => {
  serve(responseTo)
  const screen = await mountScreen({ name })
  await flushPromises()
  // The closure queries the screen afresh each time, so it can be used before and after the
  // refresh.
  const hasTotals = () => screen.find('.value-grid').exists()
  // Without this check, the test would also pass on a screen that never shows totals.
  expect(hasTotals()).toBe(true)
  serve((request) => {
    if (request.path === call) throw new Error('502')
    return responseTo(request)
  })
  screen.findComponent(PullRefresh).vm.$emit('refresh')
  await flushPromises()
  await flushPromises()
  expect(hasTotals()).toBe(false)
  screen.unmount()
})

// `call` supplies the figure under test, `record` the bill that is shown, and `response` puts the
// number into the shape of that call, such as 7.125 or { taxPoint: 7.125 }.
test.each<[figure: string, screen: RouteName, field: string, record: string, call: string, response: (value: number) => unknown]>([
  [
    'exchange rate of the month',
    'materialPurchaseDetail',
    'purchaseId',
    'purMaPurchasInfo/query/selectDetail',
    'newsExchangeRate/query/getExchangeRate',
    (rate) => rate,
  ],
  [
    'tax rate of the order',
    'spareStatementDetail',
    'billId',
    'purSpBillInfo/query/selectDetail',
    'purSpPurchasInfo/query/selectDetail',
    (taxPoint) => ({ taxPoint }),
  ],
])('the %s loads again with each bill', async (_, name, idField, record, call, response) => {
  const textWith = async (value: number) => {
    serve((request) => {
      if (request.path === call) return response(value)
      const data = responseTo(request)
      // The spread comes first, so these three fields replace those of the sample bill, whichever
      // record is opened.
      return request.path === record ? { ...(data as Row), exchangeRate: '', currencyId: '2', purchaseId: 'P1' } : data
    })
    const screen = await mountScreen({ name, query: { [idField]: id } })
    await flushPromises()
    const text = screen.text()
    screen.unmount()
    return text
  }
  // The list's path follows from the detail's: purSpBillInfo/query/selectDetail becomes
  // purSpBillInfo/query/selectPage. The list must have at least one row.
  const { records } = responseTo({ path: record.replace('Detail', 'Page'), query: {} }) as { records: Row[] }
  // `textWith` reads this id only when it is called, so its calls have to stay below this line.
  const id = String(records[0]!.id)
  expect(await textWith(7.125)).toContain('7.125')
  // The second mount opens the same id with another figure. A value kept from the first mount
  // would still read 7.125 and fail here.
  expect(await textWith(8.375)).toContain('8.375')
})
