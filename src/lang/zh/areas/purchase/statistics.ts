/** What was bought in a year, and for how much. */
export default {
  route: {
    deviceSort: '设备分类',
    materialClass: '物料分类',
    navigationClassifyList: '航海资料分类',
  },
  cg: {
    purchasingStatistics: '采购统计',
    yearPurchasingStatistics: '年度采购费用统计',
    purchasingStatisticsDetail: '采购费用明细',
    viewDetails: '查看详情',
    month: '月',
    spType: '备件',
    maType: '物料',
    naviType: '航海资料',
    systemMaterialCode: '系统物料编码',
    applyShip: '申请船舶',
    cgPeople: '采购人',
    purchaseHistory: {
      purDate: '采购日期',
    },
    totalPurchaseNum: '采购总数量',
    totalPurchaseMoney: '采购总金额（元）',
    cgsmadetail: {
      totalAmountLower: '采购总金额',
    },
    oilPurchase: {
      subtotal: '小计',
    },
  },
}
