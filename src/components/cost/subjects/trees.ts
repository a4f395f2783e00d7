import type { Data } from '@/api/call'
import { t, type MessageKey } from '@/lang'
import { companyCurrency, inCurrency } from '@/shared/cells/amounts'
import { emptyTxt, moneyFormat, type Amount } from '@/utils/numbers'

/** How the subjects of a tree are named and what they amount to. */
export interface SubjectTree {
  title: MessageKey
  nameOf: (subject: Data) => string
  /** What the amount is, and the amount. */
  amountOf: (subject: Data) => string
  /** Whether a subject stands with its amount over what it is made of. */
  headed?: boolean
}

export const budgetTree: SubjectTree = {
  title: 'cost.budgeSummary.budgeSummary',
  nameOf: ({ subjectName }) => subjectName || emptyTxt,
  amountOf: ({ moneyCount }) => budgeted(moneyCount ? moneyFormat(moneyCount) : emptyTxt),
  headed: true,
}

export const budgeted = (amount: string): string => `${t('cw.annualBudget.totalBudget')}：${amount}`

export const expenditureTree: SubjectTree = {
  title: 'cost.fun.payStatistics',
  nameOf: ({ subjectNames }) => subjectNames || emptyTxt,
  amountOf: ({ monthActualOutlay }) => `${t('cost.budgeSummary.total')}：${inCompanyCurrency(monthActualOutlay)}`,
}

export const inCompanyCurrency = (amount: Amount): string => inCurrency(moneyFormat(amount), companyCurrency())
