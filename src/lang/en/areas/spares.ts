import type zh from '../../zh/areas/spares'
import type { EnglishOf } from '../../keys'

export default {
  cg: {
    applydetails: {
      basicInfo: 'Particulars',
      applPurchase: 'Title',
      applemark: 'Remarks',
    },
  },
  navigation: {
    shipSupply: {
      checkQuantity: 'Approved quantity',
      notInStoreQuantity: 'Not yet stored',
      purchaseQuantity: 'Ordered',
    },
  },
  route: {
    applDetailMa: 'Material Requisition details',
    storageLocation: 'Location',
  },
  salaryInfo: {
    dateOfFiling: 'Date of filing',
  },
} satisfies EnglishOf<typeof zh>
