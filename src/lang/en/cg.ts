import type zh from '../zh/cg'
import type { EnglishOf } from '../keys'

export default {
  spareParity: {
    parityNo: 'Comparison No.',
    quotationInformation: 'Quotation details',
  },
  oilPurchase: {
    track: 'To follow up',
  },
  cgsparedetail: {
    sparepartno: 'No.',
  },
  querytitle5: 'Ship or comparison No.',
} satisfies EnglishOf<typeof zh>
