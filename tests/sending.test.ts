/*
 * Runs the application in a real browser and checks what a user can do while a write is pending:
 * cancel it, leave the screen, log out or go on working elsewhere. Most tests first call `hold()`,
 * which keeps matching requests from being answered, then submit something and look at the screen.
 * Where the function returned by `hold()` is called, the test also checks what follows a lost
 * response. `hold()` must come before the submission, because it catches only requests made after
 * it.
 */
import type { Page } from 'playwright-core'
import { expect, test } from 'vitest'
import { open, startApplication, startAs, usePhones, waitForScreen } from './phone'

usePhones()

/**
 * `exact` keeps a short name such as 确定 from matching a button with a longer name.
 */
const press = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).click()
const fill = async (page: Page, ...texts: string[]) => {
  // The texts go to the inputs by their position on the page, one after the other.
  for (const [index, text] of texts.entries()) await page.locator('input').nth(index).fill(text)
}

/** Keeps the requests to a path pending until the returned function is called. Their responses are then lost. */
async function hold(page: Page, path: RegExp): Promise<() => void> {
  // The promise below runs its function at once, so the real `resolve` has replaced this
  // placeholder before it is returned.
  let loseResponses = () => {}
  const lost = new Promise<void>((resolve) => (loseResponses = resolve))
  // All matching requests wait for the same promise. Once it is resolved, later ones are aborted
  // immediately, so the path stays unreachable for the rest of the test.
  await page.route(path, async (route) => {
    await lost
    await route.abort()
  })
  return loseResponses
}

/**
 * Returns the first record of a list with a reason. `last()` picks the textarea of the return form
 * if the record's screen has one too.
 */
async function returnRecord(page: Page, list: string): Promise<void> {
  await open(page, list)
  await page.locator('.record-card').first().click()
  await press(page, '退回')
  await page.locator('textarea').last().fill('请补充说明')
  await press(page, '完成')
}

test.each<[string, string, (page: Page) => Promise<void>]>([
  ['a decision', 'manager', (page) => returnRecord(page, '#/operation/shipDispatch/dynamicReport')],
  [
    'the return of a maintenance report',
    'manager',
    async (page) => {
      await returnRecord(page, '#/maintenance/report')
      // A maintenance report needs one more confirmation before the request goes out.
      await press(page, '确定')
    },
  ],
  [
    'a new password',
    'manager',
    async (page) => {
      await open(page, '#/changePassword')
      await fill(page, 'velmora6', 'velmora7', 'velmora7')
      await press(page, '完成')
    },
  ],
  [
    'a registration',
    '',
    async (page) => {
      await open(page, '#/register')
      // The inputs are addressed by position, so the registration form must be there before they
      // are filled.
      await page.getByText('确认密码').waitFor()
      await fill(page, '13800000999', 'velmora7', 'velmora7')
      await press(page, '注册')
    },
  ],
  [
    'the name of a new folder',
    'manager',
    async (page) => {
      await open(page, '#/clouddisk')
      await press(page, '新建文件夹')
      // Limited to the dialog, because `fill()` counts from the first input of the whole page.
      await page.locator('.van-dialog input').fill('图纸')
      await press(page, '确定')
    },
  ],
])('while %s is being sent, nothing on the screen offers to cancel it', async (_, username, submit) => {
  const page = await (username ? startAs(username) : startApplication())
  // One pattern covers the requests of all five cases.
  const path = /handle|workFlowReturn|changePassword|visitorRegister|saveInfo/i
  // Set up before the submission, since `waitForRequest` doesn't see earlier requests.
  const isSent = page.waitForRequest(path)
  const loseResponses = await hold(page, path)
  await submit(page)
  await isSent
  // The locator searches anew at each use and finds only enabled buttons, so a disabled or a
  // missing 取消 both count as zero.
  const cancel = page.getByRole('button', { name: '取消', disabled: false })
  await expect.poll(() => cancel.count()).toBe(0)
  loseResponses()
  await page.getByText('没有收到服务器的答复').waitFor()
  await press(page, '确定')
  // Once the failure has been read, cancelling must be possible again.
  await cancel.waitFor()
})

test('a user who leaves during a save reads that it goes on, and if he stays, that it has failed', async () => {
  const page = await startAs('manager')
  const loseResponses = await hold(page, /workflow\/api\/handle/)
  await returnRecord(page, '#/operation/shipDispatch/dynamicReport')
  await page.goBack()
  await page.getByText('离开后仍会继续提交').waitFor()
  expect(await page.locator('.van-dialog button').allInnerTexts()).toEqual(['留在此页', '离开'])
  // The question closes by itself, because leaving would now lose the input.
  loseResponses()
  await page.getByText('没有收到服务器的答复').waitFor()
  await waitForScreen(page, '#/public/return')
})

test('after a logout during a save, the user reads that its outcome is unknown, without the name of the record', async () => {
  const page = await startAs('manager')
  await open(page, '#/cert/list')
  await page.locator('.record-card').first().click()
  await page.locator('textarea').last().fill('已寄出')
  // The form first reads the latest version of the certificate.
  await hold(page, /certificate/)
  await press(page, '保存')
  await open(page, '#/login')
  await press(page, '离开')
  await waitForScreen(page, '#/login')
  const message = page.getByRole('dialog').getByText('没有收到服务器的答复')
  await message.waitFor()
  // The anchor `^` proves that nothing, such as the name of the record, stands before the text.
  expect(await message.innerText()).toMatch(/^没有收到/)
})

/** Creates a folder in the current folder. Resolves when the request is sent. */
async function createFolder(page: Page, name: string): Promise<void> {
  // Recognizes the request by the name in its body, so other requests, also those without a body,
  // don't count.
  const isSent = page.waitForRequest((request) => !!request.postData()?.includes(name))
  await press(page, '新建文件夹')
  await page.locator('.van-dialog input').fill(name)
  await press(page, '确定')
  await isSent
}

test.each<[string, (page: Page) => Promise<void>]>([
  [
    'a deletion',
    async (page) => {
      await page.getByRole('checkbox', { name: '培训要点' }).click()
      await page.getByRole('button', { name: '删除' }).click()
      await press(page, '确定')
    },
  ],
  [
    'a new folder',
    async (page) => {
      await createFolder(page, '课件')
      // The first step back only closes the dialog.
      await page.goBack()
      await page.locator('.van-dialog').waitFor({ state: 'hidden' })
    },
  ],
])('while %s is pending in a folder of the cloud disk, its parent folder can be used', async (_, submit) => {
  const page = await startAs('manager')
  // The returned function is not used, so the first write stays pending until the test ends.
  await hold(page, /removeFolderFile|saveInfo/)
  await open(page, '#/clouddisk')
  await page.locator('.file-row > button', { hasText: '培训资料' }).click()
  await page.getByText('培训要点').waitFor()
  await submit(page)
  await page.goBack()
  await page.getByText('船舶证书').waitFor()
  // This is the actual check: it resolves only if the parent folder accepts the input and sends a
  // second request.
  await createFolder(page, '图纸')
})
