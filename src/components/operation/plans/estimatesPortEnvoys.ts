import {
  operationBudgetDisbursementInfoFindInfoById,
  operationBudgetDisbursementInfoGetPageByCondition,
  operationBudgetDisbursementInfoYearOptions,
} from '@/api/operation/plans'
import { maker } from '@/shared/cells/whoAndWhen'
import { menu, search } from '@/shared/lists/filters'
import { recordList } from '@/shared/lists/recordList'
import { recordDetail } from '@/shared/records/recordDetail'
import { basics, documentTab } from '@/shared/records/sections'

export const estimatesPortEnvoys = recordList({
  title: 'operation.estimatesPortEnvoys',
  page: operationBudgetDisbursementInfoGetPageByCondition,
  filters: [
    search('word.keyword'),
    menu('years', operationBudgetDisbursementInfoYearOptions, { caption: 'word.allYears' }),
  ],
  card: {
    title: ['word.calendarYear', 'years'],
    lines: [
      ['operation.BudgetPortEnvoyFee', 'disbursementIds'],
      ['word.remarks', 'remarks'],
      ...maker(),
    ],
  },
  opens: 'estimatesPortEnvoysDetail',
})

export const estimatesPortEnvoysDetail = recordDetail({
  title: 'operation.estimatesPortEnvoys',
  record: operationBudgetDisbursementInfoFindInfoById,
  tabs: [
    basics([['word.calendarYear', 'years'], ...maker()], { status: false }),
    documentTab('operation.BudgetPortEnvoyFee', {
      name: 'sailingPlanTemplateName',
      picture: 'sailingPlanTemplatePath',
      file: 'disbursementIds',
    }),
  ],
})
