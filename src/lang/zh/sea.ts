/**
 * Chinese texts for safety costs, ballast water and sailing plans. `hint1` and `hint2` are equal,
 * so reword both.
 */
export default {
  hint2: '请输入船名、编制人',
  Remarks: '备注',
  applUserNameNo: '请输入单号、姓名',
  budgetSummary: '安全费用预算汇总',
  changeNotice: '压载水置换通知',
  costApplication: '安全费用申请',
  departmentalBudget: '部门安全费用预算',
  hint1: '请输入船名、编制人',
  operationRecord: '压载水作业记录',
  sailPlan: '航行计划',
  securityCostStatistics: '安全费用统计',
}
