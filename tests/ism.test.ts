/*
 * Follows controlled documents and forms through approval, dispatch, receipt and archiving, and
 * checks how their folders behave. Most steps change data on the server, so a test remembers a
 * name or a count first and then finds the same record under another filter or on another screen.
 * Menus are addressed by position, cards by their text. The last test makes two requests fail to
 * see what a screen shows without them.
 */
import type { Page } from 'playwright-core'
import { expect, test } from 'vitest'
import { simulateFaults } from '../server/trouble'
import { countWaiting, open, startAs, usePhones, waitForScreen } from './phone'

usePhones()

/**
 * Menus count from 0. The options of a closed menu can stay in the page, so only visible ones are
 * considered.
 */
const choose = async (page: Page, menu: number, option: string | RegExp) => {
  await page.locator('.van-dropdown-menu__item').nth(menu).click()
  await page.locator('.van-dropdown-item__option:visible', { hasText: option }).click()
}
/**
 * The text matches as a substring, so a short name can fit several cards, of which the first is
 * taken.
 */
const card = (page: Page, name: string) => page.locator('.record-card', { hasText: name }).first()
const confirm = (page: Page) => page.locator('.van-dialog__confirm:visible').click()

test('a changed document is approved and sent to the ships, and its screen shows who has received it', async () => {
  const page = await startAs('manager')
  await open(page, '#/systemFile/fileChangeList')
  // The name is the only handle on this document later, when its status has moved it to another
  // filter.
  const name = await page.locator('.record-card h3').first().innerText()
  await card(page, name).getByRole('button', { name: '通过' }).click()
  await page.getByRole('button', { name: '完成' }).click()
  await waitForScreen(page, '#/home')

  await open(page, '#/systemFile/fileChangeList')
  await choose(page, 0, '待发船')
  await card(page, name).getByRole('button', { name: '发送至船舶' }).click()
  await confirm(page)
  // Waiting for the card to leave this filter shows that the dispatch has taken effect before the
  // next filter is opened.
  await expect.poll(() => card(page, name).count()).toBe(0)
  await choose(page, 0, '接收中')
  await card(page, name).getByRole('button', { name: '查看接收情况' }).click()
  await waitForScreen(page, '#/systemFile/fileLookSituation')
  await expect.poll(() => page.getByText('状态：已接收').count()).toBe(2)
})

test('a form is approved, another received, and a third archived and opened from the archive', async () => {
  const page = await startAs('manager')
  await open(page, '#/systemFunction/circulation')
  // Three forms are handled below, so at least three must be waiting. With 5 at the start, the
  // checks expect 4, 3 and 2.
  await expect.poll(() => countWaiting(page)).toBeGreaterThan(2)
  const waiting = await countWaiting(page)
  await page.locator('.record-card').getByRole('button', { name: '通过' }).first().click()
  await page.getByRole('button', { name: '完成' }).click()
  await waitForScreen(page, '#/home')

  await open(page, '#/systemFunction/circulation')
  await expect.poll(() => countWaiting(page)).toBe(waiting - 1)
  // Without exact, the name would also match longer labels that contain it.
  await page.locator('.record-card').getByRole('button', { name: '接收', exact: true }).first().click()
  await confirm(page)
  await expect.poll(() => countWaiting(page)).toBe(waiting - 2)

  const toArchive = page.locator('.record-card', { has: page.getByRole('button', { name: '存档' }) }).first()
  const name = await toArchive.locator('h3').innerText()
  // The ship is the first folder in the archive, so it is read here, before archiving takes the
  // form off this list. The match ends at the first white space.
  const ship = /船舶\/部门：(\S+)/.exec(await toArchive.innerText())![1]!
  await toArchive.getByRole('button', { name: '存档' }).click()
  await confirm(page)
  await expect.poll(() => countWaiting(page)).toBe(waiting - 3)

  await open(page, '#/systemFunction/reportArchiving')
  // Each click opens one level: ship, current year, department, and at last the form itself.
  for (const folder of [ship, `${new Date().getFullYear()}年`, '甲板部', name]) await card(page, folder).click()
  await waitForScreen(page, '#/public/fileshow')
})

test('in the document types and in the archive, a reload keeps the folder and the back key opens its parent', async () => {
  const page = await startAs('manager')
  for (const [address, folders] of [
    ['#/systemFile/file/list', ['程序文件', '船舶操作程序']],
    ['#/systemFunction/reportArchiving', ['海鸿', `${new Date().getFullYear()}年`, '轮机部']],
  ] as const) {
    const shows = async (title: string) => {
      await expect.poll(() => page.locator('.van-nav-bar__title').innerText()).toBe(title)
      await page.locator('.record-card').first().waitFor()
    }
    await open(page, address)
    for (const name of folders) await card(page, name).click()
    await shows(folders.at(-1)!)
    const lowest = await page.locator('.record-card h3').allInnerTexts()
    await page.reload()
    await shows(folders.at(-1)!)
    expect(await page.locator('.record-card h3').allInnerTexts()).toEqual(lowest)
    // Walks up from the lowest folder. For A, B, C the parents are B and then A, and each must
    // again show the card of the folder below it: C in B, then B in A.
    for (const parent of folders.slice(0, -1).reverse()) {
      await page.goBack()
      await shows(parent)
      await card(page, folders[folders.indexOf(parent as never) + 1]!).waitFor()
    }
    // The loop ends in the first folder, so one more step back has to reach the top level at the
    // plain address.
    await page.locator('.van-nav-bar__left').click()
    await card(page, folders[0]).waitFor()
    await waitForScreen(page, address)
  }
})

test('the documents of another company come with its own departments', async () => {
  const page = await startAs('manager')
  await open(page, '#/systemFile/file/list')
  await choose(page, 0, 'Corvana船员管理有限公司')
  await card(page, '安全管理手册').click()
  await card(page, '安全管理手册（船员管理版）').waitFor()
  await choose(page, 1, '培训部')
  await card(page, '公司安全与环保方针（船员管理版）').waitFor()
  expect(await page.locator('.record-card').count()).toBe(1)
})

test('a request to change a document has its own name, and opens without its folder if the folders don’t load', async () => {
  const page = await startAs('manager')
  // The faults must be in place before the screen opens, because it asks for folders and
  // departments while loading.
  simulateFaults([{ path: 'txFileTypeInfo', status: 500 }, { path: 'deptListByCompId', status: 500 }])
  await open(page, '#/systemFile/fileModifyApply')
  // Another document of this folder comes first.
  await card(page, '火灾应急程序').locator('h3').click()
  await waitForScreen(page, '#/systemFile/fileModifyApplyDetail')
  const cell = (label: string) => page.locator('.cell-group > div:visible', { hasText: label }).innerText()
  await expect.poll(() => cell('文件名称')).toContain('火灾应急程序')
  // The folder name depends on the failed request and falls back to dashes, while the department
  // is still shown although its list failed too.
  expect(await cell('所属目录')).toContain('--')
  expect(await cell('申请修改部门')).toContain('海务部')
})
