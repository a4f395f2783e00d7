export default {
  operation: {
    PortCommission18: '航次始发港',
    PortCommission19: '航次装货港',
    PortCommission20: '航次卸货港',
    PortCommission27: '航次起止日期',
    PortCommission28: '计费单位',
    PortCommission29: '港口使费明细',
  },
}
