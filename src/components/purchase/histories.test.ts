/*
 * Checks how server rows become history entries and which request is sent for them. Each test
 * first gives the fake server its response, then calls `operations` and compares the entries, then
 * reads the recorded request. The response is shared state, so it must be set before the call that
 * uses it.
 */
import { expect, test } from 'vitest'
import { fakeServer } from '@/api/fakeServer'
import { setLanguage } from '@/lang'
import { materialBillHistory, naviPurchaseHistory, spareBillHistory } from './histories'

const ids = { historyId: 'H1', workflowId: 'W1', businessKey: 'B1' }
const done = { operateDate: '2 May', operateUser: 'Wu', dealMsg: '提交' }
const submitted = { auditDate: '2 May', auditName: 'Wu', dealMsg: '提交' }

test('the history of a bill is found by its id and its kind', async () => {
  // The first row carries both pairs of result fields, the second only `state` and `auditMind`,
  // which brings out the fallback.
  fakeServer.response = {
    data: [
      { approveResult: '1', verifyRemark: 'fine', state: '0', auditMind: 'late', ...done },
      { state: '0', auditMind: 'late', ...done },
    ],
  }
  const passed = { auditStatus: '1', auditOpinion: 'fine', ...submitted }
  expect(await spareBillHistory('parity').operations!(ids)).toMatchObject([passed, submitted])
  expect(fakeServer.request).toBe('GET /pb/billOperateHis/query/getBillOperateHis?billId=H1&queryType=parity')
  // Without `approveResult` and `verifyRemark`, the second row takes '0' from `state` and 'late'
  // from `auditMind`.
  const returned = { auditStatus: '0', auditOpinion: 'late', ...submitted }
  expect(await naviPurchaseHistory('enquiry').operations!(ids)).toEqual([passed, returned])
})

test('a material order shows the steps of every bill in its chain, the latest first', async () => {
  // The step names depend on the language: English picks 'Made' over '编制'.
  setLanguage('en')
  const step = (taskName: string, taskNameEn?: string) => ({
    taskName,
    taskNameEn,
    operatorName: 'Li',
    auditMind: 'good',
  })
  fakeServer.response = {
    data: [
      { state: '1', datas: [step('编制', 'Made'), step('审核')] },
      { state: '0' },
      { state: '0', datas: [step('批准')] },
    ],
  }
  // Flattening gives Made, 审核, 批准, and reversing puts 批准 first. The bill without `datas` adds no
  // entry, and a step without an English name keeps its Chinese one.
  expect(await materialBillHistory('purchas').operations!(ids)).toMatchObject([
    { auditStatus: '0', dealMsg: '批准', auditName: 'Li', auditOpinion: 'good' },
    { auditStatus: '1', dealMsg: '审核' },
    { auditStatus: '1', dealMsg: 'Made' },
  ])
  expect(fakeServer.request).toBe('GET /pb/purSupplyMatCommon/query/selectBillHistory?billId=H1&queryType=purchas')
})
