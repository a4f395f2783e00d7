import type zh from '../zh/navigation'
import type { EnglishOf } from '../keys'

export default {
  application: {
    applUserName: 'Applicant',
    shipName: 'Ship',
    sparepartno: 'Application No.',
  },
  shipSupply: {
    applicationForm: 'Application',
    checkQuantity: 'Approved quantity',
    dept: 'Department',
    inStoreQuantity: 'Stored',
    notInStoreQuantity: 'Not yet stored',
    purchaseQuantity: 'Ordered',
    shipName: 'Ship',
  },
} satisfies EnglishOf<typeof zh>
