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
  // The server needs the inquiry's id to approve a comparison of charts. For the others, the task's id is enough.
  approvalButtons: screenButtons(chartComparison),
  number: 'applNo',
})
