/*
 * Runs the approval of records in a browser, from the menus and lists to the decision and back.
 * The tests compare the number of waiting records before and after, and check which screen
 * follows. Two of them hold the decision requests back, to see what the user can do meanwhile. The
 * others cover the task list, records opened by their address, addresses of records that the user
 * hasn't seen, and a reload.
 */
import type { Page } from 'playwright-core'
import { expect, test } from 'vitest'
import menus from '@/lang/zh/areas/operation'
import { countWaiting, open, screenOf, startAs, usePhones, waitForScreen } from './phone'

usePhones()

const menu = '#/operation/operationMenu'
const texts = menus.operation
const reports = [texts.shipDispatch, texts.dynamicReport]
const loading = [texts.goodsManagement, texts.metrologicalManagement, texts.VEFTAB]
const voyages = [texts.shipDispatch, texts.voyageEndReport, texts.EndVoyageReport]
const dangerousGoods = [texts.shipDispatch, texts.voyageEndReport, texts.DeclarationCarriageDangerousGoodsVessel]

const goBack = (page: Page) => page.locator('.van-nav-bar__left').click()

// The captain and the officer see only their own ship, which has one pending record in each list. They come first,
// because the other users would decide on that record.
test.each([
  ['captain', reports, loading],
  ['officer', voyages, dangerousGoods],
  ['manager', reports, voyages],
  ['deputy', dangerousGoods, loading],
  ['clerk', loading, reports],
])('the %s opens two lists from the menu, approves a record and returns another', async (username, approved, returned) => {
  const page = await startAs(username)
  // An empty reason means that the text field is left as it is. Only the return types one.
  for (const [menuItems, button, reason] of [
    [approved, '通过', ''],
    [returned, '退回', '航程与日志不符'],
  ] as const) {
    await open(page, menu)
    // Each tap goes one level deeper, and the last one opens the list.
    for (const name of menuItems) await page.getByText(name, { exact: true }).click()
    await page.locator('.record-card').first().waitFor()
    const list = screenOf(page)
    const search = page.locator('.van-search input')
    await search.fill('20')
    await search.press('Enter')
    // The count is read only once it is above zero, since the comparison after the decision needs
    // a number from a loaded list.
    await expect.poll(() => countWaiting(page)).toBeGreaterThan(0)
    const waiting = await countWaiting(page)

    const cards = page.locator('.record-card')
    // The card's whole text identifies the record later, when it must be gone from the list.
    const first = await cards.first().innerText()
    await cards.first().click()
    const attachments = page.locator('.files-cell')
    // `Number` turns the match into its digits. Without a match it gets null and gives 0, so a
    // cell without a number has to lead to a screen without files.
    const files = Number(/\d+/.exec(await attachments.innerText()))
    await attachments.click()
    await waitForScreen(page, '#/public/file')
    await expect.poll(() => page.locator('.files button').count()).toBe(files)
    await goBack(page)

    await page.getByRole('button', { name: button }).click()
    if (reason) await page.locator('textarea').fill(reason)
    await page.getByRole('button', { name: '完成' }).click()
    await waitForScreen(page, list)
    // Polled, because the list may still show the old records when its screen appears.
    await expect.poll(() => countWaiting(page)).toBe(waiting - 1)
    await expect.poll(() => cards.allInnerTexts()).not.toContain(first)
    // The search must survive the visit to the record, or the two counts would belong to different
    // lists.
    expect(await search.inputValue()).toBe('20')

    // One step back for each menu tap is enough only if the record and decision screens have left
    // no entries behind. With three taps, three steps lead from the list to the menu.
    for (const _ of menuItems) await goBack(page)
    await waitForScreen(page, menu)
  }
})

