import type { Browser } from 'playwright-core'
import type { Addresses } from './bare'
import { mockManyReports } from './manyReports'
import { logIn, openFresh, openPhone, type Phone } from './phone'

/** Measures the memory in use after the user has opened many different records from a list. */
export default async function measureMemory(browser: Browser, { application }: Addresses) {
  const phone = await openPhone(browser)
  await logIn(phone, application)
  await mockManyReports(phone.page)
  await openFresh(phone, `${application}#/operation/shipDispatch/dynamicReport`)
  const results: Record<string, { 'KB in use': number }> = {}
  let visits = 0
  // During the first hundred visits, memory also grows because the browser compiles the code.
  for (const goal of [20, 200, 400]) {
    for (; visits < goal; visits++) await phone.page.evaluate(visitRecord)
    results[`after ${goal} records`] = { 'KB in use': await usedHeap(phone) }
  }
  await phone.page.context().close()
  return results
}

/** Runs in the page: opens the first record of the list, and goes back when the record has loaded. */
async function visitRecord(): Promise<void> {
  const waitFor = async (selector: string) => {
    while (!document.querySelector(selector)) await new Promise((resolve) => setTimeout(resolve, 10))
    return document.querySelector<HTMLElement>(selector)!
  }
  ;(await waitFor('.record-card')).click()
  await waitFor('.status-line')
  history.back()
  await waitFor('.record-card')
}

async function usedHeap({ tools }: Phone): Promise<number> {
  await tools.send('HeapProfiler.enable')
  await tools.send('HeapProfiler.collectGarbage')
  return Math.round((await tools.send('Runtime.getHeapUsage')).usedSize / 1000)
}
