/**
 * The sweeps in this folder try all screens, in jsdom and with the responses of the sample server. For each route:
 *
 * 1. `serve()` sets what the screen's requests get. `largestResponseTo()` merges all sample records into one that has
 *    every field, so that every part of the screen appears.
 * 2. `mountScreen()` mounts the screen. In its address, `placeholderQuery` stands for the ids.
 * 3. `openTabsAndPanels()` opens what is closed. Then the test checks what the screen shows, requests or submits.
 *
 * taps.test.ts finds further addresses by itself: it taps each card, button and menu item, and then mounts the screen
 * that the tap has opened. For example, a tap on the first card of /cert/list opens /cert/detail?id=1660. There, the
 * test checks that the requests contain the id 1660 and that the sample server has this record.
 */
import { createPinia } from 'pinia'
import { flushPromises, mount, type VueWrapper } from '@vue/test-utils'
import axios from 'axios'
import { List as VanList } from 'vant'
import { ref, type Component } from 'vue'
import { createRouter, createWebHashHistory, matchedRouteKey, type RouteLocationRaw } from 'vue-router'
import { afterAll } from 'vitest'
import { setLanguage } from '@/lang'
import { locationOf } from '@/router/navigation'
import { routeTable, type Area, type RouteName } from '@/router/table'
import { writeRecord } from '@/utils/deviceStore'
import { accounts } from '../../server/accounts'
import { createKit, normalizePath, type Kit, type Row } from '../../server/kit'
import './failures'

const areaScreens = import.meta.glob<Record<string, Component>>('../../src/components/**/screens.ts')
/** Their screens show no records, or draw them on a map. */
const areasWithoutRecords: Area[] = ['login', 'visitor', 'map', 'public', 'kq']

export const areas = Object.keys(routeTable) as Area[]
export const areasWithRecords = areas.filter((area) => !areasWithoutRecords.includes(area))
export function loadScreens(area: Area) {
  const load = areaScreens[`../../src/components/${area}/screens.ts`]
  if (!load) throw new Error(`src/components/${area}/screens.ts is missing: it exports the screens that router/table.ts names.`)
  return load()
}
export const routeNamesIn = (area: Area): RouteName[] => routeTable[area].map(([name]) => name)

export const kit = createKit()
const sampleAreas = import.meta.glob<(kit: Kit) => void>('../../server/areas/*.ts', { import: 'default', eager: true })
for (const addSamples of Object.values(sampleAreas)) addSamples(kit)

export interface ReadRequest {
  path: string
  query: Record<string, string>
}

const account = accounts[0]!
/** The data that the sample server returns. It throws if it doesn't know the path or a filter. */
export function responseTo({ path, query }: ReadRequest): unknown {
  const read = kit.reads.get(path)
  if (!read) throw new Error(`No file in server/areas answers the call /${path}.`)
  return read({ query, body: {}, account, filesUrl: '' })
}

export function responseUnlessRefused(request: ReadRequest): unknown {
  try {
    return responseTo(request)
  } catch {
    return undefined
  }
}

const userInfo = kit.writes.get('auth/api/loginEnhanced')!({ query: {}, body: account, account, filesUrl: '' })

const placeholderId = 'any'
const idParams =
  'id crtId surveyId enquiryId purchaseId billId seafarerId oilReportId oilManagementId oilFuelInventoryReportId oilEfficiencyId'
/** The query of an address that opens a record, or the first line of a record, with a placeholder for each id. */
export const placeholderQuery = { ...Object.fromEntries(idParams.split(' ').map((name) => [name, placeholderId])), index: '0' }

/** The responses for all sample records, merged into one. */
export function largestResponseTo({ path, query }: ReadRequest): unknown {
  const idIn = (record: Row, name: string) => String(record[name] ?? record.id)
  const queryFor = (record: Row) =>
    Object.fromEntries(Object.entries(query).map(([name, value]) => [name, value === placeholderId ? idIn(record, name) : value]))
  const hasPlaceholder = Object.values(query).includes(placeholderId)
  const queries = hasPlaceholder ? recordsFor(path).map(queryFor) : [{ ...query, pageSize: '1000' }]
  // The query may filter a list. The request without filters adds the fields of the other rows.
  return withEveryField([...queries, { pageSize: '1000' }].map((query) => responseUnlessRefused({ path, query })))
}

/** The sample records whose ids a call may get. */
function recordsFor(path: string): Row[] {
  const parts = path.split('/')
  const rows = parts.map((_, length) => kit.rowsOf(parts.slice(0, length).join('/'))).find(Boolean)
  const list = [...kit.reads.keys()].find((call) => call.startsWith(`${parts[0]}/`) && /page$/i.test(call)) ?? ''
  const page = () => responseUnlessRefused({ path: list, query: { pageSize: '1000' } }) as { records: Row[] } | undefined
  return rows ?? page()?.records ?? []
}

