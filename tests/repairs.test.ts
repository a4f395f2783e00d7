/*
 * Walks through the related bills of a repair and approves a completion report. `openRelated`
 * returns the number of the bill it opened, and `shows` later looks for this number to prove that
 * going back leads to the same record. The approval is measured by the queue count before and
 * after.
 */
import type { Page } from 'playwright-core'
import { expect, test } from 'vitest'
import { countWaiting, open, startAs, usePhones, waitForScreen } from './phone'

usePhones()

const shows = (page: Page, text: string) => page.locator('.record-page:visible').getByText(text, { exact: true }).waitFor()

test('related bills of a repair open one after the other, and going back shows each one again', async () => {
  const page = await startAs('manager')
  const openRelated = async (kind: string, index = 0) => {
    await page.getByText('关联单号').locator('visible=true').click()
    const bill = page.locator('.van-popup:visible .van-cell').filter({ hasText: kind }).nth(index)
    // The entry has the form "kind：number", with a full-width colon. The number must be read
    // before the click, which closes the popup.
    const number = (await bill.innerText()).split('：')[1]!.trim()
    await bill.click()
    await shows(page, number)
    // A popup that is still closing would be found by the next call, which looks for any visible
    // one.
    await bill.waitFor({ state: 'hidden' })
    return number
  }
  await open(page, '/repair/temporaryRepair/statementDetail?id=LJ6')
  const first = await openRelated('报价单')
  const second = await openRelated('报价单', 1)
  expect(second).not.toBe(first)
  await openRelated('申请单')
  await waitForScreen(page, '#/repair/temporaryRepair/applyDetail')
  await page.goBack()
  await shows(page, second)
  await page.goBack()
  await shows(page, first)
})

test('a completion report leaves the queue after its approval', async () => {
  const page = await startAs('manager')
  await open(page, '/repair/planRepair/completionList')
  await page.locator('.record-card').first().waitFor()
  const before = await countWaiting(page)
  await page.locator('.record-card').first().click()
  await page.getByRole('button', { name: '通过' }).click()
  await page.getByRole('button', { name: '完成' }).click()
  await waitForScreen(page, '#/repair/planRepair/completionList')
  await expect.poll(() => countWaiting(page)).toBe(before - 1)
})
