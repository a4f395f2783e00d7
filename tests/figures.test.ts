/*
 * Checks which month or date the statistics screens ask for when they are opened, changed, left
 * and opened again. Each test records the date parameter of the matching requests from the start,
 * then compares the whole sequence, so a missing or an extra request fails as well. The screen
 * shown in between has to be reached before the return, otherwise it would not count as a new
 * visit.
 */
import { expect, test } from 'vitest'
import { open, startAs, usePhones, waitForScreen } from './phone'

usePhones()

test('a chosen month also applies to the details and after going back, but not to the next visit', async () => {
  const page = await startAs('manager')
  const summary = '#/operation/BusinessAnalysis/MonthlyOperationIndexStatistics'
  const months: (string | null)[] = []
  page.on('request', (request) => {
    const { pathname, searchParams } = new URL(request.url())
    if (pathname.includes('operationMonthlyIndexStatistics')) months.push(searchParams.get('reportDate'))
  })
  const menu = page.locator('.van-dropdown-menu__item').nth(1)

  await open(page, summary)
  const current = await menu.innerText()
  await menu.click()
  await page.locator('.van-picker-column').first().getByText(String(Number(current.slice(0, 4)) - 1)).click()
  await page.locator('.van-picker__confirm').click()
  // Only the year changes, so '2024-05' would become '2023-05'.
  const earlier = `${Number(current.slice(0, 4)) - 1}${current.slice(4)}`
  await expect.poll(() => menu.innerText()).toBe(earlier)

  await page.getByRole('button', { name: '查看详情' }).click()
  await page.locator('.report-month', { hasText: earlier }).waitFor()
  await page.goBack()
  await waitForScreen(page, summary)
  expect(await menu.innerText()).toBe(earlier)

  await open(page, '#/home')
  await waitForScreen(page, '#/home')
  await open(page, summary)
  await expect.poll(() => menu.innerText()).toBe(current)
  // In order: the first visit, the choice, the details, the way back, and the new visit, which
  // starts with the current month again.
  await expect.poll(() => months).toEqual([current, earlier, earlier, earlier, current])
})

test('the daily figures load again for the chosen dates when they are opened again, and stay if the phone is offline', async () => {
  const page = await startAs('manager')
  const starts: (string | null)[] = []
  page.on('request', (request) => {
    const { pathname, searchParams } = new URL(request.url())
    if (pathname.includes('operationDynamicStatisticsInfo')) starts.push(searchParams.get('operationDateStart'))
  })
  const figures = '#/operation/shipDispatch/operationStatistics'
  await open(page, figures)
  await page.getByText('请选择开始日期').click()
  await page.locator('.van-picker__confirm').click()
  // The first request is sent on opening with an empty start date, the second after the date is
  // confirmed.
  await expect.poll(() => starts.length).toBe(2)
  const openAgain = async () => {
    await open(page, '#/user')
    await waitForScreen(page, '#/user')
    await open(page, figures)
  }
  await openAgain()
  await expect.poll(() => starts).toEqual(['', starts[1], starts[1]])
  // Makes sure that the repeated value above is a real date. Two empty values would have been
  // equal too.
  expect(starts[1]).toMatch(/^\d{4}-\d\d-\d\d$/)

  await page.context().setOffline(true)
  await openAgain()
  // The fourth request is recorded although it cannot succeed offline. The chosen date must remain
  // on the screen in both places.
  await expect.poll(() => starts.length).toBe(4)
  expect(await page.getByText(starts[1]!, { exact: true }).count()).toBe(2)
})
