/*
 * Sends a table of API calls to a fake server and checks the request line that comes out: the
 * method, the path under `/pb`, then the query or the body. Calls built by `reads` have to arrive
 * as GET with the argument in the query, and those built by `writes` as POST with the body after
 * the path. The cases use the exports of the API modules themselves, so a changed path or builder
 * there fails here. The fake server is shared state: a case sets its response before the call and
 * reads the recorded request afterwards.
 */
import { expect, test } from 'vitest'
import { fakeServer } from './fakeServer'
import { authLoginInfo } from './auth'
import type { Call } from './call'
import { dataManagerFolderMoveFolder } from './cloudDisk'
import { crewTrainingNeedsFindInfoById } from './crew'
import { oilEfficiencyReportOne } from './energy'
import { operationVoyageEndInfoFindInfoById } from './operation/dispatch'
import { operationThirdPartyStatisticalSelectMonthIncomeInfo } from './operation/plans'
import { newsExchangeRateGetExchangeRate, purMapParityInfoSelectDetail, purSpBillInfoApproveWorkFlow } from './purchase'
import { repairSelfApplyInfoGetInfoById } from './repair'
import { monitorLegDistanceInfoGetDetailById } from './sea'
import { servicerMerchantInfoGetBankListByCondition, staffDeptListByCompId, workflowHandle } from './shared'
import { formBody, txFileOperationInfoReviewPass, txFileOperationInfoSendShip } from './systemFile'

/**
 * The expected text is `JSON.stringify` of this same object, so the case passes only if field
 * order and types survive: `approved` stays the boolean true and `taskId` the string "7".
 */
const decision = { taskId: '7', approved: true, needReapply: false, auditMind: '同意' }
const billDecision = { auditMind: '同意', billId: 'B1', isApprove: 1, workFlowId: 'W1' }
/**
 * The body is an array at the top level. It has to arrive as a JSON array, neither wrapped in an
 * object nor turned into form fields.
 */
const moved = [{ id: '7', type: 'FILE', parentFolderId: '-1' }]
/**
 * Unencoded, `&` would start a new form field and `+` would be read as a space. The expected body
 * therefore has `%25`, `%26`, `%3D`, `%0A` and `%2B`, while a real space becomes `+`.
 */
const opinion = '100% & a=b\n同意 +1'

test.each<[string, Call, object | string | undefined, string]>([
  ['no argument', authLoginInfo, undefined, 'GET /pb/auth/query/loginInfo'],
  ['a record', operationVoyageEndInfoFindInfoById, { id: 'A 1' }, 'GET /pb/operationVoyageEndInfo/findInfoById?id=A+1'],
  [
    'an empty field, but not an undefined one',
    staffDeptListByCompId,
    { compId: 'C1', vesselBankFlag: '', deptId: undefined },
    'GET /pb/staff/query/deptListByCompId?compId=C1&vesselBankFlag=',
  ],
  ['a company id alone', staffDeptListByCompId, 'C1', 'GET /pb/staff/query/deptListByCompId?compId=C1'],
  [
    'a path of a service provider without its first slash',
    servicerMerchantInfoGetBankListByCondition,
    { enabled: '1' },
    'GET /pb/servicer-se/servicerMerchantInfo/query/getBankListByCondition?enabled=1',
  ],
  ['a path of energy without its first slash', oilEfficiencyReportOne, { oilReportId: '5' }, 'GET /pb/oilEfficiencyReport/query/one?oilReportId=5'],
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
  [
    'the id of one bill',
    purMapParityInfoSelectDetail,
    { enquiryId: 'E1' },
    'GET /pb/purMapParityInfo/query/selectDetail?enquiryId=E1',
  ],
  [
    'a path of purchase without its first slash',
    newsExchangeRateGetExchangeRate,
    { currencyKey: '2', yearMonth: '2024-05' },
    'GET /pb/newsExchangeRate/query/getExchangeRate?currencyKey=2&yearMonth=2024-05',
  ],
  ['a path of repair without its first slash', repairSelfApplyInfoGetInfoById, { id: '5' }, 'GET /pb/repairSelfApplyInfo/query/getInfoById?id=5'],
  ['a record without "query"', crewTrainingNeedsFindInfoById, { id: '5' }, 'GET /pb/crewTrainingNeeds/findInfoById?id=5'],
  [
    'a decision on a bill',
    purSpBillInfoApproveWorkFlow,
    billDecision,
    `POST /pb/purchase-se/purSpBillInfo/api/approveWorkFlow ${JSON.stringify(billDecision)}`,
  ],
  ['a list', dataManagerFolderMoveFolder, moved, `POST /pb/dataManagerFolder/api/moveFolder ${JSON.stringify(moved)}`],
  [
    'a form',
    txFileOperationInfoSendShip,
    formBody({ id: 'T1', opid: '7' }),
    'POST /pb/txFileOperationInfo/api/sendShip id=T1&opid=7',
  ],
  [
    'a form whose value has special characters',
    txFileOperationInfoReviewPass,
    formBody({ id: '7', message: opinion }),
    'POST /pb/txFileOperationInfo/api/reviewPass id=7&message=100%25+%26+a%3Db%0A%E5%90%8C%E6%84%8F+%2B1',
  ],
])('sends %s', async (_, call, argument, request) => {
  // One response serves reads and writes alike. The code has to be the string "200", because
  // `write` throws a response with another code.
  const response = (fakeServer.response = { code: '200', data: ['row'] })
  // The caller gets the whole response with its code, not just `data`.
  expect(await call(argument)).toEqual(response)
  expect(fakeServer.request).toBe(request)
})
