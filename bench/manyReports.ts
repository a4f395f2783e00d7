import type { Page } from 'playwright-core'

export const count = 1000

/** Makes the list of reports 1,000 rows long: each page has the rows of the first one, but with new ids. */
export async function mockManyReports(page: Page): Promise<void> {
  let copies = 0
  await page.route(/operationSchedulingDynamicInfo.query.getPageByCondition/, async (route) => {
    const firstPage = route.request().url().replace(/currentPage=\d+/, 'currentPage=1')
    const { code, data } = await (await route.fetch({ url: firstPage })).json()
    for (const report of data.records) report.id += `-${++copies}`
    await route.fulfill({ json: { code, data: { ...data, total: count } } })
  })
  await page.route(/operationSchedulingDynamicInfo.findInfoById/, (route) =>
    route.continue({ url: route.request().url().replace(/-\d+$/, '') }),
  )
}
