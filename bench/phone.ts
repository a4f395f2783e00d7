import type { Browser, CDPSession, Page } from 'playwright-core'
import { accounts } from '../server/accounts'

export interface Phone {
  page: Page
  /** The browser's developer tools. */
  tools: CDPSession
}

export async function takePhone(browser: Browser): Promise<Phone> {
  const viewport = { width: 390, height: 844 }
  const context = await browser.newContext({ viewport, isMobile: true, hasTouch: true, locale: 'zh-CN' })
  const page = await context.newPage()
  // The TypeScript runner names functions with a helper that the page doesn't know.
  await page.addInitScript('window.__name = (value) => value')
  return { page, tools: await context.newCDPSession(page) }
}

/** Lets the page run at this machine's speed, or at a part of it: a phone has about a quarter. */
export const runAt = ({ tools }: Phone, speed: number) => tools.send('Emulation.setCPUThrottlingRate', { rate: 1 / speed })

export async function logIn({ page }: Phone, url: string): Promise<void> {
  const { username, password } = accounts[0]!
  await page.goto(url)
  await page.locator('[name=username]').fill(username)
  await page.locator('[name=password]').fill(password)
  await page.locator('.van-button').first().click()
  await page.waitForURL(/#\/home/)
}

/** Starts afresh at an address, and gives what follows behind the first screen the time to arrive. */
export async function startAt({ page }: Phone, address: string): Promise<void> {
  await page.goto('about:blank')
  await page.goto(address)
  await page.waitForTimeout(1500)
}

export const median = (values: number[]) => [...values].sort((a, b) => a - b)[Math.floor(values.length / 2)]!
