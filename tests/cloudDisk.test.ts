/*
 * Checks uploads and folders of the cloud disk across screens, logins, reloads and several pages
 * of one user. The tests walk to a folder, hand in-memory files to the file input, and compare the
 * names in the rows. Delays, missing responses and a held request keep an upload unfinished or
 * make it fail at a chosen moment, so that its state can be observed in between.
 */
import type { Page } from 'playwright-core'
import { expect, test } from 'vitest'
import { simulateFaults } from '../server/trouble'
import { logIn, open, startAs, usePhones, waitForScreen } from './phone'

usePhones()

const photos = (...names: string[]) => names.map((name) => ({ name, mimeType: 'image/png', buffer: Buffer.from('photo') }))
/**
 * Returns an empty list while nothing is shown yet, so callers wait for a row first or poll.
 */
const rows = (page: Page) => page.locator('.file-row strong').allInnerTexts()
/**
 * The child selector reaches only a button directly inside the row, not one nested deeper.
 */
const openFolder = (page: Page, folder: string) => page.locator('.file-row > button', { hasText: folder }).click()
const press = (page: Page, name: string) => page.getByRole('button', { name }).click()

async function openDisk(page: Page, ...folders: string[]): Promise<void> {
  await open(page, '#/clouddisk')
  // One after the other, because a folder's row appears only once its parent is open. Without
  // folders, the top level stays open.
  for (const folder of folders) await openFolder(page, folder)
}

test('uploads continue on other screens, and only the same user can see and retry a failed one', async () => {
  const page = await startAs('manager')
  await openDisk(page, '培训资料')
  // Without the wait, the list could be read while empty, and the check below would no longer
  // prove that the old files are still there.
  const before = await page.locator('.file-row').first().waitFor().then(() => rows(page))
  // Keeps both uploads running while the user leaves the folder and enters it again.
  simulateFaults([{ path: 'uploadFiles', delay: 600 }])
  await page.locator('input[type=file]').setInputFiles(photos('左舷.png', '右舷.png'))
  await page.goBack()
  await openFolder(page, '培训资料')
  await expect.poll(() => rows(page), { timeout: 5000 }).toEqual(expect.arrayContaining(['左舷.png', '右舷.png', ...before]))

  simulateFaults([{ path: 'saveFiles', response: 'none' }])
  await page.locator('input[type=file]').setInputFiles(photos('船艉.png'))
  await press(page, '传输列表')
  await page.getByRole('tab', { name: '上传列表' }).click()
  await page.getByText('上传失败').waitFor()
  simulateFaults([])
  // Another user logs in, and the page reloads.
  const openUploads = async () => {
    // Changing only the hash moves to another screen without loading the document again.
    await page.evaluate(() => void (location.hash = '#/clouddisk/transmission'))
    await page.getByRole('tab', { name: '上传列表' }).click()
  }
  await page.evaluate(() => void (location.hash = '#/login'))
  await logIn(page, 'captain')
  await page.reload()
  await page.locator('.home').waitFor()
  await openUploads()
  await page.getByText('暂无数据').waitFor()
  await page.evaluate(() => void (location.hash = '#/login'))
  await logIn(page, 'manager')
  await openUploads()
  await press(page, '重试')
  // The two photos from the start and the retried one make three, so the manager's list has
  // outlasted the other login and the reload.
  await page.getByText('上传完成 (3)').waitFor()
  await openDisk(page, '培训资料')
  await expect.poll(() => rows(page)).toContain('船艉.png')
})

/** Opens a second page with the same session, as the browser's "duplicate tab" does. */
async function duplicate(page: Page): Promise<Page> {
  // Session storage belongs to a single tab, so a new page of the same context starts without it
  // and the entries have to be copied.
  const session = await page.evaluate(() => Object.entries(sessionStorage))
  const copy = await page.context().newPage()
  // Init scripts run before the page's own scripts, so the application finds the session when it
  // starts. They run again on every later load of this page.
  await copy.addInitScript((entries) => {
    for (const [key, value] of entries) sessionStorage.setItem(key, value)
  }, session)
  await copy.goto(page.url())
  return copy
}

