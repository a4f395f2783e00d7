import { grid } from '@/shared/records/sections'

/** How far the budget for a cost subject has been used. */
export const subjectFigures = grid([
  ['cost.monthlyBudget.budgemoney', 'estAmount'],
  ['sea.averageMonthlyBudgetAmount', 'monthlyAverage'],
  ['sea.amountApplied', 'applyAmount'],
  ['sea.balance', 'balance'],
  ['sea.proportionAppliedAmount', 'applyPercent'],
])
