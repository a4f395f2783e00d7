/*
 * Builds the list and the detail screen of applications for nautical charts from the shared
 * builders and the chain `charts`, whose kind '0' names the detail screen that a tapped row opens.
 */
import { purMapApplInfoSelectDetail, purMapApplInfoSelectPage } from '@/api/purchase'
import { beside } from '@/shared/cells/lines'
import { charts } from '../chains'
import { chart, files } from '../goods'
import { application, applicationList, applicationType } from './application'

export const naviApplyList = applicationList(charts, {
  title: 'cg.naviApply.spApplySum',
  fetchPage: purMapApplInfoSelectPage,
  type: 'purMapApplInfo',
})

/**
 * Besides the cells that all charts share, a line shows the reason for the subscription. The title
 * comes last among the terms here, while the applications for materials and spare parts show it
 * before the supply date.
 */
export const naviApplyDetail = application(charts, {
  title: 'cg.naviApply.spApplySumDetail',
  fetchRecord: purMapApplInfoSelectDetail,
  terms: [
    ['materialSupplement.applyType', applicationType],
    ['cg.applydetails.supplyDate', 'demandDate'],
    ['cg.applydetails.supplyPlace1', 'demandPlace'],
    ['cg.sparePurchase.title', 'title'],
  ],
  line: {
    title: ['cg.cgchartdetail.mcName', 'mcName'],
    lines: [
      ...chart,
      ['cg.naviInquiry.subscriptionReasons', 'reason'],
      beside(
        ['bj.addApplyDetailTable.applQuantity', 'applQuantity'],
        ['cg.sparePurchase.verifyQuantity', 'verifyQuantity'],
      ),
      files,
      ['cg.oilPurchase.remark', 'remark'],
    ],
  },
})
