/**
 * Chinese titles and filter texts; `remark39` is a search prompt, not a remark.
 */
export default {
  standardManagement: '标准管理',
  settlementManagement: '结算管理',
  customerInformation: '客户信息',
  allYear: '全部年份',
  remark39: '请输入船名、航次、编制人',
}
