/*
 * Compares the request that reaches the fake server with the expected one, for calls from several
 * modules. A row of the table has a description, the call, its argument and the request as one
 * text: method, path, and query or body. The rows cover paths with irregular forms as well as JSON
 * and form bodies.
 */
import { expect, test } from 'vitest'
import { fakeServer } from './fakeServer'
import type { Call } from './call'
import { dataManagerFolderMoveFolder } from './cloudDisk'
import { crewTrainingNeedsFindInfoById } from './crew'
import { newsExchangeRateGetExchangeRate, purMapParityInfoSelectDetail, purSpBillInfoApproveWorkFlow } from './purchase'
import { repairSelfApplyInfoGetInfoById } from './repair'
import { formBody, txFileOperationInfoReviewPass, txFileOperationInfoSendShip } from './systemFile'

/**
 * The same object is sent and, as JSON, expected, so the body has to arrive with its fields
 * unchanged and in this order.
 */
const decision = { auditMind: '同意', billId: 'B1', isApprove: 1, workFlowId: 'W1' }
const moved = [{ id: '7', type: 'FILE', parentFolderId: '-1' }]
/**
 * Has the characters that separate or encode fields in a form, a line break and Chinese text.
 * Unencoded, `& a=b` would become a field of its own; encoded, a space is `+` and a plus sign is
 * `%2B`.
 */
const opinion = '100% & a=b\n同意 +1'

test.each<[string, Call, object | string | undefined, string]>([
  [
    'one bill of a family',
    purMapParityInfoSelectDetail,
    { enquiryId: 'E1' },
    'GET purMapParityInfo/query/selectDetail?enquiryId=E1',
  ],
  [
    'a path without its first slash',
    newsExchangeRateGetExchangeRate,
    { currencyKey: '2', yearMonth: '2024-05' },
    'GET newsExchangeRate/query/getExchangeRate?currencyKey=2&yearMonth=2024-05',
  ],
  ['the same', repairSelfApplyInfoGetInfoById, { id: '5' }, 'GET repairSelfApplyInfo/query/getInfoById?id=5'],
  ['a record without "query"', crewTrainingNeedsFindInfoById, { id: '5' }, 'GET crewTrainingNeeds/findInfoById?id=5'],
  [
    'a decision on a bill',
    purSpBillInfoApproveWorkFlow,
    decision,
    `POST purchase-se/purSpBillInfo/api/approveWorkFlow ${JSON.stringify(decision)}`,
  ],
  ['a list', dataManagerFolderMoveFolder, moved, `POST dataManagerFolder/api/moveFolder ${JSON.stringify(moved)}`],
  [
    'a form',
    txFileOperationInfoSendShip,
    formBody({ id: 'T1', opid: '7' }),
    'POST txFileOperationInfo/api/sendShip id=T1&opid=7',
  ],
  [
    'a form with an opinion that looks like one',
    txFileOperationInfoReviewPass,
    formBody({ id: '7', message: opinion }),
    'POST txFileOperationInfo/api/reviewPass id=7&message=100%25+%26+a%3Db%0A%E5%90%8C%E6%84%8F+%2B1',
  ],
])('the request that goes out: %s', async (_, call, argument, request) => {
  fakeServer.answer = { code: '200' }
  await call(argument)
  // Removes the common prefix: `GET /pb/crewTrainingNeeds/findInfoById?id=5` becomes `GET
  // crewTrainingNeeds/findInfoById?id=5`. A missing slash after `/pb` would leave the prefix in
  // place and fail the test.
  expect(fakeServer.request.replace('/pb/', '')).toBe(request)
})
