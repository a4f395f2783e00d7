import { expect, test } from 'vitest'
import { countWaiting, open, openItem, reaches, startAs, usePhones } from './phone'

usePhones()

test.each([
  ['月度计划待审核', '#/operation/budgetPlan/monthlyPlanDetail'],
  ['航次任务书待审核', '#/operation/budgetPlan/voyageScheduleDetail'],
  ['港口使费待审核', '#/operation/portCommission/PortChargesRecordDetail'],
])('what is to do under "%s" is decided on its record, and the next one waits at the tasks', async (title, record) => {
  const page = await startAs('manager')
  const openFirst = async () => {
    await page.getByText(/^运营管理 \(/).click()
    await openItem(page, title)
    await reaches(page, record)
    return page.url()
  }
  await open(page, '#/task')
  const decided = await openFirst()
  await page.getByRole('button', { name: '通过' }).click()
  await page.getByRole('button', { name: '完成' }).click()
  await reaches(page, '#/task')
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
  await reaches(page, list)
  await expect.poll(() => countWaiting(page)).toBe(waiting - 1)
})
