// @vitest-environment jsdom
import { config } from '@vue/test-utils'
import { expect, test, vi } from 'vitest'
import type { RouteName } from '@/router/table'
import { endPageSession } from '@/utils/sessionEnd'
import {
  areasWithRecords,
  largestResponseTo,
  mountScreen,
  openTabsAndPanels,
  placeholderQuery,
  routeNamesIn,
  serve,
} from './sweep'

/** Some servers send phone numbers as numbers. This one is too large for an array's length: `v-for` throws on it. */
const phoneNumber = 13800001234

const textsToNumbers = (value: unknown) => (value && typeof value === 'string' ? Number(value) || phoneNumber : value)
/** Replaces the lists inside records. The list of the records themselves stays. */
const listsToNumbers = (value: unknown, field = 'records') =>
  Array.isArray(value) && field !== 'records' ? phoneNumber : value
const listResponseToRecord = (value: unknown, field?: string) => (Array.isArray(value) && !field ? {} : value)

/** Applies a change to the data and to every value in it. */
function changeAll(data: unknown, change: typeof listsToNumbers, field?: string): unknown {
  const changed = change(data, field)
  if (Array.isArray(changed)) return changed.map((row) => changeAll(row, change))
  if (!changed || typeof changed !== 'object') return changed
  return Object.fromEntries(Object.entries(changed).map(([name, value]) => [name, changeAll(value, change, name)]))
}

test.each([
  ['numbers instead of texts', textsToNumbers],
  ['numbers instead of lists', listsToNumbers],
  ['an empty record instead of a list of records', listResponseToRecord],
])('no screen throws if the server sends %s', async (_, change) => {
  // Vue would warn about each prop of the wrong type.
  config.global.config.warnHandler = () => {}
  const faults: Record<string, string> = {}
  // Otherwise the screens would read code lists from the cache of an earlier test.
  endPageSession()
  serve((request) => changeAll(largestResponseTo(request), change))
  for (const name of areasWithRecords.flatMap(routeNamesIn)) {
    const addFault = (error: unknown) => {
      const { message, stack = '' } = error as Error
      faults[name] ??= `${message} in ${/src\/[^\s)]+/.exec(stack)?.[0]}`
    }
    config.global.config.errorHandler = addFault
    // If a TypeError is thrown while data loads, the screen shows a failed request, and the error is only logged.
    vi.spyOn(console, 'error').mockImplementation(addFault)
    try {
      const screen = await mountScreen({ name, query: placeholderQuery })
      await openTabsAndPanels(screen)
      screen.unmount()
    } catch (error) {
      addFault(error)
    }
  }
  expect(faults).toEqual({})
})

test.each<[RouteName, record: object, wrongText: string]>([
  ['BeforeSailingDetail', { detail: {} }, '不合格'],
  ['SparesInStoreDetail', { info: { receiptReturnTypeId: 1 } }, '已返回公司'],
  ['maintenanceHistoryDetail', { lastReplyHis: null }, '已阅'],
])('%s with %j doesn’t show "%s", because nobody has said so', async (name, record, wrongText) => {
  serve(() => record)
  const screen = await mountScreen({ name, query: placeholderQuery })
  await openTabsAndPanels(screen)
  expect(screen.text()).toContain('--')
  expect(screen.text()).not.toContain(wrongText)
  screen.unmount()
})

test.each<[list: RouteName, detail: RouteName, record: object, text: string]>([
  ['monthlyPlan', 'monthlyPlanDetail', { status: '3', statusName: '审核通过' }, '审核通过'],
  ['sailPlan', 'sailPlanDetail', { statusFlagName: '审核通过' }, '审核通过'],
  ['voyageSchedule', 'voyageScheduleDetail', { statusName: '审核通过' }, '审核通过'],
  ['operationRecord', 'operationRecordDetail', { code: 'YZ-7', year: '2026' }, 'YZ-7'],
])('the card in %s and %s show the same of %j', async (list, detail, record, text) => {
  serve(({ path }) => (/page/i.test(path) ? { records: [record], total: 1 } : record))
  for (const name of [list, detail]) {
    const screen = await mountScreen({ name, query: placeholderQuery })
    expect(screen.text()).toContain(text)
    screen.unmount()
  }
})
