/*
 * Checks in a real browser how a session begins and ends, and how the application starts, loads
 * its scripts and picks its language. Sessions are ended on the server, by a logout, by a lost
 * connection or by a login in another page of the same browser. Pages of one browser context share
 * `localStorage`, so one page's login or logout concerns the others. Faults are produced by
 * blocked routes, an offline browser context or the sample server. Waits for responses and events
 * are set up before the action that causes them, or they would miss it.
 */
import type { Page } from 'playwright-core'
import { expect, test } from 'vitest'
import { endAllSessions } from '../server/sessions'
import { simulateFaults } from '../server/trouble'
import { logIn, open, screenOf, startApplication, startAs, submitLogin, usePhones, waitForScreen } from './phone'

usePhones()

const list = '#/operation/shipDispatch/voyageReport/endVoyageReport'

test('if the server has ended the session, one message says so and the login screen opens', async () => {
  const page = await startAs('manager')
  const refused: string[] = []
  const logouts: string[] = []
  // Sorts the responses with status 401 into those of the logout and all others, since the two are
  // counted separately below.
  page.on('response', (response) => {
    if (response.status() !== 401) return
    ;(response.url().includes('/auth/api/logout') ? logouts : refused).push(response.url())
  })
  // The page isn't told. It finds out from the next requests, which the server refuses.
  endAllSessions()
  await open(page, '#/cert/list')
  await page.getByText('登录超时,请重新登录').waitFor()
  // At least three requests must be refused, or the test wouldn't prove that several refusals lead
  // to a single message.
  await expect.poll(() => refused.length).toBeGreaterThan(2)

  await page.getByRole('button', { name: '确定' }).click()
  await waitForScreen(page, '#/login')
  // One tap on 确定 was enough. A second message would keep a dialog open.
  await page.getByRole('dialog').waitFor({ state: 'hidden' })
  await expect.poll(() => logouts.length).toBe(1)
  expect(await page.evaluate(() => localStorage.getItem('userInfo'))).toBeNull()
})

const expectLoginRequired = async (page: Page) => {
  await page.getByText('登录超时,请重新登录').waitFor()
  await page.getByRole('button', { name: '确定' }).click()
  await page.getByPlaceholder('请输入用户名').waitFor()
}

