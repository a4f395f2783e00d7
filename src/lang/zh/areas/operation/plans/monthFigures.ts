/**
 * Chinese headings for monthly operating figures, split into own ships and others, and into month
 * and year to date. `BusinessAnalysis21` and `BusinessAnalysis28` read properly only after a
 * number.
 */
export default {
  operation: {
    BusinessAnalysis09: '月度运营指标明细',
    BusinessAnalysis10: '航次数',
    BusinessAnalysis11: '原发量',
    BusinessAnalysis12: '总里程',
    BusinessAnalysis13: '周转量（千）',
    BusinessAnalysis14: '船板货差',
    BusinessAnalysis15: '总收入（不含税）',
    BusinessAnalysis16: '自有船舶当月',
    BusinessAnalysis17: '自有船舶本年累计',
    BusinessAnalysis18: '其他方当月',
    BusinessAnalysis19: '其他方本年累计',
    BusinessAnalysis20: '当月指标',
    BusinessAnalysis21: '号明细',
    BusinessAnalysis28: '月营收',
  },
}
