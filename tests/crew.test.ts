/*
 * Covers the crew screens: charts with their fallback, tabs that depend on permissions, and the
 * tasks and lists in which records are decided. The two long tests walk through tables of screens
 * with one page, so each round starts from a known address. Both use the same tasks, and decisions
 * use them up, which is why the order of the tests matters.
 */
import type { Page } from 'playwright-core'
import { expect, test } from 'vitest'
import { simulateFaults } from '../server/trouble'
import { countWaiting, open, openWorkItem, startAs, usePhones, waitForScreen } from './phone'

usePhones()

const statistics = '/crew/statisticalAnalysis/'
const chart = (page: Page) => page.locator('.chart-picture')

async function choose(page: Page, dimension: string): Promise<void> {
  await page.locator('.van-dropdown-menu__item').click()
  await page.locator('.van-dropdown-item__option', { hasText: dimension }).click()
}

test('the manpower chart scrolls to its last province, and disappears when new data fails to load', async () => {
  const page = await startAs('manager')
  const requests: string[] = []
  // Without capture groups, a match holds just the matched path, such as
  // 'humanStatistics/query/getEducation'. Other requests add nothing.
  page.on('request', (request) => requests.push(...(/humanStatistics\/query\/\w+/.exec(request.url()) ?? [])))
  await open(page, `${statistics}manpowerStatistics`)
  await chart(page).getByText('本科').waitFor()
  await choose(page, '籍贯')
  const last = chart(page).getByText('澳门')
  const isInView = () => last.evaluate((name) => name.getBoundingClientRect().right <= innerWidth)
  // Shows first that the chart is wider than the screen. Otherwise the check after scrolling would
  // pass even if nothing had scrolled.
  expect(await isInView()).toBe(false)
  await last.scrollIntoViewIfNeeded()
  expect(await isInView()).toBe(true)

  await page.getByRole('button', { name: '折线图' }).click()
  await last.waitFor()
  // Two requests for two dimensions: switching to the line chart must reuse the data already
  // loaded.
  expect(requests.map((path) => path.split('/').pop())).toEqual(['getEducation', 'getPlaceOfOrigin'])

  // After a failed request, the chart must not show the previous data under the new title.
  simulateFaults([{ path: 'getCrtDuty', status: 500 }])
  await choose(page, '证书职务')
  const retry = page.getByRole('button', { name: '重试' })
  await retry.waitFor()
  // Count does not wait, so it is read only after the retry button shows that the failure has been
  // handled.
  expect(await chart(page).count()).toBe(0)
  simulateFaults([])
  await retry.click()
  await chart(page).getByText('船长').waitFor()
  // The line chart chosen before the failure is still selected after the retry.
  expect(await page.getByRole('button', { name: '折线图' }).getAttribute('aria-pressed')).toBe('true')
})

test('if the chart library fails to load, a table shows the figures until a retry succeeds', async () => {
  const page = await startAs('manager')
  // Blocks the script that draws the chart, while the requests for the figures still go through.
  await page.route(/assets\/ChartPicture.*js/, (route) => route.abort())
  await open(page, `${statistics}manpowerStatistics`)
  await page.getByRole('row', { name: '本科' }).waitFor()
  // The pattern has to equal the one above, or the handler stays in place and the retry fails as
  // well.
  await page.unroute(/assets\/ChartPicture.*js/)
  await page.getByRole('button', { name: '重试' }).click()
  await chart(page).getByText('本科').waitFor()
})

/**
 * Replaces the whole 'rules' entry, so only the given keys remain in it. They are passed as an
 * argument because the function runs in the browser and cannot see the variables here.
 */
const setPermissions = (page: Page, ...keys: string[]) =>
  page.evaluate((resourceIds) => localStorage.setItem('rules', JSON.stringify({ resourceIds })), keys)

