/*
 * Mounts the page with the title bar and the failure page on their own and checks what a tap or a
 * stored state leads to. The first table reads steps back from a mocked `router.replace`, so no
 * navigation takes place; the second turns a connection state, a type and a title into the text on
 * the screen.
 */
import { mount } from '@vue/test-utils'
import { createMemoryHistory, createRouter } from 'vue-router'
import { beforeAll, beforeEach, expect, test, vi } from 'vitest'
import { setLanguage } from '@/lang'
import { writeRecord } from '@/utils/deviceStore'
import FailurePage from './FailurePage.vue'
import ViewPage from './ViewPage.vue'

beforeAll(async () => {
  setLanguage('zh')
})
// The row that leaves `online` undefined stores nothing, so its result depends on no value being
// left from the row before.
beforeEach(() => localStorage.clear())

test.each([
  [undefined, 1],
  [false, 0],
])('a tap on the left of the title bar emits an event, and steps back unless leftVisible is false (%s)', async (leftVisible, steps) => {
  const router = createRouter({ history: createMemoryHistory(), routes: [{ path: '/', component: {} }] })
  // Without an earlier screen in the history, a step back opens Home.
  const replace = vi.spyOn(router, 'replace').mockResolvedValue()
  const page = mount(ViewPage, { props: { leftVisible }, global: { plugins: [router] } })
  await page.find('.van-nav-bar__left').trigger('click')
  expect(replace.mock.calls).toEqual(steps ? [['/home']] : [])
  expect(page.emitted('click-left')).toHaveLength(1)
})

// A given title replaces the text of the type. The spinner needs both a stored `true` and the type
// 'loading', so the last row, offline with 'loading', shows its title and no spinner.
test.each([
  [true, '0', undefined, '暂无数据'],
  [true, 0, undefined, '暂无数据'],
  [true, '2', undefined, '暂无消息'],
  [true, '3', undefined, '暂无任务'],
  [true, 'loading', undefined, ''],
  [true, '0', '没有附件', '没有附件'],
  [undefined, '0', undefined, '网络连接已断开，请检查网络'],
  [false, 'loading', '没有附件', '没有附件'],
])('online %s, type %j, title %s: shows %j', (online, type, title, text) => {
  if (online !== undefined) writeRecord('isOnline', online)
  const view = mount(FailurePage, { props: { type, title } })
  expect(view.text()).toBe(text)
  expect(view.find('.van-loading').exists()).toBe(!!online && type === 'loading')
})
