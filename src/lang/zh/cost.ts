export default {
  monthlyBudget: {
    compName: '公司名称',
    subjectName: '科目名称',
  },
}
