import type { Page } from 'playwright-core'
import { expect, test } from 'vitest'
import { setTroubles } from '../server/trouble'
import { startAs, usePhones } from './phone'

usePhones()

const statistics = '/crew/statisticalAnalysis/'
const chart = (page: Page) => page.locator('.chart-card .picture')
const open = (page: Page, address: string) => page.evaluate((to) => void (location.hash = to), address)

async function choose(page: Page, dimension: string): Promise<void> {
  await page.locator('.van-dropdown-menu__item').click()
  await page.locator('.van-dropdown-item__option', { hasText: dimension }).click()
}

test('manpower by native place: the last province can be reached, in bars and in lines', async () => {
  const page = await startAs('manager')
  const asked: string[] = []
  page.on('request', (request) => asked.push(...(/humanStatistics\/query\/\w+/.exec(request.url()) ?? [])))
  await open(page, `${statistics}manpowerStatistics`)
  await chart(page).getByText('本科').waitFor()
  await choose(page, '籍贯')
  const last = chart(page).getByText('澳门')
  const isInSight = () => last.evaluate((name) => name.getBoundingClientRect().right <= innerWidth)
  expect(await isInSight()).toBe(false)
  await last.scrollIntoViewIfNeeded()
  expect(await isInSight()).toBe(true)

  await page.getByRole('button', { name: '折线图' }).click()
  await last.waitFor()
  expect(asked.map((path) => path.split('/').pop())).toEqual(['getEducation', 'getPlaceOfOrigin'])

  // What was asked for answers the question, not what stood there before.
  setTroubles([{ path: 'getCrtDuty', status: 500 }])
  await choose(page, '证书职务')
  const retry = page.getByText('加载失败，点击重试')
  await retry.waitFor()
  expect(await chart(page).count()).toBe(0)
  setTroubles([])
  await retry.click()
  await chart(page).getByText('船长').waitFor()
  expect(await page.getByRole('button', { name: '折线图' }).getAttribute('aria-pressed')).toBe('true')
})

test('figures can be read where a poor line loses the chart library, until it is there', async () => {
  const page = await startAs('manager')
  await page.route(/assets\/ChartPicture.*js/, (route) => route.abort())
  await open(page, `${statistics}manpowerStatistics`)
  await page.getByRole('row', { name: '本科' }).waitFor()
  await page.unroute(/assets\/ChartPicture.*js/)
  await page.getByText('加载失败，点击重试').click()
  await chart(page).getByText('本科').waitFor()
})
