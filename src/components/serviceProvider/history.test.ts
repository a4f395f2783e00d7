import { expect, test } from 'vitest'
import { fakeServer } from '@/api/fakeServer'
import { history } from './history'

test('the decisions are the steps with a result, and "0" is a return', async () => {
  const results = ['', 1, 0, '0', '3', undefined]
  fakeServer.answer = { data: results.map((approveResult, place) => ({ approveResult, operateUser: `${place}` })) }
  const decisions = await history.audit!({ historyId: 'S1', workflowId: 'W1', businessKey: 'S1' })
  expect(decisions.map(({ auditName, auditStatus }) => [auditName, auditStatus])).toEqual([
    ['1', true],
    ['3', false],
    ['4', true],
  ])
  expect(fakeServer.request).toBe('GET /pb/servicerMerchantInfo/query/getBillOperateHis?id=S1&workflowId=W1')
})
