export default {
  cg: {
    applydetails: {
      basicInfo: '基本信息',
      applPurchase: '标题',
      applemark: '备注',
    },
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
}
