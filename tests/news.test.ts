/*
 * This test reads an article from the end of a filtered news list and goes back. The list must
 * then stand at the same place without asking the server again. Finally the article is opened once
 * more and must survive a reload.
 */
import type { Page } from 'playwright-core'
import { expect, test } from 'vitest'
import { open, startAs, usePhones, waitForScreen } from './phone'

usePhones()

const scrollPosition = (page: Page) => page.locator('.kept-scroll').last().evaluate((area) => area.scrollTop)

test('going back from an article shows the same place in the list, without a new request', async () => {
  const page = await startAs('officer')
  await open(page, '#/news')
  await page.locator('.van-dropdown-menu__item').first().click()
  await page.locator('.van-dropdown-item__option', { hasText: '公司新闻' }).click()
  const kinds = page.locator('.news-card p span')
  // An empty list doesn't pass, since the set must hold exactly this kind. That makes the poll
  // wait until the filtered articles are there.
  await expect.poll(async () => [...new Set(await kinds.allInnerTexts())]).toEqual(['公司新闻'])
  const covers = page.locator('.news-card img')
  // The natural width is 0 until an image has loaded.
  await expect.poll(() => covers.first().evaluate((cover: HTMLImageElement) => cover.naturalWidth)).toBeGreaterThan(0)

  // Scrolling to the end of the first page loads the second, which is the last.
  await kinds.last().scrollIntoViewIfNeeded()
  await page.getByText('没有更多').waitFor()
  const card = page.locator('.news-card').last()
  await card.scrollIntoViewIfNeeded()
  const place = await scrollPosition(page)
  // At 0, a list that had jumped back to the top would look the same as one that kept its place.
  expect(place).toBeGreaterThan(0)
  const title = await card.locator('h3').innerText()
  await card.click()
  await waitForScreen(page, '#/news/newsShow')
  await page.getByRole('heading', { name: title }).waitFor()

  const calls: string[] = []
  // Listening starts after the article is shown, so its own requests don't count.
  page.on('request', (request) => request.url().includes('/pb/') && calls.push(request.url()))
  await page.locator('.van-nav-bar__left').last().click()
  await waitForScreen(page, '#/news')
  await expect.poll(() => scrollPosition(page)).toBe(place)
  // Comes after the poll for the scroll position, when the list is back on the screen.
  expect(calls).toEqual([])

  await card.click()
  await page.getByRole('heading', { name: title }).waitFor()
  await page.reload()
  await page.getByRole('heading', { name: title }).waitFor()
})
