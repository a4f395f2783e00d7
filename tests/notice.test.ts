/*
 * These tests take notices through feedback, receipt and approval, partly with two users at work
 * at the same time. Simulated failures and delays show that input and uploaded files survive and
 * that a double tap sends one request. Each call of simulateFaults replaces the faults set before,
 * so a step that needs a healthy server must follow a call that no longer names its path.
 */
import type { Page } from 'playwright-core'
import { expect, test } from 'vitest'
import { simulateFaults } from '../server/trouble'
import { open, startAs, usePhones, waitForScreen } from './phone'

usePhones()

const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true })
const tab = (page: Page, name: string) => page.getByRole('tab', { name, exact: true })

/** Waits for a message and closes it. */
async function closeMessage(page: Page, text: string): Promise<void> {
  await page.getByRole('dialog').getByText(text).waitFor()
  await button(page, '确定').click()
  // Waiting until the text is gone keeps a later check from finding this message instead of a new
  // one with the same words.
  await page.getByText(text).waitFor({ state: 'hidden' })
}

/**
 * The file exists only in memory. The selector must match a single file input, so the feedback tab
 * has to be open.
 */
const attach = (page: Page, name: string) =>
  page.locator('input[type=file]').setInputFiles({ name, mimeType: 'text/plain', buffer: Buffer.from('已学习') })
/**
 * Reads the names as they are at this moment, without waiting for any. Callers that expect a
 * change therefore poll.
 */
const feedbackFiles = (page: Page) => page.getByRole('tabpanel', { name: '学习反馈' }).locator('strong').allInnerTexts()

/** Taps a button twice before any response can arrive. Returns a function that counts the requests to the path. */
async function tapTwice(page: Page, name: string, path: string): Promise<() => number> {
  let sent = 0
  page.on('request', (request) => void (request.url().includes(path) && sent++))
  // Both clicks happen within one call in the browser, so the page can't handle a response between
  // them. Two clicks from the test could leave time for that.
  await button(page, name).evaluate((element: HTMLElement) => [1, 2].forEach(() => element.click()))
  // The listener goes on counting, so the result should be read after the outcome is on the
  // screen.
  return () => sent
}

test('a notice that requires feedback is received only after a file is uploaded, and then submitted', async () => {
  const page = await startAs('manager')
  await tab(page, '提醒').click()
  await page.getByText('有新通告待接收').first().click()
  await button(page, '接收').click()
  await closeMessage(page, '请先在“学习反馈”页上传反馈文件')

  await tab(page, '学习反馈').click()
  await attach(page, '签到表.txt')
  await page.getByText('签到表.txt').waitFor()
  // The upload itself works here, but linking the file to the notice fails, so the user has to
  // attach it again.
  simulateFaults([{ path: 'bindFeedbackFile', status: 500 }])
  await attach(page, '照片.txt')
  await closeMessage(page, '操作失败')
  // This time just the refreshing of the list fails. The file is linked already, and the check
  // further down expects it once.
  simulateFaults([{ path: 'getFileList', status: 500 }])
  await attach(page, '照片.txt')
  await expect.poll(() => page.locator('.van-toast').count()).toBe(1)

  // The server gives no answer, so the message differs from that of a refused request, and the
  // notice can be received again afterwards.
  simulateFaults([{ path: 'setReceived', response: 'none' }])
  await tab(page, '基本信息').click()
  await button(page, '接收').click()
  await closeMessage(page, '没有收到服务器的答复')
  simulateFaults([{ path: 'setReceived', delay: 300 }])
  const received = await tapTwice(page, '接收', 'setReceived')
  await closeMessage(page, '操作成功')
  // Two taps, one request: the second must be ignored while the first is under way.
  expect(received()).toBe(1)

  await waitForScreen(page, '#/home')
  await open(page, '#/notice')
  const card = page.locator('.record-card').first()
  await card.getByText('状态：待反馈').waitFor()
  await card.click()
  await tab(page, '学习反馈').click()
  await expect.poll(() => feedbackFiles(page)).toEqual(['签到表.txt', '照片.txt'])
  await tab(page, '基本信息').click()
  await button(page, '提交').click()
  await page.getByRole('dialog').getByText('操作成功').waitFor()
  // The back key closes the message, and then the application steps back from the notice, only once.
  await page.goBack()
  await card.getByText('状态：已反馈').waitFor()
})

