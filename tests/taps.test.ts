import { expect, test } from 'vitest'
import { animated, logIn, open, reaches, screenOf, startApplication, startAs, usePhones } from './phone'

usePhones()

const ways = ['#/operation/operationMenu', '#/operation/budgetPlan/budgetPlanMenu', '#/operation/budgetPlan/yearlyBudget/yearlyBudgetMenu'] as const

test('the second of two hasty taps does nothing on the screen that has come, also when it arrives late; the third counts', async () => {
  const page = await startAs('manager', animated)
  await open(page, ways[0])
  const cell = page.locator('.van-cell', { hasText: '预算计划' })
  const { x, y, width, height } = (await cell.boundingBox())!
  const phone = await page.context().newCDPSession(page)
  const start = performance.timeOrigin + performance.now()
  /** The finger touches the first entry of the menu, so many milliseconds after the start. */
  const touch = async (milliseconds: number) => {
    const timestamp = (start + milliseconds) / 1000
    const touchPoints = [{ x: x + width / 2, y: y + height / 2 }]
    await phone.send('Input.dispatchTouchEvent', { type: 'touchStart', touchPoints, timestamp })
    await phone.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [], timestamp: timestamp + 0.05 })
  }

  await touch(0)
  await reaches(page, ways[1])
  await touch(250)
  await page.waitForTimeout(300)
  expect(screenOf(page)).toBe(ways[1])
  await touch(500)
  await reaches(page, ways[2])
})

test('two taps on the arrow are one step, also on a phone that has not made it yet', async () => {
  const page = await startAs('manager', animated)
  for (const address of ways) await open(page, address)
  await page.locator('.van-nav-bar__title', { hasText: '年度预算' }).waitFor()
  await page.locator('.van-nav-bar__left').evaluate((arrow: HTMLElement) => {
    arrow.click()
    arrow.click()
  })
  await reaches(page, ways[1])
  await page.waitForTimeout(300)
  expect(screenOf(page)).toBe(ways[1])
})

test('the first tap on Home counts, however slowly the sign of the login fades', async () => {
  const page = await startApplication(animated)
  await page.addStyleTag({ content: ':root { --van-duration-base: 60s }' })
  await logIn(page, 'manager')
  await page.getByRole('button', { name: '消息' }).tap()
  await reaches(page, '#/message')
})
