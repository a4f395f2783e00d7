/*
 * Builds the menu of costs and the submenu of monthly budgets, with the number of bills that wait
 * for the user. Each count asks the bill's own list endpoint for one page and keeps only the
 * total. The submenu also supplies the keys that open its cell in the cost menu, so it has to be
 * defined first.
 */
import type { Call } from '@/api/call'
import { financeMonthBudgetGetPageByCondition, financePaymentApplyGetPageByCondition } from '@/api/cost'
import type { Query } from '@/shared/lists/filters'
import { menuScreen } from '@/shared/menus/menuScreen'
import { isHaveRule } from '@/utils/permissions'
import type { PageResult } from '@/utils/request'
import { userInfo } from '@/utils/session'
import { toReview } from './bills'

/** Loads the number of bills that wait for the user's decision. */
const countPending = (page: Call<PageResult>, query: Query) => async () => {
  // Read at each count and not when the module loads, so the company is that of the current user.
  const { compId } = userInfo()
  // These fields come after the spread, so they win over fields of the same name in the query.
  const { data } = await page({ ...query, currentPage: 1, pageSize: 10, searchType: toReview, compId })
  return data?.total
}

/**
 * For example, emptyFields('startDate', 'endDate') gives { startDate: '', endDate: '' }.
 */
const emptyFields = (...fields: string[]): Query => Object.fromEntries(fields.map((field) => [field, '']))

const countPendingBudgets = countPending(financeMonthBudgetGetPageByCondition, {
  ...emptyFields('orderColunm', 'order', 'deptId', 'vesselId', 'dangerTypeCode', 'statusFlag', 'companyKey'),
  ...emptyFields('startDate', 'endDate', 'startMonth', 'endMonth', 'searchKeyword'),
})
/**
 * Sorted by application date like paymentRequestList, though the order has no effect on the total.
 */
const countPendingPayments = countPending(financePaymentApplyGetPageByCondition, {
  orderColunm: 'applyDate',
  order: 'descending',
  ...emptyFields('vesselId', 'deptId', 'searchKeyword', 'payTypeKey', 'originalCurrencyKey'),
  ...emptyFields('planPayDateStart', 'planPayDateEnd'),
})

/**
 * Shared by the submenu's cell and the check in costHome, so that both ask for the same
 * permission.
 */
const budgetsKey = 'FinanceMonthBudget-BudgetView'

export const monthlyBudgetMenu = menuScreen({
  title: 'cost.monthlyBudget.monthlyBudget',
  cells: [
    {
      title: 'cost.monthlyBudget.monthlyBudget',
      opens: 'monthlyBudgetList',
      key: budgetsKey,
      count: countPendingBudgets,
    },
    { title: 'cost.monthlyBudget.budgeSummary', opens: 'budgeSummaryList', key: 'FinanceMonthBudget-BudgetSummaryView' },
  ],
})

export const costHome = menuScreen({
  title: 'funs.funFYGL',
  cells: [
    {
      title: 'cost.fun.monthlyBudget',
      opens: 'monthlyBudgetMenu',
      key: monthlyBudgetMenu.keys,
      icon: 'forms',
      // The menu also opens for users who may only see the summary of the budgets.
      count: async () => (isHaveRule(budgetsKey) ? countPendingBudgets() : 0),
    },
    {
      title: 'cost.fun.paymentRequest',
      opens: 'paymentRequestList',
      key: 'FinancePaymentApply-Review',
      icon: 'coin',
      count: countPendingPayments,
    },
    { title: 'cost.fun.comparisonMonthly', opens: 'comparMonthlyList', key: 'FinanceMonthSettlement-Review', icon: 'log' },
    { title: 'cost.fun.payStatistics', opens: 'expenditureStatistics', key: 'FinancePayStatistics-Review', icon: 'figures' },
  ],
})
