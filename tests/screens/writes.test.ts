// @vitest-environment jsdom
import { createPinia } from 'pinia'
import { flushPromises, mount, type VueWrapper } from '@vue/test-utils'
import axios, { AxiosError, type AxiosAdapter, type InternalAxiosRequestConfig } from 'axios'
import { afterEach, beforeAll, expect, test, vi } from 'vitest'
import type { Target } from '@/router/navigation'
import { accounts } from '../../server/accounts'
import { createKit, normalizePath, type Kit, type Row } from '../../server/kit'
import { hasFailed, unmountScreens } from './failures'

/**
 * Mounts the whole application in jsdom and checks, for each entry of the `writes` table, that a
 * double tap sends the request at most once and shows exactly the expected message. An entry says
 * which screen to visit, how to fill it in and what to tap. Requests end in `receive()`, which
 * counts those to `tested.path` and answers them with `tested.outcome`, while the sample server in
 * `kit` answers the others. The replaced dialogs write their texts to `messages`, so `send()` can
 * compare both. Each attempt resets this shared state, and `start()` removes the previous screens
 * before it visits a new one.
 */
const messages: string[] = []
// Vitest moves this call above the imports. The functions may still use `messages` and `tested`,
// because they read them only when a dialog is shown, after both have been initialized.
vi.mock('@/utils/dialogs', async (original) => {
  // `void` drops the new length that `push` returns, so the promise resolves to undefined.
  const show = async (text: string) => void messages.push(text)
  async function alert(text: string): Promise<void> {
    // The text is recorded before the wait, so it counts even while the alert is still open.
    messages.push(text)
    // The session ends when the user closes the alert. By then, the request has failed.
    if (tested.outcome === 'sessionOver') await new Promise((resolve) => setTimeout(resolve))
  }
  const mocks = { alert, toast: show, toastSuccess: show, notify: show }
  // The replacements come after the original members and so override them. `confirm` answers each
  // question with yes, so a write behind a question is sent without another tap.
  return { ...(await original<object>()), ...mocks, confirm: async () => true, whenMessagesClosed: async () => {} }
})

/** The modules that declare all calls to the server. */
const sources = import.meta.glob<string>(['../../src/{api,utils}/**/*.ts', '!../../src/**/*.test.ts'], {
  query: '?raw',
  import: 'default',
  eager: true,
})
/**
 * Finds calls whose function name starts with `post`, `writes` or `uploads` and whose first
 * argument is a literal in single quotes. For example, `post<Row>('/notice/api/submit'` gives
 * `notice/api/submit`: type arguments and the leading slash are skipped. A path in double quotes
 * or in a variable is not found.
 */
