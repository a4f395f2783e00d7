/**
 * Chinese inspection labels, mostly for showing defect statistics as a list or as bar, line and
 * pie charts.
 */
export default {
  own: {
    voyage: '航次',
  },
  common: {
    tabBase: '基本信息',
  },
  defectSumStatistics: {
    barChart: '柱状图',
    figures: '查看数据',
    imgList: '图表',
    lineChart: '折线图',
    list: '列表',
    pieChart: '饼图',
  },
  supply: {
    reportNo: '报告编号',
  },
}
