/*
 * Mounts a record page with a given history source and checks which tabs it has, which one is open
 * and how often histories load. The helper puts the page inside KeepAlive and returns refs for the
 * ids and the visibility, so a test can switch records or leave and come back without mounting
 * anew. Tabs appear as histories arrive, fail or turn out empty, so tests wait for pending
 * promises before they read the titles.
 */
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
  // The expected tab titles and results are English texts, so the language is fixed before the
  // first test.
  setLanguage('en')
  writeRecord('isOnline', true)
})

/** Opens a record with one page inside KeepAlive. */
async function open(source: HistorySource) {
  const setup = vi.fn()
  // The spy runs each time this page is set up, so its count tells whether the page was kept or
  // built anew.
  const page = { setup: () => (setup(), () => 'the record') }
  const ids = ref({ historyId: 'H1', workflowId: 'W1', businessKey: 'B1' })
  const shown = ref(true)
  const frame = () =>
    h(RecordPage, { title: 'Record', tabs: [{ title: 'Basics', slot: 'basics' }], ids: ids.value, source }, { basics: () => h(page) })
  // Created once, outside the render function, because KeepAlive recognises a component by its
  // identity: a new object for each render would never match the kept one.
  const record = { render: frame }
  const router = createRouter({ history: createMemoryHistory(), routes: [{ path: '/', component: page }] })
  const app = mount(() => h(KeepAlive, null, [shown.value ? h(record) : h('p')]), { global: { plugins: [router] } })
  await flushPromises()
  const tabs = () => app.findAll('.van-tab').map((tab) => tab.text())
  const opened = () => app.findAll('.van-tab--active').map((tab) => tab.text())
  const tap = async (title: string) => {
    await app.findAll('.van-tab').find((tab) => tab.text() === title)!.trigger('click')
    await flushPromises()
    // Vant shows the tab's page two frames later.
    for (let frame = 0; frame < 2; frame++) await new Promise(requestAnimationFrame)
  }
  return { app, setup, ids, shown, tabs, opened, tap }
}

test('the page is not rendered again, and the open tab stays open, when histories load', async () => {
  // Both variables are replaced by the resolve functions of the pending requests, so the test
  // decides which history arrives first.
  let approve = (_: AuditEntry[]) => {}
  let submit = approve
  const { setup, tabs, opened, tap } = await open({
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
  // The audit tab comes in before History and moves it from second to third place. An open tab
  // remembered by position would now be Audit information.
  expect(tabs()).toEqual(['Basics', 'Audit information', 'History'])
  expect(opened()).toEqual(['History'])
  expect(setup).toHaveBeenCalledOnce()
})

test('if histories never have tabs, the page has a tab once a history has rows', async () => {
  // The calls for H1, H2 and H3 fail, return no rows and return one row, in that order. Neither
  // history may have a tab, so Basics appears alone, and only for H3.
  const operations = vi.fn<() => Promise<AuditEntry[]>>().mockRejectedValueOnce(new Error('502')).mockResolvedValueOnce([])
  operations.mockResolvedValue([{ auditStatus: '1' }])
  const { ids, tabs } = await open({ operations, tabs: { audit: 'never', operations: 'never' } })
  expect(tabs()).toEqual([])
  for (const [historyId, shown] of [['H2', []], ['H3', ['Basics']]] as const) {
    ids.value = { ...ids.value, historyId }
    await flushPromises()
    expect(tabs()).toEqual(shown)
  }
})

test('an operation history that always has a tab has one even without rows', async () => {
  const { app, ids, tabs, tap } = await open({ operations: async () => [], audit: async () => [], tabs: { operations: 'always' } })
  expect(tabs()).toEqual(['Basics', 'History'])
  await tap('History')
  expect(app.text()).toContain('Nothing here yet')
  // Empty ids win over 'always': even the tab of the record's own page goes.
  ids.value = { historyId: '', workflowId: '', businessKey: '' }
  await flushPromises()
  expect(tabs()).toEqual([])
})

test('with loadsWhenOpened, histories load when their tabs are opened', async () => {
  const operations = vi.fn(async () => [])
  const { app, ids, tabs, tap } = await open({
    operations,
    audit: operations,
    tabs: { audit: 'always', operations: 'always' },
    loadsWhenOpened: true,
  })
  expect(tabs()).toEqual(['Basics', 'Audit information', 'History'])
  expect(operations).not.toHaveBeenCalled()
  await tap('History')
  // Both histories share one spy, so a single call also proves that the unopened audit tab has
  // loaded nothing.
  expect(operations).toHaveBeenCalledOnce()
  expect(app.text()).toContain('Nothing here yet')

  // Without an id, there is no history.
  ids.value = { historyId: '', workflowId: '', businessKey: '' }
  await flushPromises()
  expect(tabs()).toEqual([])
})

test('a failed history has a tab with a retry; an empty one disappears when the user leaves it', async () => {
  const operations = vi.fn<() => Promise<AuditEntry[]>>().mockRejectedValue(new Error('502'))
  const { app, tabs, tap } = await open({ operations })
  expect(tabs()).toEqual(['Basics', 'History'])
  await tap('History')
  operations.mockResolvedValue([])
  await app.find('.time-line ~ .failure-page').trigger('click')
  await flushPromises()
  expect(app.text()).toContain('Nothing here yet')
  // The retry left the history empty, but its tab stays while it is open. Leaving it removes the
  // tab, and with only one page left, Basics loses its tab too.
  await tap('Basics')
  expect(tabs()).toEqual([])
})

test.each([
  [true, 2],
  [false, 1],
])('with reloadOnReturn: %j, the history loads %d time(s)', async (reloadOnReturn, times) => {
  const operations = vi.fn(async () => [])
  const { shown } = await open({ operations, reloadOnReturn })
  // Hiding and showing the record brings back the same kept instance. The first load counts 1, and
  // the return adds 1 only with reloadOnReturn.
  for (const visible of [false, true]) {
    shown.value = visible
    await flushPromises()
  }
  expect(operations).toHaveBeenCalledTimes(times)
})

test('shows the result of an operation for numbers, texts and booleans', async () => {
  // 0 and false give [Failed], '1' and true give [Adopt]. An empty or undefined status has no
  // result, so nothing remains once the label and 'Approval' are removed.
  const results = [0, '1', false, true, '', undefined]
  const { app, tap } = await open({ operations: async () => results.map((auditStatus) => ({ auditStatus, dealMsg: 'Approval' })) })
  await tap('History')
  const texts = app.findAll('.time-line strong').map((row) => row.text().replace('Status：Approval', '').trim())
  expect(texts).toEqual(['[Failed]', '[Adopt]', '[Failed]', '[Adopt]', '', ''])
})

test('only a refused approval step has a reason for the return', async () => {
  // These steps have no opinion, so each text is the label alone. null and '' do not count as
  // refused: as texts they are neither 'false' nor '0'.
  const steps = [false, 0, '0', true, 1, null, ''].map((auditStatus) => ({ auditStatus }))
  const { app, tap } = await open({ audit: async () => steps })
  await tap('Audit information')
  const texts = app.findAll('.time-line strong').map((row) => row.text())
  expect(texts).toEqual([...Array(3).fill('Reason for return：'), ...Array(4).fill('Opinion：')])
})
