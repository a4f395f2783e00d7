export default {
  annualBudget: {
    totalBudget: '预算总额',
  },
}
