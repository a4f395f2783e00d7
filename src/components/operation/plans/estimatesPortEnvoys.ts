/*
 * Lists the budgets for port charges by year and shows one of them with its document. Both screens
 * depend on `disbursementIds`: the card counts the files in it, and the document tab takes its
 * file from it.
 */
import {
  operationBudgetDisbursementInfoFindInfoById,
  operationBudgetDisbursementInfoGetPageByCondition,
  operationBudgetDisbursementInfoYearOptions,
} from '@/api/operation/plans'
import { createdBy } from '@/shared/cells/createdBy'
import { numberOfFiles } from '@/shared/cells/values'
import { menu, search } from '@/shared/lists/filters'
import { recordList } from '@/shared/lists/recordList'
import { recordDetail } from '@/shared/records/recordDetail'
import { basicsTab, documentTab } from '@/shared/records/sections'

/**
 * `opens` refers to the detail screen by name, so the two must be renamed together. `createdBy`
 * gives several lines, hence the spread.
 */
export const estimatesPortEnvoys = recordList({
  title: 'operation.estimatesPortEnvoys',
  fetchPage: operationBudgetDisbursementInfoGetPageByCondition,
  filters: [
    search('cw.inOperation.message1'),
    menu('years', operationBudgetDisbursementInfoYearOptions, { caption: 'operation.allYear' }),
  ],
  card: {
    title: ['operation.particularYear', 'years'],
    lines: [
      ['operation.BudgetPortEnvoyFee', numberOfFiles('disbursementIds')],
      ['cg.sparePurchase.remark', 'remarks'],
      ...createdBy(),
    ],
  },
  opens: 'estimatesPortEnvoysDetail',
})

/**
 * The basics tab is told to leave out the status; the card in the list has none either.
 */
export const estimatesPortEnvoysDetail = recordDetail({
  title: 'operation.estimatesPortEnvoysDetail',
  fetchRecord: operationBudgetDisbursementInfoFindInfoById,
  tabs: [
    basicsTab([['operation.particularYear', 'years'], ...createdBy()], { status: false }),
    documentTab('operation.BudgetPortEnvoyFee', {
      name: 'sailingPlanTemplateName',
      picture: 'sailingPlanTemplatePath',
      file: 'disbursementIds',
    }),
  ],
})
