import type { Browser } from 'playwright-core'
import type { Addresses } from './bare'
import { count, mockManyReports } from './manyReports'
import { logIn, openFresh, openPhone, setCpuSpeed } from './phone'

/**
 * Measures the frames while scrolling down a list of 1,000 rows, which load meanwhile, and back up. One or two frames
 * on the way up take about 200 ms, because the browser collects garbage.
 */
export default async function measureScrolling(browser: Browser, { application }: Addresses) {
  const phone = await openPhone(browser)
  await logIn(phone, application)
  await mockManyReports(phone.page)
  await openFresh(phone, `${application}#/operation/shipDispatch/dynamicReport`)
  await phone.page.locator('article').first().waitFor()
  await setCpuSpeed(phone, 1 / 4)
  const results = {
    [`down ${count} rows while they arrive`]: await phone.page.evaluate(scroll, { pixelsPerFrame: 150, count }),
    'back up': await phone.page.evaluate(scroll, { pixelsPerFrame: -150, count }),
  }
  await phone.page.context().close()
  return results
}

/** Runs in the page: scrolls frame by frame to an end of the list. */
async function scroll({ pixelsPerFrame, count }: { pixelsPerFrame: number; count: number }) {
  const frame = () => new Promise<number>((resolve) => requestAnimationFrame(resolve))
  const area = document.querySelector('.kept-scroll')!
  const rows = area.getElementsByTagName('article')
  const isAtEnd = () => rows.length === count && rows[count - 1]!.getBoundingClientRect().top < innerHeight
  const isDone = () => (pixelsPerFrame < 0 ? !area.scrollTop : isAtEnd())
  const times: number[] = []
  let last = await frame()
  while (!isDone()) {
    area.scrollBy(0, pixelsPerFrame)
    const now = await frame()
    times.push(now - last)
    last = now
  }
  return {
    'longest frame, ms': Math.round(Math.max(...times)),
    'frames over 50 ms': times.filter((time) => time > 50).length,
    frames: times.length,
  }
}