test('a task that is approved from the task list disappears from it', async () => {
  const page = await startAs('manager')
  const operations = page.getByText(/^运营管理 \(/)
  const waiting = async () => Number(/\d+/.exec(await operations.innerText()))
  const papers = page.locator('.work-item h3', { hasText: texts.DryTankCertificate })

  await open(page, '#/task')
  // Read before the group is opened. After the decision, the number in its title has to be one
  // lower.
  const before = await waiting()
  await operations.click()
  const first = await papers.first().innerText()
  await papers.first().click()
  await waitForScreen(page, '#/operation/goodsManagement/metrologicalManagement/DryTankCertificateDetail')
  await page.getByRole('button', { name: '通过' }).click()
  await page.getByRole('button', { name: '完成' }).click()

  await waitForScreen(page, '#/task')
  await expect.poll(waiting).toBe(before - 1)
  await operations.click()
  await page.locator('.work-item').first().waitFor()
  expect(await papers.allInnerTexts()).not.toContain(first)
})

test('while the approval of a record is pending, the record can not be returned', async () => {
  const page = await startAs('manager')
  const decisions: boolean[] = []
  let release = () => {}
  const released = new Promise<void>((resolve) => (release = resolve))
  // Notes each decision as it is sent, then holds the request until `release` is called, so the
  // approval stays pending for as long as the test needs.
  await page.route(/workflow\/api\/handle/, async (route) => {
    decisions.push(route.request().postDataJSON().approved)
    await released
    await route.continue()
  })
  await open(page, '#/operation/shipDispatch/dynamicReport')
  await page.locator('.record-card').first().click()
  await page.getByRole('button', { name: '通过' }).click()
  await page.getByRole('button', { name: '完成' }).click()
  // Leaves the decision screen for the record while the request is still held.
  await page.goBack()

  const returnButton = page.getByRole('button', { name: '退回' })
  await expect.poll(() => returnButton.isDisabled()).toBe(true)
  release()
  await returnButton.waitFor({ state: 'detached' })
  // One entry shows that a single decision was sent, and that it was the approval.
  expect(decisions).toEqual([true])
})

test('a late message names its record, and the overlay stays while another decision is pending', async () => {
  const page = await startAs('manager')
  /** Each function lets one held request continue. */
  const release: (() => void)[] = []
  await page.route(/workflow\/api\/handle/, async (route) => {
    await new Promise<void>((resolve) => release.push(resolve))
    await route.continue()
  })
  const list = '#/operation/shipDispatch/dynamicReport'
  await open(page, list)
  const cards = page.locator('.record-card')
  // Waits until the request is held, so that `release[index]` belongs to the card with the same
  // index.
  const approve = async (index: number) => {
    await cards.nth(index).click()
    await page.getByRole('button', { name: '通过' }).click()
    await page.getByRole('button', { name: '完成' }).click()
    await expect.poll(() => release.length).toBe(index + 1)
  }
  await approve(0)
  // Read while the decision screen is open, because its history entry holds the subject that the
  // late message has to name.
  const ship = await page.evaluate(() => history.state.handedOver.subject)
  // Two steps: from the decision screen to the record, and from there to the list.
  await page.goBack()
  await page.goBack()
  await waitForScreen(page, list)
  // The first approval is still held, so this takes the second card.
  await approve(1)

  const hasOverlay = () => page.evaluate(() => document.body.matches('.van-toast--unclickable'))
  release[0]!()
  await page.getByText(`${ship}: 操作成功`).waitFor()
  // The first result must neither close the decision screen of the second record nor lift the
  // overlay that its request still needs.
  expect([screenOf(page), await hasOverlay()]).toEqual(['#/public/audit', true])
  release[1]!()
  await waitForScreen(page, list)
  expect(await hasOverlay()).toBe(false)
})

test('after the approval of a record that was opened by its address, Home opens', async () => {
  const page = await startAs('manager')
  await open(page, '#/operation/shipDispatch/dynamicReport')
  await page.locator('.record-card').first().click()
  const approve = page.getByRole('button', { name: '通过' })
  await approve.waitFor()
  const address = page.url()
  // Going straight to the address would change nothing but the fragment at most, and the page
  // wouldn't load again. The blank page in between forces a fresh start.
  await page.goto('about:blank')
  await page.goto(address)
  await approve.click()
  await page.getByRole('button', { name: '完成' }).click()
  await waitForScreen(page, '#/home')
})

test.each(['#/public/audit?taskId=T2', '#/public/return?taskId=T2', '#/cert/check/add?crtId=C1&version=1'])(
  'the address %s opens Home if the user has not seen the record',
  async (address) => {
    const page = await startAs('manager')
    // Gives the history a list to return to after the redirect.
    await open(page, '#/cert/list')
    await page.locator('.record-card').first().waitFor()
    await open(page, address)
    await waitForScreen(page, '#/home')
    // Home has to replace the refused address in the history. Otherwise this step would land on
    // that address instead of the list.
    await page.goBack()
    await waitForScreen(page, '#/cert/list')
  },
)

test('the approval screen of a record still works after a reload', async () => {
  const page = await startAs('manager')
  const list = '#/operation/shipDispatch/dynamicReport'
  await open(page, list)
  await page.locator('.record-card').first().click()
  await page.getByRole('button', { name: '通过' }).click()
  await waitForScreen(page, '#/public/audit')
  // The browser keeps `history.state` over a reload, while everything in the page's memory is
  // lost.
  await page.reload()
  await page.getByRole('button', { name: '完成' }).click()
  await waitForScreen(page, list)
})