test('two pages of a user show the uploads of both, and none as failed while it is being sent', async () => {
  const first = await startAs('manager')
  const pages = [first, await duplicate(first)]
  for (const page of pages) await openDisk(page, '培训资料')
  // The promise's executor runs at once, so release holds the real resolver before any request is
  // intercepted. Until it is called, all uploads of the context wait in the route handler.
  let release = () => {}
  const released = new Promise<void>((resolve) => (release = resolve))
  await first.context().route(/uploadFiles/, async (route) => {
    await released
    await route.continue()
  })
  await Promise.all(pages.map((page, index) => page.locator('input[type=file]').setInputFiles(photos(`${index}.png`))))
  const sending = { '0.png': '已上传', '1.png': '已上传' }
  const uploads = async (page: Page) => {
    const texts = await page.locator('.file-row').allInnerTexts()
    // Keeps only the first word of the second line, so a changing progress after it does not
    // matter. A row '0.png' with a state starting with '已上传 ' becomes { '0.png': '已上传' }.
    return Object.fromEntries(texts.map((text) => text.split('\n')).map(([name, state]) => [name, state!.split(' ')[0]]))
  }
  for (const page of pages) {
    await press(page, '传输列表')
    await page.getByRole('tab', { name: '上传列表' }).click()
    await expect.poll(() => uploads(page)).toEqual(sending)
  }
  // A new page asks the other pages for their current uploads, and waits two seconds for the replies.
  const third = await duplicate(pages[1]!)
  await third.getByRole('tab', { name: '上传列表' }).click()
  // A poll could succeed before the two seconds are over. The fixed wait outlasts them, so an
  // upload that turned to failed for lack of replies would be noticed.
  await third.waitForTimeout(2500)
  expect(await uploads(third)).toEqual(sending)
  release()
  for (const page of [...pages, third]) await page.getByText('上传完成 (2)').waitFor()
})

test.each(['新建文件夹', '删除'])('a link to another folder closes the open dialog "%s"', async (dialog) => {
  const page = await startAs('manager')
  await openDisk(page, '船舶图纸')
  await page.getByRole('checkbox', { name: '海鸿' }).click()
  await press(page, dialog)
  await page.locator('.van-dialog').waitFor()
  // Only the address changes while the dialog is open. The dialog has to go and the content of the
  // other folder has to appear.
  await open(page, '#/clouddisk?folderId=DF3&folderName=培训资料')
  await page.locator('.van-dialog').waitFor({ state: 'hidden' })
  await page.getByText('培训要点').waitFor()
})

test('a file is moved to a folder several levels down, and the folder it came from is shown again', async () => {
  const page = await startAs('manager')
  await openDisk(page, '船舶证书')
  const name = '国籍证书.pdf'
  await page.getByRole('checkbox', { name }).click()
  await press(page, '移动')
  await openFolder(page, '船舶图纸')
  await openFolder(page, '东方启航')
  await openFolder(page, '机舱布置')
  // Reloads while the target is being chosen. The file to move must be remembered, which the count
  // of 1 on the button shows further down.
  await page.reload()
  await page.getByText('机舱布置').waitFor()
  // Goes up from '机舱布置' to '东方启航', which thereby becomes the target.
  await page.goBack()
  await page.locator('.file-row', { hasText: '机舱布置' }).waitFor()
  await press(page, '移动 (1)')

  await waitForScreen(page, '#/clouddisk')
  await expect.poll(() => page.locator('.van-nav-bar__title').innerText()).toBe('船舶证书')
  await expect.poll(() => rows(page)).toEqual(['证书扫描件.png'])
  await openDisk(page, '船舶图纸', '东方启航')
  await expect.poll(() => rows(page)).toEqual(['机舱布置', name])
})
