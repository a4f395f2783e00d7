import type { Page } from 'playwright-core'
import { expect, test } from 'vitest'
import { countWaiting, open, openItem, reaches, startAs, usePhones } from './phone'

usePhones()

const back = (page: Page) => page.locator('.van-nav-bar__left:visible').click()

async function decide(page: Page, button: string, opinion = ''): Promise<void> {
  await page.getByRole('button', { name: button }).click()
  await page.locator('.van-dialog textarea').fill(opinion)
  await page.locator('.van-dialog__confirm').click()
}

test('a freight settlement whose sums agree with its voyages is approved, and waits no longer', async () => {
  const page = await startAs('manager')
  await open(page, '/FreightSettlementList')
  const cards = page.locator('.record-card')
  await cards.nth(1).waitFor()
  const [before, chosen] = [await countWaiting(page), await cards.nth(1).innerText()]
  await cards.nth(1).click()

  await page.getByRole('tab', { name: '结算明细' }).click()
  const panels = page.locator('.child-panels .van-collapse-item')
  await panels.nth(1).waitFor()
  for (const panel of (await panels.all()).slice(1)) await panel.locator('.van-collapse-item__title').click()
  for (const label of ['数量', '运费金额', '费用小计', '附加运费', '税金', '应收合计']) {
    const cells = panels.locator('dl > div', { has: page.getByText(label, { exact: true }) })
    const values = await cells.locator('dd').allInnerTexts()
    const [total, ...voyages] = values.map((value) => (value === '--' ? 0 : Number(value)))
    expect(voyages.length, label).toBeGreaterThan(1)
    expect(total, label).toBeCloseTo(voyages.reduce((sum, value) => sum + value, 0), 3)
  }

  const records: string[] = []
  page.on('request', (request) => void (/selectDetail/.test(request.url()) && records.push(request.url())))
  await decide(page, '审核通过')
  await reaches(page, '#/FreightSettlementList')
  await expect.poll(() => countWaiting(page)).toBe(before - 1)
  expect(records, 'a record that is left is not asked for').toEqual([])
  await expect.poll(() => cards.allInnerTexts()).not.toContain(chosen)
})

test('after a look at its form, an appraisal is approved on the task list, and a job responsibility returned', async () => {
  const page = await startAs('manager')
  const form = page.locator('.template-file button')
  const openTask = async (title: string) => {
    await page.getByText(/^运营管理 \(/).click()
    await openItem(page, title)
    await page.getByRole('tab', { name: '模板文件' }).click()
    await form.click()
  }
  await open(page, '/task')
  await openTask('绩效考核待审核')
  await reaches(page, '#/public/fileshow')
  await back(page)
  // The record is as it was left.
  await form.waitFor()
  await decide(page, '审核通过')
  await reaches(page, '#/task')

  await openTask('岗位职责待审核')
  await page.locator('.van-image-preview img').waitFor()
  await page.goBack()
  await page.locator('.van-image-preview').waitFor({ state: 'hidden' })
  await decide(page, '退回', '职责描述不完整')
  await reaches(page, '#/task')
})
