import { expect, test } from 'vitest'
import { routeTable } from '@/router/table'
import { setTroubles } from '../server/trouble'
import { startAs, usePhones } from './phone'

usePhones()

const screens = [...routeTable['operation/shipDispatch'], ...routeTable['operation/cargo']]

test.each([
  ['data', []],
  ['an answer without data', [{ path: 'operation', answer: 'null' as const }]],
  ['a failing server', [{ path: 'operation', status: 500 }]],
])('every operations screen stands up to %s', { timeout: 180_000 }, async (_, troubles) => {
  const page = await startAs('manager')
  const errors: string[] = []
  let address = ''
  page.on('pageerror', (error) => errors.push(`${address}: ${error.message}`))
  setTroubles(troubles)
  for (const [, path] of screens) {
    address = path
    await page.evaluate((to) => void (location.hash = `${to}?id=1000`), path)
    await page.waitForTimeout(120)
    const title = await page.locator('.van-nav-bar__title').last().innerText().catch(() => '')
    if (!title.trim()) errors.push(`${path}: no title`)
  }
  expect(errors).toEqual([])
})
