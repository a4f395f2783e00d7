/*
 * Mounts the page with the same two steps once for each mode, then without steps, and reads the
 * headings it renders.
 */
import { mount } from '@vue/test-utils'
import { expect, test } from 'vitest'
import StepPage from './StepPage.vue'

test('shows the steps of an approval or of operations, and keeps "no data" if steps arrive later', async () => {
  const steps = [{ auditMind: '同意', startTime: '5月1日', dealMsg: '退回', verifyRemark: '缺页' }, { dealMsg: '提交' }]
  const audit = mount(StepPage, { props: { stepData: steps } })
  expect(audit.findAll('h4').map((step) => step.text())).toEqual(['审核意见:同意', '审核意见:'])
  const operations = mount(StepPage, { props: { stepData: steps, tabFlag: 2 } })
  expect(operations.findAll('h4').map((step) => step.text())).toEqual(['状态:退回', '状态:提交'])
  // The second step has no `verifyRemark`, so the line with the reason appears once, not twice.
  expect(operations.text().match(/原因:.*/g)).toHaveLength(1)

  const none = mount(StepPage)
  await none.setProps({ stepData: steps })
  expect(none.text()).toBe('暂无数据')
})
