/*
 * Mounts the real superviseDetail screen, answers its requests with mocks, and works it like a
 * user through buttons, text areas, dialogs and a picker. Each test starts with open(), which
 * loads one item and returns helpers bound to that screen. The main subject is a reload in the
 * middle of the user's work: the response can be held back, so that a test sees the screen before
 * and after it arrives. What counts in the end is the body sent with the decision.
 */
import { enableAutoUnmount, flushPromises, mount } from '@vue/test-utils'
import { createWebHashHistory, createRouter } from 'vue-router'
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import type { Data } from '@/api/call'
import '@/api/fakeServer'
import { superviseNoticeGetDetail } from '@/api/notice'
import { newsRegulatoryInforProcessingSelfHandleWorkFlow, staffDeptListByCompId } from '@/api/shared'
import { setLanguage } from '@/lang'
import { keptScreens, markAllOutdated } from '@/router/keptScreens'
import { writeRecord } from '@/utils/deviceStore'
import { settings } from '@/utils/settings'
import superviseDetail from './superviseDetail.vue'

vi.mock('@/api/notice')
// Keeps the real module except for two calls. Vitest moves vi.mock above the imports, so the
// screen gets these replacements too.
vi.mock('@/api/shared', async (original) => ({
  ...(await original<object>()),
  newsRegulatoryInforProcessingSelfHandleWorkFlow: vi.fn(async () => ({ code: '200' })),
  staffDeptListByCompId: vi.fn(async () => ({ data: [{ deptId: 'D1', deptName: '海务部', deptNameEn: 'Marine department' }] })),
}))

const read = vi.mocked(superviseNoticeGetDetail)
const decided = vi.mocked(newsRegulatoryInforProcessingSelfHandleWorkFlow)
/**
 * A closed dialog may stay in the document, hidden by its style, so only a visible one counts. The
 * result is undefined if there is none.
 */
const dialog = () => [...document.querySelectorAll<HTMLElement>('.van-dialog')].find(({ style }) => style.display !== 'none')

const item = { id: '7', statusId: '3', taskId: 'T1', documentTitle: 'Letter', oneOpen: true, urgency: '一般', deptExplainFlag: '0' }

async function open(item: Data) {
  // Answers every read from here on, except one that reload() has prepared a response for.
  read.mockResolvedValue({ data: item })
  const router = createRouter({
    history: createWebHashHistory(),
    routes: [
      { path: '/home', component: { render: () => null } },
      { path: '/item', name: 'superviseDetail', component: superviseDetail },
    ],
  })
  // The navigation has to be finished before the mount, or the screen would start without the id
  // in its query.
  await router.push('/item?id=7')
  // The screen is mounted directly and not through a router view, so its name is entered here by
  // hand.
  keptScreens.add('superviseDetail')
  const screen = mount(superviseDetail, { global: { plugins: [router] }, attachTo: document.body })
  await flushPromises()
  // Searches again at each call, so a test sees the buttons as they are after the latest
  // rendering.
  const buttons = () => screen.findAll<HTMLButtonElement>('.decision-buttons button')
  return {
    screen,
    buttons,
    // The third text area. Its text is sent as deptHandleSituation.
    report: () => screen.findAll('textarea')[2]!,
    /** Reloads the item, as after a decision whose response was lost. Returns the function that sends the response. */
    async reload(latest: Data) {
      let respond = () => {}
      // A promise runs its function at once, so respond is already the real one when reload() goes
      // on. Only the next read waits for it.
      read.mockReturnValueOnce(new Promise((resolve) => (respond = () => resolve({ data: latest }))))
      markAllOutdated()
      await flushPromises()
      return async () => {
        respond()
        await flushPromises()
      }
    },
    async approve() {
      await buttons()[1]!.trigger('click')
      await flushPromises()
    },
    async confirm() {
      // The dialog is looked up in the whole document, not in the mounted screen, so it is clicked
      // as a plain element.
      dialog()!.querySelector<HTMLElement>('.van-dialog__confirm')!.click()
      await flushPromises()
    },
  }
}

// The screens are attached to the document. One left over from an earlier test would be found by
// the searches of the next.
enableAutoUnmount(afterEach)
beforeEach(() => {
  // Forgets the calls but keeps the answer with code 200.
  decided.mockClear()
  setLanguage('zh')
})

test('while the item loads again, its buttons are locked; the same task keeps what the user has typed', async () => {
  const { buttons, report, reload, approve, confirm, screen } = await open(item)
  await report().setValue('已自查')
  // The task is still T1, but two fields that the decision sends along have changed on the server.
  const respond = await reload({ ...item, urgency: '特急', deptExplainFlag: '1' })
  // The response is still held back at this point.
  expect(buttons().map(({ element }) => element.disabled)).toEqual([true, true])
  await respond()
  expect(buttons().map(({ element }) => element.disabled)).toEqual([false, false])
  expect(screen.text()).toContain('特急')
  await approve()
  await confirm()
  // A mixture: the urgency and the flag come from the reloaded item, the report from what the user
  // typed before.
  const sent = { taskId: 'T1', urgency: '特急', deptExplainFlag: '1', deptHandleSituation: '已自查' }
  expect(decided.mock.calls).toEqual([[expect.objectContaining(sent)]])
})

test('with the next task, the new item replaces everything, and the open dialog closes', async () => {
  const { report, reload, approve, confirm } = await open(item)
  await report().setValue('已自查')
  await approve()
  expect(dialog()).toBeDefined()
  // Another taskId means that the typed text and the open dialog belong to a task that is over.
  const respond = await reload({ ...item, taskId: 'T2', deptHandleSituation: '已存' })
  await respond()
  expect([!!dialog(), report().element.value]).toEqual([false, '已存'])
  await approve()
  await confirm()
  // One call in all: nothing was sent for T1, although its dialog had been open.
  expect(decided.mock.calls).toEqual([[expect.objectContaining({ taskId: 'T2', deptHandleSituation: '已存' })]])
})

test('only the section that is open for the user takes a text', async () => {
  // The flags arrive as booleans or as digits in a text. '0' has to count as closed, although a
  // text that isn't empty is truthy in JavaScript.
  const { screen } = await open({ ...item, oneOpen: '0', twoOpen: '1' })
  expect(screen.findAll('textarea').map(({ element }) => element.disabled)).toEqual([true, true, true, false])
})

test('an English-speaking deputy manager stores the Chinese name of the department', async () => {
  // The role in the settings and the user's role must match, and both must be set before the
  // screen opens.
  settings.deputyManagerRoleId = 'R5'
  writeRecord('user', { majorRoleId: 'R5' })
  setLanguage('en')
  const { screen } = await open({ ...item, statusId: '1', oneOpen: false })
  expect(staffDeptListByCompId).toHaveBeenCalled()
  const field = screen.findAll('.van-cell').find((cell) => cell.text().startsWith('处理部门'))!
  await field.trigger('click')
  await flushPromises()
  const picker = document.querySelector('.van-picker')!
  expect(picker.querySelector('.van-picker-column')!.textContent).toBe('Marine department')
  picker.querySelector<HTMLElement>('.van-picker__confirm')!.click()
  await flushPromises()
  // The picker offered the English name, but the field holds deptName: the label 处理部门 followed by
  // 海务部.
  expect(field.text()).toBe('处理部门海务部')
})
