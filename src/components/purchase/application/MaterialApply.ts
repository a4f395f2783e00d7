import { purMaApplInfoSelectDetail, purMaApplInfoSelectPage } from '@/api/purchase'
import { fileLink } from '@/shared/cells/fileLink'
import { application, applicationList, applicationType } from './application'

export const MaterialApplyList = applicationList({
  title: 'cg.maApply.spApplySum',
  search: 'cg.maApply.placeHolder',
  page: purMaApplInfoSelectPage,
  type: 'purMaApplInfo',
  detail: 'MaterialCgApplyDetail',
})

export const MaterialCgApplyDetail = application({
  title: 'cg.maApply.spApplySumDetail',
  record: purMaApplInfoSelectDetail,
  terms: [
    ['bj.deviceSort.materielType', 'materielTypeName'],
    ['materialSupplement.applyType', applicationType],
    ['cg.sparePurchase.title', 'title'],
    ['cg.applydetails.supplyDate', 'demandDate'],
    ['cg.applydetails.supplyPlace1', 'demandPlace'],
  ],
  heading: { title: ['bj.deviceSort.contractContent', 'maTypeName'] },
  line: {
    title: ['cg.cgsmadetail.materialName', 'materialName'],
    lines: [
      ['bj.inventory.spCode', 'materialCode'],
      ['bj.deviceManual.specification', 'specification'],
      ['bj.inventory.changeExplain', 'maDescription'],
      [
        ['cg.sparePurchase.measurementUnit', 'measurementUnit'],
        ['bj.addApplyDetailTable.brandId', 'brandName'],
      ],
      [
        ['bj.addApplyDetailTable.applQuantity', ({ applQuantity }) => applQuantity || 0],
        ['cg.sparePurchase.verifyQuantity', ({ verifyQuantity }) => verifyQuantity || 0],
      ],
      fileLink('cg.oilPurchase.appendix', 'appendixId'),
      ['cg.oilPurchase.remark', 'remark'],
    ],
  },
})
