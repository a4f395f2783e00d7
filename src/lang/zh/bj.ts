export default {
  addApplyDetailTable: {
    brandId: '品牌',
  },
  deviceManual: {
    specification: '规格',
    specification1: '规格',
    toBeTracked: '待跟踪',
  },
  deviceSort: {
    materielType: '物料类型',
  },
  inventory: {
    spCode: '编码',
  },
  ship: {
    inStoreNo: '供船单号',
  },
}
