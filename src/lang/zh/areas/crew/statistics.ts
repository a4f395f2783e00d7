/**
 * Chinese headings and counts for crew statistics, merged into the `crew.statisticalAnalysis`
 * group that `crew.ts` also fills.
 */
export default {
  crew: {
    statisticalAnalysis: {
      manpowerStatistics: '人力统计',
      disembarkedCrewStatistics: '离船船员统计',
      disembarkationReasonsStatistics: '离船原因统计',
      jobTransferStatistics: '职务异动统计',
      placeHolder: '请输入船员姓名',
      onShipNum: '上船人数',
      downShipNum: '离船人数',
      promotionNum: '晋升人数',
    },
  },
}
