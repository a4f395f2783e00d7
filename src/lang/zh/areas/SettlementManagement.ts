/**
 * Chinese titles and search hints for demurrage, invoices and freight settlement. `textFilesOf`
 * compares names case-sensitively, so the capitals in the file name have to match the area's name.
 */
export default {
  route: {
    settlementManagement: '结算管理',
    demurrageConfirmation: '滞期费确认',
    invoiceConfirmation: '开票确认',
    invoiceConfirmationInfo: '开票确认详情',
    freightSettlement: '运费结算',
    freightSettlementInfo: '运费结算详情',
    aviationCoalRate: '航煤航线运价',
    AviationFuelToBeSettledSummary: '航油待结算汇总',
    AviationFuelToBeSettledSummaryInfo: '航油待结算汇总明细',
    demurrageConfirmationInfo: '滞期费确认详情',
  },
  zs: {
    common: {
      settlementManagementSearch01: '请输入船舶名称、航次',
      settlementManagementSearch02: '请输入货主、船舶名称、航次',
    },
  },
}
