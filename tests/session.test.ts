import type { Page } from 'playwright-core'
import { expect, test } from 'vitest'
import { endAllSessions } from '../server/sessions'
import { simulateFaults } from '../server/trouble'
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
  simulateFaults([{ response: 'none' }])
  await open(page, '#/cert/list')
  await page.getByText('服务器失去连接').waitFor()
  await page.getByRole('button', { name: '确定' }).click()
  simulateFaults([])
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

const dialog = (page: Page, text: string) => page.getByRole('dialog').getByText(text)
const elsewhere = '已在其他页面退出或重新登录'

/** Another page of the same browser. */
async function openPage(first: Page): Promise<Page> {
  const page = await first.context().newPage()
  await page.goto(first.url().replace(/#.*/, ''))
  await page.locator('[name=username]').waitFor()
  return page
}

/** A page with a copy of the session, as the browser opens when the user duplicates a page. */
async function copyPage(first: Page, address: string): Promise<Page> {
  const opened = first.waitForEvent('popup')
  await first.evaluate((to) => void window.open(to), first.url().replace(/#.*/, address))
  const page = await opened
  await reaches(page, address || '#/login')
  return page
}

/** From its next start on, the page hears nothing of what other pages store, as if it were asleep. */
const makeDeaf = (page: Page) =>
  page.addInitScript(() => addEventListener('storage', (event) => event.stopImmediatePropagation()))

/** An address that is opened while the page still starts would be lost. */
const reloadHome = async (page: Page) => {
  await page.reload()
  await page.locator('.work-item').first().waitFor()
}

const openDecision = async (page: Page) => {
  await open(page, '#/operation/shipDispatch/dynamicReport')
  await page.locator('.record-card').first().click()
  await page.getByRole('button', { name: '通过' }).click()
  await page.getByRole('button', { name: '完成' }).waitFor()
}

test('a second page changes nothing in the first, and a logout ends the session in all of its pages', async () => {
  const page = await startAs('manager')
  const others = [await openPage(page), await copyPage(page, '')]
  await reloadHome(page)
  expect(screenOf(page)).toBe('#/home')

  const copy = await copyPage(page, '#/setup')
  await copy.getByText('退出登录').click()
  await reaches(copy, '#/login')
  await dialog(page, elsewhere).waitFor()
  await reaches(page, '#/login')
  for (const other of [copy, ...others]) expect(await other.getByRole('dialog').count()).toBe(0)
})

test('a page that is busy while another user logs in gets its decision through, and leaves the new session alone', async () => {
  const page = await startAs('manager')
  let arrive = () => {}
  const arrival = new Promise<void>((resolve) => (arrive = resolve))
  await page.route(/workflow\/api\/handle/, (route) => arrival.then(() => route.continue()))
  await openDecision(page)
  const decided = page.waitForResponse(/workflow\/api\/handle/)
  await page.getByRole('button', { name: '完成' }).click()

  const other = await openPage(page)
  await enter(other, 'captain')
  await dialog(page, elsewhere).waitFor()
  await reaches(page, '#/login')
  arrive()
  expect(await (await decided).json()).toMatchObject({ code: '200' })
  await page.getByRole('button', { name: '确定' }).click()
  await page.getByRole('dialog').waitFor({ state: 'hidden' })
  expect(await page.locator('.van-toast').filter({ visible: true }).count()).toBe(0)

  await reloadHome(other)
  await open(other, '#/userinfo')
  await other.getByText('王海涛').first().waitFor()
})

test.each<[string, (page: Page) => Promise<unknown>]>([
  ['comes back', (page) => page.evaluate(() => document.dispatchEvent(new Event('visibilitychange')))],
  ['sends something', (page) => page.getByRole('button', { name: '完成' }).click()],
  ['opens a screen', (page) => open(page, '#/userinfo')],
  ['is restored by the browser', (page) => page.reload()],
])('a page that was asleep while another user logged in leaves as soon as it %s', async (_, act) => {
  const page = await startAs('manager')
  await makeDeaf(page)
  await reloadHome(page)
  await openDecision(page)
  const other = await openPage(page)
  await enter(other, 'captain')
  expect(screenOf(page)).toBe('#/public/audit')

  const sent: string[] = []
  page.on('request', (request) => void (request.url().includes('/pb/') && sent.push(new URL(request.url()).pathname)))
  await act(page)
  await dialog(page, elsewhere).waitFor()
  await reaches(page, '#/login')
  await page.locator('[name=username]').waitFor()
  expect(sent.filter((path) => !path.endsWith('/getCompany'))).toEqual([])
  expect(await other.evaluate(() => localStorage.getItem('userInfo'))).toBeTruthy()
})
