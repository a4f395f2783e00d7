import { deepEqual } from 'node:assert/strict'
import type { Browser } from 'playwright-core'
import type { Addresses } from './bare'
import { logIn, median, runAt, startAt, takePhone, type Phone } from './phone'

const runs = 15

/** What is tapped, and what is there when the screen behind it is shown. */
interface Step {
  tap: string
  shows: string
  times: number
}

const steps: Record<string, Step> = {
  'from the menu to ten cards': { tap: '.van-cell', shows: 'article', times: 10 },
  'from a card to its record': { tap: 'article', shows: 'dd', times: 24 },
}

/** From a tap to the screen behind it, in milliseconds, beside the same screens written by hand. */
export default async function measureOpening(browser: Browser, { application, bare }: Addresses) {
  const phone = await takePhone(browser)
  await logIn(phone, application)
  const ours = `${application}#/operation/shipDispatch/shipDispatchMenu`
  const byHand = `${bare}reports/`
  const times = Object.keys(steps).map(() => ({ [ours]: [] as number[], [byHand]: [] as number[] }))
  // Turn by turn, so that both see the same machine; the first turn only warms it up.
  for (let run = 0; run <= runs; run++) {
    const texts: string[][] = []
    for (const address of run % 2 ? [ours, byHand] : [byHand, ours]) {
      await runAt(phone, 1)
      await startAt(phone, address)
      await runAt(phone, 1 / 4)
      for (const [index, step] of Object.values(steps).entries()) {
        const time = await timeOf(phone, step)
        if (run) times[index]![address]!.push(time)
        await phone.page.waitForTimeout(500)
        const shown = await phone.page.locator(step.shows).allTextContents()
        texts.push(shown.slice(0, step.times).map((text) => text.trim()))
      }
    }
    deepEqual(texts.slice(2), texts.slice(0, 2), 'The screens written by hand show something else.')
  }
  await phone.page.context().close()
  return Object.fromEntries(
    Object.keys(steps).map((name, index) => {
      const [own, other] = [median(times[index]![ours]!), median(times[index]![byHand]!)]
      return [name, { 'the application, ms': own, 'written by hand, ms': other, ratio: Number((own / other).toFixed(2)) }]
    }),
  )
}

async function timeOf({ page }: Phone, { tap, shows, times }: Step): Promise<number> {
  const { x, y } = (await page.locator(tap).first().boundingBox())!
  await page.evaluate(
    ([shows, times]) => {
      let tapped = 0
      addEventListener('click', ({ timeStamp }) => (tapped = timeStamp), { capture: true, once: true })
      new MutationObserver((_, observer) => {
        if (document.querySelectorAll(shows).length < times) return
        observer.disconnect()
        requestAnimationFrame(() => setTimeout(() => console.info(performance.now() - tapped)))
      }).observe(document, { childList: true, subtree: true })
    },
    [shows, times] as const,
  )
  const told = page.waitForEvent('console', (message) => message.type() === 'info')
  await page.touchscreen.tap(x + 10, y + 10)
  return Math.round(Number((await told).text()))
}
