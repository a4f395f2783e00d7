import { purMaEnquiryInfoSelectDetail, purMaEnquiryInfoSelectPage } from '@/api/purchase'
import { materials } from '../chains'
import { files, material } from '../goods'
import { inquiry, inquiryList } from './inquiry'

export const MaterialInquiryList = inquiryList(materials, {
  title: 'cg.materialPurchase.materialInquiry',
  page: purMaEnquiryInfoSelectPage,
})

export const MaterialInquiryDetail = inquiry(materials, {
  title: 'cg.materialPurchase.materialInquiryDetail',
  record: purMaEnquiryInfoSelectDetail,
  line: {
    title: ['word.material', 'materialName'],
    colon: ': ',
    lines: [
      ...material,
      [
        ['word.unit', 'measurementUnit'],
        ['cg.sparePurchase.enquiryBrandName', 'brandName'],
      ],
      [
        ['word.quantityApproved', 'verifyQuantity'],
        ['cg.sparePurchase.applQuantity', 'applQuantity'],
      ],
      files,
      ['word.remarks', 'remark'],
    ],
  },
})
