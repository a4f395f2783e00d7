/*
 * Describes the list and the detail of material inquiries, which the shared builders turn into
 * screens for the `materials` chain.
 */
import { purMaEnquiryInfoSelectDetail, purMaEnquiryInfoSelectPage } from '@/api/purchase'
import { beside } from '@/shared/cells/lines'
import { materials } from '../chains'
import { files, material } from '../goods'
import { inquiry, inquiryList } from './inquiry'

/**
 * With no `filters` or `contents`, the list keeps the shared queue, ship and status filters and
 * sums up the goods by `deviceName`.
 */
export const MaterialInquiryList = inquiryList(materials, {
  title: 'cg.materialPurchase.materialInquiry',
  fetchPage: purMaEnquiryInfoSelectPage,
})

/**
 * Leaving out `cells` selects the shared terms.
 */
export const MaterialInquiryDetail = inquiry(materials, {
  title: 'cg.materialPurchase.materialInquiryDetail',
  fetchRecord: purMaEnquiryInfoSelectDetail,
  line: {
    title: ['cg.cgsmadetail.materialName', 'materialName'],
    colon: ': ',
    lines: [
      ...material,
      beside(['cg.sparePurchase.measurementUnit', 'measurementUnit'], ['cg.cgsmadetail.enquiryBrand', 'brandName']),
      beside(
        ['cg.materialPurchase.verifyQuantity', 'verifyQuantity'],
        ['cg.materialPurchase.applQuantity', 'applQuantity'],
      ),
      files,
      ['cg.sparePurchase.remark', 'remark'],
    ],
  },
})
