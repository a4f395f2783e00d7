/*
 * Runs record screens, built from descriptions, with a real router and in-memory history, and
 * checks what they load, when they load it again, and which tabs and approval buttons result. Each
 * test hands its description to one helper, which opens the screen at id 7 and waits for the first
 * responses. Later moves go through the mounted screen's own router, while spies count the loads
 * and capture the ids passed on.
 */
import { enableAutoUnmount, flushPromises, mount, type VueWrapper } from '@vue/test-utils'
import { createMemoryHistory, createRouter } from 'vue-router'
import { afterEach, expect, test, vi } from 'vitest'
import type { Data } from '@/api/call'
import { t } from '@/lang'
import { markOutdated } from '@/router/keptScreens'
import { screenComponent } from '@/router/screenComponent'
import { noButtons } from './screenButtons'
import type { AuditEntry } from './histories'
import type { CustomLabel } from '@/shared/cells/lines'
import { recordDetail, type DetailDescription } from './recordDetail'
import { basicsTab, cells, heading, when } from './sections'

enableAutoUnmount(afterEach)

async function open(description: DetailDescription): Promise<VueWrapper> {
  // Both routes name this component, but it is mounted directly, without a router view. It stays
  // mounted when a test moves to /audit, so a reload after the return comes from its reaction to
  // the route, not from a new mount.
  const component = screenComponent('otherReport', recordDetail(description))
  const routes = [
    { path: '/', name: 'otherReport', component },
    { path: '/audit', name: 'AuditOpinion', component },
  ]
  const router = createRouter({ history: createMemoryHistory(), routes })
  await router.push('/?id=7')
  const screen = mount(component, { global: { plugins: [router] } })
  await flushPromises()
  return screen
}

const tabsOf = (screen: VueWrapper) => screen.findAll('.van-tab').map((tab) => tab.text())

test('opens on the first tab, even if that tab is conditional', async () => {
  const screen = await open({
    title: 'common.status',
    // The third tab's condition reads rows, so that tab depends on this response.
    fetchRecord: async () => ({ data: { rows: [1] } }),
    histories: {},
    tabs: [
      { title: 'common.all', shown: () => true, sections: [cells([])] },
      { title: 'common.time', sections: [] },
      { title: 'common.file', shown: ({ rows }) => !!rows, sections: [] },
    ],
  })
  expect(tabsOf(screen)).toEqual([t('common.all'), t('common.time'), t('common.file')])
  expect(screen.get('.van-tab--active').text()).toBe(t('common.all'))
})

test('leaves out sections whose condition is false, and supports labels that depend on the record', async () => {
  const kind: CustomLabel = { label: ({ kind }) => `Number of the ${kind}` }
  // The record has no remarks, so the heading drops out. The remaining label is made from kind:
  // 'order' gives 'Number of the order', directly followed by the value 5.
  const sections = [...when(({ remarks }) => remarks, [heading('common.remark')]), cells([[kind, 'number']])]
  const record = async () => ({ data: { kind: 'order', number: 5 } })
  const screen = await open({ title: 'common.status', fetchRecord: record, histories: {}, tabs: [{ title: 'common.all', sections }] })
  expect(screen.get('.kept-scroll').text()).toBe('Number of the order5')
})

test('after a failure, a retry loads the record and its history', async () => {
  const error = new Error('502')
  // The spies reject only their first call, so the screen starts without tabs and the attempt
  // after the tap can succeed.
  const record = vi.fn().mockRejectedValueOnce(error).mockResolvedValue({ data: { id: '7' } })
  const submitted: AuditEntry[] = [{ auditStatus: '1' }]
  const operations = vi.fn().mockRejectedValueOnce(error).mockResolvedValue(submitted)
  const screen = await open({ title: 'common.status', fetchRecord: record, tabs: [basicsTab([], { after: [] })], histories: { operations } })
  expect(tabsOf(screen)).toHaveLength(0)

  await screen.find('.failure-page').trigger('click')
  await flushPromises()
  expect(tabsOf(screen)).toHaveLength(2)
})

