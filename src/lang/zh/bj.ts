/**
 * Chinese labels for applying for, sorting and storing parts. `specification` and `specification1`
 * are separate keys with the same text.
 */
export default {
  addApplyDetailTable: {
    applQuantity: '申请数量',
    brandId: '品牌',
  },
  deviceManual: {
    specification: '规格',
    specification1: '规格',
    storageQuantity: '入库数量',
    toBeTracked: '待跟踪',
  },
  deviceSort: {
    contractContent: '分类',
    materielType: '物料类型',
  },
  inventory: {
    changeExplain: '说明',
    spCode: '编码',
  },
  ship: {
    inStoreNo: '供船单号',
  },
}
