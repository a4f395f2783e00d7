// @vitest-environment jsdom
import { config } from '@vue/test-utils'
import { expect, test, vi } from 'vitest'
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
])('no screen throws if the server sends %s', { timeout: 300_000 }, async (_, change) => {
  // Vue would warn about each prop of the wrong type.
  config.global.config.warnHandler = () => {}
  const faults: Record<string, string> = {}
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
