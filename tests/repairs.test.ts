import type { Page } from 'playwright-core'
import { expect, test } from 'vitest'
import { countWaiting, open, reaches, startAs, usePhones } from './phone'

usePhones()

const shows = (page: Page, text: string) => page.locator('.record-page:visible').getByText(text, { exact: true }).waitFor()

test('a repair is followed from bill to bill and back, and each screen shows the bill that was chosen', async () => {
  const page = await startAs('manager')
  const follow = async (kind: string, place = 0) => {
    await page.getByText('关联单号').locator('visible=true').click()
    const bill = page.locator('.van-popup:visible .van-cell').filter({ hasText: kind }).nth(place)
    const number = (await bill.innerText()).split('：')[1]!.trim()
    await bill.click()
    await shows(page, number)
    await bill.waitFor({ state: 'hidden' })
    return number
  }
  await open(page, '/repair/temporaryRepair/statementDetail?id=LJ6')
  const first = await follow('报价单')
  const second = await follow('报价单', 1)
  expect(second).not.toBe(first)
  await follow('申请单')
  await reaches(page, '#/repair/temporaryRepair/applyDetail')
  await page.goBack()
  await shows(page, second)
  await page.goBack()
  await shows(page, first)
})

test('an approved completion leaves the queue', async () => {
  const page = await startAs('manager')
  await open(page, '/repair/planRepair/completionList')
  await page.locator('.record-card').first().waitFor()
  const before = await countWaiting(page)
  await page.locator('.record-card').first().click()
  await page.getByRole('button', { name: '通过' }).click()
  await page.getByRole('button', { name: '完成' }).click()
  await reaches(page, '#/repair/planRepair/completionList')
  await expect.poll(() => countWaiting(page)).toBe(before - 1)
})
