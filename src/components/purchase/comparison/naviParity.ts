import { purchaseStatusOptions, purMapParityInfoSelectDetail, purMapParityInfoSelectPage } from '@/api/purchase'
import { chartComparison } from '@/shared/approval/ways'
import { optionsOf } from '@/shared/lists/filters'
import { onApprovalScreens } from '@/shared/records/decisions'
import { naviBills } from '../billScreens'
import { naviPurchaseHistory } from '../histories'
import { fromOffice, statusChips } from '../purchaseList'
import { comparison, comparisonList, materialLabels } from './comparison'

export const naviParityList = comparisonList({
  title: 'cg.naviParity.naviParityTitle',
  page: purMapParityInfoSelectPage,
  // Those of all queues go by an empty code here.
  statuses: statusChips(optionsOf('queryType', (queue) => purchaseStatusOptions(queue === '3' ? '' : queue, 'parity'))),
  query: fromOffice,
  labels: materialLabels,
  opens: ({ enquiryId }) => ({ name: 'naviParityDetail', query: { enquiryId } }),
})

export const naviParityDetail = comparison({
  title: 'cg.naviParity.naviParityDetailTitle',
  record: purMapParityInfoSelectDetail,
  histories: naviPurchaseHistory('parity'),
  // These are decided by the inquiry, the others by the task alone.
  decided: onApprovalScreens(chartComparison),
  bills: naviBills,
  number: 'applNo',
  labels: {
    tab: 'cg.materialParity.ParityInfo',
    currency: 'cg.spareParity.organizeCurrency',
    quotations: 'cg.materialParity.quotationInformation',
  },
})
