/*
 * Drives the certificate screens in a browser as one or two users, and judges each journey by what
 * the screens show afterwards. Small helpers find a record card or a form row by its text, and the
 * tests chain them: open the list, change something, save, wait for the next screen, open the
 * record again. Two tests also collect the successful writes, to prove that a double tap saves
 * once. Simulated faults are set just before the save that they should affect.
 */
import type { Page } from 'playwright-core'
import { expect, test } from 'vitest'
import { simulateFaults } from '../server/trouble'
import { open, startAs, usePhones, waitForScreen } from './phone'

usePhones()

const list = '#/cert/list'
/**
 * The name may be any part of the card's text, so several cards can match. Playwright refuses to
 * click a locator with several matches, hence the first one is taken.
 */
const card = (page: Page, name: string) => page.locator('.record-card', { hasText: name }).first()
const tapOn = (page: Page, name: string, button: string) => card(page, name).getByRole('button', { name: button }).click()
/**
 * The label is matched as a substring and has to fit a single row. On the form that completes a
 * survey, '检验项目' would also match '下次检验项目', so pass the longer label there.
 */
const row = (page: Page, label: string) => page.locator('.form-field', { hasText: label })

async function closeAlert(page: Page, text: string): Promise<void> {
  // Waits for the expected text before confirming, so a different alert fails the test here
  // instead of being dismissed unnoticed.
  await page.getByRole('dialog').getByText(text).waitFor()
  await page.getByRole('dialog').getByRole('button', { name: '确定' }).click()
}

async function choose(page: Page, label: string, option: string): Promise<void> {
  await row(page, label).click()
  // The exact name keeps an option from matching a button whose name merely contains it.
  await page.getByRole('button', { name: option, exact: true }).click()
}

/** Confirms the date picker, which opens with today's date. */
async function chooseToday(page: Page, label: string): Promise<void> {
  await row(page, label).click()
  await page.locator('.van-picker__confirm:visible').click()
}

const save = (page: Page) => page.getByRole('button', { name: '保存' })
const attach = (page: Page, name: string) =>
  page.locator('input[type=file]').setInputFiles({ name, mimeType: 'application/pdf', buffer: Buffer.from('%PDF') })
/**
 * Reads the names at once, without waiting for the files to load, so callers poll it.
 */
const files = async (page: Page) => (await page.locator('.files-field .document').allInnerTexts()).map((name) => name.trim())

/** Collects the paths of all successful writes to certificates. */
function watchWrites(page: Page): string[] {
  const writes: string[] = []
  page.on('response', (response) => {
    // A URL with '/certificateSurvey/api/save' yields 'certificateSurvey/api/save'. Other URLs
    // give null from exec, and the empty array then leaves the path undefined.
    const [, path] = /\/(certificate\w*\/api\/\w+)/.exec(response.url()) ?? []
    if (path && response.ok()) writes.push(path)
  })
  return writes
}

test('the files of a certificate are changed once, after a failed request and with a double tap', async () => {
  const page = await startAs('manager')
  // Must run before the first save, because the listener sees only later responses.
  const writes = watchWrites(page)
  await open(page, list)
  await card(page, '安全管理证书').click()
  // Waiting for the second preview makes sure that one file remains after the first is deleted
  // below.
  await page.locator('.van-uploader__preview').nth(1).waitFor()
  await page.locator('.van-uploader__preview-image').first().click()
  await page.locator('.van-image-preview').waitFor()
  // With the image preview open, going back may close only the preview. The form has to stay, as
  // the next two waits check.
  await page.goBack()
  await page.locator('.van-image-preview').waitFor({ state: 'hidden' })
  await waitForScreen(page, '#/cert/detail')
  await page.locator('.van-uploader__preview-delete').first().click()
  await attach(page, '新扫描件.pdf')
  // Looks at a document in the middle of editing. The deletion and the new attachment are not
  // saved yet and have to survive the way back.
  await page.locator('.files-field .document').first().click()
  await waitForScreen(page, '#/public/file')
  await page.goBack()

  simulateFaults([{ path: 'certificate/api/update', status: 500 }])
  await save(page).click()
  await closeAlert(page, '保存失败')
  // The delay keeps the first request running while the second tap arrives. If that tap were sent
  // too, the update would appear twice in the writes; the failed request above is not counted,
  // because its response was not ok.
  simulateFaults([{ path: 'certificate/api/update', delay: 300 }])
  await save(page).dblclick()
  await waitForScreen(page, list)
  expect(writes).toEqual(['certificate/api/update'])

  await card(page, '安全管理证书').click()
  await expect.poll(() => files(page)).toEqual(['Certificate with endorsements.pdf', '新扫描件.pdf'])

  // Going back while the certificate is being saved shows a question, which closes when the save has succeeded.
  simulateFaults([{ path: 'certificate/api/update', delay: 800 }])
  await row(page, '证书编号').locator('input').fill('SMC-7')
  await save(page).click()
  await page.goBack()
  await page.getByText('内容正在提交').waitFor()
  // The list with the new number has to appear although the user tried to leave during the save.
  await page.locator('.record-card', { hasText: 'SMC-7' }).waitFor()
  await page.getByText('内容正在提交').waitFor({ state: 'hidden' })
})

