/*
 * Decides on two kinds of bills and checks the body of the request that each decision sends. Both
 * records are looked up through the server's own lists and opened by their address, so no menu is
 * involved, and Home follows each decision.
 */
import type { Page } from 'playwright-core'
import { expect, test } from 'vitest'
import { screenOf, startAs, usePhones } from './phone'

usePhones()

/** Opens the first pending record that a call returns. */
const openPending = (page: Page, rows: string, screen: string) =>
  page.evaluate(
    async ([rows, screen]) => {
      // This function runs in the page, so it can use the token of the session that `startAs`
      // began.
      const headers = { Authorization: sessionStorage.getItem('wf-pf_admin-token')! }
      const { data } = await (await fetch(`/pb${rows}`, { headers })).json()
      // Rows without a `taskId` are skipped. If none has one, the destructuring throws and the
      // test fails here.
      const { id } = data.records.find(({ taskId }: { taskId?: string }) => taskId)
      location.hash = `#${screen}?id=${id}`
    },
    [rows, screen] as const,
  )

const requestBody = async (page: Page, path: string) => (await page.waitForRequest(new RegExp(path))).postDataJSON()

test('an order is approved with a call of its own, and a settlement is returned in a dialog', async () => {
  const page = await startAs('manager')
  await openPending(page, '/purMaPurchasInfo/query/selectPage', '/purchase/materialPurchase/materialPurchaseDetail')
  await page.getByRole('button', { name: '通过' }).click()
  // The wait starts before the tap, because a request that is sent earlier would be missed.
  const approval = requestBody(page, 'purMaPurchasInfo/api/approveWorkFlow')
  await page.getByRole('button', { name: '完成' }).click()
  // Nothing was typed, so the comment in the request is the screen's own text.
  expect(await approval).toMatchObject({ isApprove: 1, auditMind: '审核通过', purchaseId: expect.any(String), workFlowId: expect.any(String) })
  await expect.poll(() => screenOf(page)).toBe('#/home')

  await openPending(page, '/operationFreightSettlementInfo/query/selectPage', '/FreightSettlementInfo')
  await page.getByRole('button', { name: '退回' }).click()
  await page.locator('.van-dialog textarea').fill('税金有误')
  const returned = requestBody(page, 'workflow/api/handle')
  await page.locator('.van-dialog__confirm').click()
  expect(await returned).toMatchObject({ approved: false, needReapply: true, auditMind: '税金有误' })
  await expect.poll(() => screenOf(page)).toBe('#/home')
})
