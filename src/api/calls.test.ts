import { expect, test } from 'vitest'
import { fakeServer } from './fakeServer'
import { authLoginInfo } from './auth'
import type { Call } from './call'
import { oilEfficiencyReportOne } from './energy'
import { operationVoyageEndInfoFindInfoById } from './operation/dispatch'
import { operationThirdPartyStatisticalSelectMonthIncomeInfo } from './operation/plans'
import { monitorLegDistanceInfoGetDetailById } from './sea'
import { servicerMerchantInfoGetBankListByCondition, staffDeptListByCompId, workflowHandle } from './shared'

const decision = { taskId: '7', approved: true, needReapply: false, auditMind: '同意' }

test.each<[string, Call, object | string | undefined, string]>([
  ['nothing to send', authLoginInfo, undefined, 'GET /pb/auth/query/loginInfo'],
  ['a record', operationVoyageEndInfoFindInfoById, { id: 'A 1' }, 'GET /pb/operationVoyageEndInfo/findInfoById?id=A+1'],
  [
    'an empty field, which is sent, and an absent one, which is not',
    staffDeptListByCompId,
    { compId: 'C1', vesselBankFlag: '', deptId: undefined },
    'GET /pb/staff/query/deptListByCompId?compId=C1&vesselBankFlag=',
  ],
  ['a company id alone', staffDeptListByCompId, 'C1', 'GET /pb/staff/query/deptListByCompId?compId=C1'],
  [
    'a path without its first slash',
    servicerMerchantInfoGetBankListByCondition,
    { enabled: '1' },
    'GET /pb/servicer-se/servicerMerchantInfo/query/getBankListByCondition?enabled=1',
  ],
  ['the same', oilEfficiencyReportOne, { oilReportId: '5' }, 'GET /pb/oilEfficiencyReport/query/one?oilReportId=5'],
  [
    'a read below "api"',
    monitorLegDistanceInfoGetDetailById,
    { id: '5' },
    'GET /pb/monitorLegDistanceInfo/api/getDetailById?id=5',
  ],
  [
    'a capital letter',
    operationThirdPartyStatisticalSelectMonthIncomeInfo,
    { vesselType: '0' },
    'GET /pb/OperationThirdPartyStatistical/query/selectMonthIncomeInfo?vesselType=0',
  ],
  ['a decision', workflowHandle, decision, `POST /pb/workflow/api/handle ${JSON.stringify(decision)}`],
])('the request that goes out: %s', async (_, call, argument, request) => {
  const answer = (fakeServer.answer = { code: '200', data: ['row'] })
  expect(await call(argument)).toEqual(answer)
  expect(fakeServer.request).toBe(request)
})
