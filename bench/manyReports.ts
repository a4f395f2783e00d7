import type { Page } from 'playwright-core'

export const count = 1000

/** Lets the list of reports go on for 1,000 rows; each answer brings reports that have not been there before. */
export async function giveManyReports(page: Page): Promise<void> {
  let given = 0
  await page.route(/operationSchedulingDynamicInfo.query.getPageByCondition/, async (route) => {
    const firstPage = route.request().url().replace(/currentPage=\d+/, 'currentPage=1')
    const { code, data } = await (await route.fetch({ url: firstPage })).json()
    for (const report of data.records) report.id += `-${++given}`
    await route.fulfill({ json: { code, data: { ...data, total: count } } })
  })
  await page.route(/operationSchedulingDynamicInfo.findInfoById/, (route) =>
    route.continue({ url: route.request().url().replace(/-\d+$/, '') }),
  )
}
