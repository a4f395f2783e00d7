import { expect, test } from 'vitest'
import { open, reaches, startAs, usePhones } from './phone'

usePhones()

/** What a screen reader says of what has the focus, and whether the eye finds it. */
const focused = () => {
  const { role, tagName, textContent, ariaLabel } = document.activeElement!
  const { outlineStyle } = getComputedStyle(document.activeElement!)
  return { is: role ?? tagName, says: ariaLabel ?? textContent!.trim(), seen: outlineStyle !== 'none' }
}

test('who hears the screen and works by keys finds a task, its approval and the way back', async () => {
  const page = await startAs('manager')
  await page.getByRole('heading', { name: '首页', level: 1 }).waitFor()
  const task = page.getByRole('link', { name: '航次任务书待审核' }).first()
  await task.press('Enter')
  await page.getByRole('heading', { name: '航次任务书', level: 1 }).waitFor()
  await page.getByRole('button', { name: '通过' }).press('Enter')
  await page.getByRole('heading', { name: '审核意见', level: 1 }).waitFor()
  await page.getByRole('button', { name: '取消' }).press('Enter')

  // The first that the keys reach on a screen is the way back, then come its tabs.
  await page.getByRole('button', { name: '返回' }).waitFor()
  await page.keyboard.press('Tab')
  expect(await page.evaluate(focused)).toEqual({ is: 'BUTTON', says: '返回', seen: true })
  await page.keyboard.press('Tab')
  await page.keyboard.press('ArrowRight')
  await page.keyboard.press('Enter')
  await page.getByRole('tab', { name: '货物信息', selected: true }).waitFor()
  await page.getByRole('button', { name: '返回' }).press('Enter')
  await reaches(page, '#/home')
})

test.each([
  ['the reason of a return', '/task', '航次任务书待审核', '退回'],
  ['the name of a new folder', '/clouddisk', '新建文件夹'],
])('%s can be typed at once', async (_, address, ...taps) => {
  const page = await startAs('manager')
  await open(page, address)
  for (const name of taps) await page.getByRole('link', { name }).or(page.getByRole('button', { name })).first().tap()
  const field = page.locator('textarea, [role=dialog] input')
  await expect.poll(() => field.evaluate((one) => one === document.activeElement)).toBe(true)
  await page.keyboard.type('海图')
  expect(await field.inputValue()).toBe('海图')
})

test('a finger leaves no mark on what it has tapped', async () => {
  const page = await startAs('manager')
  const tab = page.getByRole('tab', { name: '提醒' })
  await tab.tap()
  expect(await page.evaluate(focused)).toEqual({ is: 'tab', says: '提醒', seen: false })
})
