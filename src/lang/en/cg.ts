import type zh from '../zh/cg'
import type { EnglishOf } from '../keys'

export default {
  applydetails: {
    auditOpinion: 'Opinion',
    returnReason: 'Reason for return',
    applUserName: 'Applicant',
    applOperateDate: 'Date of application',
    supplyDate: 'Required by',
    supplyPlace1: 'Required at',
  },
  spareParity: {
    makeUserName: 'Prepared by',
    makeDate: 'Date prepared',
    parityNo: 'Comparison No.',
    quotationInformation: 'Quotations',
  },
  sparePurchase: {
    remark: 'Remarks',
    status: 'Status',
  },
  oilPurchase: {
    track: 'To follow up',
  },
  parity: {
    vesselName: 'Vessel',
  },
} satisfies EnglishOf<typeof zh>
