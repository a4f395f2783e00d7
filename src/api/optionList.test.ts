/*
 * Checks the option lists from the outside: which request they send, which options they make of
 * the answer, and what remains when the request fails. Each test puts an answer into
 * `fakeServer.response`, calls an option function, waits with `responded` and then reads the list
 * and `fakeServer.request`. The answer has to be set before the call, since the option functions
 * send their request straight away. The server, the stored user and the language are shared state,
 * which is why they are set again before the tests.
 */
import { beforeEach, describe, expect, test, vi } from 'vitest'
import { computed } from 'vue'
import { fakeServer } from './fakeServer'
import { setLanguage } from '@/lang'
import { writeRecord } from '@/utils/deviceStore'
import { financeCompanyOptions } from './cost'
import { oilNameOptions, oilNoonReportYearOptions } from './energy'
import { operationVoyageEndInfoStatusOptions } from './operation/dispatch'
import { operationMonthPlanInfoMonthOptions } from './operation/plans'
import { whenLoaded, type PickerOption } from './optionList'
import { monitorSecurityFeeApplyStatusOptions } from './sea'
import { seafarerStatusOptions, shipDeptOptionsWithAll, shipOptions, shipOptionsWithoutAll } from './shared'

/**
 * Resolves in a later timer task, when promise callbacks already queued have run. Without this
 * wait, the lists would still be read in their unfilled state.
 */
const responded = () => new Promise((resolve) => setTimeout(resolve))
const texts = (list: PickerOption[]) => list.map(({ text }) => text).join()
/**
 * Joining shows an empty value as nothing before the comma: '' and 'V1' give ',V1'. An empty list
 * and a list with just the "all" option both give ''.
 */
const values = (list: PickerOption[]) => list.map(({ value }) => value).join()

beforeEach(() => {
  writeRecord('userInfo', { compId: 'C1' })
  // The tests below switch to English, so the language is put back for those that expect Chinese
  // texts.
  setLanguage('zh')
})

interface Case {
  /**
   * Covers both kinds of list: the array that fills later and the promise of a filled array.
   */
  options: () => PickerOption[] | Promise<PickerOption[]>
  /**
   * The path and query after `GET /pb/`.
   */
  request: string
  data: unknown
  values: string
  /**
   * This key and the next are named after the language codes, so that the test can look up
   * `expected[language]`.
   */
  zh: string
  en: string
}

describe.each<Case>([
  {
    // Without an English text, the Chinese one is shown.
    options: monitorSecurityFeeApplyStatusOptions,
    request: 'monitorSecurityFeeApply/query/getStatusList?compId=C1',
    data: [
      { status: '待审核', statusEn: 'Pending', statusFlag: '10' },
      { status: '已完成', statusEn: '', statusFlag: '20' },
    ],
    values: '10,20',
    zh: '待审核,已完成',
    en: 'Pending,已完成',
  },
  {
    options: operationVoyageEndInfoStatusOptions,
    request: 'operationVoyageEndInfo/status?compId=C1',
    data: [{ statusName: '待审核', statusNameEn: 'Pending', status: 1 }],
    values: '1',
    zh: '待审核',
    en: '待审核',
  },
  {
    options: operationMonthPlanInfoMonthOptions,
    request: 'operationMonthPlanInfo/monthSearch?compId=C1',
    data: [{ month: '2024-02' }, { month: '2024-01' }],
    values: ',2024-02,2024-01',
    zh: '全部月份,2024-02,2024-01',
    en: 'All months,2024-02,2024-01',
  },
  {
    options: seafarerStatusOptions,
    request: 'enums/query/getEnumsList?compId=C1&enumCode=SEAFARER_STATUS',
    data: [{ enumKey: 'ON', enumValue: '在船', enumEnValue: 'On board' }],
    values: ',ON',
    zh: '全部状态,在船',
    en: 'All statuses,On board',
  },
  {
    // The response is a page with `records`.
    options: financeCompanyOptions,
    request: 'financeParameter/query/getListByCondition?compId=C1&constCode=CNAME_MANAGE',
    data: { records: [{ constKey: 'K', constValue: '公司', constValueEn: 'Company' }] },
    values: 'K',
    zh: '公司',
    en: 'Company',
  },
  {
    // The arguments end up in the query: 'C2' takes the place of the user's company, and the null
    // ship becomes an empty `vesselId`.
    options: () => oilNameOptions('C2', null),
    request: 'oilTank/query/getOilInfos?compId=C2&vesselId=',
    data: [{ oilNameAndMark: '重油 380', oilNameId: 'O1' }],
    values: 'O1',
    zh: '重油 380',
    en: '重油 380',
  },
  {
    options: oilNoonReportYearOptions,
    request: 'oilNoonReport/query/getYearList?compId=C1&vesselId=',
    data: [{ oilYear: 2024 }],
    values: '2024',
    zh: '2024',
    en: '2024',
  },
])('options of $request', (expected) => {
  test.each(['zh', 'en'] as const)('in %s', async (language) => {
    // The language must be set before the list is made, because the text of a first option is
    // fixed at that moment.
    setLanguage(language)
    fakeServer.response = { code: '200', data: expected.data }
    const options = await expected.options()
    // Awaiting a plain array gives it back before its options have loaded, so this second wait is
    // needed for such lists.
    await responded()
    expect(fakeServer.request).toBe(`GET /pb/${expected.request}`)
    expect(values(options)).toBe(expected.values)
    expect(texts(options)).toBe(expected[language])
  })
})

