import { expect, test } from 'vitest'
import { open, openItem, reaches, startAs, usePhones } from './phone'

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
])('what waits at %s leads to its record, which is decided, and back', async (start, ...records) => {
  const page = await startAs('manager')
  await open(page, start)
  for (const [title, record] of records) {
    await openItem(page, title)
    await reaches(page, `#/energyManage/${record}`)
    await page.getByRole('button', { name: '通过' }).click()
    await page.getByRole('button', { name: '完成' }).click()
    await reaches(page, start)
  }
})

test('the bunkerings of a month come to what was taken on, and the record waits as it was left', async () => {
  const page = await startAs('manager')
  await open(page, '#/energyManage/voyageFuelConsumption/monthlyFuelVoyage')
  const oil = page.locator('.record-card:visible', { has: page.locator('.bunkerings-link'), hasText: /当月加油：\d/ }).first()
  // Early in a month, most ships have taken on nothing yet.
  let place = 0
  const openNext = async () => {
    if (place) await page.goBack()
    // The record has cards as well.
    await page.locator('.van-search:visible').waitFor()
    await page.locator('.record-card:visible').nth(place++).click()
    await page.getByRole('tab', { name: '燃油结存' }).click()
    await page.getByText('当月加油').first().waitFor()
    return oil.isVisible()
  }
  await expect.poll(openNext, { timeout: 30_000 }).toBe(true)
  const amount = Number(/当月加油：([\d.]+)/.exec(await oil.innerText())![1])
  await oil.locator('.bunkerings-link').click()
  await page.getByText('加油日期').first().waitFor()
  const amounts = (await page.locator('.record-card:visible').allInnerTexts()).map((card) => Number(/数量（吨）：([\d.]+)/.exec(card)![1]))
  expect(amounts.reduce((sum, one) => sum + one)).toBe(amount)

  await page.goBack()
  await oil.waitFor()
})
