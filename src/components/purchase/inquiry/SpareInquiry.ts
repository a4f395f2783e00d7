import { purSpEnquiryInfoSelectDetail, purSpEnquiryInfoSelectPage } from '@/api/purchase'
import { asSent } from '@/shared/cells/values'
import { spareParts } from '../chains'
import { files } from '../goods'
import { inquiry, inquiryList } from './inquiry'

export const SpareInquiryList = inquiryList(spareParts, {
  title: 'cg.sparePurchase.spareInquiry',
  page: purSpEnquiryInfoSelectPage,
})

export const SpareInquiryDetail = inquiry(spareParts, {
  title: 'cg.sparePurchase.spareInquiryDetail',
  record: purSpEnquiryInfoSelectDetail,
  attachmentsLabel: 'common.appends',
  line: {
    title: ['cg.cgsparedetail.spName', asSent('spName')],
    lines: [
      ['cg.sparePurchase.partsDeviceName', asSent('partsDeviceName')],
      [
        ['cg.sparePurchase.spCode', 'spCode'],
        ['cg.sparePurchase.drawNumber', 'drawNumber'],
      ],
      [
        ['cg.cgsparedetail.specification1', 'specification'],
        ['cg.sparePurchase.measurementUnit', 'measurementUnit'],
      ],
      [
        ['cg.sparePurchase.brandName', 'brandName'],
        ['cg.sparePurchase.verifyQuantity', 'verifyQuantity'],
      ],
      [['cg.sparePurchase.applQuantity', 'applQuantity'], files],
      ['cg.oilPurchase.remark', 'remark'],
    ],
  },
})
