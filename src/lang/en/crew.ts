import type zh from '../zh/crew'
import type { EnglishOf } from '../keys'

export default {
  interviewManagement: {
    message: {
      reviewAudit: 'Your opinion',
    },
  },
  statisticalAnalysis: {
    allDownShipReason: 'All reasons for leaving',
  },
} satisfies EnglishOf<typeof zh>
