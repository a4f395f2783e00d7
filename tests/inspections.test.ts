/*
 * Drives the phone app in a browser through the inspection screens as a manager. Values such as a
 * file count, a record id or a chart figure are read from one screen and compared with what the
 * next screen or panel shows. Much of the data arrives late, so most of these comparisons poll
 * until they hold.
 */
import { expect, test } from 'vitest'
import { open, openWorkItem, startAs, usePhones, waitForScreen } from './phone'

usePhones()

test('the file link of a defect opens the attachments of this defect', async () => {
  const page = await startAs('manager')
  await open(page, '#/inspection/outside/list')
  await page.locator('.record-card', { hasText: '缺陷数量：10' }).first().click()
  await page.getByRole('tab', { name: '缺陷项目' }).click()
  const files = page.locator('.record-card .file-link')
  await expect.poll(() => files.count()).toBe(10)
  // The link's text holds the number of files and has to be read before the click leaves this
  // screen. With the seventh link, a screen that ignored the chosen defect and showed the first
  // one's files could be noticed.
  const count = Number(await files.nth(6).innerText().then((text) => text.match(/\d+/)![0]))
  await files.nth(6).click()
  await waitForScreen(page, '#/public/file')
  await expect.poll(() => page.locator('.files button').count()).toBe(count)
})

test('after a decision on an inspection, a non-conformity or a provider, the task list offers the next one', async () => {
  const page = await startAs('manager')
  for (const [area, title, record, button] of [
    ['安全检查', '外部检查', '#/inspection/outside/detail', '退回'],
    ['船舶检查', '不符合报告', '#/inspection/defect/incompatibleReport/detail', '通过'],
    ['服务商', '新服务商', '#/serviceProvider/detail', '通过'],
  ] as const) {
    await open(page, '#/task')
    const showArea = () => page.getByText(new RegExp(`^${area} \\(`)).click()
    await showArea()
    await openWorkItem(page, title)
    await waitForScreen(page, record)
    // The query stands behind the hash, where URL doesn't parse it. Without the '#', an address
    // that ends in '#/task?id=7' yields the id 7.
    const { searchParams } = new URL(page.url().replace('#', ''))
    await page.getByRole('button', { name: button }).click()
    await page.locator('textarea').fill('请补充缺陷照片')
    await page.getByRole('button', { name: '完成' }).click()
    await waitForScreen(page, '#/task')

    await showArea()
    await openWorkItem(page, title)
    await waitForScreen(page, record)
    expect(new URL(page.url().replace('#', '')).searchParams.get('id')).not.toBe(searchParams.get('id'))
  }
})

test('the chart and the panel of the fleet show the same figures, and the period filter applies to both', async () => {
  const page = await startAs('manager')
  const queries: string[] = []
  page.on('request', (request) => {
    const { pathname, searchParams } = new URL(request.url())
    // A missing parameter is null, which join writes as nothing, so a request without a period is
    // recorded as ',,,'.
    const names = ['reportDateStart', 'reportStartDate', 'reportDateEnd', 'reportEndDate']
    if (pathname.includes('NoConformInfo')) queries.push(names.map((name) => searchParams.get(name)).join())
  })
  await open(page, '#/inspection/inconformityStatistics')
  const legend = page.locator('.chart-legend button')
  await legend.first().waitFor()
  const charted = (await legend.allInnerTexts()).map((text) => text.match(/: (\d+)/)![1])
  await expect.poll(() => page.locator('.figures-panel').first().locator('dd').allInnerTexts()).toEqual(charted)

  await page.locator('.van-dropdown-menu__title').last().click()
  await page.locator('.date-field').first().click()
  await page.locator('.van-picker__confirm').click()
  const day = await page.locator('.date-field').first().innerText()
  await page.getByRole('button', { name: '确定' }).click()
  // Opening the screen sends two requests and the filter two more. Both start names carry the
  // chosen day, and the end names stay empty.
  await expect.poll(() => queries).toEqual([',,,', ',,,', `${day},${day},,`, `${day},${day},,`])
})
