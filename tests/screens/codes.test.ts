// @vitest-environment jsdom
import { config } from '@vue/test-utils'
import { expect, test } from 'vitest'
import type { RouteName } from '@/router/table'
import {
  areasWithRecords,
  largestResponseTo,
  mountScreen,
  openTabsAndPanels,
  placeholderQuery,
  responseUnlessRefused,
  routeNamesIn,
  serve,
  type ReadRequest,
} from './sweep'

/** All rows of a list, because each status has its own buttons and marks. Any other data has every field. */
function sampleData(request: ReadRequest): unknown {
  const page = responseUnlessRefused({ path: request.path, query: { pageSize: '1000' } }) as { records?: unknown[] } | undefined
  return page?.records?.length ? page : largestResponseTo(request)
}

/** Turns the code "1" into the number 1, the number 1 into the text "1", and the flag `false` into the text "0". */
function inOtherType(_: string, value: unknown): unknown {
  if (typeof value === 'boolean') return value ? '1' : '0'
  if (typeof value === 'number') return String(value)
  return typeof value === 'string' && /^\d{1,9}$/.test(value) ? Number(value) : value
}

/** The HTML of a screen, without ids, which differ each time. 0 counts as "--", because amounts show the number 0 so. */
async function htmlOf(name: RouteName, respond: typeof sampleData): Promise<string[]> {
  serve(respond)
  const screen = await mountScreen({ name, query: placeholderQuery })
  await openTabsAndPanels(screen)
  const html = screen.element.parentElement!.innerHTML
  screen.unmount()
  return html
    .replace(/ (id|aria-\w+)="[^"]*"/g, '')
    .replace(/<span class="value">0<\/span>|\b0\b/g, '--')
    .split(/(?=<)/)
}

test('each screen looks the same whether the server sends codes and flags as texts or in another type', async () => {
  // Vue would warn about each prop of the wrong type.
  config.global.config.warnHandler = () => {}
  const faults: Record<string, unknown> = {}
  for (const name of areasWithRecords.flatMap(routeNamesIn)) {
    const expected = await htmlOf(name, sampleData)
    const html = await htmlOf(name, (request) => JSON.parse(JSON.stringify(sampleData(request) ?? null), inOtherType))
    const index = expected.findIndex((part, index) => part !== html[index])
    if (index >= 0) faults[name] = { expected: expected[index], shown: html[index] }
  }
  expect(faults).toEqual({})
})
