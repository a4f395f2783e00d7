/*
 * Mounts the cost menu under different permissions and checks which lists it queries and which
 * numbers its cells show.
 */
import { flushPromises, mount } from '@vue/test-utils'
import { expect, test, vi } from 'vitest'
import { writeRecord } from '@/utils/deviceStore'
import { apiClient } from '@/utils/request'
import { costHome } from './menus'

// The menu is mounted without a router, so useRouter returns an empty object; the rest of the
// module stays real.
vi.mock('vue-router', async (original) => ({ ...(await original<object>()), useRouter: () => ({}) }))

const budgets = '/financeMonthBudget/query/getPageByCondition'
const payments = '/financePaymentApply/query/getPageByCondition'

test.each([
  [['FinanceMonthBudget-BudgetView', 'FinancePaymentApply-Review'], [budgets, payments], ['3', '3']],
  // This key opens the menu of the budgets, but not the list of those that wait.
  [['FinanceMonthBudget-BudgetSummaryView'], [], ['0', '0']],
])('with the permissions %j, the menu counts only %j', async (resourceIds, calls, counts) => {
  // Each query answers with a total of 3, so a "0" in a cell means that its list was not asked.
  const send = vi.spyOn(apiClient, 'send').mockResolvedValue({ data: { total: 3 } })
  writeRecord('rules', { resourceIds })
  const menu = mount(costHome)
  await flushPromises()
  expect(send.mock.calls.map(([{ path }]) => path)).toEqual(calls)
  expect(menu.findAll('.van-cell__value').map((count) => count.text())).toEqual(counts)
})
