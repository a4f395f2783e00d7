import { purMapApplInfoSelectDetail, purMapApplInfoSelectPage } from '@/api/purchase'
import { charts } from '../chains'
import { chart, files } from '../goods'
import { application, applicationList, applicationType } from './application'

export const naviApplyList = applicationList(charts, {
  title: 'cg.naviApply.spApplySum',
  page: purMapApplInfoSelectPage,
  type: 'purMapApplInfo',
})

export const naviApplyDetail = application(charts, {
  title: 'cg.naviApply.spApplySumDetail',
  record: purMapApplInfoSelectDetail,
  terms: [
    ['word.applicationType', applicationType],
    ['word.requiredBy', 'demandDate'],
    ['word.requiredAt', 'demandPlace'],
    ['word.title', 'title'],
  ],
  line: {
    title: ['cg.cgchartdetail.mcName', 'mcName'],
    lines: [
      ...chart,
      ['cg.naviInquiry.subscriptionReasons', 'reason'],
      [
        ['word.quantityRequested', 'applQuantity'],
        ['word.quantityApproved', 'verifyQuantity'],
      ],
      files,
      ['word.remarks', 'remark'],
    ],
  },
})
