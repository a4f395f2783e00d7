/*
 * Checks that the two history tabs share one request and that decisions are picked out correctly.
 */
import { expect, test, vi } from 'vitest'
import { fakeServer } from '@/api/fakeServer'
import { apiClient } from '@/utils/request'
import { history } from './history'

test('one call loads all steps, and those with a result are the decisions: 0 is a return', async () => {
  // The names are the indexes, so 0 and 5 are missing from the decisions: '' and undefined are no
  // result. `false` is one, and counts as a return.
  const results = ['', 1, 0, '0', '3', undefined, false]
  fakeServer.response = { data: results.map((approveResult, index) => ({ approveResult, operateUser: `${index}` })) }
  const send = vi.spyOn(apiClient, 'send')
  // Both calls need this same object, because requests are shared by identity, not by equal
  // contents.
  const ids = { historyId: 'S1', workflowId: 'W1', businessKey: 'S1' }
  const [steps, decisions] = await Promise.all([history.operations!(ids), history.audit!(ids)])
  expect(steps).toHaveLength(results.length)
  expect(decisions.map(({ auditName, auditStatus }) => [auditName, auditStatus])).toEqual([
    ['1', true],
    ['2', false],
    ['3', false],
    ['4', true],
    ['6', false],
  ])
  expect(send).toHaveBeenCalledOnce()
  expect(fakeServer.request).toBe('GET /pb/servicerMerchantInfo/query/getBillOperateHis?id=S1&workflowId=W1')
})
