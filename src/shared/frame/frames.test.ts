import { mount } from '@vue/test-utils'
import { createMemoryHistory, createRouter } from 'vue-router'
import { beforeAll, beforeEach, expect, test, vi } from 'vitest'
import { setLanguage } from '@/lang'
import { writeRecord } from '@/utils/deviceStore'
import FailurePage from './FailurePage.vue'
import StepPage from './StepPage.vue'
import ViewPage from './ViewPage.vue'

beforeAll(async () => {
  setLanguage('zh')
})
beforeEach(() => localStorage.clear())

test.each([
  [undefined, 1],
  [false, 0],
])('the left of the bar reports a tap, and leaves the screen unless it is told not to: %s', async (leftVisible, steps) => {
  const router = createRouter({ history: createMemoryHistory(), routes: [] })
  // Nothing lies behind it.
  const leave = vi.spyOn(router, 'replace').mockResolvedValue()
  const page = mount(ViewPage, { props: { leftVisible }, global: { plugins: [router] } })
  await page.find('.van-nav-bar__left').trigger('click')
  expect(leave.mock.calls).toEqual(steps ? [['/home']] : [])
  expect(page.emitted('click-left')).toHaveLength(1)
})

test.each([
  [true, '0', undefined, '暂无数据'],
  [true, 0, undefined, '暂无数据'],
  [true, '2', undefined, '暂无消息'],
  [true, '3', undefined, '暂无任务'],
  [true, '1', undefined, ''],
  [true, '0', '没有附件', '没有附件'],
  [undefined, '0', undefined, '网络连接已断开，请检查网络'],
  [false, '1', '没有附件', '没有附件'],
])('what stands in place of content: online %s, kind %j, title %s', (online, type, title, text) => {
  if (online !== undefined) writeRecord('isOnline', online)
  const view = mount(FailurePage, { props: { type, title } })
  expect(view.text()).toBe(text)
  expect(view.find('.van-loading').exists()).toBe(!!online && type === '1')
})

test('the steps of a record are those of its approval or of its operations; none, once said, stays', async () => {
  const steps = [{ auditMind: '同意', startTime: '5月1日', dealMsg: '退回', verifyRemark: '缺页' }, { dealMsg: '提交' }]
  const audit = mount(StepPage, { props: { stepData: steps } })
  expect(audit.findAll('h4').map((step) => step.text())).toEqual(['审核意见:同意', '审核意见:'])
  const operations = mount(StepPage, { props: { stepData: steps, tabFlag: 2 } })
  expect(operations.findAll('h4').map((step) => step.text())).toEqual(['状态:退回', '状态:提交'])
  expect(operations.text().match(/原因:.*/g)).toHaveLength(1)

  const none = mount(StepPage)
  await none.setProps({ stepData: steps })
  expect(none.text()).toBe('暂无数据')
})