test('without a session, the address of a screen leads to the login', async () => {
  const page = await startApplication()
  // Only the part after `#` changes, which doesn't load the page anew. The reload then starts the
  // application at this address.
  await page.goto(page.url().replace(/#.*/, '#/task'))
  await page.reload()
  await expectLoginRequired(page)
})

test('after a lost connection or a logout without one, each screen requires a login, and another user can log in', async () => {
  const page = await startAs('manager')
  await open(page, '#/userinfo')
  await page.getByText('陈志远').first().waitFor()
  // From here on the server doesn't answer, until the faults are cleared with an empty list.
  simulateFaults([{ response: 'none' }])
  await open(page, '#/cert/list')
  await page.getByText('服务器失去连接').waitFor()
  await page.getByRole('button', { name: '确定' }).click()
  simulateFaults([])
  // Visiting the registration and coming back must not revive the old session, which the next
  // address then proves.
  await page.getByRole('button', { name: '注册' }).click()
  await waitForScreen(page, '#/register')
  await page.goBack()
  await waitForScreen(page, '#/login')
  await open(page, '#/userinfo')
  await expectLoginRequired(page)

  await logIn(page, 'captain')
  await open(page, '#/userinfo')
  await page.getByText('王海涛').first().waitFor()
  await open(page, '#/setup')
  // The logout can't reach the server now, yet the device must forget the session: the Home screen
  // asks for a login.
  await page.context().setOffline(true)
  await page.getByText('退出登录').click()
  await page.getByPlaceholder('请输入用户名').waitFor()
  await open(page, '#/home')
  await expectLoginRequired(page)
})

test('if the script of a screen fails to load, the user can retry, also when the application starts with it', async () => {
  const page = await startApplication()
  // The lookahead spares files whose names begin with `index`, so the application itself starts
  // while the other files in `assets` fail.
  await page.route(/assets\/(?!index)/, (route) => route.abort())
  await page.reload()
  await submitLogin(page, 'manager')
  await page.getByText('加载失败').waitFor()
  expect(screenOf(page)).toBe('#/login')

  // Second case: the application starts directly with a screen whose script can't be loaded.
  await page.goto(page.url().replace(/#.*/, list))
  await page.reload()
  await page.getByText('加载失败').waitFor()
  // The block must be lifted before 确定 is tapped, because that tap loads the script again.
  await page.unrouteAll()
  await page.getByRole('button', { name: '确定' }).click()
  await page.getByText('航次结束报告').waitFor()
})

test('the login shows a loading state until the next screen has loaded', async () => {
  const page = await startApplication()
  let release = () => {}
  const released = new Promise<void>((resolve) => (release = resolve))
  // The scripts of the screens are delayed, not lost: they continue when `release()` is called, so
  // the loading state lasts long enough to be seen.
  await page.route(/assets\/screens/, (route) => released.then(() => route.continue()))
  await page.reload()
  await submitLogin(page, 'manager')
  await page.locator('.van-button--loading').waitFor()
  await page.locator('.van-toast__loading').waitFor()
  release()
  await waitForScreen(page, '#/home')
  await page.locator('.van-toast__loading').waitFor({ state: 'hidden' })
})

test('if one script fails to preload, the others are still preloaded', async () => {
  const page = await startApplication()
  await page.route(/assets\/(zh|en)-/, (route) => route.abort())
  // This wait is the check itself. It fails by timeout if the aborted language files stop the
  // preloading of the screens.
  const others = page.waitForResponse(/assets\/screens-/)
  await page.reload()
  await others
})

test('when the connection is back, the page reloads and shows the same screen', async () => {
  const page = await startAs('manager')
  await open(page, list)
  await waitForScreen(page, list)
  // Wait for all requests, because one that fails without a connection would open the login screen.
  await page.reload()
  await page.waitForLoadState('networkidle')
  // `localStorage` holds strings, so the values to compare are 'true' and 'false'.
  const isOnline = () => page.evaluate(() => localStorage.getItem('isOnline'))

  // Marks the current document. The title is lost only when the page is really loaded again, which
  // is checked below.
  await page.evaluate(() => void (document.title = 'before'))
  await page.context().setOffline(true)
  await expect.poll(isOnline).toBe('false')
  expect(screenOf(page)).toBe(list)

  const reloaded = page.waitForEvent('load')
  await page.context().setOffline(false)
  await reloaded
  expect(await page.title()).not.toBe('before')
  expect(await isOnline()).toBe('true')
  await waitForScreen(page, list)
})

test('a first start shows Chinese, also on an English phone', async () => {
  const page = await startApplication({ locale: 'en-GB' })
  await page.getByPlaceholder('请输入用户名').waitFor()
  expect(await page.evaluate(() => localStorage.getItem('lan'))).toBe('zh')
})

test('the language cookie applies until the login screen sets the language of the device', async () => {
  const page = await startAs('manager')
  // The cookie takes effect at the reload two lines below, where the list appears in English. The
  // login screen then shows its Chinese text again.
  await page.context().addCookies([{ name: 'language', value: 'en', url: page.url() }])
  await page.goto(page.url().replace(/#.*/, list))
  await page.reload()
  await page.getByText('End-of-voyage reports').first().waitFor()
  await open(page, '#/login')
  await page.getByPlaceholder('请输入用户名').waitFor()
})

const dialog = (page: Page, text: string) => page.getByRole('dialog').getByText(text)
const elsewhere = '已在其他页面退出或重新登录'

/** Opens another page in the same browser. */
async function openPage(first: Page): Promise<Page> {
  // A new page in the same context shares `localStorage` with the first but starts with an empty
  // `sessionStorage`.
  const page = await first.context().newPage()
  await page.goto(first.url().replace(/#.*/, ''))
  await page.locator('[name=username]').waitFor()
  return page
}

/** Opens a page with a copy of the session, as the browser's "duplicate tab" does. */
async function copyPage(first: Page, address: string): Promise<Page> {
  // A page opened by `window.open` gets a copy of the opener's `sessionStorage`, which `newPage()`
  // doesn't give. With an empty address, the copy is expected to show the login.
  const opened = first.waitForEvent('popup')
  await first.evaluate((to) => void window.open(to), first.url().replace(/#.*/, address))
  const page = await opened
  await waitForScreen(page, address || '#/login')
  return page
}

/** From its next reload on, the page gets no `storage` events, like a page that the phone has suspended. */
const blockStorageEvents = (page: Page) =>
  page.addInitScript(() => addEventListener('storage', (event) => event.stopImmediatePropagation()))

/** Waits until Home has loaded, because an address that is opened earlier would be ignored. */
const reloadHome = async (page: Page) => {
  await page.reload()
  await page.locator('.work-item').first().waitFor()
}

/**
 * Stops just before sending: the form of the decision is open and 完成 is ready to be tapped.
 */
const openDecision = async (page: Page) => {
  await open(page, '#/operation/shipDispatch/dynamicReport')
  await page.locator('.record-card').first().click()
  await page.getByRole('button', { name: '通过' }).click()
  await page.getByRole('button', { name: '完成' }).waitFor()
}

test('a second page does not affect the first, and a logout ends the session in all its pages', async () => {
  const page = await startAs('manager')
  const others = [await openPage(page), await copyPage(page, '')]
  // After two further pages have started, a reload shows that the first still has its session.
  await reloadHome(page)
  expect(screenOf(page)).toBe('#/home')

  const copy = await copyPage(page, '#/setup')
  await copy.getByText('退出登录').click()
  await waitForScreen(copy, '#/login')
  await dialog(page, elsewhere).waitFor()
  await waitForScreen(page, '#/login')
  // Only the page that was logged out from elsewhere shows a message. The copy did it itself, and
  // the others were already at the login.
  for (const other of [copy, ...others]) expect(await other.getByRole('dialog').count()).toBe(0)
})

test('a decision that is pending while another user logs in succeeds, and does not affect the new session', async () => {
  const page = await startAs('manager')
  let release = () => {}
  const released = new Promise<void>((resolve) => (release = resolve))
  // The request is held back and then passed on, so it reaches the server only after the other
  // user has logged in.
  await page.route(/workflow\/api\/handle/, (route) => released.then(() => route.continue()))
  await openDecision(page)
  const decided = page.waitForResponse(/workflow\/api\/handle/)
  await page.getByRole('button', { name: '完成' }).click()

  const other = await openPage(page)
  await logIn(other, 'captain')
  await dialog(page, elsewhere).waitFor()
  await waitForScreen(page, '#/login')
  // Released only when the page has already left the form, so the response arrives in a page
  // without a session.
  release()
  expect(await (await decided).json()).toMatchObject({ code: '200' })
  await page.getByRole('button', { name: '确定' }).click()
  // The server has accepted the decision, but this page must not report a success for a session
  // that is over. It says that no answer came.
  await dialog(page, '没有收到服务器的答复').waitFor()
  await page.getByRole('button', { name: '确定' }).click()
  await page.getByRole('dialog').waitFor({ state: 'hidden' })
  expect(await page.locator('.van-toast').filter({ visible: true }).count()).toBe(0)

  // The late response must not have touched the new session, so the other page still shows its own
  // user after a reload.
  await reloadHome(other)
  await open(other, '#/userinfo')
  await other.getByText('王海涛').first().waitFor()
})

test.each<[string, (page: Page) => Promise<unknown>]>([
  ['comes back', (page) => page.evaluate(() => document.dispatchEvent(new Event('visibilitychange')))],
  ['sends something', (page) => page.getByRole('button', { name: '完成' }).click()],
  ['opens a screen', (page) => open(page, '#/userinfo')],
  ['is restored by the browser', (page) => page.reload()],
])('if another user logged in while a page was suspended, the page opens the login as soon as it %s', async (_, act) => {
  const page = await startAs('manager')
  await blockStorageEvents(page)
  // This reload makes the blocked events effective.
  await reloadHome(page)
  await openDecision(page)
  const other = await openPage(page)
  await logIn(other, 'captain')
  // The page still shows the decision, so it hasn't noticed the other login. Without this check,
  // the action below might not be what reveals it.
  expect(screenOf(page)).toBe('#/public/audit')

  const sent: string[] = []
  // Collects the paths of requests to the server from now on. `void` makes the listener return
  // nothing.
  page.on('request', (request) => void (request.url().includes('/pb/') && sent.push(new URL(request.url()).pathname)))
  await act(page)
  await dialog(page, elsewhere).waitFor()
  await waitForScreen(page, '#/login')
  await page.locator('[name=username]').waitFor()
  // Apart from `getCompany`, nothing may be sent after the action. In particular, the decision
  // must not go out under the wrong user.
  expect(sent.filter((path) => !path.endsWith('/getCompany'))).toEqual([])
  // The page opens the login without deleting the stored data, which by now belongs to the other
  // user.
  expect(await other.evaluate(() => localStorage.getItem('userInfo'))).toBeTruthy()
})
