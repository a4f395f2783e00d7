/*
 * Measures the layout on a screen 320 pixels wide with text enlarged to 130%. Positions come from
 * the browser's own geometry, mostly from ranges around text, because the box of an element says
 * little about where its words begin, end or wrap. Each test waits for its content before
 * measuring, as an empty screen would have nothing to find wrong.
 */
import type { Page } from 'playwright-core'
import { expect, test } from 'vitest'
import { open, startAs, usePhones } from './phone'

usePhones()

/** A narrow phone whose user has made all text larger. */
async function startWithLargeText(language = 'zh'): Promise<Page> {
  const page = await startAs('manager', { viewport: { width: 320, height: 640 } })
  // The language is stored before the reload, so that the app starts with it. The style has to
  // follow the reload, which would discard it.
  await page.evaluate((code) => localStorage.setItem('lan', code), language)
  await page.reload({ waitUntil: 'networkidle' })
  await page.addStyleTag({ content: 'html { text-size-adjust: 130% }' })
  return page
}

/** The numbers and dates on the screen that begin on one line and end on another. */
const brokenNumbers = (page: Page) =>
  page.locator('#app-root').evaluate((screen) => {
    const broken: string[] = []
    const texts = document.createTreeWalker(screen, NodeFilter.SHOW_TEXT)
    while (texts.nextNode()) {
      const text = texts.currentNode as Text
      // A match begins and ends with a digit: '1,234.50' and '2024-05-01' are taken whole, a full
      // stop after them is left out, and a single digit is ignored because it can't break.
      for (const { 0: number, index } of text.data.matchAll(/\d[\d,.:/-]*\d/g)) {
        const range = document.createRange()
        range.setStart(text, index)
        range.setEnd(text, index + number.length)
        // A range has a rectangle on each line it touches. Two different tops mean that the number
        // continues on another line.
        if (new Set([...range.getClientRects()].map(({ top }) => top)).size > 1) broken.push(number)
      }
    }
    return broken
  })

test.each([
  ['a table of figures', '#/operation/BusinessAnalysis/MonthlyBudgetCompletionStatistics', '.value-grid dd'],
  ['cards', '#/operation/portCommission/PortChargesRecord', '.record-card'],
  ['quotations on a card', '#/purchase/sparePurchase/SpareQuotationList', '.card-entry'],
  ['a menu of months', '#/cost/comparMonthly/comparMonthlyList', '.van-dropdown-menu__title'],
])('no number or date breaks across two lines: %s', async (_, address, content) => {
  const page = await startWithLargeText()
  await open(page, address)
  await page.locator(content).first().waitFor()
  expect(await brokenNumbers(page)).toEqual([])
})

test('there is a gap between the shortcuts on Home', async () => {
  const page = await startWithLargeText('en')
  await open(page, '#/home')
  const titles = page.locator('.functions span')
  await titles.first().waitFor()
  const words = await titles.evaluateAll((elements) =>
    elements.map((element) => {
      // The range measures the words themselves; the box of the span could be wider than they are.
      const range = document.createRange()
      range.selectNodeContents(element)
      return range.getBoundingClientRect().toJSON()
    }),
  )
  // After slice(1), index points to the previous word. If that ends at 100 and this one starts at
  // 106, the gap is 6. A word at another height has no neighbour on its left and counts as
  // Infinity.
  const gaps = words.slice(1).map(({ left, top }, index) => (top === words[index].top ? left - words[index].right : Infinity))
  expect(Math.min(...gaps)).toBeGreaterThan(2)
})

test('on a card, the second of two values begins in the middle, or has a line of its own', async () => {
  const page = await startWithLargeText('en')
  await open(page, '#/spares/inventory')
  const seconds = page.locator('.card-line > span:nth-child(2)')
  await seconds.first().waitFor()
  // The offset from the left edge of the line as a share of its width: 0 is a line of its own, 0.5
  // the middle.
  const places = await seconds.evaluateAll((cells) =>
    cells.map((cell) => (cell.getBoundingClientRect().x - cell.parentElement!.getBoundingClientRect().x) / cell.parentElement!.offsetWidth),
  )
  // Rounding to one decimal lets 0.52 pass as 0.5. Equal sets also require that both cases occur
  // on the screen.
  expect(new Set(places.map((place) => Math.round(place * 10) / 10))).toEqual(new Set([0, 0.5]))
})
