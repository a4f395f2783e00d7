/*
 * Checks sizes and positions of titles, buttons, columns and totals at several screen sizes. Most
 * tests switch to English first and then compare bounding boxes or computed fonts. Screens the
 * user has left may still be in the page, so many lookups are limited to visible elements.
 */
import type { Locator, Page } from 'playwright-core'
import { expect, test } from 'vitest'
import { open, startAs, usePhones } from './phone'

usePhones()

/** English words are longer than Chinese ones. */
async function startInEnglish(width = 375): Promise<Page> {
  const page = await startAs('manager', { viewport: { width, height: 812 } })
  await open(page, '#/setup')
  // The second cell is the English option. The wait for the translated title keeps a test from
  // measuring Chinese texts.
  await page.locator('.van-cell').nth(1).click()
  await page.getByText('Settings').waitFor()
  return page
}

/**
 * toJSON turns each rectangle into a plain object, whose values survive the way from the browser
 * to the test.
 */
const boxes = (all: Locator) => all.evaluateAll((elements) => elements.map((element) => element.getBoundingClientRect().toJSON()))
const boxOf = async (one: Locator) => (await one.boundingBox())!
const visible = (page: Page, selector: string) => page.locator(selector).filter({ visible: true })

test('a long title is centred on two lines in a smaller font, and a button in the bar takes one line', async () => {
  const page = await startInEnglish()
  const title = visible(page, 'h1')
  await open(page, '#/AirportAviationCoal')
  await title.getByText('Airport aviation').waitFor()
  await expect.poll(() => title.evaluate((heading) => getComputedStyle(heading).fontSize)).toBe('13px')
  const { x, y, width, height } = await boxOf(title)
  // Two lines of 13 pixels at a line height of 1.3 make 33.8, and the centre of the screen is
  // 187.5. A precision of 0 accepts a difference below 0.5.
  expect([x + width / 2, height]).toEqual([375 / 2, 2 * 13 * 1.3].map((value) => expect.closeTo(value, 0)))
  expect(y).toBeGreaterThanOrEqual(5)

  await open(page, '#/purchase/sparePurchase/sparePurchaseList')
  await visible(page, 'article').first().click()
  const action = visible(page, '.associated-no')
  await action.waitFor()
  // A label that wrapped onto a second line would make the button higher than this.
  expect((await boxOf(action)).height).toBeLessThan(30)
})

test('a short title keeps its size when the user comes back', async () => {
  const page = await startInEnglish()
  await open(page, '#/purchase/sparePurchase/sparePurchaseList')
  await visible(page, 'article').first().click()
  await visible(page, '.associated-no').waitFor()
  await page.goBack()
  await visible(page, 'article').first().waitFor()
  // The record opened in between has its own title and button in the bar, and neither may affect
  // the size of this title after the return.
  expect(await visible(page, 'h1').evaluate((heading) => getComputedStyle(heading).fontSize)).toBe('16px')
})

test('the buttons of a certificate are in one row, with Delete on the left', async () => {
  const page = await startInEnglish()
  await open(page, '#/cert/list')
  const buttons = visible(page, 'article').first().locator('.van-button')
  await buttons.first().waitFor()
  expect(await buttons.allInnerTexts()).toEqual(['Delete', 'Inspection Completed', 'Renewal Certificate'])
  // Buttons in one row share a vertical middle even if their heights differ, so the middles are
  // compared and not the tops.
  const middles = (await boxes(buttons)).map(({ top, bottom }) => Math.round((top + bottom) / 2))
  expect(new Set(middles).size).toBe(1)
})

test('Home has columns of equal width, and its link to all tasks fits on a narrow screen', async () => {
  const page = await startInEnglish(280)
  await open(page, '#/home')
  const more = page.getByText('More')
  await more.waitFor()
  const widths = (await boxes(page.locator('.functions button'))).map(({ width }) => Math.round(width))
  // Expects four shortcuts with one common width; rounding hides fractions of a pixel between
  // columns.
  expect([widths.length, new Set(widths).size]).toEqual([4, 1])
  const { x, width } = await boxOf(more)
  expect(x + width).toBeLessThanOrEqual(280)
})

test('the totals of a bill stay visible, but scroll with its lines on a low screen', async () => {
  const page = await startAs('manager')
  await open(page, '#/purchase/sparePurchase/sparePurchaseList')
  await visible(page, 'article').first().click()
  await visible(page, '.van-tab').nth(1).click()
  const totals = visible(page, '.totals')
  await totals.waitFor()
  const top = async () => (await boxOf(totals)).y
  await expect.poll(top).toBeLessThan(844)
  // The screen is now 844 wide and only 390 high. A top beyond 390 means that the totals lie below
  // the visible part and have to be scrolled to.
  await page.setViewportSize({ width: 844, height: 390 })
  await expect.poll(top).toBeGreaterThan(390)
})
