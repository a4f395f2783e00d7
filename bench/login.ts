import { gzipSync } from 'node:zlib'
import type { Browser } from 'playwright-core'
import type { Addresses } from './bare'
import { median, openPhone, setCpuSpeed } from './phone'

const runs = 7

/** Measures how long the login form takes until it accepts input, compared with a page that has only such a form. */
export default async function measureLogin(browser: Browser, { application, bare }: Addresses) {
  const results = { 'the login screen': [] as Start[], 'a bare page': [] as Start[] }
  // Alternate between the two pages, so that other load on this machine affects both equally.
  for (let run = 0; run < runs; run++) {
    results['the login screen'].push(await start(browser, application))
    results['a bare page'].push(await start(browser, bare))
  }
  return Object.fromEntries(
    Object.entries(results).map(([name, starts]) => [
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
  const phone = await openPhone(browser)
  const { page } = phone
  await setCpuSpeed(phone, 1 / 4)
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
  // The page reports the time to the console, because `page.evaluate` would run another script and delay the page.
  const report = page.waitForEvent('console', (message) => message.type() === 'info')
  await page.goto(url, { waitUntil: 'commit' })
  const time = Math.round(Number((await report).text()))
  // Don't count scripts that load after this moment, because no user waits for them.
  const needed = scripts.slice()
  const script = Math.round((await Promise.all(needed)).reduce((sum, size) => sum + size, 0) / 1000)
  await page.context().close()
  return { time, script }
}
