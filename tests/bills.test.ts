import type { Page } from 'playwright-core'
import { expect, test } from 'vitest'
import { screenOf, startAs, usePhones } from './phone'

usePhones()

/** Opens the first record of a kind that waits for a decision, behind the screen to come back to. */
const openWaiting = (page: Page, rows: string, screen: string) =>
  page.evaluate(
    async ([rows, screen]) => {
      const headers = { Authorization: sessionStorage.getItem('wf-pf_admin-token')! }
      const { data } = await (await fetch(`/pb${rows}`, { headers })).json()
      const { id } = data.records.find(({ taskId }: { taskId?: string }) => taskId)
      location.hash = `#${screen}?id=${id}`
    },
    [rows, screen] as const,
  )

const sent = async (page: Page, path: string) => (await page.waitForRequest(new RegExp(path))).postDataJSON()

test('an order is approved by a call of its own, a settlement returned on the spot', async () => {
  const page = await startAs('manager')
  await openWaiting(page, '/purMaPurchasInfo/query/selectPage', '/purchase/materialPurchase/materialPurchaseDetail')
  await page.getByRole('button', { name: '通过' }).click()
  const approval = sent(page, 'purMaPurchasInfo/api/approveWorkFlow')
  await page.getByRole('button', { name: '完成' }).click()
  expect(await approval).toMatchObject({ isApprove: 1, auditMind: '审核通过', purchaseId: expect.any(String), workFlowId: expect.any(String) })
  await expect.poll(() => screenOf(page)).toBe('#/home')

  await openWaiting(page, '/operationFreightSettlementInfo/query/selectPage', '/FreightSettlementInfo')
  await page.getByRole('button', { name: '退回' }).click()
  await page.locator('.van-dialog textarea').fill('税金有误')
  const refusal = sent(page, 'workflow/api/handle')
  await page.locator('.van-dialog__confirm').click()
  expect(await refusal).toMatchObject({ approved: false, needReapply: true, auditMind: '税金有误' })
  await expect.poll(() => screenOf(page)).toBe('#/home')
})
