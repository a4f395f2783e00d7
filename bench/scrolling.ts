import type { Browser } from 'playwright-core'
import type { Addresses } from './bare'
import { count, giveManyReports } from './manyReports'
import { logIn, runAt, startAt, takePhone } from './phone'

/**
 * A list of 1,000 rows, scrolled down while they arrive and back up when they are there. On the way up the browser
 * collects the garbage of the way down, once or twice: those are the frames of about 200 ms.
 */
export default async function measureScrolling(browser: Browser, { application }: Addresses) {
  const phone = await takePhone(browser)
  await logIn(phone, application)
  await giveManyReports(phone.page)
  await startAt(phone, `${application}#/operation/shipDispatch/dynamicReport`)
  await phone.page.locator('article').first().waitFor()
  await runAt(phone, 1 / 4)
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
  const isThere = () => (pixelsPerFrame < 0 ? !area.scrollTop : isAtEnd())
  const times: number[] = []
  let last = await frame()
  while (!isThere()) {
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
