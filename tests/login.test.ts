/*
 * These tests drive the login screen in a browser and then check what the application keeps in its
 * storage. The first half covers logins that succeed, are refused or get no answer. The second
 * half covers what survives a reload: the remembered password, the agreements, damaged records and
 * a storage that is full or forbidden. Most tests prepare a condition, reload so that the
 * application starts under it, and then look at the screen.
 */
import type { Page, Response } from 'playwright-core'
import { expect, test } from 'vitest'
import { accounts } from '../server/accounts'
import { simulateFaults } from '../server/trouble'
import { open, screenOf, startApplication, startAs, submitLogin, usePhones, waitForScreen } from './phone'

usePhones()

/**
 * Used for the disabled account and as the password that the manager's form must show again, so
 * the accounts are expected to share it.
 */
const password = accounts[0]!.password

test.each(accounts.filter(({ disabled }) => !disabled))('$username can log in', async ({ username, keys }) => {
  const page = await startAs(username)
  // The function runs in the browser, so it parses the record there and sends back plain data.
  const rules = await page.evaluate(() => JSON.parse(localStorage.getItem('rules')!))
  expect(rules.resourceIds).toEqual(keys)
})

// The first password has letters and a digit within the allowed length, so it passes the format
// rule and is refused as wrong. The third has no digit and breaks that rule.
test.each([
  ['a wrong password', 'manager', 'velmora7', '您输入的用户名或密码错误'],
  ['a disabled account', 'former', password, '账户已被禁用'],
  ['an invalid password', 'manager', 'letters', '密码为6-20位字母和数字的组合'],
])('a login with %s shows why it failed', async (_, username, typed, reason) => {
  const page = await startApplication()
  await submitLogin(page, username, typed)
  await page.getByRole('dialog').getByText(reason).waitFor()
  expect(screenOf(page)).toBe('#/login')
  expect(await page.locator('[name=username]').inputValue()).toBe(username)
})

test('if the server does not respond, the login says so and can be repeated', async () => {
  const page = await startApplication()
  // The fault below names no path. Waiting for a quiet network first keeps it away from the
  // requests of the start.
  await page.waitForLoadState('networkidle')
  simulateFaults([{ response: 'none' }])
  await submitLogin(page, 'manager')
  await page.getByRole('dialog').getByText('服务器失去连接').waitFor()
  expect(screenOf(page)).toBe('#/login')

  simulateFaults([])
  await page.getByRole('button', { name: '确定' }).click()
  await page.getByRole('dialog').waitFor({ state: 'hidden' })
  await submitLogin(page, 'manager')
  await waitForScreen(page, '#/home')
})

test('a remembered password is filled in again, but neither password nor token is stored in clear text', async () => {
  const page = await startApplication()
  await page.getByRole('checkbox').click()
  await submitLogin(page, 'manager')
  await waitForScreen(page, '#/home')
  // The records are encrypted a moment after they have been written.
  await expect.poll(() => page.evaluate(() => !!localStorage.getItem('userInfo.secret'))).toBe(true)
  const { stored, token } = await page.evaluate(() => ({
    stored: JSON.stringify({ ...localStorage }) + document.cookie,
    token: sessionStorage.getItem('wf-pf_admin-token')!,
  }))
  // Every string contains the empty string, so an empty token would make the last check
  // meaningless. Finding the username proves in the same way that there is something to search.
  expect(token).toBeTruthy()
  expect(stored).toContain('manager')
  expect(stored).not.toContain(password)
  expect(stored).not.toContain(token)

  // This address differs from the current one at most after the #, which doesn't load the document
  // again. The reload does, so the password must come from storage.
  await page.goto(`${page.url().split('#')[0]}#/login`)
  await page.reload()
  await expect.poll(() => page.locator('[name=password]').inputValue()).toBe(password)
})

test('the agreements can be read without a connection', async () => {
  const page = await startApplication()
  const privacy = '手机号,姓名,公司名称,身份证号'
  // Reading the text fails for responses that arrived before the reload.
  const hasPrivacyText = (response: Response) => response.text().then((text) => text.includes(privacy), () => false)
  // The wait is set up before the reload, otherwise the response could pass unnoticed.
  const fetched = page.waitForResponse((response) => response.url().endsWith('.js') && hasPrivacyText(response))
  await page.reload()
  await fetched
  await page.context().setOffline(true)
  await open(page, '#/protocol/privacy')
  await page.getByText(privacy).waitFor()
})

async function worksAfterLogin(page: Page): Promise<void> {
  await submitLogin(page, 'officer')
  await page.locator('.work-item').first().waitFor()
  await open(page, '#/operation/shipDispatch/dynamicReport')
  await page.locator('.record-card').first().waitFor()
  await open(page, '#/clouddisk/transmission')
  await page.getByRole('tab').first().waitFor()
}

const storedNames = [
  ...['userInfo', 'sessionId', 'user', 'rules', 'loginInfo', 'userInfoStr', 'systemFileUrl', 'lan', 'isOnline', 'store'],
  ...['uploadTasks', 'downloadTasks', 'uploadHistorys', 'downloadHistorys', 'purchaseStatics', 'CloudDiskDownload_Tab'],
]

test.each(['[null]', '{"cut'])('the application works although each stored record is %s', async (content) => {
  const page = await startApplication()
  const faults: string[] = []
  page.on('pageerror', ({ message }) => faults.push(message))
  await page.evaluate(([names, text]) => names.forEach((name) => localStorage.setItem(name, text)), [storedNames, content] as const)
  await page.reload()
  await worksAfterLogin(page)
  expect(faults).toEqual([])
})

/**
 * Sizes that fit stay, each under its own key. With room for 5,000,000 characters, 8388608 fails,
 * 4194304 fits, the next two fail and 524288 fits again.
 */
const fill = () => {
  for (let size = 2 ** 23; size >= 1; size /= 2) {
    try {
      localStorage.setItem(`another application's ${size}`, 'x'.repeat(size))
    } catch {
      // The storage has less room than this. Try half the size.
    }
  }
}
/**
 * This function and the one above are sent to the browser as source text, so they can't use names
 * from outside their own bodies.
 */
const forbid = () => {
  const get = () => {
    throw new DOMException('Access is denied.', 'SecurityError')
  }
  for (const name of ['localStorage', 'sessionStorage', 'indexedDB']) Object.defineProperty(window, name, { get })
}

test.each([
  ['full', fill],
  ['forbidden', forbid],
])('the application works although the storage of the browser is %s', async (_, prepare) => {
  const page = await startApplication()
  // An init script takes effect from the next load on, and runs before the scripts of the page.
  await page.addInitScript(prepare)
  await page.reload()
  await worksAfterLogin(page)
})
