/** Words that the tables of plans, port charges and business figures share. */
export default {
  operation: {
    message04: '请输入船名、航次',
    until: '至',
    PortCommission01: '航次',
    PortCommission02: '航线',
    PortCommission04: '装货港',
    rawData02: '航次号',
    monthly07: '航次开始日期',
    monthly09: '航次结束日期',
    monthly25: '空载里程',
    monthly26: '重载里程',
    monthly28: '周转量（千）',
    monthly29: '周转量（万）',
    monthly31: '运费（不含税）',
    monthly32: '港口使费',
    monthly34: '超耗',
    monthly35: '其他调整',
    monthly37: '合计',
    monthly38: '结算状态',
    monthly40: '托运人',
  },
}
