import { chromium, type Browser, type BrowserContext, type BrowserContextOptions, type Page } from 'playwright-core'
import { afterAll, afterEach, beforeAll, expect } from 'vitest'
import { findBrowser } from '../scripts/install.js'
import { accounts } from '../server/accounts'
import { startServer, type RunningServer } from '../server/server'
import { simulateFaults } from '../server/trouble'

let server: RunningServer
let browser: Browser
let contexts: BrowserContext[] = []

/** Starts a sample server and a browser for a test file. `simulateFaults()` makes that server fail or respond late. */
export function usePhones(): void {
  beforeAll(async () => {
    ;[server, browser] = await Promise.all([startServer(), chromium.launch({ executablePath: findBrowser() })])
  })
  afterEach(async () => {
    simulateFaults([])
    await Promise.all(contexts.map((context) => context.close()))
    contexts = []
  })
  afterAll(() => Promise.all([browser?.close(), server?.stop()]))
}

/** Options for a phone with animations, which the other tests switch off. */
export const animated: BrowserContextOptions = { reducedMotion: 'no-preference' }

/** Moves the clock of a page by this many milliseconds. */
function shiftClock(offset: number): void {
  window.Date = class extends Date {
    constructor(...args: []) {
      super(...(args.length ? args : ([Date.now()] as unknown as [])))
    }
    static override now() {
      return super.now() + offset
    }
  } as DateConstructor
}

/** Opens the application in a new browser context, where nothing is stored yet. */
export async function startApplication(options: BrowserContextOptions = {}): Promise<Page> {
  const context = await browser.newContext({
    viewport: { width: 390, height: 844 },
    isMobile: true,
    hasTouch: true,
    locale: 'zh-CN',
    // A popup that still moves between mouse down and mouse up makes the click miss its button.
    reducedMotion: 'reduce',
    // Playwright's `page.route()` can't intercept the requests that a service worker makes for the page.
    serviceWorkers: 'block',
    ...options,
  })
  context.setDefaultTimeout(10_000)
  contexts.push(context)
  // sampleDay.ts sets the date of this process, and so of the sample server. With another date, the page would ask for
  // months that the server doesn't have.
  await context.addInitScript(shiftClock, Date.now() - performance.timeOrigin - performance.now())
  const page = await context.newPage()
  await page.goto(server.url)
  return page
}

export async function submitLogin(page: Page, username: string, password = accounts[0]!.password): Promise<void> {
  await page.locator('[name=username]').fill(username)
  await page.locator('[name=password]').fill(password)
  await page.locator('.van-button').first().click()
}

export const screenOf = (page: Page): string => new URL(page.url()).hash.replace(/\?.*/, '')

/** Opens the screen at an address, as a link would. */
export const open = (page: Page, address: string): Promise<void> => page.evaluate((to) => void (location.hash = to), address)

/** Waits until the screen with this address is shown. */
export const waitForScreen = (page: Page, address: string) => expect.poll(() => screenOf(page)).toBe(address)

/** Logs in, and waits for Home and for the staff record, from which lists read the user's ships and department. */
export async function logIn(page: Page, username: string): Promise<void> {
  await submitLogin(page, username)
  await waitForScreen(page, '#/home')
  await page.waitForFunction(() => localStorage.getItem('user'))
}

/** An application that an account has logged in to. */
export async function startAs(username: string, options?: BrowserContextOptions): Promise<Page> {
  const page = await startApplication(options)
  await logIn(page, username)
  return page
}

/** The number of records that wait for the user, as the queue menu of a list shows it. */
export async function countWaiting(page: Page): Promise<number> {
  const queueMenu = page.locator('.van-dropdown-menu__title', { hasText: /\(\d+\)/ }).first()
  return Number(/\((\d+)\)/.exec(await queueMenu.innerText())![1])
}

/** Opens the first work item with this title. Scrolls until it appears, because the list loads page by page. */
export async function openWorkItem(page: Page, title: string): Promise<void> {
  const titles = page.locator('h3:visible')
  const item = titles.filter({ hasText: title }).first()
  const scrollOn = async () => {
    await titles.last().scrollIntoViewIfNeeded()
    return item.count()
  }
  await expect.poll(scrollOn, { message: title }).toBe(1)
  await item.click()
}
