import { budgets, groupBy, payments, sumAmounts, type BudgetLine } from '../firm/ledger'
import { formatMoney } from '../firm/money'
import type { Call, Kit, Row } from '../kit'

/** An amount under its subject: what was budgeted for a month, what was owed in it, or what was paid. */
interface Entry {
  kind: 'budgeted' | 'occurred' | 'paid'
  id: string
  companyKey: string
  vesselId: string
  month: string
  subject: string[]
  amount: number
}

/** Subjects stand in the same order everywhere. */
const order = [...new Set(budgets.flatMap(({ lines }) => lines.map(({ subject }) => subject.join())))]
const placeOf = ({ subject }: Entry) => order.indexOf(subject.join())

const entries: Entry[] = [
  ...budgets.flatMap(({ month, firm, lines }) =>
    lines.map((line) => entry('budgeted', line.id, firm.constKey, month, line)),
  ),
  ...payments.flatMap(({ budget, occurred, paid, lines }) =>
    lines.flatMap(({ id, line, amount }) => [
      entry('occurred', id, budget.firm.constKey, occurred, line, amount),
      ...(paid ? [entry('paid', id, budget.firm.constKey, paid, line, amount)] : []),
    ]),
  ),
].sort((one, other) => placeOf(one) - placeOf(other))

function entry(
  kind: Entry['kind'],
  id: string,
  companyKey: string,
  date: string,
  { ship, subject, ...line }: BudgetLine,
  amount = line.amount,
): Entry {
  return { kind, id, companyKey, vesselId: ship.vesselId, month: date.slice(0, 7), subject, amount }
}

/** A tree of subjects, each made of all that belongs under it. */
function tree(list: Entry[], show: (name: string, own: Entry[]) => Row, level = 0): Row[] {
  const deeper = list.filter(({ subject }) => subject[level])
  return groupBy(deeper, ({ subject }) => subject[level]!).map(([name, own]) => ({
    ...show(name, own),
    children: tree(own, show, level + 1),
  }))
}

/** Those on board see the figures of their own ship. */
function entriesFor({ query: { companyKey, vesselId }, account }: Call, month = ''): Entry[] {
  const ship = account.vesselId ?? vesselId
  return entries.filter(
    (one) =>
      one.month.startsWith(month) &&
      (!companyKey || one.companyKey === companyKey) &&
      (!ship || one.vesselId === ship),
  )
}

function compared(subjectNames: string, own: Entry[]): Row {
  const those = (kind: Entry['kind']) => own.filter((one) => one.kind === kind)
  const [budgeted, occurred, paid] = [those('budgeted'), those('occurred'), those('paid')]
  const ids = (list: Entry[]) => list.map(({ id }) => id).join(',')
  return {
    subjectNames,
    monthBudgetMoney: sumAmounts(budgeted),
    monthActualPay: sumAmounts(occurred),
    monthActualOutlay: sumAmounts(paid),
    monthSurplus: sumAmounts(budgeted) - sumAmounts(paid),
    monthPercent: budgeted.length ? Number(((100 * sumAmounts(paid)) / sumAmounts(budgeted)).toFixed(2)) : 0,
    budgetIds: ids(budgeted),
    paymentIds: ids(occurred),
    paymentOutIds: ids(paid),
  }
}

/** What each month was to cost and did cost, by subject. */
export default function ({ read }: Kit) {
  read('/financeBudgetSummary/query/getListByCondition', (asked) => {
    const found = entriesFor(asked, asked.query.budgetMonth).filter(({ kind }) => kind === 'budgeted')
    return {
      subjects: found.length ? [{ oneMoneyCount: formatMoney(sumAmounts(found)) }] : [],
      summary: tree(found, (subjectName, own) => ({ subjectName, moneyCount: sumAmounts(own) })),
    }
  })
  read('/financeMonthSettlement/query/getMonthSettlementPage', (asked) => ({
    applyDetailInfos: tree(entriesFor(asked, asked.query.settleMonth), compared),
  }))
  read('/financeMonthSettlement/query/gePaymentStatisticsPage', (asked) => {
    const paid = entriesFor(asked, asked.query.settleMonth).filter(({ kind }) => kind === 'paid')
    return {
      applyInfo: { totalAmount: sumAmounts(paid) },
      applyDetailInfos: tree(paid, (subjectNames, own) => ({ subjectNames, monthActualOutlay: sumAmounts(own) })),
    }
  })
}
