import {
  operationBudgetDisbursementInfoFindInfoById,
  operationBudgetDisbursementInfoGetPageByCondition,
  operationBudgetDisbursementInfoYearOptions,
} from '@/api/operation/plans'
import { maker } from '@/shared/cells/maker'
import { numberOfFiles } from '@/shared/cells/values'
import { menu, search } from '@/shared/lists/filters'
import { recordList } from '@/shared/lists/recordList'
import { recordDetail } from '@/shared/records/recordDetail'
import { basics, documentTab } from '@/shared/records/sections'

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
      ...maker(),
    ],
  },
  opens: 'estimatesPortEnvoysDetail',
})

export const estimatesPortEnvoysDetail = recordDetail({
  title: 'operation.estimatesPortEnvoysDetail',
  fetchRecord: operationBudgetDisbursementInfoFindInfoById,
  tabs: [
    basics([['operation.particularYear', 'years'], ...maker()], { status: false }),
    documentTab('operation.BudgetPortEnvoyFee', {
      name: 'sailingPlanTemplateName',
      picture: 'sailingPlanTemplatePath',
      file: 'disbursementIds',
    }),
  ],
})