test('a certificate is renewed from its reminder, and going back leads to the list and then to Home', async () => {
  const page = await startAs('manager')
  await page.getByRole('tab', { name: '提醒' }).click()
  await page.getByText('证书即将到期').first().click()
  await waitForScreen(page, '#/cert/change')
  // The test takes whichever reminder comes first, so it reads the name here to find the same
  // certificate in the list later.
  const name = await row(page, '中文名称').locator('input').inputValue()
  await chooseToday(page, '发证日期')
  await row(page, '到期日期').getByText('长期有效').click()
  await attach(page, '新证书.pdf')
  // The request for the attachments gets no response, so the save ends in an alert. The second
  // attempt must still leave exactly one file, which the comparison with a single name checks
  // below.
  simulateFaults([{ path: 'appendix/api/saveFiles', response: 'none' }])
  await save(page).click()
  await closeAlert(page, '保存失败')
  simulateFaults([])
  await save(page).click()
  await waitForScreen(page, list)

  await card(page, name).click()
  await expect.poll(() => files(page)).toEqual(['新证书.pdf'])
  await page.getByRole('tab', { name: '换证历史' }).click()
  await page.locator('.record-card', { hasText: '换证费用' }).first().waitFor()
  // The journey began at a reminder and passed through the form, but back leads only to the list
  // and then to Home. The saved form must not appear again.
  await page.goBack()
  await waitForScreen(page, list)
  await page.goBack()
  await waitForScreen(page, '#/home')
})

test('a survey is scheduled, and later completed together with the date of the next one', async () => {
  const page = await startAs('manager')
  const writes = watchWrites(page)
  await open(page, list)
  await tapOn(page, '国际船舶保安证书', '新增检验')
  await choose(page, '检验项目', '年度检验')
  await choose(page, '检验机构', '中国船级社')
  await chooseToday(page, '检验日期')
  await save(page).click()
  await waitForScreen(page, list)

  await tapOn(page, '国际船舶保安证书', '检验完成')
  await chooseToday(page, '检验完成日期')
  await choose(page, '下次检验项目', '中间检验')
  await choose(page, '下次检验机构', '中国船级社')
  await chooseToday(page, '下次检验日期')
  // Completing a survey and scheduling the next one is a single write. Together with the first
  // form that makes two entries, and a second tap that got through would add a third.
  await save(page).dblclick()
  await waitForScreen(page, list)
  expect(writes).toEqual(['certificateSurvey/api/save', 'certificateSurvey/api/save'])

  await card(page, '国际船舶保安证书').click()
  // The next survey is still open, so its card offers the button to complete it. The finished
  // survey stays listed beside it.
  await page.locator('.record-card', { hasText: '中间检验' }).getByRole('button', { name: '检验完成' }).waitFor()
  await page.locator('.record-card', { hasText: '年度检验' }).first().waitFor()
})

test('the reminder of a survey opens the form to complete it, and going back leads to Home', async () => {
  const page = await startAs('manager')
  await page.getByRole('tab', { name: '提醒' }).click()
  await page.getByText('检验即将到期').first().click()
  await waitForScreen(page, '#/cert/check/complete')
  await row(page, '本次检验项目').waitFor()
  await page.goBack()
  await waitForScreen(page, '#/home')
})

test('two users change a certificate at the same time, and the changes of both are saved', async () => {
  const [page, colleague] = await Promise.all([startAs('manager'), startAs('deputy')])
  // Both users load the certificate before either saves, so both start from the same state. The
  // wait for the remarks row ensures that the form is there before it is changed.
  for (const user of [page, colleague]) {
    await open(user, list)
    await card(user, '船舶入级证书').click()
    await row(user, '备注').waitFor()
  }
  await row(colleague, '证书编号').locator('input').fill('CCS-8')
  await attach(colleague, '同事的附件.pdf')
  await save(colleague).click()
  await waitForScreen(colleague, list)

  // This form was loaded before the colleague's save and still shows the old number. Saving it
  // must not put that number back or drop the colleague's file.
  await attach(page, '我的附件.pdf')
  await row(page, '备注').locator('textarea').fill('正本在船上')
  await save(page).click()
  await waitForScreen(page, list)

  await card(page, '船舶入级证书').click()
  // Only the presence of both files matters, not their order or any files that were there before.
  await expect.poll(() => files(page)).toEqual(expect.arrayContaining(['同事的附件.pdf', '我的附件.pdf']))
  expect(await row(page, '证书编号').locator('input').inputValue()).toBe('CCS-8')
  expect(await row(page, '备注').locator('textarea').inputValue()).toBe('正本在船上')
})

test('a survey is filed under the current version, although a colleague has renewed the certificate meanwhile', async () => {
  const [page, colleague] = await Promise.all([startAs('manager'), startAs('deputy')])
  await open(page, list)
  await card(page, '国际防止油污证书').click()
  // From here on this page shows the version from before the renewal, which the colleague carries
  // out next.
  await row(page, '备注').waitFor()

  await open(colleague, list)
  await tapOn(colleague, '国际防止油污证书', '换证')
  await choose(colleague, '船舶名称', '天山')
  await chooseToday(colleague, '发证日期')
  await row(colleague, '到期日期').getByText('长期有效').click()
  await save(colleague).click()
  await waitForScreen(colleague, list)

  await page.getByRole('tab', { name: '检验信息' }).click()
  await page.getByRole('button', { name: '新增检验' }).click()
  await choose(page, '检验项目', '坞内检验')
  await choose(page, '检验机构', '挪威船级社')
  await chooseToday(page, '检验日期')
  await save(page).click()
  // The survey was entered from the outdated record, and the alert tells the user that it went to
  // the renewed certificate.
  await closeAlert(page, '检验已保存到换证后的证书')
  await open(page, list)
  await tapOn(page, '国际防止油污证书', '检验完成')
  // Completing the survey from the list's current card must offer the one just entered. The field
  // can be empty until the data arrives, hence the poll.
  await expect.poll(() => row(page, '本次检验项目').locator('input').inputValue()).toBe('坞内检验')
  await page.locator('.cell-group', { hasText: '国际防止油污证书' }).waitFor()
})