test('with byWorkflow, the history loads after the record, and the tab that the user has opened stays open', async () => {
  // Once the record is requested, respond becomes the resolve function of its promise. The request
  // stays pending until the test calls it, which leaves time to open the second tab first.
  let respond = (_: Data) => {}
  const record = () => new Promise<Data>((resolve) => (respond = resolve))
  const operations = vi.fn(async () => [])
  const tabs = [basicsTab([]), { title: 'common.file', sections: [] }] as const
  const screen = await open({ title: 'common.status', fetchRecord: record, tabs, histories: { operations, byWorkflow: true } })
  await screen.findAll('.van-tab')[1]!.trigger('click')
  respond({ data: { workFlowId: 'W7' } })
  await flushPromises()
  // The workflow id comes from the record's workFlowId, so a call before the response would have
  // lacked it. The other two ids are the 7 from the address.
  expect(operations.mock.calls).toEqual([[{ historyId: '7', workflowId: 'W7', businessKey: '7' }]])
  expect(screen.get('.van-tab--active').text()).toBe(t('common.file'))
})

test.each([
  ['when the user is back on the record', '/?id=7'],
  ['on the approval screen', '/audit'],
])('after a decision that ends %s, the record reloads and has no approval buttons', async (_, address) => {
  // Only the first load has a task, so the two buttons can disappear only if the record is fetched
  // again.
  const record = vi.fn().mockResolvedValueOnce({ data: { taskId: 'T1' } }).mockResolvedValue({ data: {} })
  const screen = await open({ title: 'common.status', fetchRecord: record, histories: {}, tabs: [{ title: 'common.all', sections: [] }] })
  const buttons = () => screen.findAll('.decision-buttons button').length
  expect(buttons()).toBe(2)

  await screen.vm.$router.push(address)
  // In the first case the address never changes, so the pushes do nothing and this mark alone has
  // to cause the reload.
  markOutdated('otherReport')
  await screen.vm.$router.push('/?id=7')
  await flushPromises()
  expect(buttons()).toBe(0)
})

test('a related bill of the same kind loads its own record, task and history', async () => {
  // The record's "id" belongs to something else.
  const record = vi.fn(async ({ purchaseId }: Data) => ({
    data: { id: 'R1', purchaseId, purchaseNo: `P${purchaseId}`, taskId: purchaseId === '8' && 'T8' },
  }))
  const operations = vi.fn(async () => [])
  const screen = await open({
    title: 'common.status',
    // The 7 or 8 from the address becomes purchaseId for the record, and the history must get that
    // same number, not the record's own id R1.
    params: ({ id }) => ({ purchaseId: id }),
    fetchRecord: record,
    histories: { operations },
    related: { screens: { '4': ['otherReport', 'id'] } },
    tabs: [basicsTab([['common.name', 'purchaseNo']], { after: [] })],
  })
  const shown = () => [screen.find('dd').text(), screen.findAll('.decision-buttons button').length]
  expect(shown()).toEqual(['P7', 0])
  await screen.vm.$router.push('/?id=8')
  await flushPromises()
  expect(shown()).toEqual(['P8', 2])
  // Returning to 7 loads the history a third time, and the buttons vanish again because only
  // purchase 8 has a task.
  await screen.vm.$router.push('/?id=7')
  await flushPromises()
  expect(shown()).toEqual(['P7', 0])
  expect(operations.mock.calls).toEqual(['7', '8', '7'].map((id) => [{ historyId: id, workflowId: '', businessKey: id }]))
})

test('reloads after the screens in reloadAfter, and noButtons hides the approval buttons', async () => {
  const record = vi.fn(async () => ({ data: { taskId: 'T1' } }))
  const tabs = [{ title: 'common.all', sections: [] }] as const
  // No mark is set here: passing through AuditOpinion is enough for the second load.
  const reloadAfter = ['AuditOpinion'] as const
  const screen = await open({ title: 'common.status', fetchRecord: record, histories: {}, tabs, reloadAfter, approvalButtons: noButtons })
  expect(screen.findAll('.decision-buttons')).toHaveLength(0)
  await screen.vm.$router.push('/audit')
  await screen.vm.$router.push('/?id=7')
  await flushPromises()
  expect(record).toHaveBeenCalledTimes(2)
})
