/*
 * Checks which requests an approval and a return send for each flag in the address. The spy sits
 * on the client's send, so the choice of the method, its API call and the building of the body all
 * run for real. A row of the table holds the flag, the message for an empty opinion, and a pair:
 * the requests of the approval, then those of the return.
 */
import { expect, test, vi } from 'vitest'
import type { MessageKey } from '@/lang'
import { apiClient } from '@/utils/request'
import { approvalMethodOf, type ApprovalQuery } from './approvalMethods'

/**
 * Every query carries all ids, so an id that a method should not send would show up in the body.
 */
const ids: ApprovalQuery = {
  taskId: 'T1',
  billId: 'B1',
  purchaseId: 'P1',
  enquiryId: 'E1',
  workFlowId: 'W1',
  id: 'F1',
  servicerId: 'S1',
}
/**
 * The spaces, & and = show whether a form body is encoded: it must hold a+%26+b%3D1, while the
 * other bodies keep the text as it is.
 */
const auditMind = 'a & b=1'

/** Returns the paths and bodies of the requests that a decision sends. */
async function requestsFor(query: ApprovalQuery, approved: boolean) {
  // Spying again on the same method gives back the existing spy, so without the reset the requests
  // of the previous decision would be counted too.
  const send = vi.spyOn(apiClient, 'send').mockReset().mockResolvedValue({ code: '200' })
  await approvalMethodOf(query).send(query, { approved, auditMind }, { applyId: 'A1' })
  return send.mock.calls.map(([{ path, body }]) => [path, body])
}

const task = (approved: boolean, needReapply: boolean) => [
  '/workflow/api/handle',
  { taskId: 'T1', approved, needReapply, auditMind },
]
/**
 * Both pairs ask for a new application after a return. They differ in the approval: needReapply is
 * false in goesOn and true in reapplies.
 */
const goesOn = [[task(true, false)], [task(false, true)]]
const reapplies = [[task(true, true)], [task(false, true)]]
/**
 * isApprove is 1 for an approval and 2 for a return. The task id is part of the address but not of
 * this body.
 */
const bill = (path: string, id: object) =>
  [1, 2].map((isApprove) => [[`${path}/api/approveWorkFlow`, { ...id, workFlowId: 'W1', isApprove, auditMind }]])

const billPassed = 'wb.common.auditPass'
const taskPassed = 'dispatch.common.auditPass'

// The last two rows cover the choice itself. A routeName with a value and an empty spareApply
// select nothing, so the plain task method is used. With two flags, the order of the methods
// decides, not that of the query: spStatement comes before maPurchase.
test.each<[kind: ApprovalQuery, emptyOpinion: MessageKey | undefined, requests: unknown]>([
  [{ routeName: '' }, undefined, goesOn],
  [
    { wasteDetail: '' },
    taskPassed,
    [[['/wasteMaterialsApplyInfo/api/changeInfo', { applyId: 'A1' }], task(true, true)], [task(false, true)]],
  ],
  [{ spStatement: 'spStatement' }, billPassed, bill('/purchase-se/purSpBillInfo', { billId: 'B1' })],
  [{ maStatement: 'maStatement' }, billPassed, bill('/purchase-se/purMaBillInfo', { billId: 'B1' })],
  [{ maPurchase: 'maPurchase' }, billPassed, bill('/purchase-se/purMaPurchasInfo', { purchaseId: 'P1' })],
  [{ spPurchase: 'spPurchase' }, billPassed, bill('/purchase-se/purSpPurchasInfo', { purchaseId: 'P1' })],
  [{ schedule: 'schedule' }, billPassed, reapplies],
  [{ ismSe: 'ismSe' }, billPassed, reapplies],
  [
    { ismSeCir: 'ismSeCir' },
    billPassed,
    ['reviewPass', 'reviewNotPass'].map((call) => [[`/txFileOperationInfo/api/${call}`, 'id=F1&message=a+%26+b%3D1']]),
  ],
  [{ navigation: '' }, billPassed, goesOn],
  [{ spareApply: 'spareApply' }, billPassed, goesOn],
  [{ naviParity: 'naviParity' }, billPassed, bill('/purMapParityInfo', { enquiryId: 'E1' })],
  [{ naviPurchase: 'naviPurchase' }, billPassed, bill('/purMapPurchasInfo', { purchaseId: 'P1' })],
  [{ naviStatement: 'naviStatement' }, billPassed, bill('/purMapBillInfo', { billId: 'B1' })],
  [{ costPayment: 'costPayment' }, billPassed, reapplies],
  [
    { serviceProvider: 'serviceProvider' },
    billPassed,
    [1, 2].map((isApprove) => [
      [
        '/servicerMerchantInfo/api/approveServicerMerchant',
        { auditMind, isApprove, merchantInfo: { servicerId: 'S1' } },
      ],
    ]),
  ],
  [{}, taskPassed, reapplies],
  [{ routeName: 'SpareInventoryVerification', spareApply: '' }, taskPassed, reapplies],
  [{ maPurchase: '', spStatement: '' }, billPassed, bill('/purchase-se/purSpBillInfo', { billId: 'B1' })],
])('the flag %o selects the calls for approval and return', async (kind, emptyOpinion, requests) => {
  const query = { ...ids, ...kind }
  expect(approvalMethodOf(query).emptyOpinion).toBe(emptyOpinion)
  // The two calls share one spy, so the second must not start before the first has finished; the
  // awaits in the array see to that.
  expect([await requestsFor(query, true), await requestsFor(query, false)]).toEqual(requests)
})