test('a user with permission only for the crew on board sees two tabs of a seafarer, the first one open', async () => {
  const page = await startAs('manager')
  await setPermissions(page, 'CrewOnShip-Review')
  await open(page, '/crew/home')
  await page.getByText('船员库').click()
  await page.getByText('无权限使用此功能').waitFor()
  // Without an id, the address of a seafarer leads back to the menu.
  await open(page, '/crew/crews/detail')
  await waitForScreen(page, '#/crew/home')
  await page.getByText('在船船员').click()
  await page.locator('.record-card h3').first().click()
  await waitForScreen(page, '#/crew/crews/detail')
  await page.locator('.record-card', { hasText: '交班人' }).waitFor()
  // Compares the complete list, so a further tab shown without permission would fail the test.
  expect(await page.locator('.van-tab').allInnerTexts()).toEqual(['交接班', '考核'])
})

// This test comes first, because the decisions of the next one remove tasks from the list.
test('each kind of crew task opens its record, with approval buttons if it needs a decision', { timeout: 90_000 }, async () => {
  const page = await startAs('manager')
  const value = () => page.locator('.cell-group dd').first().innerText()
  // Each entry gives the type of list, the title of the item, the address of its record and
  // whether a decision is expected.
  for (const [list, title, address, isDecided] of [
    ['task', '船员面试待审核', 'assess/detail', true],
    ['task', '船员调配计划待审核', 'schedule/detail', true],
    ['task', '年度培训计划待审核', 'training/annualTrainingPlanDetail', true],
    ['task', '船员培训申请待查看', 'training/detail', false],
    ['task', '交接班记录待查看', 'change/detail', false],
    ['task', '离船考核待查看', 'evaluation/disembark/detail', false],
    ['task', '在船考核待查看', 'evaluation/examination/detail', false],
    ['remind', '船员在船即将满六个月', 'crews/detail', false],
  ] as const) {
    await open(page, `/task?type=${list}`)
    // The name is followed by a number in brackets that depends on the data, so only the beginning
    // is matched.
    await page.getByText(/^船员管理 \(/).click()
    await openWorkItem(page, title)
    await waitForScreen(page, `#/crew/${address}`)
    // Needs at least one character other than a dash. An empty value or '--' does not count as
    // loaded, and the poll goes on.
    await expect.poll(value, { message: title }).toMatch(/[^-]/)
    // The count has to be 1 for a record to be decided and 0 otherwise. The title is compared
    // along with it only to name the item in a failure.
    expect([title, await page.getByRole('button', { name: '通过' }).count()]).toEqual([title, Number(isDecided)])
  }
  // The record of the last entry is still open. After a reload its address alone must be enough to
  // show it again.
  const shown = await value()
  await page.reload()
  await expect.poll(value).toBe(shown)
})

test('after a decision on any kind of crew record, its list counts one less', { timeout: 90_000 }, async () => {
  const page = await startAs('manager')
  const trainings = ['systemRecords', 'beforeSailing', 'trainingNeeds', 'annualTrainingPlan', 'trainingProgramme', 'trainingRecord']
  // Nine lists in all; 'systemRecords', for example, becomes 'training/systemRecordsList'.
  const lists = ['crewResume/list', 'assess/list', 'schedule/list', ...trainings.map((name) => `training/${name}List`)]
  for (const [index, list] of lists.entries()) {
    // Open the menu in between. Otherwise the count could still be that of the previous list.
    await open(page, '/crew/home')
    await page.getByText('船员库').waitFor()
    await open(page, `/crew/${list}`)
    await expect.poll(() => countWaiting(page)).toBeGreaterThan(0)
    const count = await countWaiting(page)
    await page.locator('.record-card h3').first().click()
    await page.getByRole('button', { name: '退回' }).waitFor()
    // Approval and return alternate: 'crewResume/list' at index 0 is approved, 'assess/list' at
    // index 1 is returned with a reason.
    await page.getByRole('button', { name: index % 2 ? '退回' : '通过' }).click()
    if (index % 2) await page.locator('textarea').fill('请补充附件')
    await page.getByRole('button', { name: '完成' }).click()
    await waitForScreen(page, `#/crew/${list}`)
    await expect.poll(() => countWaiting(page), { message: list }).toBe(count - 1)
  }
})
