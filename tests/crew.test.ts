import type { Page } from 'playwright-core'
import { expect, test } from 'vitest'
import { simulateFaults } from '../server/trouble'
import { countWaiting, open, openItem, reaches, startAs, usePhones } from './phone'

usePhones()

const statistics = '/crew/statisticalAnalysis/'
const chart = (page: Page) => page.locator('.chart-picture')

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
  simulateFaults([{ path: 'getCrtDuty', status: 500 }])
  await choose(page, '证书职务')
  const retry = page.getByRole('button', { name: '重试' })
  await retry.waitFor()
  expect(await chart(page).count()).toBe(0)
  simulateFaults([])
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
  await page.getByRole('button', { name: '重试' }).click()
  await chart(page).getByText('本科').waitFor()
})

const hold = (page: Page, ...keys: string[]) =>
  page.evaluate((resourceIds) => localStorage.setItem('rules', JSON.stringify({ resourceIds })), keys)

test('who may only see the crew on board sees what there is of a seafarer at once', async () => {
  const page = await startAs('manager')
  await hold(page, 'CrewOnShip-Review')
  await open(page, '/crew/home')
  await page.getByText('船员库').click()
  await page.getByText('无权限使用此功能').waitFor()
  // An address that names nobody leads back, and asks for nobody's records.
  await open(page, '/crew/crews/detail')
  await reaches(page, '#/crew/home')
  await page.getByText('在船船员').click()
  await page.locator('.record-card h3').first().click()
  await reaches(page, '#/crew/crews/detail')
  await page.locator('.record-card', { hasText: '交班人' }).waitFor()
  expect(await page.locator('.van-tab').allInnerTexts()).toEqual(['交接班', '考核'])
})

// The decisions of the next test take tasks off the list.
test('each kind of crew task opens its record, also after a reload; some are only read', { timeout: 90_000 }, async () => {
  const page = await startAs('manager')
  const value = () => page.locator('.cell-group dd').first().innerText()
  for (const [list, title, address, isDecided] of [
    ['task', '船员面试待审核', 'assess/detail', true],
    ['task', '船员调配计划待审核', 'schedule/detail', true],
    ['task', '年度培训计划待审核', 'training/annualTrainingPlanDetail', true],
    ['task', '船员培训申请待查看', 'training/detail', false],
    ['task', '交接班记录待查看', 'change/detail', false],
    ['task', '离船考核待查看', 'evaluation/disembark/detail', false],
    ['task', '在船考核待查看', 'evaluation/examination/detail', false],
    ['remind', '船员在船即将满六个月', 'crews/detail', false],
  ] as const) {
    await open(page, `/task?type=${list}`)
    await page.getByText(/^船员管理 \(/).click()
    await openItem(page, title)
    await reaches(page, `#/crew/${address}`)
    await expect.poll(value, { message: title }).toMatch(/[^-]/)
    expect([title, await page.getByRole('button', { name: '通过' }).count()]).toEqual([title, Number(isDecided)])
  }
  const shown = await value()
  await page.reload()
  await expect.poll(value).toBe(shown)
})

test('each kind of crew record is approved or returned, and one less waits', { timeout: 90_000 }, async () => {
  const page = await startAs('manager')
  const trainings = ['systemRecords', 'beforeSailing', 'trainingNeeds', 'annualTrainingPlan', 'trainingProgramme', 'trainingRecord']
  const lists = ['crewResume/list', 'assess/list', 'schedule/list', ...trainings.map((name) => `training/${name}List`)]
  for (const [index, list] of lists.entries()) {
    // The list before would still show its own count.
    await open(page, '/crew/home')
    await page.getByText('船员库').waitFor()
    await open(page, `/crew/${list}`)
    await expect.poll(() => countWaiting(page)).toBeGreaterThan(0)
    const count = await countWaiting(page)
    await page.locator('.record-card h3').first().click()
    await page.getByRole('button', { name: '退回' }).waitFor()
    await page.getByRole('button', { name: index % 2 ? '退回' : '通过' }).click()
    if (index % 2) await page.locator('textarea').fill('请补充附件')
    await page.getByRole('button', { name: '完成' }).click()
    await reaches(page, `#/crew/${list}`)
    await expect.poll(() => countWaiting(page), { message: list }).toBe(count - 1)
  }
})
