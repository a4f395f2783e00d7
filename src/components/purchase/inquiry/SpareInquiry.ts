/*
 * Describes the list and the detail of spare-part inquiries, which the shared builders turn into
 * screens for the `spareParts` chain.
 */
import { purSpEnquiryInfoSelectDetail, purSpEnquiryInfoSelectPage } from '@/api/purchase'
import { beside } from '@/shared/cells/lines'
import { raw } from '@/shared/cells/values'
import { spareParts } from '../chains'
import { files, sparePart } from '../goods'
import { inquiry, inquiryList } from './inquiry'

/**
 * `contents` replaces the default `raw('deviceName')`: the same field, but without `raw`.
 */
export const SpareInquiryList = inquiryList(spareParts, {
  title: 'cg.sparePurchase.spareInquiry',
  fetchPage: purSpEnquiryInfoSelectPage,
  contents: 'deviceName',
})

/**
 * The terms are the shared ones, as no `cells` are given. The attachments get their own label in
 * place of the default.
 */
export const SpareInquiryDetail = inquiry(spareParts, {
  title: 'cg.sparePurchase.spareInquiryDetail',
  fetchRecord: purSpEnquiryInfoSelectDetail,
  attachmentsLabel: 'common.appends',
  line: {
    title: ['cg.cgsparedetail.spName', raw('spName')],
    lines: [
      ...sparePart,
      beside(['cg.sparePurchase.brandName', 'brandName'], ['cg.sparePurchase.verifyQuantity', 'verifyQuantity']),
      beside(['cg.sparePurchase.applQuantity', 'applQuantity'], files),
      ['cg.oilPurchase.remark', 'remark'],
    ],
  },
})
