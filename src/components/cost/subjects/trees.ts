import type { Data } from '@/api/call'
import { t, type MessageKey } from '@/lang'
import { companyCurrency, inCurrency } from '@/shared/cells/amounts'
import { emptyTxt, moneyFormat, type Amount } from '@/utils/numbers'

/** How a tree of subjects is shown. The budget and the expenditure have different fields. */
export interface SubjectTree {
  title: MessageKey
  nameOf: (subject: Data) => string
  /** The amount with a label. */
  amountText: (subject: Data) => string
  /** Shows an opened subject with its amount above its parts. */
  showsParent?: boolean
}

export const budgetTree: SubjectTree = {
  title: 'cost.budgeSummary.budgeSummary',
  nameOf: ({ subjectName }) => subjectName || emptyTxt,
  amountText: ({ moneyCount }) => withBudgetLabel(moneyCount ? moneyFormat(moneyCount) : emptyTxt),
  showsParent: true,
}

export const withBudgetLabel = (amount: string): string => `${t('cw.annualBudget.totalBudget')}：${amount}`

export const expenditureTree: SubjectTree = {
  title: 'cost.fun.payStatistics',
  nameOf: ({ subjectNames }) => subjectNames || emptyTxt,
  amountText: ({ monthActualOutlay }) => `${t('cost.budgeSummary.total')}：${inCompanyCurrency(monthActualOutlay)}`,
}

export const inCompanyCurrency = (amount: Amount): string => inCurrency(moneyFormat(amount), companyCurrency())
