import { cpSync, existsSync, mkdtempSync, readdirSync, readFileSync, renameSync, rmSync, writeFileSync } from 'node:fs'
import { createServer } from 'node:http'
import type { AddressInfo } from 'node:net'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import type { Page } from 'playwright-core'
import { afterAll, beforeAll, expect, onTestFinished, test } from 'vitest'
import { writeOfflineWorker } from '../scripts/offline.js'
import { screenOf, startApplication, startAs, usePhones } from './phone'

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

/** What has been built, and the release after it: its start page, its main script and its map library are others. */
const releases = ['dist', mkdtempSync(join(tmpdir(), 'release-'))] as const

beforeAll(() => {
  const [before, next] = releases
  cpSync(before, next, { recursive: true })
  const change = (file: string, edit: (content: string) => string) =>
    writeFileSync(join(next, file), edit(readFileSync(join(next, file), 'utf8')))
  const main = /index-[^.]+(?=\.js)/.exec(readFileSync('dist/index.html', 'utf8'))![0]
  renameSync(join(next, `assets/${main}.js`), join(next, 'assets/index-next.js'))
  const scripts = readdirSync(join(next, 'assets')).filter((file) => file.endsWith('.js'))
  for (const file of scripts) change(`assets/${file}`, (content) => content.replaceAll(main, 'index-next'))
  change('index.html', (content) => content.replace(main, 'index-next').replace('<title>', '<title>New '))
  change('static/brantel.js', (content) => `document.documentElement.dataset.map = 'new';${content}`)
  writeOfflineWorker(next)
})
afterAll(() => rmSync(releases[1], { recursive: true }))

/** A web server with the application in a folder, into which the next release is copied. */
async function publish() {
  const site = { isCopied: (_file: string): boolean => false, isCut: false, settings: '' }
  const server = createServer((request, response) => {
    if (site.isCut) return void request.socket.destroy()
    const name = request.url!.replace(/^\/office\//, '').replace(/\?.*/, '') || 'index.html'
    const file = join(releases[site.isCopied(name) ? 1 : 0], name)
    if (!existsSync(file)) return void response.writeHead(404).end()
    const type = { html: 'text/html', js: 'text/javascript', css: 'text/css' }[name.split('.').at(-1)!] ?? 'image/png'
    response.writeHead(200, { 'content-type': type })
    response.end(name === 'settings.js' ? readFileSync(file) + site.settings : readFileSync(file))
  })
  await new Promise<void>((resolve) => server.listen(0, '127.0.0.1', resolve))
  onTestFinished(() => {
    server.closeAllConnections()
    server.close()
  })
  return { site, address: `http://127.0.0.1:${(server.address() as AddressInfo).port}/office/` }
}

/** Looks for a new version, and waits until it is kept or given up. */
const update = (page: Page) =>
  page.evaluate(async () => {
    const registration = (await navigator.serviceWorker.getRegistration())!
    await registration.update()
    while (registration.installing) await new Promise((resolve) => setTimeout(resolve, 50))
  })

test('a release that is being copied changes nothing; once it is whole, a reload brings it', async () => {
  const { site, address } = await publish()
  const page = await startApplication(withWorker)
  const shown = async () => {
    await page.reload()
    await page.locator('[name=username]').waitFor()
    return page.evaluate(() => [document.title, document.documentElement.dataset.map])
  }
  await page.goto(address)
  await isKept(page)
  const before = await shown()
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
  expect(ownFiles.filter((content) => /^<|map = 'new'/.test(content) || !content)).toEqual([])
  site.isCut = true
  await expect.poll(shown, slowly).toEqual([`New ${before[0]}`, 'new'])
})

test('new settings hold at the next start', async () => {
  const { site, address } = await publish()
  const page = await startApplication(withWorker)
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
  const { site, address } = await publish()
  const page = await startApplication()
  let starts = 0
  page.on('domcontentloaded', () => starts++)
  site.isCopied = (file) => file.startsWith('assets/')
  await page.goto(address)
  await page.getByRole('button', { name: 'Try again' }).waitFor()
  await page.waitForTimeout(4000)
  expect(starts).toBe(2)
  site.isCopied = () => true
  await page.getByRole('button').click()
  await page.locator('[name=username]').waitFor()
})
