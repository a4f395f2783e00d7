import type { Page } from 'playwright-core'
import { expect, test } from 'vitest'
import { endAllSessions } from '../server/sessions'
import { setTroubles } from '../server/trouble'
import { enter, logIn, open, reaches, screenOf, startApplication, startAs, usePhones } from './phone'

usePhones()

const list = '#/operation/shipDispatch/voyageReport/endVoyageReport'

test('a session that the server has ended is told once, and leads to the login screen', async () => {
  const page = await startAs('manager')
  const refused: string[] = []
  const logouts: string[] = []
  page.on('response', (response) => {
    if (response.status() !== 401) return
    ;(response.url().includes('/auth/api/logout') ? logouts : refused).push(response.url())
  })
  endAllSessions()
  await open(page, '#/cert/list')
  await page.getByText('登录超时,请重新登录').waitFor()
  await expect.poll(() => refused.length).toBeGreaterThan(2)

  await page.getByRole('button', { name: '确定' }).click()
  await reaches(page, '#/login')
  await page.getByRole('dialog').waitFor({ state: 'hidden' })
  await expect.poll(() => logouts.length).toBe(1)
  expect(await page.evaluate(() => localStorage.getItem('userInfo'))).toBeNull()
})

const refuses = async (page: Page) => {
  await page.getByText('登录超时,请重新登录').waitFor()
  await page.getByRole('button', { name: '确定' }).click()
  await page.getByPlaceholder('请输入用户名').waitFor()
}

test('nobody gets past the login screen without a session', async () => {
  const page = await startApplication()
  await page.goto(page.url().replace(/#.*/, '#/task'))
  await page.reload()
  await refuses(page)
})

test('a lost line or a logout without one leaves the phone to whoever has a password, and nothing of its last user', async () => {
  const page = await startAs('manager')
  await open(page, '#/userinfo')
  await page.getByText('陈志远').first().waitFor()
  setTroubles([{ answer: 'none' }])
  await open(page, '#/cert/list')
  await page.getByText('服务器失去连接').waitFor()
  await page.getByRole('button', { name: '确定' }).click()
  setTroubles([])
  await page.getByRole('button', { name: '注册' }).click()
  await reaches(page, '#/register')
  await page.goBack()
  await reaches(page, '#/login')
  await open(page, '#/userinfo')
  await refuses(page)

  await enter(page, 'captain')
  await open(page, '#/userinfo')
  await page.getByText('王海涛').first().waitFor()
  await open(page, '#/setup')
  await page.context().setOffline(true)
  await page.getByText('退出登录').click()
  await page.getByPlaceholder('请输入用户名').waitFor()
  await open(page, '#/home')
  await refuses(page)
})

test('a screen that could not be fetched can be asked for again, also when the application starts with it', async () => {
  const page = await startApplication()
  await page.route(/assets\/(?!index)/, (route) => route.abort())
  await page.reload()
  await logIn(page, 'manager')
  await page.getByText('加载失败').waitFor()
  expect(screenOf(page)).toBe('#/login')

  await page.goto(page.url().replace(/#.*/, list))
  await page.reload()
  await page.getByText('加载失败').waitFor()
  await page.unrouteAll()
  await page.getByRole('button', { name: '确定' }).click()
  await page.getByText('航次结束报告').waitFor()
})

test('a login shows that it goes on while the next screen is slow to come', async () => {
  const page = await startApplication()
  let connect = () => {}
  const connected = new Promise<void>((resolve) => (connect = resolve))
  await page.route(/assets\/screens/, (route) => connected.then(() => route.continue()))
  await page.reload()
  await logIn(page, 'manager')
  await page.locator('.van-button--loading').waitFor()
  await page.locator('.van-toast__loading').waitFor()
  connect()
  await reaches(page, '#/home')
  await page.locator('.van-toast__loading').waitFor({ state: 'hidden' })
})

test('a piece that is lost while the screens are fetched ahead does not hold up the others', async () => {
  const page = await startApplication()
  await page.route(/assets\/(zh|en)-/, (route) => route.abort())
  const others = page.waitForResponse(/assets\/screens-/)
  await page.reload()
  await others
})

test('the page starts afresh where it was when the connection is back', async () => {
  const page = await startAs('manager')
  await open(page, list)
  await reaches(page, list)
  // A request that the loss of the connection cuts off would lead to the login screen.
  await page.reload()
  await page.waitForLoadState('networkidle')
  const isOnline = () => page.evaluate(() => localStorage.getItem('isOnline'))

  await page.evaluate(() => void (document.title = 'before'))
  await page.context().setOffline(true)
  await expect.poll(isOnline).toBe('false')
  expect(screenOf(page)).toBe(list)

  const reloaded = page.waitForEvent('load')
  await page.context().setOffline(false)
  await reloaded
  expect(await page.title()).not.toBe('before')
  expect(await isOnline()).toBe('true')
  await reaches(page, list)
})

test('a first start shows Chinese, also on an English phone', async () => {
  const page = await startApplication({ locale: 'en-GB' })
  await page.getByPlaceholder('请输入用户名').waitFor()
  expect(await page.evaluate(() => localStorage.getItem('lan'))).toBe('zh')
})

test('a language cookie decides until the login screen applies the language of the device', async () => {
  const page = await startAs('manager')
  await page.context().addCookies([{ name: 'language', value: 'en', url: page.url() }])
  await page.goto(page.url().replace(/#.*/, list))
  await page.reload()
  await page.getByText('End-of-voyage reports').first().waitFor()
  await open(page, '#/login')
  await page.getByPlaceholder('请输入用户名').waitFor()
})
