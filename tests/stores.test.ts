/*
 * Runs three browser checks on the spares and material screens as a manager. Each test gets a page
 * from startAs, opens a screen by its path and judges the result mainly by the record cards. What
 * a click changes is polled, because the screen may update only some time later.
 */
import { expect, test } from 'vitest'
import { simulateFaults } from '../server/trouble'
import { countWaiting, open, startAs, usePhones, waitForScreen } from './phone'

usePhones()

test('spare parts can be filtered by device and location, also if the departments fail to load', async () => {
  const page = await startAs('manager')
  // Set before the screen opens, so that its first requests already meet the fault.
  simulateFaults([{ path: 'deptListByCompId', status: 500 }])
  await open(page, '/spares/inventory')
  const cards = page.locator('.record-card')
  const names = () => cards.locator('h3').allInnerTexts()
  // The names are read at once, without waiting, so an unloaded list would give an empty array.
  await cards.first().waitFor()
  expect(await names()).toContain('缸套')

  const choose = async (from: string, node: string) => {
    await page.locator('.van-dropdown-menu__item', { hasText: from }).click()
    await page.getByRole('button', { name: node, exact: true }).click()
    await page.getByRole('button', { name: '确定' }).click()
  }
  await choose('全部设备', '货油系统')
  await expect.poll(names).toEqual(['机械密封', 'O形圈', '风机轴承'])
  await choose('全部库位', '舵机房')
  await expect.poll(names).toEqual(['风机轴承'])
})

test('a delivery links to the supply that its items came from, and is approved from its list', async () => {
  const page = await startAs('manager')
  await open(page, '/spares/delivery')
  await page.locator('.record-card').first().waitFor()
  // Counted after the list has loaded, because the last step compares with it: from 3 waiting,
  // approval must leave 2.
  const before = await countWaiting(page)
  await page.locator('.record-card').first().click()
  await page.getByRole('button', { name: /^BG-/ }).click()
  await waitForScreen(page, '#/spares/instore/detail')
  await page.getByText('收货人').waitFor()
  await page.goBack()

  await page.getByRole('button', { name: '通过' }).click()
  await page.getByRole('button', { name: '完成' }).click()
  await waitForScreen(page, '#/spares/delivery')
  await expect.poll(() => countWaiting(page)).toBe(before - 1)
})

test('statistics show the dates of their figures, and stay visible when the connection is lost', async () => {
  const page = await startAs('manager')
  await open(page, '/material/statistics')
  await page.getByText(/^期初总数 \d{4}-\d\d-01$/).waitFor()
  await page.context().setOffline(true)
  const cards = page.locator('.record-card')
  // Scrolling happens offline, so what the lower cards still request fails.
  await cards.last().scrollIntoViewIfNeeded()
  await page.getByText('加载失败').waitFor()
  expect(await cards.count()).toBe(10)
})
