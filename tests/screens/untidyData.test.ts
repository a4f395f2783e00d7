// @vitest-environment jsdom
import { config } from '@vue/test-utils'
import { expect, test, vi } from 'vitest'
import { anyRecord, draw, fullAnswerTo, namesIn, openAll, serve, withRecords } from './sweep'

/** As servers send phones and the numbers of bills. No list could be as long. */
const number = 13800001234

const texts = (value: unknown) => (value && typeof value === 'string' ? Number(value) || number : value)
/** Those that a record holds; its own list stays, and so does the page on which it comes. */
const lists = (value: unknown, field = 'records') => (Array.isArray(value) && field !== 'records' ? number : value)
/** An answer that should be a list. */
const answers = (value: unknown, field?: string) => (Array.isArray(value) && !field ? {} : value)

/** Data in which each value has been changed, also those within others. */
function changed(value: unknown, change: typeof lists, field?: string): unknown {
  const own = change(value, field)
  if (Array.isArray(own)) return own.map((row) => changed(row, change))
  if (!own || typeof own !== 'object') return own
  return Object.fromEntries(Object.entries(own).map(([name, value]) => [name, changed(value, change, name)]))
}

test.each([
  ['a number for each text', texts],
  ['a number for each list', lists],
  ['an empty record for each answer that is a list', answers],
])('every screen stands up to %s', { timeout: 300_000 }, async (_, change) => {
  // Components say that they have expected something else.
  config.global.config.warnHandler = () => {}
  const faults: Record<string, string> = {}
  serve((question) => changed(fullAnswerTo(question), change))
  for (const name of withRecords.flatMap(namesIn)) {
    const note = (failure: unknown) => {
      const { message, stack = '' } = failure as Error
      faults[name] ??= `${message} in ${/src\/[^\s)]+/.exec(stack)?.[0]}`
    }
    config.global.config.errorHandler = note
    // What passes for a failure of the line.
    vi.spyOn(console, 'error').mockImplementation(note)
    try {
      const screen = await draw({ name, query: anyRecord })
      await openAll(screen)
      screen.unmount()
    } catch (failure) {
      note(failure)
    }
  }
  expect(faults).toEqual({})
})
