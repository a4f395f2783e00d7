/*
 * Checks lists of options for pickers: the request that each sends, and the texts and values it
 * makes of the server's rows. The table of cases runs in both languages: the fake server gets its
 * response, the list is asked for, and its content is compared once the response is in. The tests
 * after it cover refused requests, a list made from two requests, and lists that come from fixed
 * texts or from records on the device.
 */
import { beforeEach, describe, expect, test } from 'vitest'
import { fakeServer } from './fakeServer'
import { setLanguage } from '@/lang'
import { writeRecord } from '@/utils/deviceStore'
import {
  annualTrainingObjectOptions,
  crewRoleOptions,
  dispatchServicerOptions,
  dutyChineseNameOptions,
  enabledDutyOptions,
  resumeResultOptions,
} from './crew'
import { selfInspectionStatusOptions } from './inspection'
import { maintainDeviceTypeOptions, workWayOptions } from './maintain'
import { navigationApplyStatusOptions } from './navigational'
import type { PickerOption } from './optionList'
import { purchaseParameterOptions, purchaseStatusOptions, purchaseStatusOptionsWithAll } from './purchase'
import { repairAnnualPlanStatusOptions, repairYardShipyardOptions } from './repair'
import { serviceTypeOptions } from './serviceProvider'
import { fileChangeStatusOptions, ismShipOptions, receivingShipOptions } from './systemFile'

/**
 * A timer's callback runs after the promise callbacks that are already waiting, so the lists have
 * their rows by then.
 */
const responded = () => new Promise((resolve) => setTimeout(resolve))
/**
 * Writes the options as `text=value`, joined by commas. An option with an empty value ends with
 * the equals sign, as in `全部状态=`.
 */
const shown = (list: PickerOption[]) => list.map(({ text, value }) => `${text}=${value}`).join()

// The company of this record is the `compId=C1` in the expected requests. Emptying the last
// request keeps a test from passing with the request of the one before.
beforeEach(() => {
  writeRecord('userInfo', { compId: 'C1' })
  setLanguage('zh')
  fakeServer.request = ''
})

const billStatus = [{ status: '10', statusName: '待审核', statusNameEn: 'Pending' }]
/**
 * Three different names show which one a list takes: in Chinese, `enabledDutyOptions` shows the
 * alias and `dutyChineseNameOptions` the Chinese name; in English, both show the English name.
 */
const duties = [{ dutyId: 'D1', aliasName: '老轨', chineseName: '轮机长', englishName: 'Chief engineer' }]

/**
 * One list with its request, the data of the response and the expected options. `zh` and `en` are
 * also the language codes, so the test can look up the expected text by language.
 */
interface Case {
  /**
   * A function, so that the list is asked for after the test has set the language and the
   * response.
   */
  options: () => PickerOption[]
  request: string
  /**
   * The shape differs between the cases: records, plain texts, or an object with `records`.
   */
  data: unknown
  zh: string
  en: string
}

