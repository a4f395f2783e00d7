import type { Page, Response } from 'playwright-core'
import { expect, test } from 'vitest'
import { accounts } from '../server/accounts'
import { simulateFaults } from '../server/trouble'
import { logIn, open, reaches, screenOf, startApplication, startAs, usePhones } from './phone'

usePhones()

const password = accounts[0]!.password

test.each(accounts.filter(({ disabled }) => !disabled))('$username can log in', async ({ username, keys }) => {
  const page = await startAs(username)
  const rules = await page.evaluate(() => JSON.parse(localStorage.getItem('rules')!))
  expect(rules.resourceIds).toEqual(keys)
})

test.each([
  ['a wrong password', 'manager', 'velmora7', '您输入的用户名或密码错误'],
  ['a disabled account', 'former', password, '账户已被禁用'],
  ['a password that can not be one', 'manager', 'letters', '密码为6-20位字母和数字的组合'],
])('%s is refused with its reason', async (_, username, typed, reason) => {
  const page = await startApplication()
  await logIn(page, username, typed)
  await page.getByRole('dialog').getByText(reason).waitFor()
  expect(screenOf(page)).toBe('#/login')
  expect(await page.locator('[name=username]').inputValue()).toBe(username)
})

test('a dead server is told apart from a wrong password', async () => {
  const page = await startApplication()
  await page.waitForLoadState('networkidle')
  simulateFaults([{ response: 'none' }])
  await logIn(page, 'manager')
  await page.getByRole('dialog').getByText('服务器失去连接').waitFor()
  expect(screenOf(page)).toBe('#/login')

  simulateFaults([])
  await page.getByRole('button', { name: '确定' }).click()
  await page.getByRole('dialog').waitFor({ state: 'hidden' })
  await logIn(page, 'manager')
  await reaches(page, '#/home')
})

test('a remembered password comes back, but neither it nor the token is ever stored in clear', async () => {
  const page = await startApplication()
  await page.getByRole('checkbox').click()
  await logIn(page, 'manager')
  await reaches(page, '#/home')
  // Encryption finishes a moment after the records were written.
  await expect.poll(() => page.evaluate(() => !!localStorage.getItem('userInfo.secret'))).toBe(true)
  const { stored, token } = await page.evaluate(() => ({
    stored: JSON.stringify({ ...localStorage }) + document.cookie,
    token: sessionStorage.getItem('wf-pf_admin-token')!,
  }))
  expect(token).toBeTruthy()
  expect(stored).toContain('manager')
  expect(stored).not.toContain(password)
  expect(stored).not.toContain(token)

  await page.goto(`${page.url().split('#')[0]}#/login`)
  await page.reload()
  await expect.poll(() => page.locator('[name=password]').inputValue()).toBe(password)
})

test('the agreements can be read without a connection', async () => {
  const page = await startApplication()
  const privacy = '手机号,姓名,公司名称,身份证号'
  // What still came for the page before the reload can't be read any more.
  const holdsIt = (response: Response) => response.text().then((text) => text.includes(privacy), () => false)
  const fetched = page.waitForResponse((response) => response.url().endsWith('.js') && holdsIt(response))
  await page.reload()
  await fetched
  await page.context().setOffline(true)
  await open(page, '#/protocol/privacy')
  await page.getByText(privacy).waitFor()
})

async function worksAfterLogin(page: Page): Promise<void> {
  await logIn(page, 'officer')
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

test.each(['[null]', '{"cut'])('records stored as %s keep nobody from working', async (content) => {
  const page = await startApplication()
  const faults: string[] = []
  page.on('pageerror', ({ message }) => faults.push(message))
  await page.evaluate(([names, text]) => names.forEach((name) => localStorage.setItem(name, text)), [storedNames, content] as const)
  await page.reload()
  await worksAfterLogin(page)
  expect(faults).toEqual([])
})

const fill = () => {
  for (let size = 2 ** 23; size >= 1; size /= 2) {
    try {
      localStorage.setItem(`another application's ${size}`, 'x'.repeat(size))
    } catch {
      // The next one is half as long.
    }
  }
}
const forbid = () => {
  const get = () => {
    throw new DOMException('Access is denied.', 'SecurityError')
  }
  for (const name of ['localStorage', 'sessionStorage', 'indexedDB']) Object.defineProperty(window, name, { get })
}

test.each([
  ['full', fill],
  ['forbidden', forbid],
])('on a phone whose store is %s the user can work', async (_, prepare) => {
  const page = await startApplication()
  await page.addInitScript(prepare)
  await page.reload()
  await worksAfterLogin(page)
})
