/*
 * Declares three screens for safety budgets: the list of yearly summaries, the detail of one
 * summary, and the department budgets for one of its subjects. The summary and the department
 * screen draw their subjects with the same kind of nested cards, but the department screen takes a
 * ready section, whose lines show the estimated amount and the remark. That section is shared, so
 * changes to it belong in budgetSubjects.
 */
import {
  monitorSecurityBudgetSummaryInfoGetMonitorBudgetSummaryInfo,
  monitorSecurityBudgetSummaryInfoGetPageByCondition,
  monitorSecurityBudgetSummaryInfoStatusOptions,
  monitorSecurityDepartmentBudgetInfoGetMonitorDepartmentBudgetInfo,
  securityDeptOptions,
} from '@/api/sea'
import { approvalState } from '@/shared/cells/approvalState'
import { createdBy } from '@/shared/cells/createdBy'
import { beside } from '@/shared/cells/lines'
import { menu, statuses } from '@/shared/lists/filters'
import { recordList } from '@/shared/lists/recordList'
import { approvedTotal } from '@/shared/records/approvedTotal'
import { noButtons } from '@/shared/records/screenButtons'
import { operationHistory } from '@/shared/records/histories'
import { recordDetail } from '@/shared/records/recordDetail'
import { subjectCards, subjectsOfDepartment } from './budgetSubjects'
import { seaFilters } from './filters'
import { costBasics, yuan } from './safetyCosts'
import SubjectShares from './SubjectShares.vue'

/** The combined safety budget of all departments. */
export const budgetSummary = recordList({
  title: 'sea.budgetSummary',
  fetchPage: monitorSecurityBudgetSummaryInfoGetPageByCondition,
  query: { year: '' },
  filters: seaFilters(
    'cw.inOperation.message1',
    menu('deptId', securityDeptOptions, { initial: () => undefined }),
    statuses(monitorSecurityBudgetSummaryInfoStatusOptions, 'status'),
  ),
  card: {
    title: ['cw.annualBudget.years', 'year'],
    lines: [
      ['cw.annualBudget.totalBudget', 'budgetTotal'],
      beside(...createdBy('makeUser', 'makeDate')),
    ],
    status: approvalState(),
  },
  opens: 'budgetSummaryDetail',
})

/**
 * The subjects and the ones directly below them get separate cards, because the upper title has a
 * label and the lower one is the bare name. Without the third argument, subjectCards would use the
 * first card for both levels. SubjectShares is given twice for the same reason: the lower card
 * inherits nothing from the upper one. On an upper card the shares come before the cards of the
 * lower subjects.
 */
export const budgetSummaryDetail = recordDetail({
  title: 'sea.budgetSummaryDetail',
  fetchRecord: monitorSecurityBudgetSummaryInfoGetMonitorBudgetSummaryInfo,
  namedBy: ['year'],
  tabs: [
    costBasics([
      ['cw.annualBudget.years', 'year'],
      yuan,
      ...createdBy('makeUser', 'makeDate'),
      ['sea.thisStandard', 'standard'],
    ]),
    {
      title: 'sea.budgetInformation',
      sections: [
        subjectCards(
          'details',
          { title: ['cost.monthlyBudget.subjectName', 'subjectDetailName'], more: SubjectShares },
          { title: 'subjectDetailName', more: SubjectShares },
        ),
      ],
      foot: approvedTotal,
    },
  ],
})

/** The budgets of the departments for one subject of the summary. */
export const detailsTotalAmountBudgetedDepartment = recordDetail({
  title: 'sea.DetailsTotalAmountBudgetedDepartment',
  fetchRecord: monitorSecurityDepartmentBudgetInfoGetMonitorDepartmentBudgetInfo,
  histories: operationHistory,
  approvalButtons: noButtons,
  tabs: [{ title: 'sea.budgetInformation', sections: [subjectsOfDepartment] }],
})
