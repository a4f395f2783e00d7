/*
 * Switches the app to English, first with its assets blocked and then with them available, and
 * follows the title of the visible screen.
 */
import { expect, test } from 'vitest'
import { open, startAs, usePhones } from './phone'

usePhones()

test('a new language applies once its texts have loaded, also to screens that are opened later', async () => {
  const page = await startAs('manager')
  const title = page.locator('.van-nav-bar__title').filter({ visible: true })
  const english = page.locator('.van-cell').nth(1)
  await open(page, '#/setup')
  await title.getByText('设置').waitFor()

  // With asset requests aborted, the new texts can't load, so the title must stay Chinese until a
  // second attempt succeeds.
  await page.route(/assets/, (route) => route.abort())
  await english.click()
  await page.getByText('加载失败').waitFor()
  expect(await title.innerText()).toBe('设置')

  await page.unrouteAll()
  await english.click()
  await title.getByText('Settings').waitFor()
  await open(page, '#/operation/shipDispatch/dynamicReport')
  await title.getByText('Ship reports').waitFor()
})