describe.each<Case>([
  {
    // The caller gives the first two fields of the query; the list adds `queryFrom=2` itself.
    options: () => purchaseStatusOptions('1', 'parity'),
    request: 'purchaseParameterStatus/query/selectList?queryType=1&queryMode=parity&queryFrom=2',
    data: billStatus,
    zh: '待审核=10',
    en: 'Pending=10',
  },
  {
    // A screen may use 0 for "no work queue", but the server expects an empty text.
    options: () => purchaseStatusOptions('0', 'bill'),
    request: 'purchaseParameterStatus/query/selectList?queryType=&queryMode=bill&queryFrom=2',
    data: billStatus,
    zh: '待审核=10',
    en: 'Pending=10',
  },
  {
    // The option for all statuses comes before the server's rows and has an empty value.
    options: () => purchaseStatusOptionsWithAll('1', 'purchas'),
    request: 'purchaseParameterStatus/query/selectList?queryType=1&queryMode=purchas&queryFrom=2',
    data: billStatus,
    zh: '全部状态=,待审核=10',
    en: 'All statuses=,Pending=10',
  },
  {
    // Here the whole query comes from the caller, also `queryFrom`, and the rows have other field
    // names than those of the statuses above.
    options: () => purchaseParameterOptions({ queryType: '', queryMode: 'quotes', queryFrom: '2' }),
    request: 'purchaseParameterStatus/query/selectList?queryType=&queryMode=quotes&queryFrom=2',
    data: [{ parameterKey: '1', parameterValue: '报价中', parameterValueEn: 'Open' }],
    zh: '全部状态=,报价中=1',
    en: 'All statuses=,Open=1',
  },
  {
    // An empty ship is still sent, as `vesselId=`. The rows are one level deeper, in `records`.
    options: () => maintainDeviceTypeOptions(''),
    request: 'maintainDeviceType/query/getPageByCondition?deleteFlag=0&orderColunm=serialNumber&vesselId=',
    data: { records: [{ id: 'T1', typeName: '主机', typeNameEn: 'Main engine' }] },
    zh: '主机=T1',
    en: 'Main engine=T1',
  },
  {
    options: workWayOptions,
    request: 'parameterCompany/query/parameterTenant?compId=C1&constCode=WORK_WAY',
    data: [{ parameterKey: '1', parameterValue: '保养', parameterValueEn: 'Service' }],
    zh: '保养=1',
    en: 'Service=1',
  },
  {
    // The server filters by the Chinese text.
    options: repairAnnualPlanStatusOptions,
    request: 'repairAnnualPlanInfo/query/getStatus?compId=C1',
    data: [{ value: '待审核', valueEn: 'Pending' }],
    zh: '待审核=待审核',
    en: 'Pending=待审核',
  },
  {
    options: repairYardShipyardOptions,
    request: 'repairYardOfferInfo/query/getShipyardList?compId=C1',
    data: [{ shipYardId: 'Y1', shipYardName: '北方船厂' }],
    zh: '北方船厂=Y1',
    en: '北方船厂=Y1',
  },
  {
    options: enabledDutyOptions,
    request: 'dutyParameter/query/getQueryList?compId=C1&enabled=1',
    data: duties,
    zh: '老轨=D1',
    en: 'Chief engineer=D1',
  },
  {
    options: dutyChineseNameOptions,
    request: 'dutyParameter/query/getQueryList?compId=C1',
    data: duties,
    zh: '轮机长=D1',
    en: 'Chief engineer=D1',
  },
  {
    options: resumeResultOptions,
    request: 'crewInterviewResumeInfo/query/getResultInfo',
    data: ['通过', '待定'],
    zh: '通过=通过,待定=待定',
    en: '通过=通过,待定=待定',
  },
  {
    options: annualTrainingObjectOptions,
    request: 'crewAnnualTrainingProgram/query/getTrainingList?compId=C1',
    data: [{ training: '甲板部', trainingId: '1' }],
    zh: '全部培训对象=,甲板部=1',
    en: 'All Trainees=,甲板部=1',
  },
  {
    options: dispatchServicerOptions,
    request: 'servicerMerchantInfo/query/getListByCondition?serviceType=6&enabled=1',
    data: [{ servicerId: 'S1', servicerName: '海达', servicerEnName: 'Haida' }],
    zh: '海达=S1',
    en: 'Haida=S1',
  },
  {
    options: fileChangeStatusOptions,
    request: 'txFileOperationInfo/query/getFileOperationStatusList?code=4',
    data: [{ id: '1010', valueZh: '待处理', valueEn: 'Waiting' }],
    zh: '全部状态=,待处理=1010',
    en: 'All statuses=,Waiting=1010',
  },
  {
    options: selfInspectionStatusOptions,
    request: 'ship/internal/selfInspection/findApproveStatus',
    data: [{ type: 'PENDING', msg: '待审核' }],
    zh: '待审核=PENDING',
    en: '待审核=PENDING',
  },
  {
    options: serviceTypeOptions,
    request: 'parameterCompany/query/parameterTenant?constCode=SERVICER_SERVICE_TYPE&compId=C1',
    data: [{ parameterKey: '6', parameterValue: '船员派遣', parameterValueEn: 'Crewing' }],
    zh: '船员派遣=6',
    en: 'Crewing=6',
  },
])('options of $request', ({ options, request, data, ...expected }) => {
  // `expected` is what remains of the case without the three named fields, so it holds just the
  // two texts.
  test.each(['zh', 'en'] as const)('in %s', async (language) => {
    setLanguage(language)
    // Has to be set before `options()`, which sends the request.
    fakeServer.response = { code: '200', data }
    const list = options()
    await responded()
    expect(fakeServer.request).toBe(`GET /pb/${request}`)
    // Reads the same array that `options()` returned before the response; the rows have been added
    // to it since.
    expect(shown(list)).toBe(expected[language])
  })
})

test('after a refused request, a list has only the option that does not depend on the server', async () => {
  // The response has rows in spite of its error code, to show that they aren't used.
  fakeServer.response = { code: 'E1', data: billStatus }
  const lists = [purchaseStatusOptionsWithAll('1', 'purchas'), purchaseParameterOptions({})]
  await responded()
  // `purchaseStatusOptionsWithAll` has its first option without an answer.
  // `purchaseParameterOptions` gets the same option together with the server's rows, so it stays
  // empty here.
  expect(lists.map(shown)).toEqual(['全部状态=', ''])
})

test('the roles on board and of visitors form one list, which fails if one of the two is missing', async () => {
  // Both requests get this response, so the role appears twice: the two lists are joined without
  // removing duplicates. A response without a code counts as a success.
  fakeServer.response = { data: [{ roleId: 'R1', roleName: '船长' }] }
  expect(shown(await crewRoleOptions())).toBe('船长=R1,船长=R1')
  expect(fakeServer.request).toBe('GET /pb/visitVesselInfo/query/getRoles?compId=C1')

  // The roles on board are asked for first. Their failure ends the call, so the last request is
  // still the first of the two, and the caller gets the server's response as the error.
  fakeServer.response = { code: 'E1' }
  await expect(crewRoleOptions()).rejects.toEqual(fakeServer.response)
  expect(fakeServer.request).toBe('GET /pb/commonDeptRole/query/getVessleRoleByCompId?compId=C1')
})

test('the statuses of navigation supplies are sent as their texts', () => {
  // There is no wait for a response, because these options are complete at once. The values are
  // compared as an array, since one of the texts contains a comma itself.
  const sent = () => navigationApplyStatusOptions().map(({ value }) => value)
  expect(sent()).toEqual(['全部入库', '已初审通过', '已废弃', '已退回,待修改', '待审核', '待提交', '部分入库'])
  setLanguage('en')
  expect(sent()).toEqual([
    'All in storage',
    'It has passed the preliminary examination',
    'obsolete',
    'Returned, to be modified',
    'To be reviewed',
    'To be submitted',
    'Partial warehousing',
  ])
})

test('on board, the ship for received documents is the one of the login response', () => {
  // The two records name different ships, so the result shows where each list looks:
  // `receivingShipOptions` in `userInfo`, `ismShipOptions` in the `vessels` of `user`.
  writeRecord('userInfo', { vesselBankFlag: 'V', vesselId: 'V2', vesselName: '海星' })
  writeRecord('user', { vessels: [{ vesselId: 'V1', vesselName: '远航' }] })
  expect(shown(receivingShipOptions())).toBe('海星=V2')
  expect(shown(ismShipOptions())).toBe('远航=V1')
})
