import { flushPromises, mount } from '@vue/test-utils'
import { beforeEach, expect, test, vi } from 'vitest'
import { createMemoryHistory, createRouter } from 'vue-router'
import type { Data } from '@/api/call'
import * as calls from '@/api/tasks'
import { setLanguage } from '@/lang'
import { writeRecord } from '@/utils/deviceStore'
import { toast } from '@/utils/dialogs'
import Task from './Task.vue'

vi.mock('@/api/tasks', async (original) => ({
  ...(await original<typeof calls>()),
  ...Object.fromEntries(
    ['todo', 'remind', 'overdue'].flatMap((list) => [
      [`${list}TaskGetCounts`, vi.fn()],
      [`${list}TaskGetPage`, vi.fn()],
    ]),
  ),
}))

beforeEach(() => {
  writeRecord('isOnline', true)
  setLanguage('en')
})

const page = (messageTitleEn: string) => ({
  data: { records: [{ id: 1, messageTitleEn, businessType: 'CREW' }], total: 1 },
})
const counts = (...amounts: (number | undefined)[]) => ({
  data: amounts.map((amount, index) => ({ businessType: `T${index}`, businessTypeNameEn: `Area ${index}`, amount })),
})

async function open(address: string) {
  const screen = { render: () => null }
  const routes = ['Home', 'Task', 'Fun', 'User'].map((name) => ({ name, path: `/${name}`, component: screen }))
  const router = createRouter({ history: createMemoryHistory(), routes })
  await router.push(address)
  const task = mount(Task, { global: { plugins: [router] }, attachTo: document.body })
  const titles = (within: string) => task.findAll(within).map((tab) => tab.text())
  return { task, titles }
}

test('the address opens the overdue items, which are counted by area and can be filtered by one', async () => {
  vi.mocked(calls.overdueTaskGetCounts).mockResolvedValue(counts(3, 0, 4, undefined) as Data)
  vi.mocked(calls.overdueTaskGetPage).mockResolvedValue(page('Late') as Data)
  const { task, titles } = await open('/Task?type=overdue')
  await flushPromises()
  expect(titles('.areas .van-tab')).toEqual(['All (7)', 'Area 0 (3)', 'Area 1 (0)', 'Area 2 (4)', 'Area 3 (0)'])

  await task.findAll('.areas .van-tab')[3]!.trigger('click')
  expect(vi.mocked(calls.overdueTaskGetPage).mock.lastCall).toEqual([
    { businessType: 'T2', createDateStart: '', createDateEnd: '', compId: '', pageSize: '10', currentPage: 1 },
  ])
  task.unmount()
})

test('late responses for the previous list are ignored', async () => {
  const respond: ((response: Data) => void)[] = []
  const lateResponse = () => new Promise<Data>((resolve) => respond.push(resolve))
  vi.mocked(calls.todoTaskGetCounts).mockImplementation(lateResponse)
  vi.mocked(calls.todoTaskGetPage).mockImplementation(lateResponse)
  vi.mocked(calls.remindTaskGetCounts).mockResolvedValue(counts(1) as Data)
  vi.mocked(calls.remindTaskGetPage).mockResolvedValue(page('Reminder') as Data)

  const { task, titles } = await open('/Task')
  await task.findAll('.lists .van-tab')[1]!.trigger('click')
  await flushPromises()
  respond[0]!(counts(9, 9))
  respond[1]!(page('To do'))
  await flushPromises()
  expect(titles('.areas .van-tab')).toEqual(['All (1)', 'Area 0 (1)'])
  expect(titles('.work-item h3')).toEqual(['Reminder'])
  task.unmount()
})

test('a tap loads a failed page again', async () => {
  vi.mocked(calls.remindTaskGetCounts).mockRejectedValue(new Error('502'))
  vi.mocked(calls.remindTaskGetPage).mockRejectedValueOnce(new Error('502')).mockResolvedValue(page('Reminder') as Data)
  const { task, titles } = await open('/Task?type=remind')
  await flushPromises()
  expect(titles('.work-item h3')).toEqual([])
  await task.find('.failure-page button').trigger('click')
  await flushPromises()
  expect(titles('.work-item h3')).toEqual(['Reminder'])
  task.unmount()
})

test('taps are blocked until the items have loaded, even if their counts are still missing', async () => {
  let respond = (_page: Data) => {}
  vi.mocked(calls.todoTaskGetCounts).mockReturnValue(new Promise(() => {}))
  vi.mocked(calls.todoTaskGetPage).mockReturnValue(new Promise((resolve) => (respond = resolve)))
  const { task } = await open('/Task')
  const isBlocked = () => document.body.matches('.van-toast--unclickable')
  await flushPromises()
  expect(isBlocked()).toBe(true)
  respond(page('To do'))
  await flushPromises()
  expect(isBlocked()).toBe(false)
  task.unmount()
})

test('the message about a decision stays visible while the items are counted', async () => {
  vi.mocked(calls.todoTaskGetCounts).mockReturnValue(new Promise(() => {}))
  vi.mocked(calls.todoTaskGetPage).mockResolvedValue(page('To do') as Data)
  toast('Approved')
  const { task } = await open('/Task')
  await flushPromises()
  expect(document.querySelector('.van-toast')?.textContent).toBe('Approved')
  task.unmount()
})
