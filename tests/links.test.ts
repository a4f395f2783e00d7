/*
 * Checks what happens to an open screen when a link, the back key or the forward key moves the
 * user elsewhere. The central rule is that unsaved input goes only after the user agrees, and that
 * a refusal restores both the address and the input. Several tests therefore compare the hash and
 * a field together. Others record requests, use a second session, or delay the server to create
 * overlaps that are otherwise rare.
 */
import type { Page } from 'playwright-core'
import { expect, test } from 'vitest'
import { simulateFaults } from '../server/trouble'
import { open, startAs, usePhones, waitForScreen } from './phone'

usePhones()

const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true })
const question = (page: Page) => page.getByRole('dialog').getByText('您有未保存的内容')
const field = (page: Page, label: string) => page.locator('.form-field', { hasText: label }).locator('input, textarea').first()
const card = (page: Page, name: string) => page.locator('.record-card', { hasText: name }).first()

/** Opens a record from its list and returns the address of the record. */
async function openRecord(page: Page, list: string, name: string): Promise<string> {
  await open(page, list)
  await card(page, name).click()
  // The click returns before the app has changed the address, so the hash is read only once it
  // contains an id.
  await expect.poll(() => page.url()).toContain('id=')
  return new URL(page.url()).hash
}

/**
 * Returns an array that keeps filling while the page lives, so it must be called before the action
 * it observes. A request without a body is recorded by its URL.
 */
function watchCalls(page: Page, path: string): string[] {
  const bodies: string[] = []
  page.on('request', (request) => void (request.url().includes(path) && bodies.push(request.postData() ?? request.url())))
  return bodies
}

test('a link to another notice closes the question about the open one', async () => {
  const page = await startAs('manager')
  const submitted = watchCalls(page, 'notice/api')
  await open(page, '#/notice/detail?id=4181')
  await button(page, '接收并提交').click()
  await page.getByRole('dialog').getByText('确定').first().waitFor()
  await open(page, '#/notice/detail?id=4190')
  await page.getByRole('dialog').waitFor({ state: 'hidden' })
  await button(page, '接收').waitFor()
  // Closing the question must not count as an answer to it, so nothing may have been sent.
  expect(submitted).toEqual([])
})

test('input is lost to a link or the forward key only if the user agrees', async () => {
  const page = await startAs('manager')
  const first = await openRecord(page, '#/cert/list', '安全管理证书')
  await page.goBack()
  await openRecord(page, '#/cert/list', '国际船舶保安证书')
  const second = new URL(page.url()).hash
  await field(page, '证书编号').fill('ISSC-9')

  const answer = async (name: string) => {
    await question(page).waitFor()
    await button(page, name).click()
    await question(page).waitFor({ state: 'hidden' })
  }
  // Covers another record of the same screen, other screens, the root, an unknown address, and
  // links that lead on to a form. After each refusal the form must be as before, ready for the
  // next link.
  for (const link of [first, '#/home', '#/', '#/an/address/of/last/year', '#/cert/check/add?crtId=C1', '#/cert/list?src=home']) {
    await open(page, link)
    await answer('取消')
    await expect.poll(() => new URL(page.url()).hash).toBe(second)
    expect(await field(page, '证书编号').inputValue()).toBe('ISSC-9')
  }
  // A link to the open address
  await page.evaluate(() => {
    const link = Object.assign(document.createElement('a'), { href: location.href })
    document.body.append(link)
    link.click()
  })
  // Nothing should happen here, so there is no event to wait for; the pause gives an unwanted
  // question time to appear.
  await page.waitForTimeout(300)
  expect([await question(page).count(), await field(page, '证书编号').inputValue(), new URL(page.url()).hash]).toEqual([0, 'ISSC-9', second])

  // kept
  await page.locator('.files-field .document').first().click()
  await waitForScreen(page, '#/public/file')
  // The attachments are in front, but the form behind them still holds its input, so the link has
  // to ask as well.
  await open(page, first)
  await answer('取消')
  await waitForScreen(page, '#/public/file')
  await page.goBack()
  await expect.poll(() => field(page, '证书编号').inputValue()).toBe('ISSC-9')
  await page.goForward()
  await waitForScreen(page, '#/public/file')
  // The browser's history offers a jump over the form to the list.
  await page.evaluate(() => history.go(-2))
  await answer('取消')
  await waitForScreen(page, '#/public/file')
  await open(page, first)
  await answer('确定')
  await expect.poll(() => new URL(page.url()).hash).toBe(first)
  await expect.poll(() => field(page, '证书编号').inputValue()).not.toBe('ISSC-9')
})

