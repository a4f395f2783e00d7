/*
 * Supplies the English purchasing labels that index.ts passes on with the shared words. The
 * purchase area files add more keys to the same groups, such as applydetails and oilPurchase.
 */
import type zh from '../zh/cg'
import type { EnglishOf } from '../keys'

/**
 * A key missing from a group here may exist under the same group in an area file; look there
 * before adding it, or two wordings can compete for one path. supplyDate and supplyPlace1 are
 * worded as a pair, 'Required by' and 'Required at'.
 */
export default {
  applydetails: {
    auditOpinion: 'Opinion',
    returnReason: 'Reason for return',
    applUserName: 'Applicant',
    applOperateDate: 'Application date',
    supplyDate: 'Required by',
    supplyPlace1: 'Required at',
  },
  spareParity: {
    makeUserName: 'Prepared by',
    makeDate: 'Date prepared',
    parityNo: 'Comparison No.',
    quotationInformation: 'Quotation details',
  },
  sparePurchase: {
    remark: 'Remarks',
    status: 'Status',
    measurementUnit: 'Unit',
  },
  oilPurchase: {
    track: 'To follow up',
    appendix: 'Attachments',
    makeDate: 'Date prepared',
    makeUserName: 'Prepared by',
    quotationNo: 'Quotation No.',
  },
  cgsmadetail: {
    materialCode: 'Material code',
    materialName: 'Material',
    total: 'Total',
  },
  cgsparedetail: {
    spName: 'Spare part',
    sparepartno: 'Application No.',
    specification1: 'Specification',
  },
  materialPurchase: {
    maTypeName: 'Category',
    materialName: 'Material',
    openParityWay: 'Comparison method',
  },
  naviInquiry: {
    unit: 'Unit',
  },
  naviQuotation: {
    quotationNo: 'Quotation No.',
    subtotal: 'Subtotal',
  },
  parity: {
    vesselName: 'Ship',
  },
  querytitle5: 'Ship or comparison No.',
  supplierLinkMan: 'Contact',
} satisfies EnglishOf<typeof zh>
