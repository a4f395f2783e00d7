/*
 * Supplies the English labels for spare parts and materials: search hints, filter choices, stock
 * columns and quantities. Several groups, such as navigation.shipSupply, also occur in the shared
 * files with other keys, so the two sets need a merge in depth.
 */
import type zh from '../../zh/areas/spares'
import type { EnglishOf } from '../../keys'

/**
 * Go by the text, not the key: ma.company reads 'Unit', and deviceStock and materialStock are
 * hints on what to search by, while storeQuantity and stock read 'In stock'. Approved, ordered and
 * outstanding quantities are separate: 10 ordered with 4 received leaves 6 still to be received.
 */
export default {
  bj: {
    deviceManual: {
      deviceStock: 'Name, part No. or drawing No.',
      brandName: 'Brand',
      storeQuantity: 'In stock',
      locationId: 'Location',
    },
    inventory: {
      specification: 'Specification',
    },
  },
  cg: {
    applydetails: {
      basicInfo: 'Particulars',
      applPurchase: 'Title',
      applemark: 'Remarks',
    },
    allDevice: 'All equipment',
    allLocation: 'All locations',
    allType: 'All types',
    cgsparedetail: {
      measurementUnit: 'Unit',
    },
  },
  ma: {
    selectEquipment: 'Choose equipment',
    selectType: 'Choose a material type',
    selectLocation: 'Choose a location',
    specificationModel: 'Specification',
    sparePartNumber: 'Part No.',
    drawingNo: 'Drawing No.',
    company: 'Unit',
    brand: 'Brand',
    stock: 'In stock',
    location: 'Location',
    maInventory: 'Material stock',
    materialStock: 'Name, code or specification',
  },
  navigation: {
    shipSupply: {
      checkQuantity: 'Approved quantity',
      notInStoreQuantity: 'Still to be received',
      purchaseQuantity: 'Quantity ordered',
    },
  },
  route: {
    applDetailMa: 'Material Requisition details',
    storageLocation: 'Location',
  },
  salaryInfo: {
    dateOfFiling: 'Date of filing',
  },
  sparesSupplement: {
    sparePartsInventory: 'Spare part stock',
    delivery: {
      systemNumber: 'System No.',
    },
  },
} satisfies EnglishOf<typeof zh>
