import type { Page } from 'playwright-core'
import { expect, test } from 'vitest'
import { routeTable } from '@/router/table'
import { simulateFaults, type SimulatedFault } from '../server/trouble'
import { startAs, usePhones } from './phone'

usePhones()

const addresses = Object.values(routeTable).flatMap((routes) => routes.map(([, path]) => path))
const texts = Object.values(import.meta.glob<object>('../src/lang/zh/{index,areas/**/*}.ts', { import: 'default', eager: true }))
const messageKey = new RegExp(`(?<![\\w./])(${texts.flatMap(Object.keys).join('|')})(\\.\\w+)+`)
const noText = /\b(null|undefined|NaN)\b|\[object/

/** Collects errors, unknown calls and missing texts on each screen that the page shows. */
function inspect(page: Page) {
  const faults = new Set<string>()
  const pendingRequests = new Set<unknown>()
  let shown = ''
  page.on('pageerror', ({ message }) => {
    // The PDF renderer reports this when the user leaves a file before it has loaded.
    if (message !== 'Worker was terminated') faults.add(`${shown}: ${message}`)
  })
  // Errors that are thrown while a screen renders are only logged.
  page.on('console', (message) => {
    const error = /^\w*Error: .*/.exec(message.text())
    if (error) faults.add(`${shown}: ${error[0]}`)
  })
  page.on('request', (request) => pendingRequests.add(request))
  page.on('requestfailed', (request) => pendingRequests.delete(request))
  page.on('requestfinished', (request) => pendingRequests.delete(request))
  page.on('response', (response) => {
    if (response.status() === 404) faults.add(`${shown}: the server doesn't know ${new URL(response.url()).pathname}`)
  })

  /** Opens a screen, waits for all its responses, and checks its text. */
  async function look(name: string, go: () => Promise<unknown>): Promise<void> {
    shown = name
    await go()
    do await page.evaluate(() => new Promise((resolve) => requestAnimationFrame(() => requestAnimationFrame(resolve))))
    while (pendingRequests.size)
    const screen = page.locator('#app-root')
    // The script of the screen may have loaded, but not run yet.
    await expect.poll(() => screen.innerText(), { timeout: 5000 }).toMatch(/\S/).catch(() => faults.add(`${name}: empty`))
    const text = await screen.innerText()
    const fault = messageKey.exec(text) ?? noText.exec(text)
    if (fault) faults.add(`${name}: ${fault[0]}`)
  }
  return { faults, look }
}

test.each<[language: 'zh' | 'en', data: string, faults: SimulatedFault[]]>([
  ['zh', 'data', []],
  ['en', 'data with empty rows', [{ response: 'emptyRows' }]],
  ['zh', 'nothing', [{ response: 'null' }]],
  ['zh', 'data without lists', [{ response: 'withoutLists' }]],
  ['zh', 'errors', [{ status: 500 }]],
])('no screen fails (in %s) if the server sends %s', { timeout: 180_000 }, async (language, _, simulatedFaults) => {
  const page = await startAs('manager')
  await page.evaluate((code) => localStorage.setItem('lan', code), language)
  await page.reload({ waitUntil: 'networkidle' })
  const { faults, look } = inspect(page)
  simulateFaults(simulatedFaults)
  for (const address of addresses) {
    // The screen of a contract shows only the title from its address.
    await look(address, () => page.evaluate((to) => void (location.hash = `${to}?id=1000&title=1000`), address))
    const card = page.locator('.record-card').first()
    if (await card.isVisible()) await look(`a record of ${address}`, () => card.click())
  }
  expect([...faults]).toEqual([])
})
