/*
 * Tests how the built application starts, updates and runs offline with its service worker.
 * `beforeAll` derives two more releases from `dist`, and `publish` serves one of the three from a
 * small web server. A test steers that server through the shared object `site`: it picks the
 * release, holds files back, edits them or cuts the connection. After `update` has let the browser
 * check for a new worker, the page title and the `data-map` mark tell which release the page
 * really runs. `dist` must have been built beforehand.
 */
import { cpSync, existsSync, mkdtempSync, readdirSync, readFileSync, renameSync, rmSync, writeFileSync } from 'node:fs'
import { createServer, request as get } from 'node:http'
import type { AddressInfo } from 'node:net'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import type { BrowserContextOptions, Page } from 'playwright-core'
import { afterAll, beforeAll, expect, onTestFinished, test } from 'vitest'
import { writeOfflineWorker } from '../scripts/offline.js'
import { logIn, open, screenOf, startApplication, startAs, usePhones } from './phone'

usePhones()

const withWorker = { serviceWorkers: 'allow' } as const
const longTimeout = { timeout: 20_000 }
/**
 * `ready` resolves once a worker is active. On a page that gets no worker it stays pending, so
 * tests that block workers must not call this.
 */
const workerIsReady = (page: Page) => page.evaluate(async () => void (await navigator.serviceWorker.ready))
const cachedFiles = (page: Page) =>
  page.evaluate(async () => {
    // The local name `caches` hides the global one, hence `window.caches`.
    const caches = await Promise.all((await window.caches.keys()).map((name) => window.caches.open(name)))
    const requests = await Promise.all(caches.map((cache) => cache.keys()))
    return requests.flat().map(({ url }) => new URL(url).pathname)
  })

