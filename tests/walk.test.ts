import { expect, test } from 'vitest'
import { routeTable } from '@/router/table'
import { setTroubles } from '../server/trouble'
import { startAs, usePhones } from './phone'

usePhones()

const screens = [...routeTable['operation/shipDispatch'], ...routeTable['operation/cargo'], ...routeTable.cert]
const paths = ['operation', 'certificate']

test.each([
  ['data', undefined],
  ['an answer without data', { answer: 'null' as const }],
  ['a failing server', { status: 500 }],
])('every screen stands up to %s', { timeout: 180_000 }, async (_, trouble) => {
  const page = await startAs('manager')
  const errors: string[] = []
  let address = ''
  page.on('pageerror', (error) => errors.push(`${address}: ${error.message}`))
  setTroubles(trouble ? paths.map((path) => ({ path, ...trouble })) : [])
  for (const [, path] of screens) {
    address = path
    await page.evaluate((to) => void (location.hash = `${to}?id=1000`), path)
    await page.waitForTimeout(120)
    const title = await page.locator('.van-nav-bar__title').last().innerText().catch(() => '')
    if (!title.trim()) errors.push(`${path}: no title`)
    // A list opens its first record.
    const card = page.locator('.record-card').first()
    if (await card.count()) {
      await card.click()
      await page.waitForTimeout(120)
    }
  }
  expect(errors).toEqual([])
})
