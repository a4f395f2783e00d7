/*
 * Sets up the list and detail screens that compare offers for spare parts.
 */
import { purSpParityInfoSelectDetail, purSpParityInfoSelectPage } from '@/api/purchase'
import { spareParts } from '../chains'
import { comparison, comparisonList } from './comparison'

export const spareParityList = comparisonList(spareParts, {
  title: 'cg.spareParity.spareParityList',
  fetchPage: purSpParityInfoSelectPage,
  query: { appType: 'app' },
})

export const spareParityDetail = comparison(spareParts, {
  title: 'cg.spareParity.spareParityDetail',
  fetchRecord: purSpParityInfoSelectDetail,
  // `??` falls back to `id` on null or undefined alone, so an empty `enquiryId` is still sent.
  params: ({ enquiryId, id }) => ({ enquiryId: enquiryId ?? id }),
  number: 'enquiryNo',
})
