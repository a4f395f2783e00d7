import { gzipSync } from 'node:zlib'
import type { Browser } from 'playwright-core'
import type { Addresses } from './bare'
import { median, runAt, takePhone } from './phone'

const runs = 7

/** From the first byte to a login form that takes input, beside a page that has nothing but such a form. */
export default async function measureLogin(browser: Browser, { application, bare }: Addresses) {
  const measured = { 'the login screen': [] as Start[], 'a bare page': [] as Start[] }
  // Turn by turn, so that both see the same machine.
  for (let run = 0; run < runs; run++) {
    measured['the login screen'].push(await start(browser, application))
    measured['a bare page'].push(await start(browser, bare))
  }
  return Object.fromEntries(
    Object.entries(measured).map(([name, starts]) => [
      name,
      {
        'ms until it takes input': median(starts.map(({ time }) => time)),
        'KB of compressed script': median(starts.map(({ script }) => script)),
      },
    ]),
  )
}

type Start = { time: number; script: number }

async function start(browser: Browser, url: string): Promise<Start> {
  const phone = await takePhone(browser)
  const { page } = phone
  await runAt(phone, 1 / 4)
  const scripts: Promise<number>[] = []
  page.on('response', (response) => {
    if (!/javascript/.test(response.headers()['content-type'] ?? '')) return
    scripts.push(response.body().then((body) => gzipSync(body).length, () => 0))
  })
  await page.addInitScript(() => {
    new MutationObserver((_, observer) => {
      if (!document.querySelector('input[name=password]')) return
      observer.disconnect()
      requestAnimationFrame(() => setTimeout(() => console.info(performance.now())))
    }).observe(document, { childList: true, subtree: true })
  })
  // The page tells its time by itself: a question would run a script of its own in it, and delay it.
  const usable = page.waitForEvent('console', (message) => message.type() === 'info')
  await page.goto(url, { waitUntil: 'commit' })
  const time = Math.round(Number((await usable).text()))
  // What is fetched after this moment nobody waits for.
  const needed = scripts.slice()
  const script = Math.round((await Promise.all(needed)).reduce((sum, size) => sum + size, 0) / 1000)
  await page.context().close()
  return { time, script }
}
