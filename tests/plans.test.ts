/*
 * Approves tasks and returns an incentive as "manager", and checks that what was decided no longer
 * waits. The task test compares the addresses of the first record before and after the approval,
 * while the incentive test compares the number in the queue menu. Both read their starting value
 * before they decide.
 */
import { expect, test } from 'vitest'
import { countWaiting, open, openWorkItem, startAs, usePhones, waitForScreen } from './phone'

usePhones()

test.each([
  ['月度计划待审核', '#/operation/budgetPlan/monthlyPlanDetail'],
  ['航次任务书待审核', '#/operation/budgetPlan/voyageScheduleDetail'],
  ['港口使费待审核', '#/operation/portCommission/PortChargesRecordDetail'],
])('after the task "%s" is approved, the task list opens the next one of its kind', async (title, record) => {
  const page = await startAs('manager')
  const openFirst = async () => {
    await page.getByText(/^运营管理 \(/).click()
    await openWorkItem(page, title)
    await waitForScreen(page, record)
    // The address with its query identifies the record; `waitForScreen` ignores the query, so it
    // can't tell two records of a kind apart.
    return page.url()
  }
  await open(page, '#/task')
  const decided = await openFirst()
  await page.getByRole('button', { name: '通过' }).click()
  await page.getByRole('button', { name: '完成' }).click()
  await waitForScreen(page, '#/task')
  expect(await openFirst()).not.toBe(decided)
})

test('an incentive is returned in a dialog and leaves the queue', async () => {
  const page = await startAs('manager')
  const list = '#/components/operation/reward/reward'
  await open(page, list)
  const waiting = await countWaiting(page)

  await page.locator('.record-card').first().click()
  await page.getByRole('button', { name: '退回' }).click()
  await page.locator('textarea').fill('装货延误时间与日志不符')
  await page.locator('.van-dialog__confirm').click()
  await waitForScreen(page, list)
  // The count is polled, because the list may show its old number for a moment.
  await expect.poll(() => countWaiting(page)).toBe(waiting - 1)
})
