/** What the sweeps share: they draw the screens one after the other, with what the sample records have for each. */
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
/** These show no records, or draw them on a map. */
const without: Area[] = ['login', 'visitor', 'map', 'public', 'kq']

export const areas = Object.keys(routeTable) as Area[]
export const withRecords = areas.filter((area) => !without.includes(area))
export function screensOf(area: Area) {
  const load = areaScreens[`../../src/components/${area}/screens.ts`]
  if (!load) throw new Error(`src/components/${area}/screens.ts is missing: it exports what router/table.ts names there.`)
  return load()
}
export const namesIn = (area: Area): RouteName[] => routeTable[area].map(([name]) => name)

export const kit = createKit()
const sampleAreas = import.meta.glob<(kit: Kit) => void>('../../server/areas/*.ts', { import: 'default', eager: true })
for (const stock of Object.values(sampleAreas)) stock(kit)

export interface Question {
  path: string
  query: Record<string, string>
}

const account = accounts[0]!
/** What the stand-in server answers. It refuses what it doesn't understand. */
export const answerTo = ({ path, query }: Question): unknown => kit.reads.get(path)!({ query, body: {}, account, filesUrl: '' })

const userInfo = kit.writes.get('auth/api/loginEnhanced')!({ query: {}, body: account, account, filesUrl: '' })

/** Stands for the id of any record. */
const anyId = 'any'
const idNames =
  'id crtId surveyId enquiryId purchaseId billId seafarerId oilReportId oilManagementId oilFuelInventoryReportId oilEfficiencyId'
/** Asks a screen for any record, and for a line in it. */
export const anyRecord = { ...Object.fromEntries(idNames.split(' ').map((name) => [name, anyId])), index: '0' }

/** All that the stand-in server could answer, in one. */
export function fullAnswerTo({ path, query }: Question): unknown {
  const idIn = (record: Row, name: string) => String(record[name] ?? record.id)
  const queryFor = (record: Row) =>
    Object.fromEntries(Object.entries(query).map(([name, value]) => [name, value === anyId ? idIn(record, name) : value]))
  const queries = Object.values(query).includes(anyId) ? recordsFor(path).map(queryFor) : [{ ...query, pageSize: '1000' }]
  // A list is narrowed by what belongs together: asked without that, it shows what the others hold.
  return merged([...queries, { pageSize: '1000' }].map((query) => answerIfAny({ path, query })))
}

export function answerIfAny(question: Question): unknown {
  try {
    return answerTo(question)
  } catch {
    return undefined
  }
}

/** The records that a call may be asked for. */
function recordsFor(path: string): Row[] {
  const parts = path.split('/')
  const rows = parts.map((_, length) => kit.rowsOf(parts.slice(0, length).join('/'))).find(Boolean)
  const list = [...kit.reads.keys()].find((call) => call.startsWith(`${parts[0]}/`) && /page$/i.test(call)) ?? ''
  return rows ?? (answerIfAny({ path: list, query: { pageSize: '1000' } }) as { records: Row[] } | undefined)?.records ?? []
}

/** One record with every field that any of them has. */
function merged(values: unknown[]): unknown {
  const rows = values.filter((value): value is Row => !!value && typeof value === 'object')
  if (!rows.length) return values.find(Boolean) ?? values[0]
  if (rows.some(Array.isArray)) return rows.flat().length ? [merged(rows.flat())] : []
  const fields = [...new Set(rows.flatMap(Object.keys))]
  return Object.fromEntries(fields.map((field) => [field, merged(rows.map((row) => row[field]))]))
}

export interface Write {
  path: string
  body: object
}

let answer: (question: Question) => unknown
let asText: boolean
let writes: Write[]
/**
 * Says what is answered from now on, as text unless the records themselves are to arrive. What is written changes
 * nothing, and is noted in the list.
 */
export function serve(answers: typeof answer, { text = true } = {}): Write[] {
  answer = answers
  asText = text
  return (writes = [])
}

const fieldsOf = (body = '{}'): object => (body.startsWith('{') ? JSON.parse(body) : Object.fromEntries(new URLSearchParams(body)))

// Taken over by the client, which is made when the first screen is loaded.
axios.defaults.adapter = async (config) => {
  const path = normalizePath(config.url!.replace(/\?.*/, ''))
  const { time: _, ...query } = Object.fromEntries(new URLSearchParams(axios.getUri(config).split('?')[1]))
  const isWrite = config.method === 'post'
  if (isWrite) writes.push({ path, body: fieldsOf(config.data) })
  const data = { code: '200', data: isWrite ? undefined : answer({ path, query }) }
  return { data: asText ? JSON.stringify(data) : data, status: 200, statusText: '', headers: {}, config }
}

const screens: Record<string, Component> = Object.assign({}, ...(await Promise.all(areas.map(screensOf))))
const routes = Object.values(routeTable).flatMap((entries) =>
  entries.map(([name, path]) => ({ name, path, component: { render: () => null } })),
)
export const router = createRouter({ history: createWebHashHistory(), routes })
// The screen behind another one is only the one that was drawn before it.
router.go = router.back = () => void router.replace('/home')

/** Without a RouterView around it, a screen that adds a guard finds no route for it, and the router warns. */
const withoutGuards = { leaveGuards: new Set(), updateGuards: new Set() }

/** The screen at an address, as the manager sees it in Chinese, or as someone who has only the given permission keys. */
export async function draw(to: RouteLocationRaw, handedOver?: object, keys?: string[]): Promise<VueWrapper> {
  writeRecord('userInfo', userInfo)
  writeRecord('user', answerTo({ path: 'staff/query/getCurrentUserInfo', query: {} }))
  writeRecord('rules', keys ? { resourceIds: keys } : answerTo({ path: 'auth/query/loginInfo', query: {} }))
  writeRecord('isOnline', true)
  setLanguage('zh')
  await goTo(to, handedOver)
  const screen = mount(screens[String(router.currentRoute.value.name)]!, {
    global: { plugins: [createPinia(), router], provide: { [matchedRouteKey as symbol]: ref(withoutGuards) } },
    attachTo: document.body,
  })
  await flushPromises()
  return screen
}

/** Changes the address, and nothing that is drawn. */
export async function goTo(to: RouteLocationRaw, handedOver?: object): Promise<void> {
  const { name, query } = router.resolve(to)
  await router.push(locationOf({ name: name as RouteName, query, handOver: handedOver }))
}

/** What still moves when a test file ends would find no page any more. */
let isOver = false
afterAll(() => void (isOver = true))

// A tab slides in within two frames. Real frames would take longer than all the rest of a screen.
globalThis.requestAnimationFrame = (render) => setImmediate(() => isOver || render(performance.now())) as unknown as number
globalThis.cancelAnimationFrame = (frame) => clearImmediate(frame as unknown as NodeJS.Immediate)
const slidIn = async () => {
  for (let frame = 0; frame < 3; frame++) await flushPromises()
}

/** Opens the tabs and panels of a screen, and what they hold. */
export async function openAll(screen: VueWrapper): Promise<void> {
  for (const closed of screen.findAll('.van-tab, .van-collapse-item__title[aria-expanded=false]')) {
    // A tap may take others away.
    if (!screen.element.contains(closed.element)) continue
    await closed.trigger('click')
    await slidIn()
    // A list that waits until it comes into view: nothing does where nothing is laid out.
    for (const list of screen.findAllComponents(VanList)) if (!list.text()) list.vm.$emit('load')
    await flushPromises()
  }
}