test.each([
  ['#/cert/detail?id=CRT-1&forward=2', '#/cert/check/complete'],
  ['#/cert/list?src=home', '#/cert/add'],
])('the link %s opens its form from any screen, and the back key leaves the form', async (link, form) => {
  const page = await startAs('manager')
  // The second screen is the link's own screen with another query:
  // '#/cert/detail?id=CRT-1&forward=2' becomes '#/cert/detail?id=CRT-2'. The link must work
  // although that screen is already open.
  for (const screen of ['#/home', link.replace(/\?.*/, '?id=CRT-2')]) {
    await open(page, screen)
    await waitForScreen(page, screen.replace(/\?.*/, ''))
    await open(page, link)
    await waitForScreen(page, form)
    // A single step back must reach the starting screen, without a stop in between that would lead
    // into the form again.
    await page.goBack()
    await waitForScreen(page, screen.replace(/\?.*/, ''))
  }
})

test('after a link from its attachments, a record that a colleague has approved no longer offers the approval', async () => {
  const [page, colleague] = await Promise.all([startAs('manager'), startAs('manager')])
  const list = '#/operation/shipDispatch/dynamicReport'
  await open(page, list)
  await page.locator('.record-card').first().click()
  await button(page, '通过').waitFor()
  const record = new URL(page.url()).hash
  await page.locator('.files-cell').click()
  await waitForScreen(page, '#/public/file')
  await open(page, '#/home')
  await waitForScreen(page, '#/home')

  await open(colleague, record)
  await button(colleague, '通过').click()
  await button(colleague, '完成').click()
  // The record may be opened again only after the approval has succeeded, or the button could
  // rightly still be there.
  await colleague.getByText('操作成功').waitFor()
  await open(page, record)
  await page.getByRole('tab').first().waitFor()
  // A count of 0 would also hold on a screen that is still loading, so its content has to appear
  // first.
  await page.locator('.files-cell').waitFor()
  expect(await button(page, '通过').count()).toBe(0)
})

test('right after the back key, a second press or a link leaves the address of the form as it is', async () => {
  const page = await startAs('manager')
  const address = await openRecord(page, '#/cert/list', '安全管理证书')
  await field(page, '证书编号').fill('SMC-9')
  // With the picker open, the first back press closes only the picker, and the app then has to
  // move forward again to stay on the form.
  await field(page, '发证日期').click()
  await page.locator('.van-picker:visible').waitFor()
  // Each second move comes while vue-router moves forward again, and ends that move.
  await page.evaluate(() => {
    // Replaces history.go for one call. Deleting the override uncovers the browser's own method,
    // so the app's next move is preceded by a second back press and then carried out as usual.
    history.go = (steps) => {
      delete (history as Partial<History>).go
      history.back()
      history.go(steps)
    }
    history.back()
  })
  await page.locator('.van-picker').waitFor({ state: 'hidden' })
  await page.waitForTimeout(300)
  expect(new URL(page.url()).hash).toBe(address)

  await page.evaluate(() => {
    // The timeout lets the other popstate handlers run first, so the link arrives just after the
    // app has begun to react to the back press.
    window.addEventListener('popstate', () => setTimeout(() => (location.hash = '#/notice')), { once: true })
    history.back()
  })
  await question(page).waitFor()
  await page.waitForTimeout(300)
  expect([new URL(page.url()).hash, await field(page, '证书编号').inputValue()]).toEqual([address, 'SMC-9'])
})

test('an upload that is still running belongs to its certificate, and not to the next one', async () => {
  const page = await startAs('manager')
  const first = await openRecord(page, '#/cert/list', '安全管理证书')
  await page.goBack()
  await waitForScreen(page, '#/cert/list')
  const second = await openRecord(page, '#/cert/list', '国际船舶保安证书')
  const updates = watchCalls(page, 'certificate/api/update')
  await field(page, '证书编号').fill('ISSC-9')
  await page.locator('input[type=file]').setInputFiles({ name: '扫描件.pdf', mimeType: 'application/pdf', buffer: Buffer.from('%PDF') })
  // The delay keeps the upload running while the user saves, leaves and opens the other
  // certificate.
  simulateFaults([{ path: 'appendix', delay: 2500 }])
  await button(page, '保存').click()
  await open(page, first)
  await button(page, '离开').click()
  await expect.poll(() => new URL(page.url()).hash).toBe(first)
  await page.getByText('国际船舶保安证书: 保存成功').waitFor()
  expect(new URL(page.url()).hash).toBe(first)
  // Expects exactly one update, with the id of the certificate that was edited, although the other
  // one was open when the upload ended.
  expect(updates.map((body) => JSON.parse(body).id)).toEqual([new URLSearchParams(second.split('?')[1]).get('id')])
})
