/*
 * Lists the configuration plans and shows one of them with its schedule. The fields of the
 * schedule lie in the nested `appendix` of the record, so the detail screen redirects the sections
 * of the document tab to that object.
 */
import type { Data } from '@/api/call'
import {
  operationConfigurationPlanInfoFindInfoById,
  operationConfigurationPlanInfoGetPageByCondition,
  operationConfigurationPlanInfoMonthOptions,
} from '@/api/operation/plans'
import { createdBy } from '@/shared/cells/createdBy'
import { menu, search } from '@/shared/lists/filters'
import { recordList } from '@/shared/lists/recordList'
import { recordDetail } from '@/shared/records/recordDetail'
import { basicsTab, documentTab, within } from '@/shared/records/sections'

/**
 * `queryType` starts as '1', and choosing a month replaces it with that month.
 */
export const configurationPlan = recordList({
  title: 'operation.configurationPlan',
  fetchPage: operationConfigurationPlanInfoGetPageByCondition,
  query: { vesselId: '', queryType: '1', formDateStart: '', formDateEnd: '' },
  filters: [
    search('cw.inOperation.message1'),
    menu('month', operationConfigurationPlanInfoMonthOptions, {
      // The server expects the chosen month in both fields.
      writes: (month) => ({ month, queryType: month }),
    }),
  ],
  card: {
    title: ['cw.budgetSummary.month', 'month'],
    lines: [
      ['operation.jetFuelAllocationSchedule', 'configurationName'],
      ['cg.sparePurchase.remark', 'remarks'],
      ...createdBy(),
    ],
  },
  opens: 'configurationPlanDetail',
})

/**
 * These fields belong to the `appendix`, not to the plan.
 */
const schedule = documentTab('operation.monthlySchedule', {
  name: 'configurationName',
  picture: 'appendixPath',
  lines: [['systemModular.systemFunction.createdDate', 'updateDate']],
  file: 'appendixId',
})
/**
 * For a plan without an appendix the empty object keeps the sections from reading fields of null.
 */
const scheduleOf = ({ appendix }: Data): Data => appendix ?? {}

/**
 * `sections` must follow the spread, or the original ones would win.
 */
export const configurationPlanDetail = recordDetail({
  title: 'operation.configurationPlanDetail',
  fetchRecord: operationConfigurationPlanInfoFindInfoById,
  tabs: [
    basicsTab([['cw.budgetSummary.month', 'month'], ...createdBy()]),
    { ...schedule, sections: within(scheduleOf, schedule.sections) },
  ],
})
