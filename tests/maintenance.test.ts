/*
 * These tests follow a maintenance report through its reply, its return to the sender and the list
 * that shows its status. They act on the screen and then compare both the request that is sent and
 * the text that the list shows afterwards. Each wait for a request is set up before the tap that
 * causes it, since a request that has already gone out is not found later.
 */
import type { Page } from 'playwright-core'
import { expect, test } from 'vitest'
import { simulateFaults } from '../server/trouble'
import { open, openWorkItem, startAs, usePhones, waitForScreen } from './phone'

usePhones()

/**
 * The label is matched as part of the field's text, so it must not occur in a second field of the
 * form.
 */
const field = (page: Page, label: string) =>
  page.locator('.reply-fields .van-field', { hasText: label }).locator('textarea, input')
const tap = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).click()

test('a reply to a work order is sent from its task, and the form keeps its input until then', async () => {
  const page = await startAs('manager')
  // The staff record fills in the user's name. If it arrives late, it must not overwrite the input.
  simulateFaults([{ path: 'getCurrentUserInfo', delay: 1500 }])
  await open(page, '/task')
  await page.getByText(/^维护保养 \(/).click()
  await openWorkItem(page, '工单报告待回复')
  await waitForScreen(page, '#/maintenance/reportDetail')

  // The keys serve twice: as labels to find the fields, and as names for the values expected in
  // the request.
  const typed = { 回复人: '机务经理 黄伟', 回复内容: '同意，下次坞修时复测缸套。' }
  for (const [label, text] of Object.entries(typed)) await field(page, label).fill(text)
  await field(page, '回复日期').click()
  // A date in the last year can't be mistaken for today's, so a form that fell back to the current
  // date would be noticed.
  const lastYear = String(new Date().getFullYear() - 1)
  await page.locator('.van-picker-column__item', { hasText: lastYear }).click()
  await page.locator('.van-picker__confirm').click()
  const date = await field(page, '回复日期').inputValue()
  expect(date).toContain(lastYear)
  const expectInputKept = async () => {
    for (const [label, text] of Object.entries(typed)) expect(await field(page, label).inputValue()).toBe(text)
    expect(await field(page, '回复日期').inputValue()).toBe(date)
  }
  // The wait is as long as the simulated delay, so the late staff record has had time to arrive
  // before the input is compared.
  await page.waitForTimeout(1500)
  await expectInputKept()

  await page.locator('.files-cell').click()
  await waitForScreen(page, '#/public/file')
  await page.goBack()
  await waitForScreen(page, '#/maintenance/reportDetail')
  await expectInputKept()

  await tap(page, '退回')
  const reason = page.getByPlaceholder('请输入退回原因')
  await reason.fill('照片不清')
  // Abandoning the return takes two taps here, and the input of the reply must outlast both.
  await page.getByText('取消', { exact: true }).click()
  await tap(page, '确定')
  await reason.waitFor({ state: 'hidden' })
  await expectInputKept()

  // After a failed request, the input is still there for another try.
  simulateFaults([{ path: 'saveReply', status: 500 }])
  await tap(page, '通过')
  await page.getByText('操作失败').waitFor()
  await expectInputKept()
  simulateFaults([])
  const sent = page.waitForRequest(/saveReply/)
  await tap(page, '通过')
  // Only the listed properties are compared. An approval is expected to send the flag 20, while
  // the return in the next test sends 40.
  expect((await sent).postDataJSON()).toMatchObject({
    operateUser: typed.回复人,
    operateDate: date,
    operateOpinion: typed.回复内容,
    workOrders: [{ statusFlag: '20' }],
  })
  await waitForScreen(page, '#/task')

  await open(page, '/maintenance/report')
  await page.locator('.record-card', { hasText: '主机' }).first().getByText('已回复').waitFor()
})

test('a report is returned with a reason, and the list shows its new status', async () => {
  const page = await startAs('manager')
  await open(page, '/maintenance/report')
  // The locator is evaluated anew at each use. The last check therefore relies on the report being
  // second in the list after its return, too.
  const second = page.locator('.record-card').nth(1)
  await second.getByText('延期待回复').waitFor()
  await second.click()
  await tap(page, '退回')
  await page.getByPlaceholder('请输入退回原因').fill('请说明新的日期')
  const sent = page.waitForRequest(/workFlowReturn/)
  await tap(page, '完成')
  await tap(page, '确定')
  expect((await sent).postDataJSON()).toMatchObject({ operateReason: '请说明新的日期', statusFlag: '40' })
  await waitForScreen(page, '#/maintenance/report')
  await second.getByText('已退回').waitFor()
})

test("a ship's officer sees the jobs of his own department on his ship, also after a reset", async () => {
  const page = await startAs('officer')
  const queries: URLSearchParams[] = []
  page.on('request', (request) => {
    const { pathname, searchParams } = new URL(request.url())
    if (pathname.includes('getReportPageByCondition')) queries.push(searchParams)
  })
  await open(page, '/maintenance/report')
  await page.locator('.record-card').first().waitFor()
  await page.locator('.van-dropdown-menu__item').last().click()
  await tap(page, '重置')
  // The first query comes from opening the list, so a second one shows that the reset has asked
  // the server again.
  await expect.poll(() => queries.length).toBeGreaterThan(1)
  // The expected list is built from the queries themselves, so each of them is checked, however
  // many there were.
  expect(queries.map((query) => [query.get('vesselId'), query.get('deptId')])).toEqual(queries.map(() => ['V101', 'D11']))
})
