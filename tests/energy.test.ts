/*
 * Opens energy records from the work lists and from the monthly fuel list. The first test approves
 * one item after the other on a single page, so each approval has to lead back to the starting
 * list before the next item can be opened. The second compares a month's bunkered total with the
 * single bunkerings behind it.
 */
import { expect, test } from 'vitest'
import { open, openWorkItem, startAs, usePhones, waitForScreen } from './phone'

usePhones()

test.each<[start: string, ...records: [title: string, record: string][]]>([
  [
    '#/task',
    ['加油申请待审核', 'applOilDetail'],
    ['加油报告待审核', 'addReportDetail'],
    ['月度航次油耗待审核', 'voyageFuelConsumption/monthlyFuelVoyageDetail'],
    ['能效自评报告待审核', 'energyEfficiency/assessmentReportDetail'],
  ],
  [
    '#/message',
    ['存油测量报告待审核', 'inventoryReportDetail'],
    ['能效计划执行表待审核', 'energyEfficiency/scheduleExecutionDetail'],
    ['能效报告待审核', 'energyEfficiency/energyEfficiencyReportDetail'],
  ],
])('each work item at %s opens its record, and its approval leads back', async (start, ...records) => {
  const page = await startAs('manager')
  await open(page, start)
  for (const [title, record] of records) {
    await openWorkItem(page, title)
    await waitForScreen(page, `#/energyManage/${record}`)
    await page.getByRole('button', { name: '通过' }).click()
    await page.getByRole('button', { name: '完成' }).click()
    await waitForScreen(page, start)
  }
})

test('the bunkerings of a month add up to its total, and going back shows the same tab of the record', async () => {
  const page = await startAs('manager')
  await open(page, '#/energyManage/voyageFuelConsumption/monthlyFuelVoyage')
  // The card must have the link and a digit after the label, so a month without an amount is
  // passed over.
  const oil = page.locator('.record-card:visible', { has: page.locator('.bunkerings-link'), hasText: /当月加油：\d/ }).first()
  // Early in a month, most ships have no bunkering yet, so open one record after the other until one has.
  let index = 0
  // Each call moves on to the next record, so the poll below works as a search through the list.
  // The first call has no record to leave, as index is still 0.
  const openNext = async () => {
    if (index) await page.goBack()
    // Wait for the search field of the list, because the record has cards too.
    await page.locator('.van-search:visible').waitFor()
    await page.locator('.record-card:visible').nth(index++).click()
    await page.getByRole('tab', { name: '燃油结存' }).click()
    await page.getByText('当月加油').first().waitFor()
    // This check does not wait, so the line above makes sure that the tab has its content.
    return oil.isVisible()
  }
  await expect.poll(openNext, { timeout: 30_000 }).toBe(true)
  // From '当月加油：12.5' this takes 12.5. The single amounts below are read in the same way and have
  // to add up to it.
  const amount = Number(/当月加油：([\d.]+)/.exec(await oil.innerText())![1])
  await oil.locator('.bunkerings-link').click()
  await page.getByText('加油日期').first().waitFor()
  const amounts = (await page.locator('.record-card:visible').allInnerTexts()).map((card) => Number(/数量（吨）：([\d.]+)/.exec(card)![1]))
  expect(amounts.reduce((sum, value) => sum + value)).toBe(amount)

  await page.goBack()
  await oil.waitFor()
})
