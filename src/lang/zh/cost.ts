export default {
  monthlyBudget: {
    compName: '公司名称',
    budgemoney: '预算金额',
    subjectName: '科目名称',
  },
}
