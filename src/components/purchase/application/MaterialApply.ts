/*
 * Builds the list and the detail screen of applications for materials by passing their titles,
 * server calls and cells to the shared builders. Both get the chain `materials`, so a tapped row
 * leads to the detail screen registered there as kind '0'.
 */
import { purMaApplInfoSelectDetail, purMaApplInfoSelectPage } from '@/api/purchase'
import { beside } from '@/shared/cells/lines'
import { materials } from '../chains'
import { files, material } from '../goods'
import { application, applicationList, applicationType } from './application'

export const MaterialApplyList = applicationList(materials, {
  title: 'cg.maApply.spApplySum',
  fetchPage: purMaApplInfoSelectPage,
  type: 'purMaApplInfo',
})

/**
 * `terms` follow the number, ship, department, applicant and date that the builder puts first.
 * Both quantities fall back to 0, so a line without a verified quantity shows 0.
 */
export const MaterialCgApplyDetail = application(materials, {
  title: 'cg.maApply.spApplySumDetail',
  fetchRecord: purMaApplInfoSelectDetail,
  terms: [
    ['bj.deviceSort.materielType', 'materielTypeName'],
    ['materialSupplement.applyType', applicationType],
    ['cg.sparePurchase.title', 'title'],
    ['cg.applydetails.supplyDate', 'demandDate'],
    ['cg.applydetails.supplyPlace1', 'demandPlace'],
  ],
  line: {
    title: ['cg.cgsmadetail.materialName', 'materialName'],
    lines: [
      ...material,
      beside(['cg.sparePurchase.measurementUnit', 'measurementUnit'], ['bj.addApplyDetailTable.brandId', 'brandName']),
      beside(
        ['bj.addApplyDetailTable.applQuantity', ({ applQuantity }) => applQuantity || 0],
        ['cg.sparePurchase.verifyQuantity', ({ verifyQuantity }) => verifyQuantity || 0],
      ),
      files,
      ['cg.oilPurchase.remark', 'remark'],
    ],
  },
})
