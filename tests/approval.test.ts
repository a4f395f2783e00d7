import type { Page } from 'playwright-core'
import { expect, test } from 'vitest'
import { reaches, startAs, usePhones } from './phone'

usePhones()

const list = '#/operation/shipDispatch/voyageReport/endVoyageReport'
const pending = async (page: Page) => Number(/\((\d+)\)/.exec(await page.locator('.van-dropdown-menu__title').first().innerText())![1])

test.each([
  ['approved', '通过', ''],
  ['returned', '退回', '航程与日志不符'],
])('a record is %s, and no longer waits', async (_, button, opinion) => {
  const page = await startAs('manager')
  await page.evaluate((address) => void (location.hash = address), list)
  await expect.poll(() => pending(page)).toBeGreaterThan(0)
  const before = await pending(page)
  const first = await page.locator('.record-card').first().innerText()

  await page.locator('.record-card').first().click()
  await page.getByRole('button', { name: button }).click()
  if (opinion) await page.locator('textarea').fill(opinion)
  await page.getByRole('button', { name: '完成' }).click()
  await reaches(page, list)
  await expect.poll(() => pending(page)).toBe(before - 1)
  await expect.poll(() => page.locator('.record-card').first().innerText()).not.toBe(first)
})
