import { enableAutoUnmount, flushPromises, mount } from '@vue/test-utils'
import { h, KeepAlive, ref } from 'vue'
import { createMemoryHistory, createRouter } from 'vue-router'
import { afterEach, beforeAll, expect, test, vi } from 'vitest'
import { setLanguage } from '@/lang'
import { writeRecord } from '@/utils/deviceStore'
import type { AuditEntry, HistorySource } from './histories'
import RecordPage from './RecordPage.vue'

enableAutoUnmount(afterEach)

beforeAll(async () => {
  setLanguage('en')
  writeRecord('isOnline', true)
})

/** A kept record with one page of its own. */
async function open(source: HistorySource) {
  const built = vi.fn()
  const page = { setup: () => (built(), () => 'the record') }
  const ids = ref({ historyId: 'H1', workflowId: 'W1', businessKey: 'B1' })
  const shown = ref(true)
  const frame = () =>
    h(RecordPage, { title: 'Record', tabs: [{ title: 'Basics', slot: 'basics' }], ids: ids.value, source }, { basics: () => h(page) })
  const record = { render: frame }
  const router = createRouter({ history: createMemoryHistory(), routes: [{ path: '/', component: page }] })
  const app = mount(() => h(KeepAlive, null, [shown.value ? h(record) : h('p')]), { global: { plugins: [router] } })
  await flushPromises()
  const tabs = () => app.findAll('.van-tab').map((tab) => tab.text())
  const opened = () => app.findAll('.van-tab--active').map((tab) => tab.text())
  const tap = async (title: string) => {
    await app.findAll('.van-tab').find((tab) => tab.text() === title)!.trigger('click')
    await flushPromises()
    // The page swipes in two frames later.
    for (let frame = 0; frame < 2; frame++) await new Promise(requestAnimationFrame)
  }
  return { app, built, ids, shown, tabs, opened, tap }
}

test('a record that stands alone stays as it is when its histories arrive, and so does the open one of these', async () => {
  let approve = (_: AuditEntry[]) => {}
  let submit = approve
  const { built, ids, tabs, opened, tap } = await open({
    operations: () => new Promise((resolve) => (submit = resolve)),
    audit: () => new Promise((resolve) => (approve = resolve)),
  })
  expect(tabs()).toEqual([])
  submit([{ auditStatus: '1', dealMsg: 'Submitted' }])
  await flushPromises()
  expect(tabs()).toEqual(['Basics', 'History'])
  await tap('History')

  approve([{ auditStatus: true }])
  await flushPromises()
  expect(tabs()).toEqual(['Basics', 'Audit information', 'History'])
  expect(opened()).toEqual(['History'])
  expect(built).toHaveBeenCalledOnce()

  ids.value = { historyId: 'H2', workflowId: '', businessKey: '' }
  await flushPromises()
  expect(tabs()).toEqual([])
})

test('a history that is not listed gives a single page its tab once it has rows', async () => {
  const operations = vi.fn<() => Promise<AuditEntry[]>>().mockRejectedValueOnce(new Error('502')).mockResolvedValueOnce([])
  operations.mockResolvedValue([{ auditStatus: '1' }])
  const { ids, tabs } = await open({ operations, tabs: 'pageAlone' })
  expect(tabs()).toEqual([])
  for (const [historyId, shown] of [['H2', []], ['H3', ['Basics']]] as const) {
    ids.value = { ...ids.value, historyId }
    await flushPromises()
    expect(tabs()).toEqual(shown)
  }
})

test('what was done to a bill has its tab with the bill, though there may be nothing', async () => {
  const { app, ids, tabs, tap } = await open({ operations: async () => [], audit: async () => [], tabs: 'operationsAtOnce' })
  expect(tabs()).toEqual(['Basics', 'History'])
  await tap('History')
  expect(app.text()).toContain('Nothing here yet')
  ids.value = { historyId: '', workflowId: '', businessKey: '' }
  await flushPromises()
  expect(tabs()).toEqual([])
})

test('a contract has its tabs at once, and asks for a history when it is opened', async () => {
  const operations = vi.fn(async () => [])
  const { app, ids, tabs, tap } = await open({ operations, audit: operations, tabs: 'historiesAtOnce' })
  expect(tabs()).toEqual(['Basics', 'Audit information', 'History'])
  expect(operations).not.toHaveBeenCalled()
  await tap('History')
  expect(operations).toHaveBeenCalledOnce()
  expect(app.text()).toContain('Nothing here yet')

  // A record that could not be had has no history to ask for.
  ids.value = { historyId: '', workflowId: '', businessKey: '' }
  await flushPromises()
  expect(tabs()).toEqual([])
})

test('a history that could not be had says so and offers another try; one without rows goes when it is left', async () => {
  const operations = vi.fn<() => Promise<AuditEntry[]>>().mockRejectedValue(new Error('502'))
  const { app, tabs, tap } = await open({ operations })
  expect(tabs()).toEqual(['Basics', 'History'])
  await tap('History')
  operations.mockResolvedValue([])
  await app.find('.time-line ~ .failure-page').trigger('click')
  await flushPromises()
  expect(app.text()).toContain('Nothing here yet')
  await tap('Basics')
  expect(tabs()).toEqual([])
})

test.each([
  [true, 2],
  [false, 1],
])('coming back to a record asks for its history again: %j', async (asksWhenShown, times) => {
  const operations = vi.fn(async () => [])
  const { shown } = await open({ operations, reloadOnReturn: asksWhenShown })
  for (const visible of [false, true]) {
    shown.value = visible
    await flushPromises()
  }
  expect(operations).toHaveBeenCalledTimes(times)
})

test('an operation says whether it passed, however the server tells that', async () => {
  const results = [0, '1', false, true, '', undefined]
  const { app, tap } = await open({ operations: async () => results.map((auditStatus) => ({ auditStatus, dealMsg: 'Approval' })) })
  await tap('History')
  const said = app.findAll('.time-line strong').map((row) => row.text().replace('Status：Approval', '').trim())
  expect(said).toEqual(['[Failed]', '[Adopt]', '[Failed]', '[Adopt]', '', ''])
})
