/*
 * Checks the entries that the history sources make from server rows and the request each call
 * sends. The fake server holds one response at a time, so it is set before a call, and the request
 * is read afterwards.
 */
import { expect, test } from 'vitest'
import { fakeServer } from '@/api/fakeServer'
import { naviApplyHistory, shipSupplyHistory } from './histories'

test('the histories of an application and of a supply', async () => {
  // The ids differ, so the request shows which one was used.
  const ids = { historyId: 'H1', workflowId: 'W1', businessKey: 'B1' }
  fakeServer.response = { data: [{ approved: false, auditMind: 'late', endTime: '1 May' }] }
  expect(await naviApplyHistory.audit!(ids)).toMatchObject([
    { auditStatus: false, auditOpinion: 'late', auditDate: '1 May' },
  ])
  expect(fakeServer.request).toBe('GET /pb/navigationApplyPur/query/getExamineHis?applyId=W1')

  fakeServer.response = { data: [{ approveResult: '1', operateUserName: 'Wu', operateContent: '提交' }] }
  expect(await shipSupplyHistory.operations!(ids)).toMatchObject([
    { auditStatus: '1', auditName: 'Wu', dealMsg: '提交' },
  ])
  expect(fakeServer.request).toBe('GET /pb/navigationShipSupplyInfo/query/getOperateHis?id=H1')
})
