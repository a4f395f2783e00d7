/*
 * Operates the app by keyboard and by touch, and checks where the focus goes and whether it can be
 * seen. Elements are found by role and accessible name, so a lost label or heading level fails a
 * test as well. The state of the focus is read inside the browser, from the element that is active
 * at that moment.
 */
import { expect, test } from 'vitest'
import { open, startAs, usePhones, waitForScreen } from './phone'

usePhones()

/** The role and the name of the focused element, as a screen reader reads them, and whether it has an outline. */
const focused = () => {
  // Runs in the browser through evaluate, so it can use nothing from this module. A native button
  // has no role attribute and is reported by its tag name, 'BUTTON', while a tab reports its
  // explicit role, 'tab'.
  const { role, tagName, textContent, ariaLabel } = document.activeElement!
  const { outlineStyle } = getComputedStyle(document.activeElement!)
  return { role: role ?? tagName, name: ariaLabel ?? textContent!.trim(), hasOutline: outlineStyle !== 'none' }
}

test('with a keyboard and a screen reader, a user can open a task and its approval, and go back', async () => {
  const page = await startAs('manager')
  await page.getByRole('heading', { name: '首页', level: 1 }).waitFor()
  const task = page.getByRole('link', { name: '航次任务书待审核' }).first()
  await task.press('Enter')
  await page.getByRole('heading', { name: '航次任务书', level: 1 }).waitFor()
  await page.getByRole('button', { name: '通过' }).press('Enter')
  await page.getByRole('heading', { name: '审核意见', level: 1 }).waitFor()
  await page.getByRole('button', { name: '取消' }).press('Enter')

  // The Tab key reaches the back button first, and then the tabs.
  await page.getByRole('button', { name: '返回' }).waitFor()
  await page.keyboard.press('Tab')
  expect(await page.evaluate(focused)).toEqual({ role: 'BUTTON', name: '返回', hasOutline: true })
  await page.keyboard.press('Tab')
  // The arrow key moves along the tabs, and Enter then selects the one it has reached.
  await page.keyboard.press('ArrowRight')
  await page.keyboard.press('Enter')
  await page.getByRole('tab', { name: '货物信息', selected: true }).waitFor()
  await page.getByRole('button', { name: '返回' }).press('Enter')
  await waitForScreen(page, '#/home')
})

test.each([
  ['the reason of a return', '/task', '航次任务书待审核', '退回'],
  ['the name of a new folder', '/clouddisk', '新建文件夹'],
])('the field for %s has the focus when it appears', async (_, address, ...taps) => {
  const page = await startAs('manager')
  await open(page, address)
  // A name may belong to a link or to a button. The taps run in order, since the first can open
  // the screen that holds the second.
  for (const name of taps) await page.getByRole('link', { name }).or(page.getByRole('button', { name })).first().tap()
  const field = page.locator('textarea, [role=dialog] input')
  await expect.poll(() => field.evaluate((element) => element === document.activeElement)).toBe(true)
  // The keys go to whatever has the focus, not to the located field, so the text arrives only if
  // the focus is really there.
  await page.keyboard.type('海图')
  expect(await field.inputValue()).toBe('海图')
})

test('an element that was tapped with a finger shows no focus outline', async () => {
  const page = await startAs('manager')
  const tab = page.getByRole('tab', { name: '提醒' })
  await tab.tap()
  expect(await page.evaluate(focused)).toEqual({ role: 'tab', name: '提醒', hasOutline: false })
})
