/*
 * Builds the list and the detail screen of applications for spare parts from the shared builders
 * and the chain `spareParts`, which also supplies the device heading above each group of lines.
 */
import { purSpApplInfoSelectDetail, purSpApplInfoSelectPage } from '@/api/purchase'
import { beside } from '@/shared/cells/lines'
import { spareParts } from '../chains'
import { files, sparePart } from '../goods'
import { application, applicationList, applicationType } from './application'

export const SpareApplyList = applicationList(spareParts, {
  title: 'cg.spApply.spApplySum',
  fetchPage: purSpApplInfoSelectPage,
  type: 'purSpApplInfo',
})

/**
 * The quantities are plain field names here, without the fallback to 0 that the application for
 * materials has. The files share a row with the verified quantity.
 */
export const SpareApplyDetail = application(spareParts, {
  title: 'cg.spApply.spApplySumDetail',
  fetchRecord: purSpApplInfoSelectDetail,
  terms: [
    ['cg.oilPurchase.purchaseType', applicationType],
    ['cg.sparePurchase.title', 'title'],
    ['cg.applydetails.supplyDate', 'demandDate'],
    ['cg.applydetails.supplyPlace1', 'demandPlace'],
  ],
  line: {
    title: ['bj.deviceManual.spName', 'spName'],
    lines: [
      ...sparePart,
      beside(['bj.addApplyDetailTable.brandId', 'brandName'], ['bj.addApplyDetailTable.applQuantity', 'applQuantity']),
      beside(['cg.sparePurchase.verifyQuantity', 'verifyQuantity'], files),
      ['cg.oilPurchase.remark', 'remark'],
    ],
  },
})
