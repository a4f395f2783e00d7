import { chromium, type Browser, type BrowserContext, type BrowserContextOptions, type Page } from 'playwright-core'
import { afterAll, afterEach, beforeAll, expect } from 'vitest'
import { findBrowser } from '../scripts/install.js'
import { accounts } from '../server/accounts'
import { startServer, type RunningServer } from '../server/server'
import { simulateFaults } from '../server/trouble'

let server: RunningServer
let browser: Browser
let contexts: BrowserContext[] = []

/** Gives a test file a server and a browser of its own; `setTroubles` changes what that server answers. */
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

/** A phone on which menus and sheets slide, as on most: for tests that tap as a finger does. */
export const animated: BrowserContextOptions = { reducedMotion: 'no-preference' }

/** Moves the clock of a page by so many milliseconds. */
function shiftClock(offset: number): void {
  window.Date = class extends Date {
    constructor(...given: []) {
      super(...(given.length ? given : ([Date.now()] as unknown as [])))
    }
    static override now() {
      return super.now() + offset
    }
  } as DateConstructor
}

/** The application, just started on a phone that has never seen it. */
export async function startApplication(options: BrowserContextOptions = {}): Promise<Page> {
  const context = await browser.newContext({
    viewport: { width: 390, height: 844 },
    isMobile: true,
    hasTouch: true,
    locale: 'zh-CN',
    // On a busy machine, a click that meets a moving sheet can go down on one button and up on the next.
    reducedMotion: 'reduce',
    // What a worker fetches for the page, a test could not catch.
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

export async function logIn(page: Page, username: string, password = accounts[0]!.password): Promise<void> {
  await page.locator('[name=username]').fill(username)
  await page.locator('[name=password]').fill(password)
  await page.locator('.van-button').first().click()
}

export const screenOf = (page: Page): string => new URL(page.url()).hash.replace(/\?.*/, '')

/** Opens the screen at an address, as a link would. */
export const open = (page: Page, address: string): Promise<void> => page.evaluate((to) => void (location.hash = to), address)

/** Waits until the screen with this address is shown. */
export const reaches = (page: Page, address: string) => expect.poll(() => screenOf(page)).toBe(address)

/** Logs in and waits until Home is shown, and the staff record is there that tells lists the ships and the department. */
export async function enter(page: Page, username: string): Promise<void> {
  await logIn(page, username)
  await reaches(page, '#/home')
  await page.waitForFunction(() => localStorage.getItem('user'))
}

/** An application that an account has logged in to. */
export async function startAs(username: string, options?: BrowserContextOptions): Promise<Page> {
  const page = await startApplication(options)
  await enter(page, username)
  return page
}

/** How many records of a list wait for the user: the menu of its queues says so. */
export async function countWaiting(page: Page): Promise<number> {
  const queue = page.locator('.van-dropdown-menu__title', { hasText: /\(\d+\)/ }).first()
  return Number(/\((\d+)\)/.exec(await queue.innerText())![1])
}

/** Opens the first item with this title that waits for the user. The lists of them grow as one scrolls. */
export async function openItem(page: Page, title: string): Promise<void> {
  const titles = page.locator('h3:visible')
  const wanted = titles.filter({ hasText: title }).first()
  const scrollOn = async () => {
    await titles.last().scrollIntoViewIfNeeded()
    return wanted.count()
  }
  await expect.poll(scrollOn, { message: title }).toBe(1)
  await wanted.click()
}
