import { purMapParityInfoSelectDetail, purMapParityInfoSelectPage } from '@/api/purchase'
import { chartComparison } from '@/shared/approval/approvalMethods'
import { screenButtons } from '@/shared/records/screenButtons'
import { charts } from '../chains'
import { officeQuery } from '../purchaseList'
import { comparison, comparisonList } from './comparison'

export const naviParityList = comparisonList(charts, {
  title: 'cg.naviParity.naviParityTitle',
  fetchPage: purMapParityInfoSelectPage,
  allStatusesCode: '',
  query: officeQuery,
})

export const naviParityDetail = comparison(charts, {
  title: 'cg.naviParity.naviParityDetailTitle',
  fetchRecord: purMapParityInfoSelectDetail,
  // These are decided by the inquiry, the others by the task alone.
  approvalButtons: screenButtons(chartComparison),
  number: 'applNo',
})
