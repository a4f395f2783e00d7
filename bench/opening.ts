/*
 * Compares how long two screens take to open after a tap, in the application and in pages written
 * by hand. One login serves both, because they share an origin and therefore the tab's session
 * storage. Each run loads both addresses afresh and takes the steps in order, since the second
 * starts on the screen that the first one opened.
 */
import { deepEqual } from 'node:assert/strict'
import type { Browser } from 'playwright-core'
import type { Addresses } from './bare'
import { logIn, median, openFresh, openPhone, setCpuSpeed, type Phone } from './phone'

const runs = 15

/** A tap on `tap` opens a screen, which is ready when it has `count` elements that match `shows`. */
interface Step {
  tap: string
  shows: string
  count: number
}

const steps: Record<string, Step> = {
  'from the menu to ten cards': { tap: '.van-cell', shows: 'article', count: 10 },
  'from a card to its record': { tap: 'article', shows: 'dd', count: 24 },
}

/** Measures the time from a tap to the next screen, compared with the same screens written by hand. */
export default async function measureOpening(browser: Browser, { application, bare }: Addresses) {
  const phone = await openPhone(browser)
  await logIn(phone, application)
  const ours = `${application}#/operation/shipDispatch/shipDispatchMenu`
  const byHand = `${bare}reports/`
  const times = Object.keys(steps).map(() => ({ [ours]: [] as number[], [byHand]: [] as number[] }))
  // Alternate between the two, so that other load on this machine affects both equally. The first run is a warm-up.
  for (let run = 0; run <= runs; run++) {
    const texts: string[][] = []
    for (const address of run % 2 ? [ours, byHand] : [byHand, ours]) {
      await setCpuSpeed(phone, 1)
      await openFresh(phone, address)
      await setCpuSpeed(phone, 1 / 4)
      for (const [index, step] of Object.values(steps).entries()) {
        const time = await timeOf(phone, step)
        if (run) times[index]![address]!.push(time)
        await phone.page.waitForTimeout(500)
        const elements = await phone.page.locator(step.shows).allTextContents()
        texts.push(elements.slice(0, step.count).map((text) => text.trim()))
      }
    }
    // Each address added two entries, one per step, so the first two belong to one address and the
    // last two to the other.
    deepEqual(texts.slice(2), texts.slice(0, 2), 'The screens written by hand show something else.')
  }
  await phone.page.context().close()
  return Object.fromEntries(
    Object.keys(steps).map((name, index) => {
      const [ms, bareMs] = [median(times[index]![ours]!), median(times[index]![byHand]!)]
      const ratio = Number((ms / bareMs).toFixed(2))
      return [name, { 'the application, ms': ms, 'written by hand, ms': bareMs, ratio }]
    }),
  )
}

async function timeOf({ page }: Phone, { tap, shows, count }: Step): Promise<number> {
  const { x, y } = (await page.locator(tap).first().boundingBox())!
  await page.evaluate(
    ([shows, count]) => {
      let tapped = 0
      // The event's timestamp and `performance.now()` use the same clock, so the time before the
      // click's handlers run counts as well. The capture phase gets it before the page's own
      // handlers.
      addEventListener('click', ({ timeStamp }) => (tapped = timeStamp), { capture: true, once: true })
      new MutationObserver((_, observer) => {
        if (document.querySelectorAll(shows).length < count) return
        observer.disconnect()
        requestAnimationFrame(() => setTimeout(() => console.info(performance.now() - tapped)))
      }).observe(document, { childList: true, subtree: true })
    },
    [shows, count] as const,
  )
  // Start listening before the tap, or a quick report could be missed.
  const report = page.waitForEvent('console', (message) => message.type() === 'info')
  await page.touchscreen.tap(x + 10, y + 10)
  return Math.round(Number((await report).text()))
}