const declaredWrites = Object.values(sources).flatMap((source) =>
  [...source.matchAll(/\b(?:post|writes|uploads)\w*(?:<.*>)?\(\s*'\/?(.+?)'/g)].map(([, path]) => path!),
)

/**
 * The modules are loaded eagerly, so their default exports can be called right below, before any
 * test asks for sample rows.
 */
const sampleAreas = import.meta.glob<(kit: Kit) => void>('../../server/areas/*.ts', { import: 'default', eager: true })
const kit = createKit()
for (const addSamples of Object.values(sampleAreas)) addSamples(kit)
// The sample server's own handlers expect the content of a file, which `receive()` doesn't pass on.
kit.write('/appendix/api/uploadFiles', () => ({}))
// Returns the same file id as the `accepted` outcome, so a certificate with an attachment can be
// saved whichever of its requests is under test.
kit.write('/appendix/api/saveFiles', () => ['F9'])

type Request = InternalAxiosRequestConfig
/**
 * Builds the response object that axios expects from an adapter. The status is 200 unless given,
 * because a refusal by the application is told by the `code` in the data.
 */
const respond = (config: Request, data: object, status = 200) => ({ data, status, statusText: '', headers: {}, config })

/** How the server can respond to a write. Without a connection, the write is not even sent. */
const outcomes = {
  // The data is the id of a new file. Other writes ignore it.
  accepted: async (config) => respond(config, { code: '200', data: ['F9'] }),
  // The HTTP status stays 200. Only the `code`, which differs from '200', tells the application
  // that the write was refused.
  refused: async (config) => respond(config, { code: 'BUSY' }),
  // The error carries a request but no response, which is how axios reports that something was
  // sent and nothing came back. The write has been counted by then.
  lost: async (config) => {
    throw new AxiosError('Network Error', 'ERR_NETWORK', config, {})
  },
  // Here the error also has a response with status 401, so the application can tell an ended
  // session from a lost connection.
  sessionOver: async (config) => {
    throw new AxiosError('', 'ERR_BAD_REQUEST', config, {}, respond(config, { code: 401 }, 401))
  },
} satisfies Record<string, AxiosAdapter>

/** The write under test, its outcome, and how often it was received. All other calls succeed. */
const tested = { path: '', outcome: 'accepted' as keyof typeof outcomes, count: 0 }
const account = accounts[0]!

/**
 * Takes the place of the network for all axios calls. The query string is cut off before the paths
 * are compared, so a write counts as the tested one whatever its parameters are.
 */
async function receive(config: Request) {
  const path = normalizePath(config.url!.replace(/\?.*/, ''))
  if (path === tested.path) {
    // Counted before the outcome is produced, because a lost or refused write has also reached the
    // server.
    tested.count++
    return outcomes[tested.outcome](config)
  }
  // `getUri` joins the parameters in the URL with those in `config.params`, so both reach the
  // handler. Without a question mark, the second part is undefined and the query becomes an empty
  // object.
  const query = Object.fromEntries(new URLSearchParams(axios.getUri(config).split('?')[1]))
  // Axios has already turned a JSON body into a string when it calls the adapter, so it is parsed
  // again here. Other bodies, such as forms with files, become an empty object.
  const body = String(config.headers['Content-Type']).includes('json') ? JSON.parse(config.data) : {}
  const handler = (config.method === 'get' ? kit.reads : kit.writes).get(path)
  // Because this function is async, an error thrown by a handler becomes a rejection, which the
  // next line turns into null. A missing handler also ends in null, so such calls still succeed.
  const call = async () => handler?.({ query, body, account, filesUrl: '' })
  const data = await call().catch(() => null)
  return respond(config, { code: '200', data: data ?? null })
}

// The application's HTTP client copies these defaults when its module is loaded, so import the application afterwards.
axios.defaults.adapter = receive
/**
 * Static imports would run before the assignment above, so the modules are loaded dynamically.
 */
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

/**
 * Set by each `visit()`. `choose()` searches it for components, so it needs a visit first.
 */
let app: VueWrapper

beforeAll(async () => {
  await loadTexts()
  // Every test causes these warnings. All others are still printed.
  const { warn } = console
  // The original `warn` was taken out before the spy replaced it. Calling `console.warn` in here
  // would call this function again without end.
  vi.spyOn(console, 'warn').mockImplementation((text, ...details) => {
    if (!/^request failed:|失败.*error/.test(text)) warn(text, ...details)
  })
  // jsdom has no layout, so Vant takes each list for hidden and doesn't load its rows.
  vi.spyOn(HTMLElement.prototype, 'offsetParent', 'get').mockReturnValue(document.body)
  // jsdom has no ResizeObserver, and creating one would throw. This one never reports a size.
  globalThis.ResizeObserver = class {
    observe() {}
    unobserve() {}
    disconnect() {}
  }
})
afterEach(leave)

/**
 * Runs after each test and also at the beginning of `start()`, because one test visits its screen
 * several times and each visit needs a fresh screen.
 */
function leave(): void {
  unmountScreens()
  dropAllScreens()
}

/**
 * Stores what a logged-in user would have on the device, opens the screen on the router and only
 * then mounts the application, so that it starts directly on that screen. The `keys` of the
 * account are stored separately, as the `resourceIds` of the rules.
 */
async function visit(at: Write['at']): Promise<void> {
  const { keys, ...login } = account as unknown as Row
  saveAuthToken('T1')
  writeRecord('userInfo', login)
  writeRecord('rules', { resourceIds: keys })
  writeRecord('user', { staffId: 'P1', staffName: '李娜' })
  writeRecord('isOnline', true)
  await router.push('/home')
  // Evaluated on each visit, so the id of a sample row is looked up at that moment and not when
  // the table is created.
  const target = at()
  await openScreen(router, typeof target === 'string' ? (router.resolve(target) as Target) : target)
  // Each mount gets a new Pinia, so no store keeps values from the previous attempt, while the
  // router is shared. The application is attached to the body because `button()` and `fields()`
  // search the document.
  app = mount(App, { global: { plugins: [createPinia(), router] }, attachTo: document.body })
  await flushPromises()
}

/** The last button with this text or label. Dialogs and popups come after the screen in the document. */
async function button(label: string): Promise<HTMLElement> {
  const find = () =>
    [...document.querySelectorAll<HTMLElement>('button, [aria-label], [role=tab], [role=checkbox]')]
      .filter((element) => [element.textContent!.trim(), element.getAttribute('aria-label')].includes(label))
      .at(-1)
  // The rejection makes `waitFor` search again until the button exists. After 60 seconds, the
  // error with the label and the current address fails the test.
  return vi.waitFor(() => find() ?? Promise.reject(new Error(`No "${label}" at ${location.hash}`)), 60_000)
}

/**
 * Looks up each button only after the previous tap has taken effect, because that tap may open the
 * dialog that contains the next one.
 */
async function tap(...labels: string[]): Promise<void> {
  for (const label of labels) {
    ;(await button(label)).click()
    await flushPromises()
  }
}

/**
 * File inputs are left out because a script can't set their value to a text.
 */
const fields = () => [...document.querySelectorAll<HTMLInputElement>('input:not([type=file]), textarea')]

/**
 * Fills the editable fields in document order, beginning with the first. An empty text leaves its
 * field empty and keeps the following texts in place. More texts than fields cause an error.
 */
async function type(...texts: string[]): Promise<void> {
  const editable = fields().filter(({ readOnly, type }) => !readOnly && type !== 'search')
  texts.forEach((text, index) => {
    editable[index]!.value = text
    // Vue reads the new value on the `input` event. Setting `value` from a script doesn't cause
    // one.
    editable[index]!.dispatchEvent(new Event('input', { bubbles: true }))
  })
  await flushPromises()
}

/** Chooses a value in each of the first components with this name. */
async function choose(name: string, event: string, ...values: unknown[]): Promise<void> {
  // The event is emitted by the component itself, so no picker has to be opened. The values go to
  // the components in order, and one value too many causes an error.
  const components = app.findAllComponents({ name })
  values.forEach((value, index) => components[index]!.vm.$emit(event, value))
  await flushPromises()
}

/**
 * One entry of the table. If the third message is missing, the general text `network.noAnswer` is
 * expected. If the first is undefined, a success must show no message at all.
 */
interface Write {
  at: () => string | Target
  /** Fills in the form, or opens the dialog. */
  first?: () => Promise<unknown>
  /** The buttons to tap. The last one sends the write. */
  taps: string[]
  /** After sending, the screen disables the button for a while, so each attempt needs a new visit. */
  disablesButton?: true
  /** The messages when the write has succeeded, when it is refused, and when the response is lost. */
  messages: readonly [success: string | undefined, refused: string, lost?: string]
}

/**
 * Returns the first matching sample row. If none matches, the result is undefined, and reading its
 * `id` fails the test.
 */
const row = (path: string, matches: (row: Row) => unknown = () => true): Row => kit.rowsOf(path)!.find(matches)!
const decided = ['操作成功', '操作失败'] as const
const saved = ['保存成功!', '保存失败'] as const
const failed = [undefined, '操作失败'] as const

/**
 * The kind becomes a query key without a value: `approval('spStatement')` opens
 * `/public/audit?taskId=T1&spStatement`. It decides which path the same button sends to.
 */
const approval = (kind: string): Write => ({ at: () => `/public/audit?taskId=T1&${kind}`, taps: ['完成'], messages: decided })

const certificate = () => row('/certificate')
/**
 * Changes the first editable field by default. `attachment` passes another function, which adds a
 * file and so causes the uploads before the save.
 */
const correction = (first = () => type('安全管理证书')): Write => ({
  at: () => `/cert/detail?id=${certificate().id}`,
  first,
  taps: ['保存'],
  messages: saved,
})
/** The files are sent before the certificate. If their response is lost, the certificate is surely not saved. */
const attachment: Write = {
  ...correction(() => choose('FilesField', 'update:modelValue', [{ file: new File(['x'], '扫描件.pdf') }])),
  messages: [...saved, '保存失败'],
}
/**
 * The buttons on a notice depend on its state and on whether feedback was learned, so the row is
 * chosen by both.
 */
const notice = (state: string, learned: boolean, taps: string[], messages: Write['messages']): Write => ({
  at: () => `/notice/detail?id=${row('/notice', (one) => one.statusId === state && one.learnFeedback === learned).id}`,
  taps,
  messages,
})
const unanswered = () => row('/maintainWorkOrderReport', ({ taskId }) => taskId)

/** By path, with the screen behind it if the application also sends this write from elsewhere. */
const writes: Record<string, Write> = {
  'workflow/api/handle': approval(''),
  'workflow/api/handle on the record itself': {
    // Needs a record with a task, because the decision is taken on the record's own screen and not
    // on `/public/audit`.
    at: () => `/JobResponsibilitiesInfo?id=${row('/operationResponsibilityInfo', ({ taskId }) => taskId).id}`,
    taps: ['审核通过', '确定'],
    messages: decided,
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
    messages: decided,
  },
  'newsRegulatoryInforProcessing/api/selfHandleWorkFlow': {
    at: () => `/components/operation/reward/rewardInfo?id=${row('/operatingIncentives', ({ taskId }) => taskId).id}`,
    taps: ['审核通过', '确定'],
    messages: decided,
  },
  'maintainWorkOrderReport/api/saveReply': {
    at: () => `/maintenance/reportDetail?id=${unanswered().id}`,
    first: () => type('机务经理 黄伟', '同意'),
    taps: ['通过'],
    messages: decided,
  },
  'maintainWorkOrderReport/api/workFlowReturn': {
    at: () => `/maintenance/reportDetail?id=${unanswered().id}`,
    // The tap on 退回 comes first, because it changes which fields are shown. The empty text skips
    // the second field, so the reason lands in the third.
    first: () => tap('退回').then(() => type('机务经理 黄伟', '', '照片不清')),
    taps: ['完成'],
    messages: decided,
  },

  'certificate/api/create': {
    at: () => '/cert/add',
    async first() {
      await type('船级证书')
      // Each object goes to one ChoiceField by its position: vessel, type, then issuing
      // department. A changed order of fields in the form needs a changed order here.
      await choose('ChoiceField', 'choose', { vesselId: 'V1' }, { crtTypeId: 'T1' }, { issueDeptId: 'A1' })
      await choose('DayField', 'update:modelValue', '2026-03-01')
      await tap('长期有效')
    },
    taps: ['保存'],
    messages: saved,
  },
  'certificate/api/change': {
    at: () => `/cert/change?id=${certificate().id}`,
    first: () => choose('DayField', 'update:modelValue', '2026-03-01').then(() => tap('长期有效')),
    taps: ['保存'],
    messages: saved,
  },
  'certificate/api/update': correction(),
  'appendix/api/uploadFiles': attachment,
  'appendix/api/saveFiles': attachment,
  'certificate/api/delete': { at: () => '/cert/list', taps: ['删除'], messages: ['删除成功！', '删除失败！'] },
  'certificateSurvey/api/save': {
    at: () => '/cert/check/add?crtId=C1&version=1',
    async first() {
      await choose('ChoiceField', 'choose', { surveyItemId: 'S1' }, { surveyBodyId: 'A1' })
      await choose('DayField', 'update:modelValue', '2026-03-01')
    },
    taps: ['保存'],
    messages: saved,
  },
  'certificateSurvey/api/delete': {
    at: () => `/cert/detail?id=${certificate().id}`,
    // The survey's delete button is found only after this tab has been opened.
    first: () => tap('检验信息'),
    taps: ['删除'],
    messages: ['删除成功！', '删除失败！'],
  },

  'notice/api/setReceived': notice('1', false, ['接收'], decided),
  'notice/api/submit': notice('3', false, ['提交'], decided),
  'notice/api/bindFeedbackFile': notice('4', true, ['学习反馈', '删除'], failed),

  'txFileOperationInfo/api/sendShip': {
    at: () => '/systemFile/fileChangeList',
    first: () => choose('MenuFilter', 'change', { statusFlag: '' }),
    taps: ['发送至船舶'],
    messages: ['发送成功', '发送失败'],
  },
  'txFileOperationInfo/api/receive': { at: () => '/systemFunction/circulation', taps: ['接收'], messages: ['接收成功', '接收失败'] },
  'txFileOperationInfo/api/archive': { at: () => '/systemFunction/circulation', taps: ['存档'], messages: ['存档成功', '存档失败'] },
  'txFileOperationInfo/query/promptFillOperation': {
    at: () => '/systemFunction/warn',
    taps: ['催办'],
    messages: ['催办成功', '催办失败'],
  },

  'dataManagerFolder/api/saveInfo': {
    at: () => '/clouddisk',
    first: () => tap('新建文件夹').then(() => type('坞修照片')),
    taps: ['确定'],
    messages: failed,
  },
  'dataManagerFile/api/fileRename': {
    at: () => '/clouddisk',
    // The first tap selects the folder, and the second opens the dialog for its name.
    first: () => tap('船舶图纸', '重命名').then(() => type('图纸')),
    taps: ['确定'],
    messages: failed,
  },
  'dataManagerFolder/api/removeFolderFile': {
    at: () => '/clouddisk',
    first: () => tap('船舶图纸'),
    taps: ['删除'],
    messages: failed,
  },
  'dataManagerFolder/api/removeFolderFile from the file itself': {
    // The id of the file travels in `handOver` and not in the address, so a plain path can't
    // describe this target.
    at: () => ({ name: 'FileShowPage', query: { url: 'a.png', canEdit: 'true' }, handOver: { fileId: 'DD1' } }),
    taps: ['删除'],
    messages: ['删除成功', '操作失败'],
  },
  'dataManagerFolder/api/moveFolder': {
    // One item is handed over, which is why the button to tap reads `移动 (1)`.
    at: () => ({
      name: 'CloudDiskMove',
      query: { folderId: 'DF1' },
      handOver: { items: [{ id: 'DF2', type: 'FOLDER' }], from: '', steps: 1 },
    }),
    taps: ['移动 (1)'],
    messages: failed,
  },

  'staff/api/changeInfo': { at: () => '/userinfo', first: () => type('李娜', 'Li Na'), taps: ['保存'], messages: ['保存成功!', '操作失败'] },
  'auth/api/changePassword': {
    at: () => '/changePassword',
    first: () => type('velmora6', 'velmora7', 'velmora7'),
    taps: ['完成'],
    messages: [undefined, '操作失败', t('login.passwordOpen')],
  },
  'auth/api/retrievePassword': {
    at: () => '/retrievePassword',
    first: () => type('13800000000', '123456', 'velmora7', 'velmora7'),
    taps: ['完成'],
    messages: [undefined, '操作失败', t('login.passwordOpen')],
  },
  'veriCode/api/send': {
    at: () => '/retrievePassword',
    first: () => type('13800000000'),
    taps: ['发送验证码'],
    disablesButton: true,
    messages: [undefined, '操作失败', t('login.codeOpen')],
  },
  'visitorRegister/api/create': {
    at: () => '/register',
    first: () => type('13800000000', 'velmora7', 'velmora7'),
    taps: ['注册'],
    messages: [undefined, '注册失败', t('login.registrationOpen')],
  },
}

/**
 * Cuts the key at its first space, so `workflow/api/handle on the record itself` gives
 * `workflow/api/handle`. That lets several entries test the same path.
 */
const pathOf = (write: string) => write.split(' ')[0]!

/** Writes that show no message of their own, or are tested elsewhere. */
const notTestedHere = [
  // If a usage count or a "viewed" mark is lost, the user isn't told.
  'funcClickInfo/api/saveFuncClickInfo',
  'message/api/markViewed',
  // The last step of an upload, whose outcome the transfer list shows.
  'dataManagerFile/api/saveFile',
  'auth/api/loginEnhanced',
  'auth/api/logout',
]

test('this file tests every write of the application', () => {
  // The comparison works in both directions. A new write without an entry fails, and so does an
  // entry whose write is no longer declared. Sets ignore that some paths occur more than once.
  expect(new Set(declaredWrites)).toEqual(new Set([...Object.keys(writes).map(pathOf), ...notTestedHere]))
})

// Tries the failures first and the success after them, on the same filled form where possible,
// because a success may close the screen or empty the form.
test.for(Object.entries(writes))('%s is sent once and shows its outcome', async ([name, write], { skip }) => {
  const { at, first, taps, disablesButton } = write
  const [success, refused, lost = t('network.noAnswer')] = write.messages
  tested.path = pathOf(name)

  /** Taps the last button twice. Returns the messages, and how often the server received the write. */
  async function send(outcome: typeof tested.outcome): Promise<[messages: string[], count: number]> {
    // Resets the counter and the messages before tapping, so whatever the screen did while loading
    // is not counted.
    Object.assign(tested, { outcome, count: 0 })
    messages.length = 0
    await tap(...taps.slice(0, -1))
    const last = await button(taps.at(-1)!)
    // No await stands between the two clicks, so the second arrives while the first write is still
    // pending. The count of 1 proves that it was ignored.
    for (const _ of [1, 2]) last.click()
    await flushPromises()
    // Returns a copy, because the next call empties the shared array.
    return [[...messages], tested.count]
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
  // The outcome would be a success if anything were sent, so the message and the count of 0 show
  // that the write was stopped before the adapter.
  expect(await send('accepted')).toEqual([[t('network.notSent')], 0])
  connection.mockRestore()
  expect(await send('refused')).toEqual([[refused], 1])
  if (disablesButton) await start()
  expect(await send('lost')).toEqual([[lost], 1])
  // After being offline, refused and lost, the address and all entered values must still be there.
  // Further values are allowed.
  expect(shown()).toEqual(expect.arrayContaining(before))
  if (disablesButton) await start()
  expect(await send('accepted')).toEqual([success ? [success] : [], 1])

  // The accepted write may have left the screen, so the last attempt needs a new visit.
  await start()
  // Exactly one message is allowed: the failed write must not add its own to the one about the
  // login.
  expect(await send('sessionOver')).toEqual([[t('network.loginTimeout')], 1])
})
