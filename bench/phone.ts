import type { Browser, CDPSession, Page } from 'playwright-core'
import { accounts } from '../server/accounts'

export interface Phone {
  page: Page
  /** A session of the Chrome DevTools Protocol. */
  tools: CDPSession
}

export async function openPhone(browser: Browser): Promise<Phone> {
  const viewport = { width: 390, height: 844 }
  const context = await browser.newContext({ viewport, isMobile: true, hasTouch: true, locale: 'zh-CN' })
  const page = await context.newPage()
  // tsx compiles functions to code that calls `__name`, which doesn't exist in the page.
  await page.addInitScript('window.__name = (value) => value')
  return { page, tools: await context.newCDPSession(page) }
}

/** Sets the CPU speed of the page, as a fraction of this machine's speed. A phone has about a quarter. */
export const setCpuSpeed = ({ tools }: Phone, speed: number) =>
  tools.send('Emulation.setCPUThrottlingRate', { rate: 1 / speed })

export async function logIn({ page }: Phone, url: string): Promise<void> {
  const { username, password } = accounts[0]!
  await page.goto(url)
  await page.locator('[name=username]').fill(username)
  await page.locator('[name=password]').fill(password)
  await page.locator('.van-button').first().click()
  await page.waitForURL(/#\/home/)
}

/** Loads a URL in a new document, and waits until the files that the first screen doesn't need have loaded too. */
export async function openFresh({ page }: Phone, url: string): Promise<void> {
  await page.goto('about:blank')
  await page.goto(url)
  await page.waitForTimeout(1500)
}

export const median = (values: number[]) => [...values].sort((a, b) => a - b)[Math.floor(values.length / 2)]!
