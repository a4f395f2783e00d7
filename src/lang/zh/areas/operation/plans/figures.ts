/** Words that the tables of plans, port charges and business figures share. */
export default {
  operation: {
    until: '至',
    voyageStartDate: '航次开始日期',
    voyageEndDate: '航次结束日期',
    distanceInBallast: '空载里程',
    distanceLaden: '重载里程',
    turnoverInThousands: '周转量（千）',
    turnoverInTenThousands: '周转量（万）',
    freightWithoutTax: '运费（不含税）',
    portCharges: '港口使费',
    excessLoss: '超耗',
    otherAdjustments: '其他调整',
    settlementStatus: '结算状态',
    consignor: '托运人',
  },
}
