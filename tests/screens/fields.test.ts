// @vitest-environment jsdom
import { expect, test } from 'vitest'
import {
  areas,
  areasWithRecords,
  largestResponseTo,
  loadScreens,
  mountScreen,
  openTabsAndPanels,
  placeholderQuery,
  routeNamesIn,
  serve,
} from './sweep'

/** These fields may be missing: the record then needs no decision. */
const taskFields = ['taskId', 'workflowId', 'workFlowId']

/** Wraps data in proxies that add to `missing` the name of each field that is read but doesn't exist. */
function watchFields<Value>(value: Value, missing: Set<string>): Value {
  // Primitives, null and functions end the recursion; a Proxy can only wrap an object.
  if (!value || typeof value !== 'object') return value
  return new Proxy(value, {
    get(row, field) {
      const value = Reflect.get(row, field)
      // Vue probes objects for `__v_` keys, promises look for `then` and JSON.stringify for
      // `toJSON`. Digits are array indexes. None of these reads shows that a screen needs a field.
      const isDataField = typeof field === 'string' && !/^(__v_|then$|toJSON$|\d+$)/.test(field)
      // `in` tests existence, so a field that is present but null or empty isn't reported.
      if (isDataField && !(field in row) && !taskFields.includes(field)) missing.add(field)
      // Nested data is wrapped on each read. An array method runs on the proxy, so the rows it
      // visits pass through this trap too.
      return Array.isArray(row) && typeof value === 'function' ? value : watchFields(value, missing)
    },
  })
}

test.each(areas)('%s exports all its screens, and the sample records have their fields', async (area) => {
  const exported = Object.keys(await loadScreens(area)).sort()
  const routes = [...routeNamesIn(area)].sort()
  expect(exported, 'screens.ts has to export (+) the same names as router/table.ts has routes (-)').toEqual(routes)
  if (!areasWithRecords.includes(area)) return

  const faults: Record<string, string[]> = {}
  for (const name of routeNamesIn(area)) {
    const missing = new Set<string>()
    // The screen has to receive the proxies themselves: reads from a JSON copy would go unnoticed.
    serve((request) => watchFields(largestResponseTo(request), missing), { json: false })
    const screen = await mountScreen({ name, query: placeholderQuery })
    await openTabsAndPanels(screen)
    screen.unmount()
    if (missing.size) faults[name] = [...missing]
  }
  expect(faults, 'The sample rows in server/areas need these fields, because the screens show them').toEqual({})
})
