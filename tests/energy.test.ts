import type { Page } from 'playwright-core'
import { expect, test } from 'vitest'
import { reaches, startAs, usePhones } from './phone'

usePhones()

const open = (page: Page, address: string) => page.evaluate((to) => void (location.hash = to), address)

test.each([
  ['#/task', '加油申请待审核', '#/energyManage/applOilDetail'],
  ['#/task', '加油报告待审核', '#/energyManage/addReportDetail'],
  ['#/task', '月度航次油耗待审核', '#/energyManage/voyageFuelConsumption/monthlyFuelVoyageDetail'],
  ['#/task', '能效自评报告待审核', '#/energyManage/energyEfficiency/assessmentReportDetail'],
  ['#/message', '存油测量报告待审核', '#/energyManage/inventoryReportDetail'],
  ['#/message', '能效计划执行表待审核', '#/energyManage/energyEfficiency/scheduleExecutionDetail'],
  ['#/message', '能效报告待审核', '#/energyManage/energyEfficiency/energyEfficiencyReportDetail'],
])('from %s, "%s" leads to its record, which is decided, and back', async (start, title, record) => {
  const page = await startAs('manager')
  await open(page, start)
  const item = page.locator('h3', { hasText: title }).first()
  await expect
    .poll(async () => {
      await page.locator('h3').last().scrollIntoViewIfNeeded()
      return item.count()
    })
    .toBe(1)
  await item.click()
  await reaches(page, record)
  await page.getByRole('button', { name: '通过' }).click()
  await page.getByRole('button', { name: '完成' }).click()
  await reaches(page, start)
})

test('the bunkerings of a month come to what was taken on, and the record waits as it was left', async () => {
  const page = await startAs('manager')
  await open(page, '#/energyManage/voyageFuelConsumption/monthlyFuelVoyage')
  await page.locator('.record-card').first().click()
  await page.getByRole('tab', { name: '燃油结存' }).click()
  const takenOn = page.locator('.record-card strong:visible')
  const amount = Number((await takenOn.first().innerText()).replace(/.*：/, ''))
  await page.locator('.bunkerings-link').first().click()
  await page.getByText('加油日期').first().waitFor()
  const amounts = (await page.locator('.record-card:visible').allInnerTexts()).map((card) => Number(/数量：([\d.]+)/.exec(card)![1]))
  expect(amounts.reduce((sum, one) => sum + one)).toBe(amount)

  await page.goBack()
  await takenOn.first().waitFor()
})
