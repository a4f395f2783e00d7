/**
 * Chinese labels for monthly budgets and payment requests; `place` reads as an address.
 */
export default {
  monthlyBudget: {
    compName: '公司名称',
    budgemoney: '预算金额',
    remarks: '备注',
    subjectName: '科目名称',
  },
  paymentRequest: {
    dept: '部门',
    place: '地址',
  },
}
