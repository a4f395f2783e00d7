/*
 * Lists the monthly plans and shows one of them with its schedule. `monthPlanId` links the two
 * screens to the same files: the card shows how many there are, and the document tab takes its
 * file from it.
 */
import {
  operationMonthPlanInfoFindInfoById,
  operationMonthPlanInfoGetPageByCondition,
  operationMonthPlanInfoMonthOptions,
  operationMonthPlanInfoStatusOptions,
} from '@/api/operation/plans'
import { createdBy } from '@/shared/cells/createdBy'
import { firstOf, numberOfFiles } from '@/shared/cells/values'
import { dateRange, menu, search, statuses } from '@/shared/lists/filters'
import { workQueue } from '@/shared/lists/queues'
import { recordList } from '@/shared/lists/recordList'
import { recordDetail } from '@/shared/records/recordDetail'
import { basicsTab, documentTab } from '@/shared/records/sections'

/** `status` can be the code, so the name comes first. */
const status = firstOf('statusName', 'status')

/**
 * `vesselId` is sent empty from the start, and none of the filters below names it. The card takes
 * `statusName` alone, without the fallback to `status`.
 */
export const monthlyPlan = recordList({
  title: 'operation.monthlyPlan',
  fetchPage: operationMonthPlanInfoGetPageByCondition,
  query: { vesselId: '' },
  filters: [
    search('cw.inOperation.message1'),
    workQueue('queryType', '3'),
    menu('month', operationMonthPlanInfoMonthOptions),
    statuses(operationMonthPlanInfoStatusOptions, 'status'),
    dateRange('formDateStart', 'formDateEnd'),
  ],
  card: {
    title: ['cw.budgetSummary.month', 'month'],
    lines: [['operation.monthlySchedule', numberOfFiles('monthPlanId')], ['cg.sparePurchase.remark', 'remarks'], ...createdBy()],
    status: 'statusName',
  },
  opens: 'monthlyPlanDetail',
})

/**
 * The basics tab gets the `status` value defined above, so a record without a `statusName` still
 * shows its `status`. The name of this export must match `opens` in the list.
 */
export const monthlyPlanDetail = recordDetail({
  title: 'operation.monthlyPlanDetail',
  fetchRecord: operationMonthPlanInfoFindInfoById,
  tabs: [
    basicsTab([['cw.budgetSummary.month', 'month'], ...createdBy()], { status }),
    documentTab('operation.monthlySchedule', {
      name: 'sailingPlanTemplateName',
      picture: 'sailingPlanTemplatePath',
      file: 'monthPlanId',
    }),
  ],
})
