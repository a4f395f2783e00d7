/**
 * Chinese budget and payee labels; `message1` is a prompt for a keyword.
 */
export default {
  annualBudget: {
    totalBudget: '预算总额',
    years: '年度',
  },
  inOperation: {
    message1: '请输入关键字',
  },
  payee: {
    contactNumber: '联系电话',
  },
}
