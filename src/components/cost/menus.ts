import type { Call } from '@/api/call'
import { financeMonthBudgetGetPageByCondition, financePaymentApplyGetPageByCondition } from '@/api/cost'
import type { Query } from '@/shared/lists/filters'
import { menu } from '@/shared/menus/menu'
import type { PageResult } from '@/utils/request'
import { userInfo } from '@/utils/session'
import { toReview } from './bills'

/** The number of bills that wait for the user's decision. */
const waiting = (page: Call<PageResult>, query: Query) => async () => {
  const { compId } = userInfo()
  const { data } = await page({ ...query, currentPage: 1, pageSize: 10, searchType: toReview, compId })
  return data?.total
}

const empty = (...fields: string[]): Query => Object.fromEntries(fields.map((field) => [field, '']))

const budgetsWaiting = waiting(financeMonthBudgetGetPageByCondition, {
  ...empty('orderColunm', 'order', 'deptId', 'vesselId', 'dangerTypeCode', 'statusFlag', 'companyKey'),
  ...empty('startDate', 'endDate', 'startMonth', 'endMonth', 'searchKeyword'),
})
const paymentsWaiting = waiting(financePaymentApplyGetPageByCondition, {
  orderColunm: 'applyDate',
  order: 'descending',
  ...empty('vesselId', 'deptId', 'searchKeyword', 'payTypeKey', 'originalCurrencyKey'),
  ...empty('planPayDateStart', 'planPayDateEnd'),
})

export const costHome = menu({
  title: 'funs.funFYGL',
  cells: [
    [
      'cost.fun.monthlyBudget',
      'monthlyBudgetMenu',
      ['FinanceMonthBudget-BudgetView', 'FinanceMonthBudget-BudgetSummaryView'],
      { icon: 'forms', count: budgetsWaiting },
    ],
    [
      'cost.fun.paymentRequest',
      'paymentRequestList',
      'FinancePaymentApply-Review',
      { icon: 'coin', count: paymentsWaiting },
    ],
    ['cost.fun.comparisonMonthly', 'comparMonthlyList', 'FinanceMonthSettlement-Review', { icon: 'log' }],
    ['cost.fun.payStatistics', 'expenditureStatistics', 'FinancePayStatistics-Review', { icon: 'figures' }],
  ],
})

export const monthlyBudgetMenu = menu({
  title: 'cost.monthlyBudget.monthlyBudget',
  cells: [
    [
      'cost.monthlyBudget.monthlyBudget',
      'monthlyBudgetList',
      'FinanceMonthBudget-BudgetView',
      { count: budgetsWaiting },
    ],
    ['cost.monthlyBudget.budgeSummary', 'budgeSummaryList', 'FinanceMonthBudget-BudgetSummaryView'],
  ],
})
