/*
 * Describes the list of monthly budgets and the screen of a single one. The list loads pages of
 * budgets, narrows them by its filters and opens the detail by the name monthlyBudgetDetail. The
 * detail loads one budget, flattens the response with transform, and its tabs, names and total bar
 * then read their fields from the flat record. Queue filter, state, history and approval buttons
 * come from the settings that payment requests use too.
 */
import type { Data } from '@/api/call'
import {
  financeCompanyOptions,
  financeDeptOptions,
  financeMonthBudgetGetInfoById,
  financeMonthBudgetGetPageByCondition,
  monthBudgetStatusOptions,
} from '@/api/cost'
import { beside } from '@/shared/cells/lines'
import { valueOf } from '@/shared/cells/values'
import { chips, dateRange, menu, search } from '@/shared/lists/filters'
import { recordList } from '@/shared/lists/recordList'
import { recordDetail } from '@/shared/records/recordDetail'
import { basicsTab, lineGroups, remark, totalBar } from '@/shared/records/sections'
import { ungroupedAmount } from './amounts'
import { billApprovalButtons, billHistory, billQueueFilter, billState } from './bills'

/**
 * The newest budgets come first, by makeDate. No filter here sets vesselId or dangerTypeCode, so
 * the query itself sends them empty. The amount on the card carries no currency, because
 * currencyName stands beside it: 1234.5 reads "1234.50".
 */
export const monthlyBudgetList = recordList({
  title: 'cost.monthlyBudget.monthlyBudget',
  fetchPage: financeMonthBudgetGetPageByCondition,
  query: { orderColunm: 'makeDate', order: 'desc', vesselId: '', dangerTypeCode: '' },
  filters: [
    search('cost.monthlyBudget.placeHolder'),
    billQueueFilter,
    menu('deptId', financeDeptOptions),
    chips('companyKey', 'cost.monthlyBudget.compName', financeCompanyOptions),
    chips('statusFlag', 'cost.monthlyBudget.status', monthBudgetStatusOptions),
    dateRange('startMonth', 'endMonth', 'cost.monthlyBudget.budgeMonth', { precision: 'month' }),
    dateRange('startDate', 'endDate', 'cost.monthlyBudget.preparatDate'),
  ],
  card: {
    // Two fields form the title, so it is a function: the month "2024-05" and the department
    // "Deck" give "2024-05 Deck".
    title: (budget) => `${valueOf(budget, 'budgetMonth')} ${valueOf(budget, 'deptName')}`,
    colon: '：',
    lines: [
      ['cost.monthlyBudget.compName', 'companyValue'],
      ['cost.monthlyBudget.budgeNumbers', 'budgetNo'],
      beside(
        ['cost.monthlyBudget.budgemoney', ungroupedAmount('totalMoney')],
        ['cost.monthlyBudget.currency', 'currencyName'],
      ),
      beside(['cost.monthlyBudget.preparatPeo', 'producerName'], ['cost.monthlyBudget.preparatDate', 'makeDate']),
    ],
    status: ['cost.monthlyBudget.status', billState],
  },
  opens: 'monthlyBudgetDetail',
})

/** What a department wants to spend in a month, by ship. */
export const monthlyBudgetDetail = recordDetail({
  title: 'cost.monthlyBudget.monthlyBudgetDt',
  fetchRecord: financeMonthBudgetGetInfoById,
  // The bill's own fields move to the top level, where the cells, namedBy and the total bar look
  // for them. The lines and taskId lie beside applyInfo in the response and would be lost if only
  // applyInfo were kept. They come after the spread, so they win over fields of the same name. For
  // example, { applyInfo: { deptName: 'Deck' }, applyDetailInfos: [], taskId: '9' } becomes {
  // deptName: 'Deck', applyDetailInfos: [], taskId: '9' }.
  transform: ({ applyInfo, applyDetailInfos, taskId }: Data) => ({ ...applyInfo, applyDetailInfos, taskId }),
  histories: billHistory,
  approvalButtons: billApprovalButtons,
  namedBy: ['budgetMonth', 'deptName'],
  tabs: [
    basicsTab(
      [
        ['cost.monthlyBudget.compName', 'companyValue'],
        ['cost.monthlyBudget.dept', 'deptName'],
        ['cost.monthlyBudget.budgeMonth', 'budgetMonth'],
        ['cost.monthlyBudget.currency', 'currencyName'],
        ['cost.monthlyBudget.preparatPeo', 'producerName'],
        ['cost.monthlyBudget.preparatDate', 'makeDate'],
      ],
      { status: false, after: [remark('remarks', 'cost.monthlyBudget.remarks')] },
    ),
    {
      title: 'cost.monthlyBudget.budgeDetailed',
      sections: [
        lineGroups({
          groups: 'applyDetailInfos',
          heading: {
            title: ['cost.monthlyBudget.shipName', 'objValue'],
            lines: [['cost.monthlyBudget.totalMoney', ungroupedAmount('moneyCount')]],
          },
          lines: 'details',
          card: {
            title: ['cost.monthlyBudget.subjectName', 'subjectName'],
            lines: [
              ['cost.monthlyBudget.orderNumber', 'orderNo'],
              ['cost.monthlyBudget.supplier', 'supplierName'],
              beside(
                ['cost.monthlyBudget.overbookingDate', 'detailDate'],
                ['cost.monthlyBudget.overbookingMoney', 'currencyAmount'],
              ),
              ['cost.monthlyBudget.describe', 'detailDescribe'],
            ],
          },
        }),
      ],
      foot: totalBar(
        'cost.monthlyBudget.moneyTotal',
        ungroupedAmount('totalMoney', ({ currencyName }) => currencyName ?? ''),
      ),
    },
  ],
})
