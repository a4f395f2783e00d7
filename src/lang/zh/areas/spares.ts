/**
 * Chinese texts for the stock of spare parts and materials: filters, item details, quantities and
 * storage locations. `bj.deviceManual.deviceStock` and `ma.materialStock` are search prompts,
 * whereas `storeQuantity` and `ma.stock` are the labels of the quantity in stock. `ma.company`
 * reads 单位, the same text as `measurementUnit`, and `applPurchase` is the label of a title.
 */
export default {
  bj: {
    deviceManual: {
      deviceStock: '请输入备件名称、备件号或图号',
      brandName: '品牌',
      storeQuantity: '库存数量',
      locationId: '库位',
    },
    inventory: {
      specification: '规格型号',
    },
  },
  cg: {
    applydetails: {
      basicInfo: '基本信息',
      applPurchase: '标题',
      applemark: '备注',
    },
    allDevice: '全部设备',
    allLocation: '全部库位',
    allType: '全部类型',
    cgsparedetail: {
      measurementUnit: '单位',
    },
  },
  ma: {
    selectEquipment: '选择设备',
    selectType: '选择物料类型',
    selectLocation: '选择库位',
    specificationModel: '规格型号',
    sparePartNumber: '备件号',
    drawingNo: '图号',
    company: '单位',
    brand: '品牌',
    stock: '库存数量',
    location: '库位',
    maInventory: '物料库存',
    materialStock: '请输入物料名称、编码或规格',
  },
  navigation: {
    shipSupply: {
      checkQuantity: '核定数量',
      notInStoreQuantity: '未入库数量',
      purchaseQuantity: '采购数量',
    },
  },
  route: {
    applDetailMa: '物料申请详情',
    storageLocation: '库位',
  },
  salaryInfo: {
    dateOfFiling: '建档日期',
  },
  sparesSupplement: {
    sparePartsInventory: '备件库存',
    delivery: {
      systemNumber: '系统编号',
    },
  },
}