test('a list is returned at once and updates the screen when its options have loaded', async () => {
  fakeServer.response = { data: [{ month: '2024-01' }] }
  const list = operationMonthPlanInfoMonthOptions()
  // The first read caches '' and subscribes to the list. The later push has to invalidate that
  // cache; with a plain array, the value would stay ''.
  const shown = computed(() => values(list))
  expect(shown.value).toBe('')
  await responded()
  expect(shown.value).toBe(',2024-01')
})

// The third column is what the awaited year list gives. The refusal carries a month on purpose:
// its data must not reach the list. The text 'closed' has no `records`, so it counts as no rows.
test.each([
  ['a lost connection', new Error(), 'failed'],
  ['a refusal', { code: 'E1', data: [{ month: '2024-01' }] }, 'failed'],
  ['a response without data', { code: '200' }, []],
  ['a response that is no list', { code: '200', data: 'closed' }, []],
])('after %s, a list keeps its first option, and waiting for the list fails if the request failed', async (_, response, awaited) => {
  const warn = vi.spyOn(console, 'warn').mockReturnValue()
  fakeServer.response = response
  const list = operationMonthPlanInfoMonthOptions()
  await responded()
  expect(list).toEqual([{ text: '全部月份', value: '' }])
  // On success, `whenLoaded` must hand back the very same array, hence `toBe` and not `toEqual`.
  expect(await whenLoaded(list).catch(() => 'failed')).toBe(awaited === 'failed' ? 'failed' : list)
  expect(await oilNoonReportYearOptions().catch(() => 'failed')).toEqual(awaited)
  // Two lists were requested, so a lost connection is logged twice. The other answers must log
  // nothing.
  const logged = ['request failed:', 'Error', 'no answer']
  expect(warn.mock.calls).toEqual(response instanceof Error ? [logged, logged] : [])
})

describe('ships and departments offered to', () => {
  const vessels = [
    { vesselId: 'V1', vesselName: '远航', vesselNameEn: 'Voyager' },
    { vesselId: 'V2', vesselName: '海星', vesselNameEn: '' },
  ]
  const signIn = (vesselBankFlag: string, roleName: string) => {
    writeRecord('userInfo', { compId: 'C1', vesselBankFlag, deptId: 'D1', deptName: '轮机部', deptNameEn: 'Engine' })
    writeRecord('user', { roleName, vessels })
    setLanguage('en')
    // Cleared so that an empty string afterwards proves that no request was sent.
    fakeServer.request = ''
    fakeServer.response = { data: [{ deptId: 'D2', deptName: '甲板部', deptNameEn: 'Deck' }] }
  }

  // Office staff get both ships and an "all" option; 海星 has no English name and keeps the Chinese
  // one. On board, just the own ship V1 is offered, without "all". The officer gets the own
  // department D1 from the stored user, while the captain gets the server's list.
  test.each([
    { account: 'office staff', flag: 'B', role: '经理', ships: 'Voyager,海星', all: ',V1,V2', depts: ',D2' },
    { account: 'the captain', flag: 'V', role: '船长', ships: '远航', all: 'V1', depts: ',D2' },
    { account: 'an officer on board', flag: 'V', role: '大副', ships: '远航', all: 'V1', depts: 'D1' },
  ])('$account', async ({ flag, role, ships, all, depts }) => {
    signIn(flag, role)
    expect(texts(shipOptionsWithoutAll())).toBe(ships)
    expect(values(shipOptions())).toBe(all)
    const departments = shipDeptOptionsWithAll()
    await responded()
    expect(values(departments)).toBe(depts)
    const request = 'GET /pb/staff/query/deptListByCompId?compId=C1&vesselBankFlag=V'
    expect(fakeServer.request).toBe(depts === 'D1' ? '' : request)
  })
})
