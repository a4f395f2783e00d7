import type { Page } from 'playwright-core'
import { expect, test } from 'vitest'
import menus from '@/lang/zh/areas/operation'
import { countWaiting, open, reaches, screenOf, startAs, usePhones } from './phone'

usePhones()

const menu = '#/operation/operationMenu'
const texts = menus.operation
const reports = [texts.shipDispatch, texts.dynamicReport]
const loading = [texts.goodsManagement, texts.metrologicalManagement, texts.VEFTAB]
const voyages = [texts.shipDispatch, texts.voyageEndReport, texts.EndVoyageReport]
const dangerousGoods = [texts.shipDispatch, texts.voyageEndReport, texts.DeclarationCarriageDangerousGoodsVessel]

const goBack = (page: Page) => page.locator('.van-nav-bar__left').click()

// The two on board see their own ship alone, where one record waits in each list: they come before the others take it.
test.each([
  ['captain', reports, loading],
  ['officer', voyages, dangerousGoods],
  ['manager', reports, voyages],
  ['deputy', dangerousGoods, loading],
  ['clerk', loading, reports],
])('the %s approves one record and returns another, from the menu to the way back', async (username, approved, returned) => {
  const page = await startAs(username)
  for (const [way, button, reason] of [
    [approved, '通过', ''],
    [returned, '退回', '航程与日志不符'],
  ] as const) {
    await open(page, menu)
    for (const name of way) await page.getByText(name, { exact: true }).click()
    await page.locator('.record-card').first().waitFor()
    const list = screenOf(page)
    const search = page.locator('.van-search input')
    await search.fill('20')
    await search.press('Enter')
    await expect.poll(() => countWaiting(page)).toBeGreaterThan(0)
    const waiting = await countWaiting(page)

    const cards = page.locator('.record-card')
    const first = await cards.first().innerText()
    await cards.first().click()
    const attachments = page.locator('.files-cell')
    const files = Number(/\d+/.exec(await attachments.innerText()))
    await attachments.click()
    await reaches(page, '#/public/file')
    await expect.poll(() => page.locator('.files button').count()).toBe(files)
    await goBack(page)

    await page.getByRole('button', { name: button }).click()
    if (reason) await page.locator('textarea').fill(reason)
    await page.getByRole('button', { name: '完成' }).click()
    await reaches(page, list)
    await expect.poll(() => countWaiting(page)).toBe(waiting - 1)
    await expect.poll(() => cards.allInnerTexts()).not.toContain(first)
    expect(await search.inputValue()).toBe('20')

    for (const _ of way) await goBack(page)
    await reaches(page, menu)
  }
})

test('what waits on the task list is gone once it is approved from there', async () => {
  const page = await startAs('manager')
  const operations = page.getByText(/^运营管理 \(/)
  const waiting = async () => Number(/\d+/.exec(await operations.innerText()))
  const papers = page.locator('.work-item h3', { hasText: texts.DryTankCertificate })

  await open(page, '#/task')
  const before = await waiting()
  await operations.click()
  const first = await papers.first().innerText()
  await papers.first().click()
  await reaches(page, '#/operation/goodsManagement/metrologicalManagement/DryTankCertificateDetail')
  await page.getByRole('button', { name: '通过' }).click()
  await page.getByRole('button', { name: '完成' }).click()

  await reaches(page, '#/task')
  await expect.poll(waiting).toBe(before - 1)
  await operations.click()
  await page.locator('.work-item').first().waitFor()
  expect(await papers.allInnerTexts()).not.toContain(first)
})

test('a decision on a slow line is the only one, also for who steps back and wants the opposite', async () => {
  const page = await startAs('manager')
  const decisions: boolean[] = []
  let arrive = () => {}
  const arrival = new Promise<void>((resolve) => (arrive = resolve))
  await page.route(/workflow\/api\/handle/, async (route) => {
    decisions.push(route.request().postDataJSON().approved)
    await arrival
    await route.continue()
  })
  await open(page, '#/operation/shipDispatch/dynamicReport')
  await page.locator('.record-card').first().click()
  await page.getByRole('button', { name: '通过' }).click()
  await page.getByRole('button', { name: '完成' }).click()
  await page.goBack()

  const returnButton = page.getByRole('button', { name: '退回' })
  await expect.poll(() => returnButton.isDisabled()).toBe(true)
  arrive()
  await returnButton.waitFor({ state: 'detached' })
  expect(decisions).toEqual([true])
})

test('a late outcome says which record it is about, and uncovers nothing that is still under way', async () => {
  const page = await startAs('manager')
  const arrivals: (() => void)[] = []
  await page.route(/workflow\/api\/handle/, async (route) => {
    await new Promise<void>((resolve) => arrivals.push(resolve))
    await route.continue()
  })
  const list = '#/operation/shipDispatch/dynamicReport'
  await open(page, list)
  const cards = page.locator('.record-card')
  const approve = async (place: number) => {
    await cards.nth(place).click()
    await page.getByRole('button', { name: '通过' }).click()
    await page.getByRole('button', { name: '完成' }).click()
    await expect.poll(() => arrivals.length).toBe(place + 1)
  }
  await approve(0)
  const ship = await page.evaluate(() => history.state.handedOver.about)
  await page.goBack()
  await page.goBack()
  await reaches(page, list)
  await approve(1)

  const isCovered = () => page.evaluate(() => document.body.matches('.van-toast--unclickable'))
  arrivals[0]!()
  await page.getByText(`${ship}: 操作成功`).waitFor()
  expect([screenOf(page), await isCovered()]).toEqual(['#/public/audit', true])
  arrivals[1]!()
  await reaches(page, list)
  expect(await isCovered()).toBe(false)
})

test('a record opened by its address is approved without leaving the application', async () => {
  const page = await startAs('manager')
  await open(page, '#/operation/shipDispatch/dynamicReport')
  await page.locator('.record-card').first().click()
  const approve = page.getByRole('button', { name: '通过' })
  await approve.waitFor()
  const address = page.url()
  await page.goto('about:blank')
  await page.goto(address)
  await approve.click()
  await page.getByRole('button', { name: '完成' }).click()
  await reaches(page, '#/home')
})

test.each(['#/public/audit?taskId=T2', '#/public/return?taskId=T2', '#/cert/check/add?crtId=C1&version=1'])(
  'the address %s alone leads home, because the user has not seen the record',
  async (address) => {
    const page = await startAs('manager')
    await open(page, '#/cert/list')
    await page.locator('.record-card').first().waitFor()
    await open(page, address)
    await reaches(page, '#/home')
    await page.goBack()
    await reaches(page, '#/cert/list')
  },
)

test('an approval that was opened from the record can be sent after a reload', async () => {
  const page = await startAs('manager')
  const list = '#/operation/shipDispatch/dynamicReport'
  await open(page, list)
  await page.locator('.record-card').first().click()
  await page.getByRole('button', { name: '通过' }).click()
  await reaches(page, '#/public/audit')
  await page.reload()
  await page.getByRole('button', { name: '完成' }).click()
  await reaches(page, list)
})
