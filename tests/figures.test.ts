import { expect, test } from 'vitest'
import { open, reaches, startAs, usePhones } from './phone'

usePhones()

test('an earlier month holds for its details and on the way back, and the next visit shows the present one', async () => {
  const page = await startAs('manager')
  const summary = '#/operation/BusinessAnalysis/MonthlyOperationIndexStatistics'
  const asked: (string | null)[] = []
  page.on('request', (request) => {
    const { pathname, searchParams } = new URL(request.url())
    if (pathname.includes('operationMonthlyIndexStatistics')) asked.push(searchParams.get('reportDate'))
  })
  const menu = page.locator('.van-dropdown-menu__item').nth(1)

  await open(page, summary)
  const present = await menu.innerText()
  await menu.click()
  await page.locator('.van-picker-column').first().getByText(String(Number(present.slice(0, 4)) - 1)).click()
  await page.locator('.van-picker__confirm').click()
  const earlier = `${Number(present.slice(0, 4)) - 1}${present.slice(4)}`
  await expect.poll(() => menu.innerText()).toBe(earlier)

  await page.getByRole('button', { name: '查看详情' }).click()
  await page.locator('.report-month', { hasText: earlier }).waitFor()
  await page.goBack()
  await reaches(page, summary)
  expect(await menu.innerText()).toBe(earlier)

  await open(page, '#/home')
  await reaches(page, '#/home')
  await open(page, summary)
  await expect.poll(() => menu.innerText()).toBe(present)
  await expect.poll(() => asked).toEqual([present, earlier, earlier, earlier, present])
})
