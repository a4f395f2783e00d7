import { createServer } from 'node:http'
import type { AddressInfo } from 'node:net'
import { existsSync, readFileSync } from 'node:fs'
import type { Page } from 'playwright-core'
import { expect, onTestFinished, test } from 'vitest'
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
  await page.context().setOffline(true)
  await page.reload()
  await page.getByText('网络连接已断开，请检查网络').waitFor()
  expect(screenOf(page)).toBe('#/home')
  expect(await page.getByRole('dialog').count()).toBe(0)
  const files = await keptFiles(page)
  expect(files).toContain('/settings.js')
  expect(files.filter((file) => /^\/(pb|files|map)\//.test(file))).toEqual([])
})

/** A web server with the application in a folder, where files can be changed and the line be cut. */
async function publish() {
  const changed: Record<string, (content: string) => string> = {}
  const line = { isCut: false }
  const server = createServer((request, response) => {
    if (line.isCut) return void request.socket.destroy()
    const name = request.url!.replace(/^\/office\//, '').replace(/\?.*/, '') || 'index.html'
    const file = new URL(`../dist/${name}`, import.meta.url)
    if (!existsSync(file)) return void response.writeHead(404).end()
    const content = readFileSync(file)
    const type = { html: 'text/html', js: 'text/javascript', css: 'text/css' }[name.split('.').at(-1)!] ?? 'image/png'
    response.writeHead(200, { 'content-type': type })
    response.end(changed[name]?.(content.toString()) ?? content)
  })
  await new Promise<void>((resolve) => server.listen(0, '127.0.0.1', resolve))
  onTestFinished(() => {
    server.closeAllConnections()
    server.close()
  })
  return { changed, line, address: `http://127.0.0.1:${(server.address() as AddressInfo).port}/office/` }
}

test('a new version takes over at the next start, new settings at once', async () => {
  const { changed, line, address } = await publish()
  const page = await startApplication(withWorker)
  await page.goto(address)
  await isKept(page)

  changed['settings.js'] = (content) => `${content}\ndocument.documentElement.className = 'new-settings'`
  changed['index.html'] = (content) => content.replace('<title>', '<title>New ')
  changed['offline.js'] = (content) => content.replace("version = '", "version = 'new-")
  await page.reload()
  await page.locator('.new-settings [name=username]').waitFor()
  expect(await page.title()).not.toContain('New')
  await expect
    .poll(() => page.evaluate(async () => !!(await navigator.serviceWorker.getRegistration())!.waiting), slowly)
    .toBe(true)
  expect(await page.title()).not.toContain('New')

  const context = page.context()
  await page.close()
  line.isCut = true
  const next = await context.newPage()
  await expect
    .poll(async () => {
      await next.goto('about:blank')
      await next.goto(address)
      return next.title()
    }, slowly)
    .toContain('New')
  await next.locator('.new-settings [name=username]').waitFor()
  await expect.poll(() => next.evaluate(async () => (await caches.keys()).length), slowly).toBe(1)
})
