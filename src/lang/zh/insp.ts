export default {
  defectSumStatistics: {
    pieChart: '饼状图',
    barChart: '柱状图',
    lineChart: '折线图',
    figures: '查看数据',
  },
  own: {
    voyage: '航次',
  },
}
