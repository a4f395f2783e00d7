/*
 * Follows amounts and counts through the cost screens and checks that different views agree. Some
 * tests read figures from the page and compare them with each other or with an earlier reading, so
 * no amount is written down here. Others record the queries of one call, to prove how often and
 * for which month it was loaded. The recording has to start before the action whose requests are
 * counted.
 */
import type { Page } from 'playwright-core'
import { expect, test } from 'vitest'
import { open, startAs, usePhones, waitForScreen } from './phone'

usePhones()

const home = '#/cost/home'
/**
 * Presses the back button of the navigation bar, whereas page.goBack uses the browser's history.
 */
const goBack = (page: Page) => page.locator('.van-nav-bar__left').click()

async function startAtCosts(): Promise<Page> {
  const page = await startAs('manager')
  await open(page, home)
  return page
}

/** Collects the queries that a page sends to a call from now on. */
function watchQueries(page: Page, call: string): URLSearchParams[] {
  const queries: URLSearchParams[] = []
  page.on('request', (request) => {
    const { pathname, searchParams } = new URL(request.url())
    // Compares the path without its query. The returned array keeps growing as requests are sent,
    // so callers can poll its length.
    if (pathname.endsWith(call)) queries.push(searchParams)
  })
  return queries
}

test('after a budget is approved and a payment returned, the menu counts one less of each', async () => {
  const page = await startAtCosts()
  const waiting = async () => (await page.locator('.van-cell__value').allInnerTexts()).map(Number)
  // The values are read without waiting, so this holds the test until both counts are shown.
  await expect.poll(waiting).toHaveLength(2)
  const [budgets, payments] = await waiting()

  await page.getByText('月资金预算', { exact: true }).click()
  await waitForScreen(page, '#/cost/monthlyBudget/menu')
  await page.locator('.van-cell', { hasText: '月资金预算' }).click()
  await page.locator('.record-card').first().click()
  await page.getByRole('button', { name: '通过' }).click()
  await page.getByRole('button', { name: '完成' }).click()
  await waitForScreen(page, '#/cost/monthlyBudget/monthlyBudgetList')
  // Twice, because a menu lies between the list of budgets and the cost menu. The payments below
  // need only one step.
  await goBack(page)
  await goBack(page)

  await page.getByText('付款申请单', { exact: true }).click()
  await page.locator('.record-card').first().click()
  await page.getByRole('button', { name: '退回' }).click()
  await page.locator('textarea').fill('发票与订单不符')
  await page.getByRole('button', { name: '完成' }).click()
  await waitForScreen(page, '#/cost/paymentRequest/paymentRequestList')
  await goBack(page)

  // Both counts must drop by exactly one: [5, 3] would become [4, 2]. They are polled because the
  // menu may show them late.
  await expect.poll(waiting).toEqual([budgets! - 1, payments! - 1])
})

test("a month's expenditure is the same in the chart, the tree, the list and the comparison", async () => {
  const page = await startAtCosts()
  await page.getByText('支出统计').click()
  const amounts = async (selector: string) => {
    await page.locator(selector).first().waitFor()
    const texts = await page.locator(selector).allInnerTexts()
    // Takes the first number with two decimals and drops its separators, so '1,234.50' becomes
    // 1234.5. A text without such a number throws and fails the test.
    return texts.map((text) => Number(/[\d,]+\.\d\d/.exec(text)![0].replaceAll(',', '')))
  }
  const [total] = await amounts('.total')
  const charted = await amounts('.chart-legend button')
  expect(charted).toHaveLength(10)
  // The sum is compared exactly, without a tolerance. Reduce has no start value and would throw on
  // an empty list, which the check for ten entries rules out.
  expect(charted.reduce((sum, amount) => sum + amount)).toBe(total)
  expect(await amounts('.subject h4')).toEqual(charted)
  await page.getByText('列表', { exact: true }).click()
  expect(await amounts('.subject-row')).toEqual([total, ...charted])

  await open(page, '#/cost/comparMonthly/comparMonthlyList')
  // Takes the third figure of each subject at the top level. Nested subjects are left out, because
  // their amounts do not appear in the chart.
  expect(await amounts('.compared-subject:not(.nested) > dl > :nth-child(3) dd')).toEqual(charted)
})

test('in the tree of subjects, the back key goes up one level and a reload keeps the level', async () => {
  const page = await startAtCosts()
  await open(page, '#/cost/monthlyBudget/budgeSummaryList')
  // The locator is evaluated anew on each use, so it means the first row that can be opened at
  // whatever level is shown.
  const deeper = page.locator('button.subject-row').first()
  const crumbs = page.locator('.crumbs')
  await deeper.click()
  await expect.poll(() => crumbs.innerText()).toBe('合计 > 港口使费及代理费')
  await page.reload()
  await deeper.click()
  await expect.poll(() => crumbs.innerText()).toBe('合计 > 港口使费及代理费 > 港口使费')
  // One step back must go up one level, even though the page was reloaded in between.
  await page.goBack()
  await expect.poll(() => crumbs.innerText()).toBe('合计 > 港口使费及代理费')
  await deeper.click()
  await page.getByText('合计', { exact: true }).click()
  await waitForScreen(page, '#/cost/monthlyBudget/budgeSummaryList')
})

test('closing the month menu loads the figures once, whether or not another month was chosen', async () => {
  const page = await startAtCosts()
  const months = watchQueries(page, 'getMonthSettlementPage')
  await open(page, '#/cost/comparMonthly/comparMonthlyList')
  const month = page.locator('.van-dropdown-menu__item').nth(2)
  const current = await month.innerText()
  await month.click()
  await page.locator('.van-picker__cancel').click()
  // One request comes from opening the screen and one from closing the menu, although the month is
  // unchanged.
  await expect.poll(() => months.length).toBe(2)
  await month.click()
  // Lowers the year and keeps the rest, so '2024-05' would become '2023-05'.
  const earlier = `${Number(current.slice(0, 4)) - 1}${current.slice(4)}`
  await page.locator('.van-picker-column').first().getByText(earlier.slice(0, 4)).click()
  await page.locator('.van-picker__confirm').click()
  await expect.poll(() => month.innerText()).toBe(earlier)
  // Waits until the picker is gone, so that a second request sent while it closes would be in the
  // list compared below.
  await page.locator('.van-picker').waitFor({ state: 'detached' })
  expect(months.map((query) => query.get('settleMonth'))).toEqual([current, current, earlier])
})

test('a customer reloads after its attachments were shown, and the list keeps its search', async () => {
  const page = await startAtCosts()
  await open(page, '#/cargoOwnerDetails')
  const search = page.locator('.van-search input')
  await search.fill('北方能源')
  await search.press('Enter')
  const records = watchQueries(page, 'operationShipperInfo/query/getDetail')
  await page.locator('.record-card', { hasText: '北方能源' }).first().click()
  await page.locator('.files-cell').click()
  await waitForScreen(page, '#/public/file')
  await goBack(page)
  // The first request belongs to opening the record, the second to coming back from its
  // attachments.
  await expect.poll(() => records.length).toBe(2)
  await open(page, '#/home')
  // The list has to be left completely before it is opened again, otherwise the search text would
  // prove nothing.
  await waitForScreen(page, '#/home')
  await open(page, '#/cargoOwnerDetails')
  await expect.poll(() => search.inputValue()).toBe('北方能源')
})
