/*
 * Runs the notice screen with mocked server calls and dialogs, from loading a notice to tapping
 * its buttons. `open` mounts the screen on a router whose history already holds the list, so a
 * completed action shows as a step back to `/list`. The mocks are shared by the tests: the two
 * sending calls and the dialogs are reset before each test, while `open` sets the answers to the
 * loading calls.
 */
import { flushPromises, mount } from '@vue/test-utils'
import { createWebHashHistory, createRouter } from 'vue-router'
import { beforeAll, beforeEach, expect, test, vi } from 'vitest'
import type { Data } from '@/api/call'
import '@/api/fakeServer'
import * as calls from '@/api/notice'
import { setLanguage } from '@/lang'
import { keptScreens, clearOutdated } from '@/router/keptScreens'
import * as dialogs from '@/utils/dialogs'
import noticeDetail from './noticeDetail.vue'

/**
 * These are the mocks themselves: vitest moves `vi.mock` above the imports, and `vi.mocked` only
 * adds the types.
 */
const [received, submitted, alerted, confirmed] = [
  vi.mocked(calls.noticeSetReceived),
  vi.mocked(calls.noticeSubmit),
  vi.mocked(dialogs.alert),
  vi.mocked(dialogs.confirm),
]

vi.mock('@/api/notice')
vi.mock('@/utils/dialogs', async (original) => ({ ...(await original<object>()), alert: vi.fn(), confirm: vi.fn() }))

async function open(notice: Data) {
  // One call loads the notice, the other fetches its latest version before anything is sent. Both
  // give the same answer here; the test of a colleague's change replaces the second after `open`.
  for (const call of [calls.noticeGetDetail, calls.noticeGetLatest]) vi.mocked(call).mockResolvedValue({ data: notice })
  const router = createRouter({
    history: createWebHashHistory(),
    routes: [
      { path: '/list', component: { render: () => null } },
      { path: '/notice', name: 'noticeDetail', component: noticeDetail },
    ],
  })
  await router.push('/list')
  await router.push('/notice?id=N1')
  const screen = mount(noticeDetail, { global: { plugins: [router] } })
  await flushPromises()
  return {
    buttons: () => screen.findAll('footer button').map((button) => button.text()),
    async tap(label: string, times = 1) {
      const button = screen.findAll('footer button').find((candidate) => candidate.text() === label)!
      // All clicks are dispatched before anything is awaited, so a second one arrives while the
      // first is still being handled.
      await Promise.all(Array.from({ length: times }, () => button.trigger('click')))
      await flushPromises()
      await flushPromises()
    },
    path: () => router.currentRoute.value.path,
  }
}

beforeAll(async () => {
  setLanguage('zh')
})
beforeEach(() => {
  for (const call of [received, submitted]) call.mockReset().mockResolvedValue({ code: '200' })
  alerted.mockReset().mockResolvedValue()
  confirmed.mockReset().mockResolvedValue(true)
})

test.each([
  ['1', ['接收并提交', '接收']],
  ['3', ['提交']],
  ['2', []],
  ['0', []],
  ['4', []],
])('in state %s the buttons are %j, and none sends anything without the required feedback', async (statusId, labels) => {
  const { buttons, tap } = await open({ statusId, learnFeedback: true, receiveAttachmentPath: '' })
  expect(buttons()).toEqual(labels)
  for (const label of labels) await tap(label)
  expect(alerted.mock.calls).toEqual(labels.map(() => ['请先在“学习反馈”页上传反馈文件']))
  expect([received, submitted, confirmed].some(({ mock }) => mock.calls.length)).toBe(false)
})

test('two taps receive a notice once, mark the list as outdated and step back once', async () => {
  keptScreens.add('noticeList')
  const { tap, path } = await open({ statusId: '1', learnFeedback: '0', receiveAttachmentPath: null })
  await tap('接收', 2)
  // Feedback '0' counts as not required, so the notice is received without a file, and its null
  // path is sent as an empty text.
  expect(received.mock.calls).toEqual([[{ id: 'N1', receiveAttachmentPath: '' }]])
  expect(submitted).not.toHaveBeenCalled()
  expect(clearOutdated('noticeList')).toBe(true)
  await vi.waitFor(() => expect(path()).toBe('/list'))
})

test.each([
  ['接收', { receiveAttachmentPath: 'B,C' }, [{ id: 'N1', receiveAttachmentPath: 'B,C' }], '操作成功'],
  ['提交', { receiveAttachmentPath: 'B,C' }, [{ id: 'N1' }], '操作成功'],
  // The only file has been removed.
  ['接收', { receiveAttachmentPath: '' }, [], '请先在“学习反馈”页上传反馈文件'],
  ['提交', { receiveAttachmentPath: '' }, [], '请先在“学习反馈”页上传反馈文件'],
  ['接收', { statusId: '4' }, [], '该记录已被处理或删除，本次操作未保存'],
  ['提交', { statusId: '4' }, [], '该记录已被处理或删除，本次操作未保存'],
])('"%s" after a colleague has changed the notice to %o sends %j', async (button, changes, sent, message) => {
  const notice = { statusId: button === '接收' ? '1' : '3', learnFeedback: true, receiveAttachmentPath: 'A,B' }
  const { tap, path } = await open(notice)
  // The screen was loaded with 'A,B'. When the latest version holds 'B,C', receiving must send
  // 'B,C', or the colleague's change would be overwritten.
  vi.mocked(calls.noticeGetLatest).mockResolvedValue({ data: { ...notice, ...changes } })
  await tap(button)
  expect([...received.mock.calls, ...submitted.mock.calls].flat()).toEqual(sent)
  expect(alerted.mock.calls).toEqual([[message]])
  await vi.waitFor(() => expect(path()).toBe(sent.length ? '/list' : '/notice'))
})

test.each([
  [{ code: 'BUSY' }, '通告已接收，但提交失败，请重新提交'],
  [undefined, '通告已接收，但没有收到提交的答复，不确定是否已经提交。请核对通告的状态'],
])('if only the submission fails with %j, the message says so, and the notice can be submitted again', async (reason, message) => {
  // Only the first submission fails. A reason with a code is an answer from the server; undefined
  // stands for a call that brought no answer, after which the outcome is unknown.
  submitted.mockRejectedValueOnce(reason)
  const { tap, path } = await open({ statusId: '1', learnFeedback: true, receiveAttachmentPath: 'A,B' })
  confirmed.mockResolvedValueOnce(false)
  await tap('接收并提交')
  expect(received).not.toHaveBeenCalled()
  await tap('接收并提交')
  expect(alerted.mock.calls).toEqual([[message]])
  expect(path()).toBe('/notice')
  await tap('接收并提交')
  // Three taps give two receptions: the declined confirmation sends nothing, and the retry
  // receives again, as the mocked notice stays in state 1.
  expect(received.mock.calls).toEqual(Array(2).fill([{ id: 'N1', receiveAttachmentPath: 'A,B' }]))
  await vi.waitFor(() => expect(path()).toBe('/list'))
})