test('the application restarts without a connection, and shows the same screen', async () => {
  const page = await startAs('manager', withWorker)
  await workerIsReady(page)
  // After this reload, all requests go through the service worker.
  await page.reload({ waitUntil: 'networkidle' })
  await page.context().setOffline(true)
  await page.reload()
  await page.getByText('网络连接已断开，请检查网络').waitFor()
  expect(screenOf(page)).toBe('#/home')
  expect(await page.getByRole('dialog').count()).toBe(0)
  const files = await cachedFiles(page)
  expect(files).toContain('/settings.js')
  // Answers of the server, files and map data must stay out of the cache; paths such as "/pb/..."
  // would show up here.
  expect(files.filter((file) => /^\/(pb|files|map)\//.test(file))).toEqual([])
})

/** The folders of three releases: the build, and two copies in which all scripts and styles have other names. */
const releases = ['dist', ...[2, 3].map((number) => mkdtempSync(join(tmpdir(), `release-${number}-`)))]

beforeAll(() => {
  const assets = new Set(readdirSync('dist/assets'))
  for (const [index, folder] of releases.entries()) {
    // Index 0 is `dist` itself, which stays as it was built.
    if (!index) continue
    cpSync('dist', folder, { recursive: true })
    const change = (file: string, edit: (content: string) => string) =>
      writeFileSync(join(folder, file), edit(readFileSync(join(folder, file), 'utf8')))
    // In the second release "app.js" becomes "2-app.js". Names that aren't in `assets`, such as
    // "settings.js", stay the same.
    const nameOf = (file: string) => (assets.has(file) ? `${index + 1}-${file}` : file)
    // The pattern has no slash, so it finds the bare name in "assets/app.js" and gives
    // "assets/2-app.js". References inside the scripts change in the same way as the file names,
    // or imports would lead nowhere.
    const rename = (content: string) => content.replace(/[\w.-]+\.(js|css)\b/g, nameOf)
    for (const file of assets) {
      // The content is edited under the old name, so this must come before the file is renamed.
      if (file.endsWith('.js')) change(`assets/${file}`, rename)
      if (/\.(js|css)$/.test(file)) renameSync(join(folder, 'assets', file), join(folder, 'assets', nameOf(file)))
    }
    change('index.html', (content) => rename(content).replace('<title>', `<title>Release ${index + 1} `))
    // The mark shows which release's copy of this script has run. In `dist` the script doesn't set
    // it.
    change('static/brantel.js', (content) => `document.documentElement.dataset.map = '${index + 1}';${content}`)
    // The worker is written last, when all files of the folder have their final names and
    // contents.
    writeOfflineWorker(folder)
  }
})
// `slice(1)` spares `dist`, which isn't a temporary folder.
afterAll(() => releases.slice(1).forEach((folder) => rmSync(folder, { recursive: true })))

/** Opens a page, and starts a web server that has the application in the folder /office/. */
async function publish(options?: BrowserContextOptions) {
  const page = await startApplication(options)
  // The page first opens on the sample server. Its address is kept as the base for the requests
  // that are passed on below.
  const samples = page.url()
  const site = {
    release: 1,
    /** Whether a file of this release has been copied. If not, the server still has the one of the release before. */
    isCopied: (_file: string): boolean => true,
    isDown: false,
    settings: '',
    /** Changes the content of a file. If it returns nothing, the server responds with 404. */
    change: (_file: string, content: Buffer): unknown => content,
  }
  const server = createServer(async (request, response) => {
    // A destroyed socket makes the request fail as without a connection, whereas a status such as
    // 500 would still be an answer.
    if (site.isDown) return void request.socket.destroy()
    if (/^\/(pb|files)\//.test(request.url!)) {
      const { method, headers, url } = request
      const call = get(new URL(url!, samples), { method, headers }, (sample) => {
        response.writeHead(sample.statusCode!, sample.headers)
        sample.pipe(response)
      })
      return void request.pipe(call)
    }
    // "/office/assets/app.js?x" becomes "assets/app.js", and "/office/" becomes "index.html".
    const name = request.url!.replace(/^\/office\//, '').replace(/\?.*/, '') || 'index.html'
    // Release 2 reads from `releases[1]` if the file has been copied, and from `releases[0]` if
    // not. Release 1 has no predecessor, so `isCopied` must return true while it is published.
    const file = join(releases[site.release - (site.isCopied(name) ? 1 : 2)]!, name)
    // `change` may also return a promise. While that is pending, the request stays open without an
    // answer.
    const content = existsSync(file) && (await site.change(name, readFileSync(file)))
    if (!content) return void response.writeHead(404).end()
    const type = { html: 'text/html', js: 'text/javascript', css: 'text/css' }[name.split('.').at(-1)!]
    // The browser may reuse a file for 600 seconds without asking, as it may with a real web
    // server.
    response.writeHead(200, { 'content-type': type ?? 'image/png', 'cache-control': 'max-age=600' })
    response.end(name === 'settings.js' ? content + site.settings : content)
  })
  // With port 0 the system picks a free port, so each published site has an origin of its own,
  // without caches of another test.
  await new Promise<void>((resolve) => server.listen(0, '127.0.0.1', resolve))
  onTestFinished(() => {
    // Requests that are still open, such as one for a file that never arrives, would otherwise
    // keep the server from closing.
    server.closeAllConnections()
    server.close()
  })
  return { page, site, address: `http://127.0.0.1:${(server.address() as AddressInfo).port}/office/` }
}

/** Checks for a new version, and waits until it is active or rejected. */
const update = (page: Page) =>
  page.evaluate(async () => {
    const registration = (await navigator.serviceWorker.getRegistration())!
    await registration.update()
    // A new worker is first installing, then waiting, then active but still activating. A rejected
    // one just disappears from `installing`, so the loop ends in both cases.
    const isBusy = () => registration.installing || registration.waiting || registration.active?.state === 'activating'
    while (isBusy()) await new Promise((resolve) => setTimeout(resolve, 50))
  })

test('a new release is used only when all its files have been copied', async () => {
  const { page, site, address } = await publish(withWorker)
  // The reload comes first, because an update shows only in a page that starts anew.
  const shown = async () => {
    await page.reload()
    await page.locator('[name=username]').waitFor()
    return page.evaluate(() => [document.title, document.documentElement.dataset.map])
  }
  await page.goto(address)
  await workerIsReady(page)
  const before = await shown()
  site.release = 2
  // Each function describes one stage of a copy in progress. With the first, the server has the
  // new worker script but everything else is of release 1.
  const halfCopied: ((file: string) => boolean)[] = [
    (file) => file === 'offline.js',
    (file) => file === 'index.html',
    (file) => !file.startsWith('assets/'),
    (file) => !file.startsWith('static/'),
  ]
  for (const isCopied of halfCopied) {
    site.isCopied = isCopied
    await update(page)
    expect(await shown(), String(isCopied)).toEqual(before)
  }

  site.isCopied = () => true
  await update(page)
  // The open page still gets the files of its own release, which the server no longer has.
  const ownFiles = await page.evaluate(() =>
    Promise.all([...document.scripts].filter(({ src }) => src).map(async ({ src }) => (await fetch(src)).text())),
  )
  // Rejects an HTML page sent in place of a script, the marked script of release 2, and an empty
  // answer.
  expect(ownFiles.filter((content) => /^<|map = '2'/.test(content) || !content)).toEqual([])
  // With the server down, release 2 can come only from what the worker has stored.
  site.isDown = true
  await expect.poll(shown, longTimeout).toEqual([`Release 2 ${before[0]}`, '2'])
})

test('new settings apply from the next start on, also without a connection', async () => {
  const { page, site, address } = await publish(withWorker)
  await page.goto(address)
  await workerIsReady(page)
  // The server appends this line to settings.js. The class it sets shows that the page has run the
  // new settings.
  site.settings = "document.documentElement.className = 'new-settings'"
  await page.reload()
  await page.locator('.new-settings [name=username]').waitFor()
  site.isDown = true
  await page.reload()
  await page.locator('.new-settings [name=username]').waitFor()
})

test('if a script is missing, the page reloads once, and then again when the user taps the button', async () => {
  const { page, site, address } = await publish()
  let starts = 0
  page.on('domcontentloaded', () => starts++)
  site.release = 2
  // index.html is still that of release 1 and asks for its own scripts, but `assets` is already
  // that of release 2, where they have other names. The server answers these requests with 404.
  site.isCopied = (file) => file.startsWith('assets/')
  await page.goto(address)
  await page.getByRole('button', { name: 'Try again' }).waitFor()
  // Leaves time for a further reload, which would raise the count. The 2 starts are the first
  // visit and one automatic reload.
  await page.waitForTimeout(4000)
  expect(starts).toBe(2)
  site.isCopied = () => true
  await page.getByRole('button').click()
  await page.locator('[name=username]').waitFor()
})

test('a release is installed although its index.html was edited and its settings.js is missing', async () => {
  const { page, site, address } = await publish(withWorker)
  site.settings = "document.documentElement.className = 'own-settings'"
  await page.goto(address)
  await workerIsReady(page)
  site.release = 2
  const withLine = (content: Buffer) => String(content).replace('Velmora6.0', 'Our fleet').replace('</body>', '<i></i></body>')
  // `false` as content gives a 404 for settings.js, so "own-settings" must come from the copy that
  // the installed version already has.
  site.change = (file, content) => (file === 'index.html' ? withLine(content) : file !== 'settings.js' && content)
  await update(page)
  site.isDown = true
  await page.reload()
  await page.locator('.own-settings [name=username]').waitFor()
  expect(await page.title()).toBe('Release 2 Our fleet')
})

test('the first version is cached although the manifest is missing and settings.js never arrives', async () => {
  const { page, site, address } = await publish(withWorker)
  await page.goto(address)
  const never = new Promise(() => {})
  // Set after `goto`, when the page itself has loaded. From here on, settings.js hangs and the
  // manifest gives 404.
  site.change = (file, content) => (file === 'settings.js' ? never : file !== 'manifest.webmanifest' && content)
  await workerIsReady(page)
  site.isDown = true
  await page.reload()
  await page.locator('[name=username]').waitFor()
})

test('the console says why an update was rejected', async () => {
  const { page, site, address } = await publish(withWorker)
  const messages: string[] = []
  page.context().on('console', (message) => messages.push(message.text()))
  await page.goto(address)
  await workerIsReady(page)
  site.release = 2
  // Just the worker script is new, so the files it wants to store don't match its version.
  site.isCopied = (file) => file === 'offline.js'
  await update(page)
  await expect.poll(() => messages).toContainEqual(expect.stringMatching(/could not be installed.*not that of this version/))
})

test.each([
  // All other files are loaded already, or are the same in both releases.
  ['a chart', /ChartPicture.*js$/, '#/crew/statisticalAnalysis/manpowerStatistics', undefined, '.chart-card svg', undefined],
  // The service worker doesn't cache the PDF renderer.
  ['a PDF file', /./, '#/public/file?appendixIds=F2', 'Bill of lading.pdf', 'canvas', withWorker],
])('after a release, a page that is still open reloads when it has to show %s', async (_, missing, screen, tap, shown, options) => {
  const { page, site, address } = await publish(options)
  await page.goto(address)
  await logIn(page, 'manager')
  if (options) await workerIsReady(page)
  site.release = 2
  // An old chart script matches `missing`, is looked up in release 2 and gives 404. Other old
  // names don't exist there, so they still come from release 1, and new names come from release 2.
  // The pattern `/./` matches every name and so takes all old files away.
  site.isCopied = (file) => missing.test(file) || existsSync(join(releases[1]!, file))
  await open(page, screen)
  if (tap) await page.getByText(tap).click()
  // The title changes only if the page has loaded index.html again.
  await expect.poll(() => page.title(), longTimeout).toBe('Release 2 Velmora6.0')
  await page.locator(shown).first().waitFor()
})

test.each([
  ['three versions', 6, [2, 3], 'Release 3 Velmora6.0'],
  ['two versions', 3.5, [2], 'Velmora6.0'],
])('a phone without storage for %s shows the newest one when it is online', async (_, megabytes, numbers, offlineTitle) => {
  const { page, site, address } = await publish(withWorker)
  const devTools = await page.context().newCDPSession(page)
  // 3.5 megabytes are 3,670,016 bytes.
  const quota = { origin: new URL(address).origin, quotaSize: megabytes * 2 ** 20 }
  await devTools.send('Storage.overrideQuotaForOrigin', quota)
  await page.goto(address)
  await workerIsReady(page)
  // The loop assigns each number to `site.release` itself, so the server has switched before the
  // update starts.
  for (site.release of numbers) {
    await update(page)
    await page.reload()
    expect(await page.title()).toBe(`Release ${site.release} Velmora6.0`)
  }
  site.isDown = true
  await page.reload()
  await page.locator('[name=username]').waitFor()
  // With the smaller quota, release 2 was shown online but not kept, and the first release still
  // starts offline.
  expect(await page.title()).toBe(offlineTitle)
})

test('an open page keeps its files although its release is replaced, published again and replaced', async () => {
  const { page, site, address } = await publish(withWorker)
  await page.goto(address)
  await workerIsReady(page)
  await page.reload()
  // The page isn't reloaded between these updates, so it still runs the first release and may ask
  // for its files at any time.
  for (site.release of [2, 1, 3]) await update(page)
  const chart = readdirSync('dist/assets').find((file) => /^ChartPicture.*js$/.test(file))
  // The server now has release 3, where this script has another name, and `no-store` bypasses the
  // HTTP cache. Status 200 therefore means that the worker had the file.
  expect(await page.evaluate(async (file) => (await fetch(`assets/${file}`, { cache: 'no-store' })).status, chart)).toBe(200)
  const versions = (await page.evaluate(() => caches.keys())).filter((name) => name.startsWith(address))
  expect(versions).toHaveLength(2)
})
