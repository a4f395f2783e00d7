import { cpSync, existsSync, mkdtempSync, readdirSync, readFileSync, renameSync, rmSync, writeFileSync } from 'node:fs'
import { createServer, request as get } from 'node:http'
import type { AddressInfo } from 'node:net'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import type { BrowserContextOptions, Page } from 'playwright-core'
import { afterAll, beforeAll, expect, onTestFinished, test } from 'vitest'
import { writeOfflineWorker } from '../scripts/offline.js'
import { enter, open, screenOf, startApplication, startAs, usePhones } from './phone'

usePhones()

const withWorker = { serviceWorkers: 'allow' } as const
const slowly = { timeout: 20_000 }
const isKept = (page: Page) => page.evaluate(async () => void (await navigator.serviceWorker.ready))
const keptFiles = (page: Page) =>
  page.evaluate(async () => {
    const caches = await Promise.all((await window.caches.keys()).map((name) => window.caches.open(name)))
    const requests = await Promise.all(caches.map((cache) => cache.keys()))
    return requests.flat().map(({ url }) => new URL(url).pathname)
  })

test('the application starts again without a connection, and leaves the user where he is', async () => {
  const page = await startAs('manager', withWorker)
  await isKept(page)
  // From now on all requests pass the worker.
  await page.reload({ waitUntil: 'networkidle' })
  await page.context().setOffline(true)
  await page.reload()
  await page.getByText('网络连接已断开，请检查网络').waitFor()
  expect(screenOf(page)).toBe('#/home')
  expect(await page.getByRole('dialog').count()).toBe(0)
  const files = await keptFiles(page)
  expect(files).toContain('/settings.js')
  expect(files.filter((file) => /^\/(pb|files|map)\//.test(file))).toEqual([])
})

/** What has been built, and two releases after it, in which all scripts and styles have other names. */
const releases = ['dist', ...[2, 3].map((number) => mkdtempSync(join(tmpdir(), `release-${number}-`)))]

beforeAll(() => {
  const assets = new Set(readdirSync('dist/assets'))
  for (const [index, folder] of releases.entries()) {
    if (!index) continue
    cpSync('dist', folder, { recursive: true })
    const change = (file: string, edit: (content: string) => string) =>
      writeFileSync(join(folder, file), edit(readFileSync(join(folder, file), 'utf8')))
    const nameOf = (file: string) => (assets.has(file) ? `${index + 1}-${file}` : file)
    const rename = (content: string) => content.replace(/[\w.-]+\.(js|css)\b/g, nameOf)
    for (const file of assets) {
      if (file.endsWith('.js')) change(`assets/${file}`, rename)
      if (/\.(js|css)$/.test(file)) renameSync(join(folder, 'assets', file), join(folder, 'assets', nameOf(file)))
    }
    change('index.html', (content) => rename(content).replace('<title>', `<title>Release ${index + 1} `))
    change('static/brantel.js', (content) => `document.documentElement.dataset.map = '${index + 1}';${content}`)
    writeOfflineWorker(folder)
  }
})
afterAll(() => releases.slice(1).forEach((folder) => rmSync(folder, { recursive: true })))

/** A phone, and a web server with the application in a folder, into which releases are copied. */
async function publish(options?: BrowserContextOptions) {
  const page = await startApplication(options)
  const samples = page.url()
  const site = {
    release: 1,
    /** Files that haven't been copied are those of the release before. */
    isCopied: (_file: string): boolean => true,
    isCut: false,
    settings: '',
    /** What the server makes of a file; without content there is none. */
    change: (_file: string, content: Buffer): unknown => content,
  }
  const server = createServer(async (request, response) => {
    if (site.isCut) return void request.socket.destroy()
    if (/^\/(pb|files)\//.test(request.url!)) {
      const { method, headers, url } = request
      const call = get(new URL(url!, samples), { method, headers }, (answer) => {
        response.writeHead(answer.statusCode!, answer.headers)
        answer.pipe(response)
      })
      return void request.pipe(call)
    }
    const name = request.url!.replace(/^\/office\//, '').replace(/\?.*/, '') || 'index.html'
    const file = join(releases[site.release - (site.isCopied(name) ? 1 : 2)]!, name)
    const content = existsSync(file) && (await site.change(name, readFileSync(file)))
    if (!content) return void response.writeHead(404).end()
    const type = { html: 'text/html', js: 'text/javascript', css: 'text/css' }[name.split('.').at(-1)!]
    response.writeHead(200, { 'content-type': type ?? 'image/png', 'cache-control': 'max-age=600' })
    response.end(name === 'settings.js' ? content + site.settings : content)
  })
  await new Promise<void>((resolve) => server.listen(0, '127.0.0.1', resolve))
  onTestFinished(() => {
    server.closeAllConnections()
    server.close()
  })
  return { page, site, address: `http://127.0.0.1:${(server.address() as AddressInfo).port}/office/` }
}

/** Looks for a new version, and waits until it is in use or refused. */
const update = (page: Page) =>
  page.evaluate(async () => {
    const registration = (await navigator.serviceWorker.getRegistration())!
    await registration.update()
    const isBusy = () => registration.installing || registration.waiting || registration.active?.state === 'activating'
    while (isBusy()) await new Promise((resolve) => setTimeout(resolve, 50))
  })

test('a release that is being copied changes nothing; once it is whole, a reload brings it', async () => {
  const { page, site, address } = await publish(withWorker)
  const shown = async () => {
    await page.reload()
    await page.locator('[name=username]').waitFor()
    return page.evaluate(() => [document.title, document.documentElement.dataset.map])
  }
  await page.goto(address)
  await isKept(page)
  const before = await shown()
  site.release = 2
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
  // The page that is still open goes on with its own files, which the server no longer has.
  const ownFiles = await page.evaluate(() =>
    Promise.all([...document.scripts].filter(({ src }) => src).map(async ({ src }) => (await fetch(src)).text())),
  )
  expect(ownFiles.filter((content) => /^<|map = '2'/.test(content) || !content)).toEqual([])
  site.isCut = true
  await expect.poll(shown, slowly).toEqual([`Release 2 ${before[0]}`, '2'])
})

test('new settings hold at the next start', async () => {
  const { page, site, address } = await publish(withWorker)
  await page.goto(address)
  await isKept(page)
  site.settings = "document.documentElement.className = 'new-settings'"
  await page.reload()
  await page.locator('.new-settings [name=username]').waitFor()
  site.isCut = true
  await page.reload()
  await page.locator('.new-settings [name=username]').waitFor()
})

test('a page whose script is missing tries again once, then when the user wants it', async () => {
  const { page, site, address } = await publish()
  let starts = 0
  page.on('domcontentloaded', () => starts++)
  site.release = 2
  site.isCopied = (file) => file.startsWith('assets/')
  await page.goto(address)
  await page.getByRole('button', { name: 'Try again' }).waitFor()
  await page.waitForTimeout(4000)
  expect(starts).toBe(2)
  site.isCopied = () => true
  await page.getByRole('button').click()
  await page.locator('[name=username]').waitFor()
})

test('a release arrives though its start page was changed by hand and its settings are missing', async () => {
  const { page, site, address } = await publish(withWorker)
  site.settings = "document.documentElement.className = 'own-settings'"
  await page.goto(address)
  await isKept(page)
  site.release = 2
  const withLine = (content: Buffer) => String(content).replace('Velmora6.0', 'Our fleet').replace('</body>', '<i></i></body>')
  site.change = (file, content) => (file === 'index.html' ? withLine(content) : file !== 'settings.js' && content)
  await update(page)
  site.isCut = true
  await page.reload()
  await page.locator('.own-settings [name=username]').waitFor()
  expect(await page.title()).toBe('Release 2 Our fleet')
})

test('the first version is kept though the server has no manifest and never sends its settings', async () => {
  const { page, site, address } = await publish(withWorker)
  await page.goto(address)
  const never = new Promise(() => {})
  site.change = (file, content) => (file === 'settings.js' ? never : file !== 'manifest.webmanifest' && content)
  await isKept(page)
  site.isCut = true
  await page.reload()
  await page.locator('[name=username]').waitFor()
})

test('a refused update says why', async () => {
  const { page, site, address } = await publish(withWorker)
  const messages: string[] = []
  page.context().on('console', (message) => messages.push(message.text()))
  await page.goto(address)
  await isKept(page)
  site.release = 2
  site.isCopied = (file) => file === 'offline.js'
  await update(page)
  await expect.poll(() => messages).toContainEqual(expect.stringMatching(/could not be installed.*not that of this version/))
})

test.each([
  ['a chart', '#/crew/statisticalAnalysis/manpowerStatistics', undefined, '.chart-card svg', undefined],
  // The worker doesn't keep what PDF files need.
  ['a PDF file', '#/public/file?appendixIds=F2', 'Bill of lading.pdf', 'canvas', withWorker],
])('after a release, a page that is still open starts again when it needs %s', async (_, screen, tap, shown, options) => {
  const { page, site, address } = await publish(options)
  await page.goto(address)
  await enter(page, 'manager')
  if (options) await isKept(page)
  site.release = 2
  await open(page, screen)
  if (tap) await page.getByText(tap).click()
  await expect.poll(() => page.title(), slowly).toBe('Release 2 Velmora6.0')
  await page.locator(shown).first().waitFor()
})

test.each([
  ['three versions', 6, [2, 3], 'Release 3 Velmora6.0'],
  ['two versions', 3.5, [2], 'Velmora6.0'],
])('a phone without room for %s has the newest one when it is online', async (_, megabytes, numbers, offlineTitle) => {
  const { page, site, address } = await publish(withWorker)
  const devTools = await page.context().newCDPSession(page)
  const quota = { origin: new URL(address).origin, quotaSize: megabytes * 2 ** 20 }
  await devTools.send('Storage.overrideQuotaForOrigin', quota)
  await page.goto(address)
  await isKept(page)
  for (site.release of numbers) {
    await update(page)
    await page.reload()
    expect(await page.title()).toBe(`Release ${site.release} Velmora6.0`)
  }
  site.isCut = true
  await page.reload()
  await page.locator('[name=username]').waitFor()
  expect(await page.title()).toBe(offlineTitle)
})

test('a page keeps its files when its release is taken back and published again', async () => {
  const { page, site, address } = await publish(withWorker)
  await page.goto(address)
  await isKept(page)
  await page.reload()
  for (site.release of [2, 1, 3]) await update(page)
  const chart = readdirSync('dist/assets').find((file) => /^ChartPicture.*js$/.test(file))
  expect(await page.evaluate(async (file) => (await fetch(`assets/${file}`, { cache: 'no-store' })).status, chart)).toBe(200)
  const versions = (await page.evaluate(() => caches.keys())).filter((name) => name.startsWith(address))
  expect(versions).toHaveLength(2)
})