test('feedback files that a colleague adds stay, and so does a second file that overtakes a slow first one', async () => {
  // Two separate sessions of different users look at the same notice.
  const [page, colleague] = await Promise.all([startAs('manager'), startAs('deputy')])
  const openFeedback = async (user: Page) => {
    await open(user, '#/notice')
    await user.locator('.record-card', { hasText: '近期液货船码头作业险情' }).first().click()
    await tab(user, '学习反馈').click()
    await user.getByText('上传反馈文件').waitFor()
  }
  await Promise.all([openFeedback(page), openFeedback(colleague)])
  await attach(colleague, '同事.txt')
  await colleague.getByText('同事.txt').waitFor()

  simulateFaults([{ path: 'uploadFiles', delay: 2500 }])
  await attach(page, '大照片.txt')
  // The message shows that the slow upload is under way. Lifting the delay earlier could let it
  // through at normal speed.
  await page.locator('.van-toast').waitFor()
  simulateFaults([])
  // The user leaves the notice during the upload and opens it again, so the second file is added
  // from a new visit.
  await page.goBack()
  await openFeedback(page)
  await attach(page, '签到表.txt')
  await expect.poll(() => feedbackFiles(page)).toEqual(['同事.txt', '签到表.txt'])
  await page.getByText('大照片.txt').waitFor()
  // The slow file comes last although it was chosen first, and it must not replace what was added
  // meanwhile.
  expect(await feedbackFiles(page)).toEqual(['同事.txt', '签到表.txt', '大照片.txt'])

  await tab(colleague, '基本信息').click()
  // The colleague's page was opened before the manager's files arrived. Receiving the notice from
  // there must not reduce the list to the files known to that page.
  await button(colleague, '接收').click()
  await closeMessage(colleague, '操作成功')
  await page.goBack()
  await openFeedback(page)
  await expect.poll(() => feedbackFiles(page)).toEqual(['同事.txt', '签到表.txt', '大照片.txt'])
})

test('the deputy manager fills in and approves a regulatory item, and the manager sees the input', async () => {
  const page = await startAs('deputy')
  await open(page, '#/superviseNoticeList')
  // This means whichever card is first at the time of use. The title is remembered separately,
  // because another item is expected in that place after the approval.
  const card = page.locator('.record-card').first()
  const theme = await card.locator('h3').innerText()
  await card.click()
  // The opinion is still empty, so the approval is refused with a request to fill it in.
  await button(page, '审核通过').click()
  await page.getByText('请输入副总经理办理意见').waitFor()

  await tab(page, '信息传递').click()
  await page.getByRole('textbox', { name: '副总经理办理意见' }).fill('同意，抓紧办理')
  await page.getByRole('checkbox', { name: '4、制定专项方案落实' }).click()
  await page.locator('[name=hostDept]').fill('海务部')
  await page.locator('[name=assistDept]').fill('机务部')
  await page.getByText('处理部门').click()
  await button(page, '确定').click()

  // Opening the attachments must not lose the input.
  await tab(page, '基本信息').click()
  await page.getByText('附件').click()
  await waitForScreen(page, '#/public/file')
  await page.goBack()

  const workflow = 'selfHandleWorkFlow'
  // Approving needs a confirmation, and the double tap goes to that. The returned function counts
  // the requests of this attempt.
  const approve = async () => {
    await button(page, '审核通过').click()
    return tapTwice(page, '确定', workflow)
  }
  simulateFaults([{ path: workflow, status: 500 }])
  // Nothing is typed again after this failure, so the second attempt succeeds only if the form has
  // kept its input.
  await approve()
  await page.getByText('操作失败').waitFor()
  simulateFaults([{ path: workflow, delay: 300 }])
  const sent = await approve()
  await waitForScreen(page, '#/superviseNoticeList')
  expect(sent()).toBe(1)
  // The approved item must have given up its place at the top of the list.
  await expect.poll(() => card.locator('h3').innerText()).not.toBe(theme)

  // A new session has none of the deputy's input in memory, so what it shows has come through the
  // server.
  const office = await startAs('manager')
  await open(office, '#/superviseNoticeList')
  await office.locator('.record-card', { hasText: theme }).first().click()
  await tab(office, '信息传递').click()
  await expect.poll(() => office.getByRole('textbox', { name: '副总经理办理意见' }).inputValue()).toBe('同意，抓紧办理')
  expect(await office.locator('[name=assistDept]').inputValue()).toBe('机务部')
  // The next field in the process must be open for the manager to fill in.
  expect(await office.getByRole('textbox', { name: '相关部门办理情况' }).isEditable()).toBe(true)
})
