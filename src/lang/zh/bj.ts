export default {
  deviceManual: {
    toBeTracked: '待跟踪',
  },
  deviceSort: {
    materielType: '物料类型',
  },
  inventory: {
    spCode: '编码',
  },
}
