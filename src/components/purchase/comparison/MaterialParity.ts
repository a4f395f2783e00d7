/*
 * Builds the list and the detail screen of comparisons for materials, and keeps a comparison shut
 * until the server reports it as opened.
 */
import { purMaParityInfoSelectDetail, purMaParityInfoSelectPage } from '@/api/purchase'
import { t } from '@/lang'
import { toast } from '@/utils/dialogs'
import { materials, toBill } from '../chains'
import { comparison, comparisonList } from './comparison'

export const MaterialParityList = comparisonList(materials, {
  title: 'cg.materialParity.materialParityList',
  fetchPage: purMaParityInfoSelectPage,
  query: { appType: 'app' },
  // Only exactly 'OK' yields a route. Any other value, even a missing one, yields a function that
  // shows the message.
  opens: (row) => (row.openFlag === 'OK' ? toBill(materials, '3', 'enquiryId')(row) : () => toast(t('cg.tip'))),
})

export const MaterialParityDetail = comparison(materials, {
  title: 'cg.materialParity.materialParityDetail',
  fetchRecord: purMaParityInfoSelectDetail,
  number: 'applNo',
  amountLeftOut: '0.00',
})
