import { purSpEnquiryInfoSelectDetail, purSpEnquiryInfoSelectPage } from '@/api/purchase'
import { asSent } from '@/shared/cells/values'
import { spareParts } from '../chains'
import { files, sparePart } from '../goods'
import { inquiry, inquiryList } from './inquiry'

export const SpareInquiryList = inquiryList(spareParts, {
  title: 'cg.sparePurchase.spareInquiry',
  page: purSpEnquiryInfoSelectPage,
  contents: 'deviceName',
})

export const SpareInquiryDetail = inquiry(spareParts, {
  title: 'cg.sparePurchase.spareInquiryDetail',
  record: purSpEnquiryInfoSelectDetail,
  attachmentsLabel: 'common.appends',
  line: {
    title: ['cg.cgsparedetail.spName', asSent('spName')],
    lines: [
      ...sparePart,
      [
        ['cg.sparePurchase.brandName', 'brandName'],
        ['cg.sparePurchase.verifyQuantity', 'verifyQuantity'],
      ],
      [['cg.sparePurchase.applQuantity', 'applQuantity'], files],
      ['cg.oilPurchase.remark', 'remark'],
    ],
  },
})
