/*
 * Checks that quick taps neither open nor leave a screen too many, and that a fading toast doesn't
 * block a tap. The pages start with the animated option, and the screen's address shows what a tap
 * did.
 */
import { expect, test } from 'vitest'
import { animated, open, screenOf, startApplication, startAs, submitLogin, usePhones, waitForScreen } from './phone'

usePhones()

const menus = [
  '#/operation/operationMenu',
  '#/operation/budgetPlan/budgetPlanMenu',
  '#/operation/budgetPlan/yearlyBudget/yearlyBudgetMenu',
] as const

test('the second tap of a double tap does nothing on the screen that the first has opened; a third one counts', async () => {
  const page = await startAs('manager', animated)
  await open(page, menus[0])
  const cell = page.locator('.van-cell', { hasText: '预算计划' })
  // Measured once, before the first touch, so later touches hit the same point on whatever screen
  // is there by then.
  const { x, y, width, height } = (await cell.boundingBox())!
  const phone = await page.context().newCDPSession(page)
  const start = performance.timeOrigin + performance.now()
  /** Touches the first menu item. The event's time stamp is this many milliseconds after the start. */
  const touch = async (milliseconds: number) => {
    // The protocol expects seconds since the epoch. So touch(250) is stamped a quarter of a second
    // after the start, however long the steps between really took.
    const timestamp = (start + milliseconds) / 1000
    const touchPoints = [{ x: x + width / 2, y: y + height / 2 }]
    await phone.send('Input.dispatchTouchEvent', { type: 'touchStart', touchPoints, timestamp })
    await phone.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [], timestamp: timestamp + 0.05 })
  }

  await touch(0)
  await waitForScreen(page, menus[1])
  await touch(250)
  // Leaves time for a wrong navigation, which an immediate check would miss.
  await page.waitForTimeout(300)
  expect(screenOf(page)).toBe(menus[1])
  await touch(500)
  await waitForScreen(page, menus[2])
})

test('two quick taps on the back arrow go back only one screen', async () => {
  const page = await startAs('manager', animated)
  // Fills the history in order: one step back from the third menu gives menus[1], two would give
  // menus[0].
  for (const address of menus) await open(page, address)
  await page.locator('.van-nav-bar__title', { hasText: '年度预算' }).waitFor()
  // Both clicks run in one call in the page, so no rendering comes between them.
  await page.locator('.van-nav-bar__left').evaluate((arrow: HTMLElement) => {
    arrow.click()
    arrow.click()
  })
  await waitForScreen(page, menus[1])
  await page.waitForTimeout(300)
  expect(screenOf(page)).toBe(menus[1])
})

test('a tap on Home works while the loading toast of the login is still fading', async () => {
  const page = await startApplication(animated)
  // Must precede the login, so that the toast's fade lasts long enough to overlap the tap.
  await page.addStyleTag({ content: ':root { --van-duration-base: 60s }' })
  await submitLogin(page, 'manager')
  await page.getByRole('button', { name: '消息' }).tap()
  await waitForScreen(page, '#/message')
})
