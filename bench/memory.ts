import type { Browser } from 'playwright-core'
import type { Addresses } from './bare'
import { giveManyReports } from './manyReports'
import { logIn, startAt, takePhone, type Phone } from './phone'

/** What the application holds on to after so many visits to different records, each from the list and back to it. */
export default async function measureMemory(browser: Browser, { application }: Addresses) {
  const phone = await takePhone(browser)
  await logIn(phone, application)
  await giveManyReports(phone.page)
  await startAt(phone, `${application}#/operation/shipDispatch/dynamicReport`)
  const results: Record<string, { 'KB in use': number }> = {}
  let visits = 0
  // The first hundred visits also leave machine code behind, which the browser compiles as it goes.
  for (const goal of [20, 200, 400]) {
    for (; visits < goal; visits++) await phone.page.evaluate(visitRecord)
    results[`after ${goal} records`] = { 'KB in use': await heapOf(phone) }
  }
  await phone.page.context().close()
  return results
}

/** Runs in the page: opens the first record of the list, and goes back when it is there. */
async function visitRecord(): Promise<void> {
  const shown = async (selector: string) => {
    while (!document.querySelector(selector)) await new Promise((resolve) => setTimeout(resolve, 10))
    return document.querySelector<HTMLElement>(selector)!
  }
  ;(await shown('.record-card')).click()
  await shown('.status-line')
  history.back()
  await shown('.record-card')
}

async function heapOf({ tools }: Phone): Promise<number> {
  await tools.send('HeapProfiler.enable')
  await tools.send('HeapProfiler.collectGarbage')
  return Math.round((await tools.send('Runtime.getHeapUsage')).usedSize / 1000)
}
