import { expect, test, vi } from 'vitest'
import type { Data } from '@/api/call'
import { setLanguage } from '@/lang'
import { apiClient } from '@/utils/request'
import {
  billHistory,
  commonHistory,
  costHistory,
  naviApplyHistory,
  naviPurchaseHistory,
  shipSupplyHistory,
  spareBillHistory,
  type HistorySource,
} from './histories'

const step = { approved: true, endTime: '1 May', operatorMajorRoleName: 'Master', operatorName: 'Li', auditMind: 'good' }
const done = { operateDate: '2 May', operateUser: 'Wu', dealMsg: '提交', dealMsgEn: 'Submitted' }
const answers: Record<string, Data> = {
  '/workflowHistory/query/taskHistories': [step],
  '/navigationApplyPur/query/getExamineHis': [step],
  '/purSupplyMatCommon/query/selectBillHistory': [
    { state: '1', datas: [{ ...step, taskName: '编制', taskNameEn: 'Made' }, { ...step, taskName: '审核' }] },
    { state: '0' },
    { state: '0', datas: [{ ...step, taskName: '批准' }] },
  ],
  '/navigationShipSupplyInfo/query/getOperateHis': [
    { approveResult: '1', operateDate: '2 May', operateUserName: 'Wu', operateContentEn: 'Submitted' },
  ],
}
const operation = { approveResult: '1', verifyRemark: 'fine', state: '0', auditMind: 'late', ...done }

const submitted = { auditStatus: '1', auditDate: '2 May', auditName: 'Wu', dealMsg: 'Submitted' }
const ofStep = { auditDate: '1 May', auditPosition: 'Master', auditName: 'Li', auditOpinion: 'good' }
const fine = { ...submitted, auditOpinion: 'fine' }
const byTask = ['/workflowHistory/query/taskHistories', { workflowId: 'W1', businessKey: 'B1' }]

test.each<[kind: string, source: HistorySource, path: string, query: object, rows: object[], audit?: unknown]>([
  ['record', commonHistory, '/billOperateHis/query/commonBillOperateHis', { id: 'H1' }, [fine], byTask],
  ['budget', costHistory, '/financeBillOperateHis/query/getBillOperateHis', { id: 'H1' }, [fine], byTask],
  [
    'bill for spare parts',
    spareBillHistory('parity'),
    '/billOperateHis/query/getBillOperateHis',
    { billId: 'H1', queryType: 'parity' },
    [fine],
    byTask,
  ],
  [
    'bill for navigation supplies',
    naviPurchaseHistory('enquiry'),
    '/billOperateHis/query/getBillOperateHis',
    { billId: 'H1', queryType: 'enquiry' },
    [{ ...submitted, auditStatus: '0', auditOpinion: 'late' }],
    byTask,
  ],
  [
    'bill for materials, the latest step first',
    billHistory('bill'),
    '/purSupplyMatCommon/query/selectBillHistory',
    { billId: 'H1', queryType: 'bill' },
    [
      { ...ofStep, auditStatus: '0', dealMsg: '批准' },
      { ...ofStep, auditStatus: '1', dealMsg: '审核' },
      { ...ofStep, auditStatus: '1', dealMsg: 'Made' },
    ],
    byTask,
  ],
  ['supply of a ship', shipSupplyHistory, '/navigationShipSupplyInfo/query/getOperateHis', { id: 'H1' }, [submitted]],
  [
    'application for navigation supplies',
    naviApplyHistory,
    '/navigationApplyPur/query/getOperateHis',
    { id: 'H1' },
    [fine],
    ['/navigationApplyPur/query/getExamineHis', { applyId: 'W1' }],
  ],
])('the histories of a %s', async (_, source, path, query, rows, audit) => {
  setLanguage('en')
  const send = vi
    .spyOn(apiClient, 'send')
    .mockImplementation(async (request) => ({ data: answers[request.path] ?? [operation] }) as never)
  const ids = { historyId: 'H1', workflowId: 'W1', businessKey: 'B1' }
  expect(await source.operations!(ids)).toEqual(rows)
  expect(await source.audit?.(ids)).toEqual(audit && [{ ...ofStep, auditStatus: true }])
  expect(send.mock.calls.map((call) => [call[0].path, call[0].query])).toEqual([[path, query], ...(audit ? [audit] : [])])
})
