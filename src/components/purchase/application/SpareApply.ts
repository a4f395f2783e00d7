import { purSpApplInfoSelectDetail, purSpApplInfoSelectPage } from '@/api/purchase'
import { spareParts } from '../chains'
import { files, sparePart } from '../goods'
import { application, applicationList, applicationType } from './application'

export const SpareApplyList = applicationList(spareParts, {
  title: 'cg.spApply.spApplySum',
  page: purSpApplInfoSelectPage,
  type: 'purSpApplInfo',
})

export const SpareApplyDetail = application(spareParts, {
  title: 'cg.spApply.spApplySumDetail',
  record: purSpApplInfoSelectDetail,
  terms: [
    ['cg.oilPurchase.purchaseType', applicationType],
    ['word.title', 'title'],
    ['word.requiredBy', 'demandDate'],
    ['word.requiredAt', 'demandPlace'],
  ],
  line: {
    title: ['word.sparePart', 'spName'],
    lines: [
      ...sparePart,
      [
        ['word.brand', 'brandName'],
        ['word.quantityRequested', 'applQuantity'],
      ],
      [['word.quantityApproved', 'verifyQuantity'], files],
      ['word.remarks', 'remark'],
    ],
  },
})
