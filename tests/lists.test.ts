/*
 * Checks that lists keep their place, load at the right moment and hold their layout. Most tests
 * work on the voyage reports, opened from their menu as a user would, because going back and
 * returning to a kept list are part of what is checked. Scroll positions and boxes are noted
 * before a step and compared after it. Timing matters throughout: listeners and delays are set up
 * before the action they are meant to catch.
 */
import type { Page } from 'playwright-core'
import { expect, test } from 'vitest'
import { simulateFaults } from '../server/trouble'
import { animated, open, screenOf, startAs, usePhones, waitForScreen } from './phone'

usePhones()

const menu = '#/operation/shipDispatch/voyageReport/voyageReportMenu'
const reports = '#/operation/shipDispatch/voyageReport/endVoyageReport'
const cards = (page: Page) => page.locator('.record-card')

async function openReports(): Promise<Page> {
  const page = await startAs('manager', animated)
  await open(page, menu)
  await page.getByText('航次结束报告').first().tap()
  await cards(page).first().waitFor()
  return page
}

async function searchFor(page: Page, text: string): Promise<void> {
  await page.locator('.van-search input').fill(text)
  await page.locator('.van-search input').press('Enter')
}

test('after going back from a record, its row is at the same place while the list reloads', async () => {
  const page = await openReports()
  await page.locator('.van-dropdown-menu__item').first().tap()
  await page.locator('.van-dropdown-item__option:visible').first().tap()
  // Scrolling to the last card makes the list load more rows, and the count tells the poll when to
  // stop. More than 30 are needed so that the row used below lies well down the list.
  const scrollOn = async () => {
    await cards(page).last().scrollIntoViewIfNeeded()
    return cards(page).count()
  }
  await expect.poll(scrollOn, { timeout: 20_000 }).toBeGreaterThan(30)
  const card = cards(page).nth(28)
  await card.scrollIntoViewIfNeeded()
  // Text and position are noted before the tap, since both must be the same after the return.
  const [text, place] = [await card.innerText(), await card.boundingBox()]
  await card.tap()
  await waitForScreen(page, `${reports}Detail`)

  // The wait starts before going back, or a quick response could be missed. The list asks for 40
  // rows at once here, enough to include the 29th.
  const allRows = page.waitForResponse(/getPageByCondition.*pageSize=40/)
  await page.goBack()
  await allRows
  // The second animation frame comes after the first has been drawn, so the new rows are on the
  // screen when they are measured.
  await page.evaluate(() => new Promise((drawn) => requestAnimationFrame(() => requestAnimationFrame(drawn))))
  expect(await card.innerText()).toBe(text)
  expect((await card.boundingBox())?.y).toBeCloseTo(place!.y, 0)
})

test('a list keeps its scroll position although a row was tapped while it was still scrolling', async () => {
  const page = await openReports()
  const area = page.locator('.kept-scroll', { has: cards(page) })
  const position = () => area.evaluate(({ scrollTop }) => scrollTop)
  // The listener must exist before the scroll position changes; otherwise the event could pass
  // unseen and the test would hang.
  const scrolled = area.evaluate(
    (element) => new Promise((resolve) => element.addEventListener('scroll', resolve, { once: true })),
  )
  await area.evaluate((element) => void (element.scrollTop = 500))
  await scrolled
  // Scrolling and clicking in one step means that the click is handled before the scroll event for
  // the last 10 pixels has fired.
  await cards(page).nth(3).evaluate((card: HTMLElement) => {
    card.closest('.kept-scroll')!.scrollTop += 10
    card.click()
  })
  await waitForScreen(page, `${reports}Detail`)
  await page.goBack()
  await cards(page).first().waitFor()
  // A precision of -2 accepts a difference below 50, so both 500 and 510 pass, but a list that was
  // reset to 0 fails.
  await expect.poll(position).toBeCloseTo(500, -2)
})

