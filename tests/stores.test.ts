import { expect, test } from 'vitest'
import { simulateFaults } from '../server/trouble'
import { countWaiting, open, reaches, startAs, usePhones } from './phone'

usePhones()


test('an item is found by its device and its place, also when the departments are out of reach', async () => {
  const page = await startAs('manager')
  simulateFaults([{ path: 'deptListByCompId', status: 500 }])
  await open(page, '/spares/inventory')
  const cards = page.locator('.record-card')
  const found = () => cards.locator('h3').allInnerTexts()
  await cards.first().waitFor()
  expect(await found()).toContain('缸套')

  const choose = async (from: string, node: string) => {
    await page.locator('.van-dropdown-menu__item', { hasText: from }).click()
    await page.getByRole('button', { name: node, exact: true }).click()
    await page.getByRole('button', { name: '确定' }).click()
  }
  await choose('全部设备', '货油系统')
  await expect.poll(found).toEqual(['机械密封', 'O形圈', '风机轴承'])
  await choose('全部库位', '舵机房')
  await expect.poll(found).toEqual(['风机轴承'])
})

test('what was taken out of the store leads to the supply with which it came, and is decided from its list', async () => {
  const page = await startAs('manager')
  await open(page, '/spares/delivery')
  await page.locator('.record-card').first().waitFor()
  const before = await countWaiting(page)
  await page.locator('.record-card').first().click()
  await page.getByRole('button', { name: /^BG-/ }).click()
  await reaches(page, '#/spares/instore/detail')
  await page.getByText('收货人').waitFor()
  await page.goBack()

  await page.getByRole('button', { name: '通过' }).click()
  await page.getByRole('button', { name: '完成' }).click()
  await reaches(page, '#/spares/delivery')
  await expect.poll(() => countWaiting(page)).toBe(before - 1)
})

test('figures say of which days they are, and stay in sight when the connection is lost', async () => {
  const page = await startAs('manager')
  await open(page, '/material/statistics')
  await page.getByText(/^期初总数 \d{4}-\d\d-01$/).waitFor()
  await page.context().setOffline(true)
  const cards = page.locator('.record-card')
  await cards.last().scrollIntoViewIfNeeded()
  await page.getByText('加载失败').waitFor()
  expect(await cards.count()).toBe(10)
})
