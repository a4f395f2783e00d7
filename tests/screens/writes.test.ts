// @vitest-environment jsdom
import { createPinia } from 'pinia'
import { flushPromises, mount, type VueWrapper } from '@vue/test-utils'
import axios, { AxiosError, type AxiosAdapter, type InternalAxiosRequestConfig } from 'axios'
import { afterEach, beforeAll, expect, test, vi } from 'vitest'
import type { Target } from '@/router/navigation'
import { accounts } from '../../server/accounts'
import { createKit, normalizePath, type Kit, type Row } from '../../server/kit'
import { hasFailed, unmountScreens } from './failures'

const said: string[] = []
vi.mock('@/utils/dialogs', async (original) => {
  const say = async (text: string) => void said.push(text)
  const own = { alert: say, toast: say, toastSuccess: say, notify: say, confirm: async () => true, whenMessagesClosed: async () => {} }
  return { ...(await original<object>()), ...own }
})

/** Whatever the application can send is named where it calls the server. */
const sources = import.meta.glob<string>(['../../src/{api,utils}/**/*.ts', '!../../src/**/*.test.ts'], {
  query: '?raw',
  import: 'default',
  eager: true,
})
const declared = Object.values(sources).flatMap((source) =>
  [...source.matchAll(/\b(?:post|writes|uploads)\w*(?:<.*>)?\(\s*'\/?(.+?)'/g)].map(([, path]) => path!),
)

const sampleAreas = import.meta.glob<(kit: Kit) => void>('../../server/areas/*.ts', { import: 'default', eager: true })
const kit = createKit()
for (const stock of Object.values(sampleAreas)) stock(kit)
// A file needs more than there is here.
kit.write('/appendix/api/uploadFiles', () => ({}))
kit.write('/appendix/api/saveFiles', () => ['F9'])

type Request = InternalAxiosRequestConfig
const answer = (config: Request, data: object, status = 200) => ({ data, status, statusText: '', headers: {}, config })

/** The five ways in which something that is sent can end; the fifth, no connection, never reaches the server. */
const ends = {
  accepted: async (config) => answer(config, { code: '200', data: {} }),
  refused: async (config) => answer(config, { code: 'BUSY' }),
  lost: async (config) => {
    throw new AxiosError('Network Error', 'ERR_NETWORK', config, {})
  },
  sessionOver: async (config) => {
    throw new AxiosError('', 'ERR_BAD_REQUEST', config, {}, answer(config, { code: 401 }, 401))
  },
} satisfies Record<string, AxiosAdapter>

/** The write that is tried, how it ends, and how often it has arrived. Everything else goes well. */
const tried = { path: '', end: 'accepted' as keyof typeof ends, times: 0 }
const account = accounts[0]!

async function receive(config: Request) {
  const path = normalizePath(config.url!.replace(/\?.*/, ''))
  if (path === tried.path) tried.times++
  if (path === tried.path) return ends[tried.end](config)
  const query = Object.fromEntries(new URLSearchParams(axios.getUri(config).split('?')[1]))
  const body = String(config.headers['Content-Type']).includes('json') ? JSON.parse(config.data) : {}
  const handler = (config.method === 'get' ? kit.reads : kit.writes).get(path)
  const ask = async () => handler?.({ query, body, account, filesUrl: '' })
  const data = await ask().catch(() => null)
  return answer(config, { code: '200', data: data ?? null })
}

// Taken over by the client, which is made when its module is loaded.
axios.defaults.adapter = receive
const [{ default: App }, { loadTexts, t }, { router }, { openScreen }, { dropAllScreens }, { writeRecord }, { saveAuthToken }] =
  await Promise.all([
    import('@/App.vue'),
    import('@/lang'),
    import('@/router'),
    import('@/router/navigation'),
    import('@/router/keptScreens'),
    import('@/utils/deviceStore'),
    import('@/utils/request'),
  ])

let app: VueWrapper

beforeAll(async () => {
  await loadTexts()
  // Every test provokes these warnings. All others are still printed.
  const { warn } = console
  vi.spyOn(console, 'warn').mockImplementation((text, ...details) => {
    if (!/^request failed:|失败.*error/.test(text)) warn(text, ...details)
  })
  // jsdom lays nothing out: every element counts as hidden there, and a hidden list asks for no rows.
  vi.spyOn(HTMLElement.prototype, 'offsetParent', 'get').mockReturnValue(document.body)
  globalThis.ResizeObserver = class {
    observe() {}
    unobserve() {}
    disconnect() {}
  }
})
afterEach(leave)

function leave(): void {
  unmountScreens()
  dropAllScreens()
}

async function visit(at: Write['at']): Promise<void> {
  const { keys, ...login } = account as unknown as Row
  saveAuthToken('T1')
  writeRecord('userInfo', login)
  writeRecord('rules', { resourceIds: keys })
  writeRecord('user', { staffId: 'P1', staffName: '李娜' })
  writeRecord('isOnline', true)
  await router.push('/home')
  const target = at()
  await openScreen(router, typeof target === 'string' ? (router.resolve(target) as Target) : target)
  app = mount(App, { global: { plugins: [createPinia(), router] }, attachTo: document.body })
  await flushPromises()
}

/** The last one with this text or label: what lies over a screen comes behind it. */
async function button(label: string): Promise<HTMLElement> {
  const find = () =>
    [...document.querySelectorAll<HTMLElement>('button, [aria-label], [role=tab], [role=checkbox]')]
      .filter((one) => [one.textContent!.trim(), one.getAttribute('aria-label')].includes(label))
      .at(-1)
  return vi.waitFor(() => find() ?? Promise.reject(new Error(`No "${label}" at ${location.hash}`)), 10_000)
}

async function tap(...labels: string[]): Promise<void> {
  for (const label of labels) {
    ;(await button(label)).click()
    await flushPromises()
  }
}

const fields = () => [...document.querySelectorAll<HTMLInputElement>('input:not([type=file]), textarea')]

async function type(...texts: string[]): Promise<void> {
  const open = fields().filter(({ readOnly, type }) => !readOnly && type !== 'search')
  texts.forEach((text, place) => {
    open[place]!.value = text
    open[place]!.dispatchEvent(new Event('input', { bubbles: true }))
  })
  await flushPromises()
}

/** What the parts of a form report once something has been chosen. */
async function choose(part: string, event: string, ...chosen: unknown[]): Promise<void> {
  const parts = app.findAllComponents({ name: part })
  chosen.forEach((value, place) => parts[place]!.vm.$emit(event, value))
  await flushPromises()
}

interface Write {
  at: () => string | Target
  /** Fills the form in, or opens what lies over the screen. */
  first?: () => Promise<unknown>
  /** The buttons that send it. */
  taps: string[]
  /** The screen keeps the user from sending again for a while, so each attempt is made on a new visit. */
  waits?: true
  /** What is said when it is done, refused, or without an answer. */
  says: readonly [done: string | undefined, refused: string, lost?: string]
}

const row = (path: string, fits: (row: Row) => unknown = () => true): Row => kit.rowsOf(path)!.find(fits)!
const decided = ['操作成功', '操作失败'] as const
const saved = ['保存成功!', '保存失败'] as const
const failed = [undefined, '操作失败'] as const

const approval = (kind: string): Write => ({ at: () => `/public/audit?taskId=T1&${kind}`, taps: ['完成'], says: decided })

const certificate = () => row('/certificate')
const correction = (first = () => type('安全管理证书')): Write => ({
  at: () => `/cert/detail?id=${certificate().id}`,
  first,
  taps: ['保存'],
  says: saved,
})
/** Without its files the certificate isn't sent, so that nothing is left open. */
const attachment: Write = {
  ...correction(() => choose('FilesField', 'update:modelValue', [{ file: new File(['x'], '扫描件.pdf') }])),
  says: [...saved, '保存失败'],
}
const notice = (state: string, learned: boolean, taps: string[], says: Write['says']): Write => ({
  at: () => `/notice/detail?id=${row('/notice', (one) => one.statusId === state && one.learnFeedback === learned).id}`,
  taps,
  says,
})
const unanswered = () => row('/maintainWorkOrderReport', ({ taskId }) => taskId)

/** By the path to which they go; behind a comma, where they are sent too. */
const writes: Record<string, Write> = {
  'workflow/api/handle': approval(''),
  'workflow/api/handle, on the record itself': {
    at: () => `/JobResponsibilitiesInfo?id=${row('/operationResponsibilityInfo', ({ taskId }) => taskId).id}`,
    taps: ['审核通过', '确定'],
    says: decided,
  },
  'purchase-se/purSpBillInfo/api/approveWorkFlow': approval('spStatement'),
  'purchase-se/purMaBillInfo/api/approveWorkFlow': approval('maStatement'),
  'purchase-se/purSpPurchasInfo/api/approveWorkFlow': approval('spPurchase'),
  'purchase-se/purMaPurchasInfo/api/approveWorkFlow': approval('maPurchase'),
  'purMapParityInfo/api/approveWorkFlow': approval('naviParity'),
  'purMapPurchasInfo/api/approveWorkFlow': approval('naviPurchase'),
  'purMapBillInfo/api/approveWorkFlow': approval('naviStatement'),
  'servicerMerchantInfo/api/approveServicerMerchant': approval('serviceProvider'),
  'wasteMaterialsApplyInfo/api/changeInfo': approval('wasteDetail'),
  'txFileOperationInfo/api/reviewPass': approval('ismSeCir'),
  'txFileOperationInfo/api/reviewNotPass': {
    at: () => '/public/return?id=F1&ismSeCir',
    first: () => type('缺少签名'),
    taps: ['完成'],
    says: decided,
  },
  'newsRegulatoryInforProcessing/api/selfHandleWorkFlow': {
    at: () => `/components/operation/reward/rewardInfo?id=${row('/operatingIncentives', ({ taskId }) => taskId).id}`,
    taps: ['审核通过', '确定'],
    says: decided,
  },
  'maintainWorkOrderReport/api/saveReply': {
    at: () => `/maintenance/reportDetail?id=${unanswered().id}`,
    first: () => type('机务经理 黄伟', '同意'),
    taps: ['通过'],
    says: decided,
  },
  'maintainWorkOrderReport/api/workFlowReturn': {
    at: () => `/maintenance/reportDetail?id=${unanswered().id}`,
    first: () => tap('退回').then(() => type('机务经理 黄伟', '', '照片不清')),
    taps: ['完成'],
    says: decided,
  },

  'certificate/api/create': {
    at: () => '/cert/add',
    async first() {
      await type('船级证书')
      await choose('ChoiceField', 'choose', { vesselId: 'V1' }, { crtTypeId: 'T1' }, { issueDeptId: 'A1' })
      await choose('DayField', 'update:modelValue', '2026-03-01')
      await tap('长期有效')
    },
    taps: ['保存'],
    says: saved,
  },
  'certificate/api/change': {
    at: () => `/cert/change?id=${certificate().id}`,
    first: () => choose('DayField', 'update:modelValue', '2026-03-01').then(() => tap('长期有效')),
    taps: ['保存'],
    says: saved,
  },
  'certificate/api/update': correction(),
  'appendix/api/uploadFiles': attachment,
  'appendix/api/saveFiles': attachment,
  'certificate/api/delete': { at: () => '/cert/list', taps: ['删除'], says: ['删除成功！', '删除失败！'] },
  'certificateSurvey/api/save': {
    at: () => '/cert/check/add?crtId=C1&version=1',
    async first() {
      await choose('ChoiceField', 'choose', { surveyItemId: 'S1' }, { surveyBodyId: 'A1' })
      await choose('DayField', 'update:modelValue', '2026-03-01')
    },
    taps: ['保存'],
    says: saved,
  },
  'certificateSurvey/api/delete': {
    at: () => `/cert/detail?id=${certificate().id}`,
    first: () => tap('检验信息'),
    taps: ['删除'],
    says: ['删除成功！', '删除失败！'],
  },

  'notice/api/setReceived': notice('1', false, ['接收'], decided),
  'notice/api/submit': notice('3', false, ['提交'], decided),
  'notice/api/bindFeedbackFile': notice('4', true, ['学习反馈', '删除'], failed),

  'txFileOperationInfo/api/sendShip': {
    at: () => '/systemFile/fileChangeList',
    first: () => choose('MenuFilter', 'change', { statusFlag: '' }),
    taps: ['发送至船舶'],
    says: ['发送成功', '发送失败'],
  },
  'txFileOperationInfo/api/receive': { at: () => '/systemFunction/circulation', taps: ['接收'], says: ['接收成功', '接收失败'] },
  'txFileOperationInfo/api/archive': { at: () => '/systemFunction/circulation', taps: ['存档'], says: ['存档成功', '存档失败'] },
  'txFileOperationInfo/query/promptFillOperation': {
    at: () => '/systemFunction/warn',
    taps: ['催办'],
    says: ['催办成功', '催办失败'],
  },

  'dataManagerFolder/api/saveInfo': {
    at: () => '/clouddisk',
    first: () => tap('新建文件夹').then(() => type('坞修照片')),
    taps: ['确定'],
    says: failed,
  },
  'dataManagerFile/api/fileRename': {
    at: () => '/clouddisk',
    first: () => tap('船舶图纸', '重命名').then(() => type('图纸')),
    taps: ['确定'],
    says: failed,
  },
  'dataManagerFolder/api/removeFolderFile': {
    at: () => '/clouddisk',
    first: () => tap('船舶图纸'),
    taps: ['删除'],
    says: failed,
  },
  'dataManagerFolder/api/removeFolderFile, from the file itself': {
    at: () => ({ name: 'FileShowPage', query: { url: 'a.png', canEdit: 'true' }, handOver: { fileId: 'DD1' } }),
    taps: ['删除'],
    says: ['删除成功', '操作失败'],
  },
  'dataManagerFolder/api/moveFolder': {
    at: () => ({
      name: 'CloudDiskMove',
      query: { folderId: 'DF1' },
      handOver: { items: [{ id: 'DF2', type: 'FOLDER' }], from: '', steps: 1 },
    }),
    taps: ['移动 (1)'],
    says: failed,
  },

  'staff/api/changeInfo': { at: () => '/userinfo', first: () => type('李娜', 'Li Na'), taps: ['保存'], says: ['保存成功!', '操作失败'] },
  'auth/api/changePassword': {
    at: () => '/changePassword',
    first: () => type('velmora6', 'velmora7', 'velmora7'),
    taps: ['完成'],
    says: [undefined, '操作失败', t('login.passwordOpen')],
  },
  'auth/api/retrievePassword': {
    at: () => '/retrievePassword',
    first: () => type('13800000000', '123456', 'velmora7', 'velmora7'),
    taps: ['完成'],
    says: [undefined, '操作失败', t('login.passwordOpen')],
  },
  'veriCode/api/send': {
    at: () => '/retrievePassword',
    first: () => type('13800000000'),
    taps: ['发送验证码'],
    waits: true,
    says: [undefined, '操作失败', t('login.codeOpen')],
  },
  'visitorRegister/api/create': {
    at: () => '/register',
    first: () => type('13800000000', 'velmora7', 'velmora7'),
    taps: ['注册'],
    says: [undefined, 'message.BUSY', t('login.registrationOpen')],
  },
}

const pathOf = (write: string) => write.split(',')[0]!

/** Nobody waits for these, or they are tried elsewhere. */
const others = [
  // Counts and marks, which may get lost without a word.
  'funcClickInfo/api/saveFuncClickInfo',
  'message/api/markViewed',
  // The last step of a transfer, which its own list shows.
  'dataManagerFile/api/saveFile',
  'auth/api/loginEnhanced',
  'auth/api/logout',
]

test('every write of the application is tried', () => {
  expect(new Set(declared)).toEqual(new Set([...Object.keys(writes).map(pathOf), ...others]))
})

test.for(Object.entries(writes))('%s', { timeout: 60_000 }, async ([write, { at, first, taps, waits, says }], { skip }) => {
  const [done, refused, lost = t('network.noAnswer')] = says
  tried.path = pathOf(write)

  /** Taps twice, and gives what is said and how often it was sent. */
  async function send(end: typeof tried.end): Promise<[said: string[], times: number]> {
    Object.assign(tried, { end, times: 0 })
    said.length = 0
    await tap(...taps.slice(0, -1))
    const last = await button(taps.at(-1)!)
    for (const _ of [1, 2]) last.click()
    await flushPromises()
    return [[...said], tried.times]
  }
  const shown = () => [location.hash, ...fields().map(({ value }) => value)]

  async function start(): Promise<void> {
    leave()
    await visit(at)
    await first?.()
  }

  skip(hasFailed(router.resolve(at()).path), 'An earlier test failed because of this screen')
  await start()
  const before = shown()
  const connection = vi.spyOn(navigator, 'onLine', 'get').mockReturnValue(false)
  expect(await send('accepted')).toEqual([[t('network.notSent')], 0])
  connection.mockRestore()
  expect(await send('refused')).toEqual([[refused], 1])
  if (waits) await start()
  expect(await send('lost')).toEqual([[lost], 1])
  expect(shown()).toEqual(expect.arrayContaining(before))
  if (waits) await start()
  expect(await send('accepted')).toEqual([done ? [done] : [], 1])

  await start()
  expect(await send('sessionOver')).toEqual([[t('network.loginTimeout')], 1])
})
