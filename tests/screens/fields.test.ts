// @vitest-environment jsdom
import { expect, test } from 'vitest'
import { anyRecord, areas, draw, fullAnswerTo, namesIn, openAll, screensOf, serve, withRecords } from './sweep'

/** Without them nothing has to be decided. */
const ofTasks = ['taskId', 'workflowId', 'workFlowId']

/** Notes each field that is read of a record and that it doesn't have. */
function watched<Value>(value: Value, missing: Set<string>): Value {
  if (!value || typeof value !== 'object') return value
  return new Proxy(value, {
    get(row, field) {
      const found = Reflect.get(row, field)
      const isOwn = typeof field === 'string' && !/^(__v_|then$|toJSON$|\d+$)/.test(field)
      if (isOwn && !(field in row) && !ofTasks.includes(field)) missing.add(field)
      return Array.isArray(row) && typeof found === 'function' ? found : watched(found, missing)
    },
  })
}

test.each(areas)('%s has all its screens, and the sample records what they show', { timeout: 120_000 }, async (area) => {
  const exported = Object.keys(await screensOf(area)).sort()
  expect(exported, 'What screens.ts exports (+) stands in router/table.ts (-) under the same name').toEqual([...namesIn(area)].sort())
  if (!withRecords.includes(area)) return

  const faults: Record<string, string[]> = {}
  for (const name of namesIn(area)) {
    const missing = new Set<string>()
    serve((question) => watched(fullAnswerTo(question), missing), { text: false })
    const screen = await draw({ name, query: anyRecord })
    await openAll(screen)
    screen.unmount()
    if (missing.size) faults[name] = [...missing]
  }
  expect(faults, 'What a screen shows stands in the sample rows, in server/areas').toEqual({})
})
