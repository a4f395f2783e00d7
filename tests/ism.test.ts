import type { Page } from 'playwright-core'
import { expect, test } from 'vitest'
import { countWaiting, open, reaches, startAs, usePhones } from './phone'

usePhones()

const choose = async (page: Page, menu: number, option: string | RegExp) => {
  await page.locator('.van-dropdown-menu__item').nth(menu).click()
  await page.locator('.van-dropdown-item__option:visible', { hasText: option }).click()
}
const card = (page: Page, name: string) => page.locator('.record-card', { hasText: name }).first()
const agree = (page: Page) => page.locator('.van-dialog__confirm:visible').click()

test('a changed document is approved, sent to the ships, and one sees who has received it', async () => {
  const page = await startAs('manager')
  await open(page, '#/systemFile/fileChangeList')
  const name = await page.locator('.record-card h3').first().innerText()
  await card(page, name).getByRole('button', { name: '通过' }).click()
  await page.getByRole('button', { name: '完成' }).click()
  await reaches(page, '#/home')

  await open(page, '#/systemFile/fileChangeList')
  await choose(page, 0, '待发船')
  await card(page, name).getByRole('button', { name: '发送至船舶' }).click()
  await agree(page)
  await expect.poll(() => card(page, name).count()).toBe(0)
  await choose(page, 0, '接收中')
  await card(page, name).getByRole('button', { name: '查看接收情况' }).click()
  await reaches(page, '#/systemFile/fileLookSituation')
  await expect.poll(() => page.getByText('状态：已接收').count()).toBe(2)
})

test('a form is passed, one is received, and one is archived and opened in the archive', async () => {
  const page = await startAs('manager')
  await open(page, '#/systemFunction/circulation')
  await expect.poll(() => countWaiting(page)).toBeGreaterThan(2)
  const waiting = await countWaiting(page)
  await page.locator('.record-card').getByRole('button', { name: '通过' }).first().click()
  await page.getByRole('button', { name: '完成' }).click()
  await reaches(page, '#/home')

  await open(page, '#/systemFunction/circulation')
  await expect.poll(() => countWaiting(page)).toBe(waiting - 1)
  await page.locator('.record-card').getByRole('button', { name: '接收', exact: true }).first().click()
  await agree(page)
  await expect.poll(() => countWaiting(page)).toBe(waiting - 2)

  const toArchive = page.locator('.record-card', { has: page.getByRole('button', { name: '存档' }) }).first()
  const name = await toArchive.locator('h3').innerText()
  const ship = /船舶\/部门：(\S+)/.exec(await toArchive.innerText())![1]!
  await toArchive.getByRole('button', { name: '存档' }).click()
  await agree(page)
  await expect.poll(() => countWaiting(page)).toBe(waiting - 3)

  await open(page, '#/systemFunction/reportArchiving')
  for (const folder of [ship, `${new Date().getFullYear()}年`, '甲板部', name]) await card(page, folder).click()
  await reaches(page, '#/public/fileshow')
})

test('in the tree of types and in the archive, a reload and each step back show the level where one is', async () => {
  const page = await startAs('manager')
  for (const [address, way] of [
    ['#/systemFile/file/list', ['程序文件', '船舶操作程序']],
    ['#/systemFunction/reportArchiving', ['海鸿', `${new Date().getFullYear()}年`, '轮机部']],
  ] as const) {
    const shows = async (title: string) => {
      await expect.poll(() => page.locator('.van-nav-bar__title').innerText()).toBe(title)
      await page.locator('.record-card').first().waitFor()
    }
    await open(page, address)
    for (const name of way) await card(page, name).click()
    await shows(way.at(-1)!)
    const lowest = await page.locator('.record-card h3').allInnerTexts()
    await page.reload()
    await shows(way.at(-1)!)
    expect(await page.locator('.record-card h3').allInnerTexts()).toEqual(lowest)
    for (const above of way.slice(0, -1).reverse()) {
      await page.goBack()
      await shows(above)
      await card(page, way[way.indexOf(above as never) + 1]!).waitFor()
    }
    await page.locator('.van-nav-bar__left').click()
    await card(page, way[0]).waitFor()
    await reaches(page, address)
  }
})
