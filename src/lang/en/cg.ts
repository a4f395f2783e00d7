import type zh from '../zh/cg'
import type { EnglishOf } from '../keys'

export default {
  applydetails: {
    auditOpinion: 'Opinion',
    returnReason: 'Reason for the return',
    applUserName: 'Applicant',
    applOperateDate: 'Date of application',
  },
  spareParity: {
    makeUserName: 'Prepared by',
    makeDate: 'Date prepared',
  },
  sparePurchase: {
    remark: 'Remarks',
    status: 'Status',
  },
  oilPurchase: {
    track: 'To be tracked',
  },
} satisfies EnglishOf<typeof zh>
