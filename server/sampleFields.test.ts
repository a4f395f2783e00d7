// @vitest-environment jsdom
import { createPinia } from 'pinia'
import { enableAutoUnmount, flushPromises, mount } from '@vue/test-utils'
import axios, { type InternalAxiosRequestConfig } from 'axios'
import { List as VanList } from 'vant'
import type { Component } from 'vue'
import { createMemoryHistory, createRouter } from 'vue-router'
import { afterEach, beforeAll, expect, test } from 'vitest'
import { loadTexts } from '@/lang'
import { routeTable, type Area } from '@/router/table'
import { writeRecord } from '@/utils/deviceStore'
import { accounts } from './accounts'
import { createKit, normal, type Kit, type Row } from './kit'

const sampleAreas = import.meta.glob<(kit: Kit) => void>('./areas/*.ts', { import: 'default', eager: true })
const areaScreens = import.meta.glob<Record<string, Component>>('../src/components/**/screens.ts')
/** These show no records, or draw them on a map. */
const without: Area[] = ['login', 'visitor', 'map', 'public', 'kq']
const areas = Object.keys(routeTable) as Area[]
const screensOf = (area: Area) => areaScreens[`../src/components/${area}/screens.ts`]!()

/** Stands for the id of any record. */
const anyId = 'any'
const ids = Object.fromEntries(
  ['id', 'crtId', 'surveyId', 'enquiryId', 'purchaseId', 'billId', 'seafarerId'].map((name) => [name, anyId]),
)
/** The place of a line in its record. */
const line = { index: '0' }

const kit = createKit()
let missing: Set<string>

enableAutoUnmount(afterEach)
beforeAll(async () => {
  for (const stock of Object.values(sampleAreas)) stock(kit)
  axios.defaults.adapter = receive
  await loadTexts()
  const { keys, ...login } = accounts[0]! as unknown as Row
  writeRecord('userInfo', login)
  writeRecord('rules', { resourceIds: keys })
  writeRecord('isOnline', true)
})

/** One record with every field that any of them has. */
function merged(values: unknown[]): unknown {
  const rows = values.filter((value): value is Row => !!value && typeof value === 'object')
  if (!rows.length) return values.find(Boolean) ?? values[0]
  if (rows.some(Array.isArray)) return rows.flat().length ? [merged(rows.flat())] : []
  const fields = [...new Set(rows.flatMap(Object.keys))]
  return Object.fromEntries(fields.map((field) => [field, merged(rows.map((row) => row[field]))]))
}

/** Without them nothing has to be decided. */
const ofTasks = ['taskId', 'workflowId', 'workFlowId']

/** Notes each field that is read of a record and that it doesn't have. */
function watched<Value>(value: Value, faults = missing): Value {
  if (!value || typeof value !== 'object') return value
  return new Proxy(value, {
    get(row, field) {
      const found = Reflect.get(row, field)
      const isOwn = typeof field === 'string' && !/^(__v_|then$|toJSON$|\d+$)/.test(field)
      if (isOwn && !(field in row) && !ofTasks.includes(field)) faults.add(field)
      return Array.isArray(row) && typeof found === 'function' ? found : watched(found, faults)
    },
  })
}

/** All that the stand-in server could answer, in one. */
async function receive(config: InternalAxiosRequestConfig) {
  const path = normal(config.url!.replace(/\?.*/, ''))
  const handler = (config.method === 'get' ? kit.reads : kit.writes).get(path)
  const asked = Object.fromEntries(new URLSearchParams(axios.getUri(config).split('?')[1]))
  const ask = (query: Record<string, string>) => {
    try {
      return handler?.({ query, body: {}, account: accounts[0]!, filesUrl: '' })
    } catch {
      return undefined // There is no such record.
    }
  }
  const rows = path.split('/').map((_, length, parts) => kit.rowsOf(parts.slice(0, length).join('/'))).find(Boolean)
  const byId = ({ id }: Row) => Object.fromEntries(Object.entries(asked).map(([name, value]) => [name, value === anyId ? `${id}` : value]))
  const queries = Object.values(asked).includes(anyId) ? (rows ?? []).map(byId) : [{ ...asked, pageSize: '1000' }]
  // A list is narrowed by what belongs together: asked without that, it shows what the others hold.
  const data = { code: '200', data: watched(merged([...queries, { pageSize: '1000' }].map(ask))) }
  return { data, status: 200, statusText: '', headers: {}, config }
}

test.each(areas)('%s has all its screens, and the sample records what they show', { timeout: 120_000 }, async (area) => {
  const screens = await screensOf(area)
  expect(Object.keys(screens).sort()).toEqual(routeTable[area].map(([name]) => name as string).sort())
  if (without.includes(area)) return

  const faults: Record<string, string[]> = {}
  for (const [name, path] of routeTable[area]) {
    missing = new Set()
    const routes = Object.values(routeTable).flatMap((entries) =>
      entries.map(([name, path]) => ({ name, path, component: { render: () => null } })),
    )
    const router = createRouter({ history: createMemoryHistory(), routes })
    await router.push({ path, query: { ...ids, ...line } })
    const screen = mount(screens[name]!, { global: { plugins: [createPinia(), router] } })
    await flushPromises()
    for (const closed of screen.findAll('.van-tab, .van-collapse-item__title[aria-expanded=false]')) {
      // A tap may take others away.
      if (!screen.element.contains(closed.element)) continue
      await closed.trigger('click')
      await flushPromises()
      // A list that waits until it comes into view: nothing does where nothing is laid out.
      for (const list of screen.findAllComponents(VanList)) if (!list.text()) list.vm.$emit('load')
      await flushPromises()
    }
    screen.unmount()
    if (missing.size) faults[name] = [...missing]
  }
  expect(faults).toEqual({})
})