/** Merges records into one that has every field of any of them, and lists into a list with one such record. */
function withEveryField(values: unknown[]): unknown {
  const rows = values.filter((value): value is Row => !!value && typeof value === 'object')
  if (!rows.length) return values.find(Boolean) ?? values[0]
  if (rows.some(Array.isArray)) return rows.flat().length ? [withEveryField(rows.flat())] : []
  const fields = [...new Set(rows.flatMap(Object.keys))]
  return Object.fromEntries(fields.map((field) => [field, withEveryField(rows.map((row) => row[field]))]))
}

export interface WriteRequest {
  path: string
  body: object
}

let respond: (request: ReadRequest) => unknown
let respondsInJson: boolean
let writes: WriteRequest[]
/**
 * Sets the response to all reads from now on. The application gets a copy of the data, because it is sent as JSON text.
 * With `json: false` it gets the data itself, so that a test can watch which fields are read. Writes succeed and change
 * nothing; the returned list collects them.
 */
export function serve(responses: typeof respond, { json = true } = {}): WriteRequest[] {
  respond = responses
  respondsInJson = json
  return (writes = [])
}

const parseBody = (body = '{}'): object =>
  body.startsWith('{') ? JSON.parse(body) : Object.fromEntries(new URLSearchParams(body))

// The application's HTTP client copies these defaults when its module is loaded, which the first screen does.
axios.defaults.adapter = async (config) => {
  const path = normalizePath(config.url!.replace(/\?.*/, ''))
  const { time: _, ...query } = Object.fromEntries(new URLSearchParams(axios.getUri(config).split('?')[1]))
  const isWrite = config.method === 'post'
  if (isWrite) writes.push({ path, body: parseBody(config.data) })
  const data = { code: '200', data: isWrite ? undefined : respond({ path, query }) }
  return { data: respondsInJson ? JSON.stringify(data) : data, status: 200, statusText: '', headers: {}, config }
}

const screens: Record<string, Component> = Object.assign({}, ...(await Promise.all(areas.map(loadScreens))))
const routes = Object.values(routeTable).flatMap((entries) =>
  entries.map(([name, path]) => ({ name, path, component: { render: () => null } })),
)
export const router = createRouter({ history: createWebHashHistory(), routes })
// The previous history entry belongs to the screen that was tested before, so a step back leads to Home instead.
router.go = router.back = () => void router.replace('/home')

/** RouterView would provide this record. Without it, vue-router warns when a screen calls `onBeforeRouteLeave()`. */
const routeRecord = { leaveGuards: new Set(), updateGuards: new Set() }

/** Mounts a screen in Chinese, for the manager or for a user who has only the given permission keys. */
export async function mountScreen(to: RouteLocationRaw, handedOver?: object, keys?: string[]): Promise<VueWrapper> {
  writeRecord('userInfo', userInfo)
  writeRecord('user', responseTo({ path: 'staff/query/getCurrentUserInfo', query: {} }))
  writeRecord('rules', keys ? { resourceIds: keys } : responseTo({ path: 'auth/query/loginInfo', query: {} }))
  writeRecord('isOnline', true)
  setLanguage('zh')
  await goTo(to, handedOver)
  const screen = mount(screens[String(router.currentRoute.value.name)]!, {
    global: { plugins: [createPinia(), router], provide: { [matchedRouteKey as symbol]: ref(routeRecord) } },
    attachTo: document.body,
  })
  await flushPromises()
  return screen
}

/** Changes only the address; the mounted screen stays. */
export async function goTo(to: RouteLocationRaw, handedOver?: object): Promise<void> {
  const { name, query } = router.resolve(to)
  await router.push(locationOf({ name: name as RouteName, query, handOver: handedOver }))
}

/** After the tests of a file, jsdom removes the document, and an animation frame that still ran would throw. */
let isOver = false
afterAll(() => void (isOver = true))

// A tab opens within two animation frames. jsdom's own frames take 16 ms each, longer than all the rest of a screen.
globalThis.requestAnimationFrame = (render) => setImmediate(() => isOver || render(performance.now())) as unknown as number
globalThis.cancelAnimationFrame = (frame) => clearImmediate(frame as unknown as NodeJS.Immediate)
const waitForFrames = async () => {
  for (let frame = 0; frame < 3; frame++) await flushPromises()
}

/** Opens all tabs and panels of a screen, and loads the lists in them. */
export async function openTabsAndPanels(screen: VueWrapper): Promise<void> {
  for (const closed of screen.findAll('.van-tab, .van-collapse-item__title[aria-expanded=false]')) {
    // An earlier click may have removed this tab or panel.
    if (!screen.element.contains(closed.element)) continue
    await closed.trigger('click')
    await waitForFrames()
    // jsdom has no layout, so Vant takes each list for hidden and doesn't load its rows.
    for (const list of screen.findAllComponents(VanList)) if (!list.text()) list.vm.$emit('load')
    await flushPromises()
  }
}
