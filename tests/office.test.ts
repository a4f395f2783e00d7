/*
 * Drives a phone-sized browser through approvals as the account "manager". Each test opens a list
 * or the task screen, opens a record, lets `decide` answer its dialog, and waits for the address
 * of the screen it came from. The first test reads the queue count and a card's text beforehand,
 * because both must have changed afterwards. The second opens a form from the record and closes it
 * before deciding, so the record has to survive the detour.
 */
import type { Page } from 'playwright-core'
import { expect, test } from 'vitest'
import { countWaiting, open, openWorkItem, startAs, usePhones, waitForScreen } from './phone'

usePhones()

const back = (page: Page) => page.locator('.van-nav-bar__left:visible').click()

/**
 * The opinion is filled in even if it is empty, which leaves the dialog with an empty text.
 */
async function decide(page: Page, button: string, opinion = ''): Promise<void> {
  await page.getByRole('button', { name: button }).click()
  await page.locator('.van-dialog textarea').fill(opinion)
  await page.locator('.van-dialog__confirm').click()
}

test('a freight settlement shows the sums of its voyages, and leaves the queue after its approval', async () => {
  const page = await startAs('manager')
  await open(page, '/FreightSettlementList')
  const cards = page.locator('.record-card')
  await cards.nth(1).waitFor()
  const [before, chosen] = [await countWaiting(page), await cards.nth(1).innerText()]
  await cards.nth(1).click()

  await page.getByRole('tab', { name: '结算明细' }).click()
  const panels = page.locator('.child-panels .van-collapse-item')
  await panels.nth(1).waitFor()
  // The first panel holds the total and is left alone; the other panels are opened by a click on
  // their titles.
  for (const panel of (await panels.all()).slice(1)) await panel.locator('.van-collapse-item__title').click()
  for (const label of ['数量', '运费金额', '费用小计', '附加运费', '税金', '应收合计']) {
    const cells = panels.locator('dl > div', { has: page.getByText(label, { exact: true }) })
    const values = await cells.locator('dd').allInnerTexts()
    // The first value is the total, and the rest belong to the voyages. "--" counts as 0, so "--",
    // "5", "7" would give a total of 0 and voyages of 5 and 7, and fail.
    const [total, ...voyages] = values.map((value) => (value === '--' ? 0 : Number(value)))
    expect(voyages.length, label).toBeGreaterThan(1)
    expect(total, label).toBeCloseTo(voyages.reduce((sum, value) => sum + value, 0), 3)
  }

  const records: string[] = []
  // The listener is added after the record has loaded, so it collects just the requests that the
  // decision and the way back cause.
  page.on('request', (request) => void (/selectDetail/.test(request.url()) && records.push(request.url())))
  await decide(page, '审核通过')
  await waitForScreen(page, '#/FreightSettlementList')
  await expect.poll(() => countWaiting(page)).toBe(before - 1)
  expect(records, 'the record must not reload when the user leaves it').toEqual([])
  await expect.poll(() => cards.allInnerTexts()).not.toContain(chosen)
})

test('two tasks are decided after their forms were opened: an appraisal and a job responsibility', async () => {
  const page = await startAs('manager')
  const form = page.locator('.template-file button')
  const openTask = async (title: string) => {
    await page.getByText(/^运营管理 \(/).click()
    await openWorkItem(page, title)
    await page.getByRole('tab', { name: '模板文件' }).click()
    await form.click()
  }
  await open(page, '/task')
  await openTask('绩效考核待审核')
  await waitForScreen(page, '#/public/fileshow')
  await back(page)
  // The record still shows the tab with the form.
  await form.waitFor()
  await decide(page, '审核通过')
  await waitForScreen(page, '#/task')

  await openTask('岗位职责待审核')
  await page.locator('.van-image-preview img').waitFor()
  await page.goBack()
  // The preview lies over the record, so the decision has to wait until it is gone.
  await page.locator('.van-image-preview').waitFor({ state: 'hidden' })
  await decide(page, '退回', '职责描述不完整')
  await waitForScreen(page, '#/task')
})
