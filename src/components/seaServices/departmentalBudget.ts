/*
 * Shows the yearly safety budgets of departments as a list of cards and, for a chosen one, as a
 * detail page with two tabs. The list filters by search text, queue, department, status and dates,
 * and opens the detail by its screen name. The detail fetches its own record, which feeds the
 * basics tab and the tab with the subjects of the budget.
 */
import {
  monitorSecurityDepartmentBudgetInfoGetMonitorDepartmentBudgetInfo,
  monitorSecurityDepartmentBudgetInfoSelectListByCondition,
  monitorSecurityDepartmentBudgetInfoStatusOptions,
  securityDeptOptions,
} from '@/api/sea'
import { approvalState } from '@/shared/cells/approvalState'
import { createdBy } from '@/shared/cells/createdBy'
import { beside } from '@/shared/cells/lines'
import { chips, menu } from '@/shared/lists/filters'
import { recordList } from '@/shared/lists/recordList'
import { approvedTotal } from '@/shared/records/approvedTotal'
import { recordDetail } from '@/shared/records/recordDetail'
import { subjectsOfDepartment } from './budgetSubjects'
import { seaFilters } from './filters'
import { costBasics, yuan } from './safetyCosts'

/** What each department may spend on safety in a year. */
export const departmentalBudget = recordList({
  title: 'sea.departmentalBudget',
  fetchPage: monitorSecurityDepartmentBudgetInfoSelectListByCondition,
  filters: seaFilters(
    'cw.inOperation.message1',
    menu('deptId', securityDeptOptions),
    chips('statusFlag', 'common.status', monitorSecurityDepartmentBudgetInfoStatusOptions, { initial: {} }),
  ),
  card: {
    title: ['cw.annualBudget.years', 'year'],
    lines: [
      ['cost.paymentRequest.dept', 'deptName'],
      ['cw.annualBudget.totalBudget', 'budgetTotal'],
      beside(...createdBy('makeUser', 'makeDate')),
    ],
    status: approvalState(),
  },
  opens: 'departmentalBudgetDetail',
})

/**
 * `createdBy` gives several cells, so it is spread into the list here and into `beside` on the
 * card. The second tab has the approved total at its foot, below the subjects.
 */
export const departmentalBudgetDetail = recordDetail({
  title: 'sea.departmentalBudgetDetail',
  fetchRecord: monitorSecurityDepartmentBudgetInfoGetMonitorDepartmentBudgetInfo,
  namedBy: ['year', 'deptName'],
  tabs: [
    costBasics([
      ['cw.annualBudget.years', 'year'],
      yuan,
      ...createdBy('makeUser', 'makeDate'),
      ['cost.paymentRequest.dept', 'deptName'],
    ]),
    { title: 'sea.budgetInformation', sections: [subjectsOfDepartment], foot: approvedTotal },
  ],
})
