import type zh from '../zh/cg'
import type { EnglishOf } from '../keys'

export default {
  spareParity: {
    parityNo: 'Comparison No.',
    quotationInformation: 'Quotation details',
  },
  oilPurchase: {
    track: 'To follow up',
    quotationNo: 'Quotation No.',
  },
  cgsmadetail: {
    materialCode: 'Material code',
    materialName: 'Material',
  },
  cgsparedetail: {
    spName: 'Spare part',
    sparepartno: 'No.',
    specification1: 'Specification',
  },
  materialPurchase: {
    materialName: 'Material',
    openParityWay: 'Comparison method',
  },
  naviQuotation: {
    quotationNo: 'Quotation No.',
    subtotal: 'Subtotal',
  },
  querytitle5: 'Ship or comparison No.',
} satisfies EnglishOf<typeof zh>
