import { purSpApplInfoSelectDetail, purSpApplInfoSelectPage } from '@/api/purchase'
import { fileLink } from '@/shared/cells/fileLink'
import { device } from '../goods'
import { application, applicationList, applicationType } from './application'

export const SpareApplyList = applicationList({
  title: 'cg.spApply.spApplySum',
  search: 'cg.spApply.placeHolder',
  page: purSpApplInfoSelectPage,
  type: 'purSpApplInfo',
  detail: 'SpareApplyDetail',
})

export const SpareApplyDetail = application({
  title: 'cg.spApply.spApplySumDetail',
  record: purSpApplInfoSelectDetail,
  terms: [
    ['cg.oilPurchase.purchaseType', applicationType],
    ['cg.sparePurchase.title', 'title'],
    ['cg.applydetails.supplyDate', 'demandDate'],
    ['cg.applydetails.supplyPlace1', 'demandPlace'],
  ],
  heading: device,
  line: {
    title: ['bj.deviceManual.spName', 'spName'],
    lines: [
      ['cg.sparePurchase.partsDeviceName', 'partsDeviceName'],
      [
        ['cg.sparePurchase.spCode', 'spCode'],
        ['cg.sparePurchase.drawNumber', 'drawNumber'],
      ],
      [
        ['bj.deviceManual.specification1', 'specification'],
        ['cg.sparePurchase.measurementUnit', 'measurementUnit'],
      ],
      [
        ['bj.addApplyDetailTable.brandId', 'brandName'],
        ['bj.addApplyDetailTable.applQuantity', 'applQuantity'],
      ],
      [['cg.sparePurchase.verifyQuantity', 'verifyQuantity'], fileLink('cg.oilPurchase.appendix', 'appendixId')],
      ['cg.oilPurchase.remark', 'remark'],
    ],
  },
})
