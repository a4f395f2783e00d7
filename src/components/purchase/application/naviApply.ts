import { purMapApplInfoSelectDetail, purMapApplInfoSelectPage } from '@/api/purchase'
import { fileLink } from '@/shared/cells/fileLink'
import { application, applicationList, applicationType } from './application'

export const naviApplyList = applicationList({
  title: 'cg.naviApply.spApplySum',
  search: 'cg.naviApply.placeHolder',
  page: purMapApplInfoSelectPage,
  type: 'purMapApplInfo',
  detail: 'naviApplyDetail',
})

export const naviApplyDetail = application({
  title: 'cg.naviApply.spApplySumDetail',
  record: purMapApplInfoSelectDetail,
  terms: [
    ['materialSupplement.applyType', applicationType],
    ['cg.applydetails.supplyDate', 'demandDate'],
    ['cg.applydetails.supplyPlace1', 'demandPlace'],
    ['cg.sparePurchase.title', 'title'],
  ],
  heading: { title: ['bj.deviceSort.contractContent', 'mcTypeName'] },
  line: {
    title: ['cg.cgchartdetail.mcName', 'mcName'],
    lines: [
      [
        ['cg.naviInquiry.imgNum', 'mcNumber'],
        ['cg.sparePurchase.measurementUnit', 'measurementUnit'],
      ],
      ['cg.naviInquiry.explain', 'mapDescription'],
      [
        ['cg.naviInquiry.shipVersion', 'publishVersion'],
        ['cg.naviInquiry.applyVersion', 'applVersion'],
      ],
      ['cg.naviInquiry.subscriptionReasons', 'reason'],
      [
        ['bj.addApplyDetailTable.applQuantity', 'applQuantity'],
        ['cg.sparePurchase.verifyQuantity', 'verifyQuantity'],
      ],
      fileLink('cg.oilPurchase.appendix', 'appendixId'),
      ['cg.oilPurchase.remark', 'remark'],
    ],
  },
})