test('an empty list can be pulled down anywhere to reload, and then says that the connection is lost', async () => {
  const page = await openReports()
  await searchFor(page, 'no such report')
  const empty = page.locator('.failure-page')
  await expect.poll(() => empty.innerText()).toBe('暂无数据')

  await page.context().setOffline(true)
  // A tap can't express a pull, so raw touch events are sent through the browser's debugging
  // protocol.
  const finger = await page.context().newCDPSession(page)
  const touch = (type: string, y?: number) =>
    finger.send('Input.dispatchTouchEvent', { type: type as 'touchStart', touchPoints: y ? [{ x: 200, y }] : [] })
  await touch('touchStart', 640)
  // The finger moves from 640 down to 820 in steps of 20, starting far below the top of the list.
  // The end of the touch is sent without any points.
  for (let y = 640; y <= 820; y += 20) await touch('touchMove', y)
  await touch('touchEnd')
  await expect.poll(() => empty.innerText()).toBe('网络连接已断开，请检查网络')
})

test('while a filter menu is open, one tap on the back arrow leaves the list', async () => {
  const page = await openReports()
  await page.locator('.van-dropdown-menu__item').first().tap()
  await page.locator('.van-dropdown-item__option:visible').first().waitFor()
  await page.locator('.van-nav-bar__left').tap()
  await expect.poll(() => cards(page).count()).toBe(0)
  expect(screenOf(page)).toBe(menu)
})

test('a list in a tab loads its rows only when the tab is opened', async () => {
  const page = await startAs('manager', animated)
  const requests: string[] = []
  page.on('request', (request) => void (/certificate.+Page/i.test(request.url()) && requests.push(request.url())))
  await open(page, '#/cert/list')
  await cards(page).first().tap()
  await waitForScreen(page, '#/cert/detail')
  // Opening the second tab also renders the third one in advance, but must not load its rows.
  await page.locator('.van-tab').nth(1).tap()
  await page.waitForLoadState('networkidle')
  // Counting begins only once the network is quiet, so late requests of the second tab aren't
  // attributed to the third.
  const before = requests.length
  await page.locator('.van-tab').nth(2).tap()
  await cards(page).first().waitFor()
  // One more request shows both that the third tab had not loaded in advance and that it loads
  // just once.
  expect(requests.length).toBe(before + 1)
})

test('a very long ship name does not make the page wider than the screen', async () => {
  const page = await startAs('manager')
  const stock = '#/spares/inventory'
  await page.evaluate((address) => {
    const user = JSON.parse(localStorage.user)
    // Makes a word of 99 letters with no place to break. The app reads the stored user when it
    // starts, hence the reload, and the address is set before it so that the right screen opens.
    user.vessels[0].vesselName = 'Bartholomew'.repeat(9)
    localStorage.user = JSON.stringify(user)
    location.hash = address
    location.reload()
  }, stock)
  await page.locator('.van-dropdown-menu__item', { hasText: 'Bartholomew' }).click()
  await page.locator('.van-dropdown-item__option', { hasText: 'Bartholomew' }).waitFor()
  // Both widths are compared with 390, because on a phone the inner width can grow together with
  // content that is too wide.
  expect(await page.evaluate(() => [document.scrollingElement!.scrollWidth, innerWidth])).toEqual([390, 390])
})

test('work items do not move when their counts arrive', async () => {
  const page = await startAs('manager')
  // The counts come a second later than the work items, which leaves time to measure an item
  // before the areas appear.
  simulateFaults([{ path: 'remindTask/query/getCounts', delay: 1000 }])
  await open(page, '#/task?type=remind')
  const item = page.locator('.work-item:visible').first()
  await item.waitFor()
  const areas = page.locator('.areas .van-tab')
  // If the areas were already there, the position noted next would prove nothing.
  expect(await areas.count()).toBe(0)
  const place = await item.boundingBox()
  await areas.first().waitFor()
  expect(await item.boundingBox()).toEqual(place)
})
