import { purMapParityInfoSelectDetail, purMapParityInfoSelectPage } from '@/api/purchase'
import { chartComparison } from '@/shared/approval/ways'
import { onApprovalScreens } from '@/shared/records/decisions'
import { charts } from '../chains'
import { fromOffice } from '../purchaseList'
import { comparison, comparisonList } from './comparison'

export const naviParityList = comparisonList(charts, {
  title: 'cg.naviParity.naviParityTitle',
  page: purMapParityInfoSelectPage,
  ofAll: '',
  query: fromOffice,
})

export const naviParityDetail = comparison(charts, {
  title: 'cg.naviParity.naviParityDetailTitle',
  record: purMapParityInfoSelectDetail,
  // These are decided by the inquiry, the others by the task alone.
  decided: onApprovalScreens(chartComparison),
  number: 'applNo',
})
