/**
 * Chinese labels for comparing cargo quantities along a voyage. Loading, discharge and the total
 * each have a difference and a rate; for the ship's figures, only the rate stands here.
 */
export default {
  operation: {
    oilLoadingDate: '装油日期',
    cargoType: '货种',
    figureAfterLoading: '装后船板量',
    figureBeforeDischarge: '卸前船板量',
    quantityReceived: '实收量',
    loadingDifference: '装货货差',
    loadingDifferenceRate: '装货货差率',
    shipsFigureDifferenceRate: '船板货差率',
    dischargeDifference: '卸货货差',
    dischargeDifferenceRate: '卸货货差率',
    totalDifference: '总货差',
    totalDifferenceRate: '总货差率',
    distance: '里程',
    incomeWithoutTax: '运输收入（不含税）',
    operatingStatus: '运营状态',
  },
}
