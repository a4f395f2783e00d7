/*
 * Turns budgets and payments into one flat list of amounts and adds these up as trees of cost
 * subjects. The list is built and sorted once, when the module loads. Each request narrows it by
 * month, company and ship, then `tree` groups what is left level by level and lets a callback turn
 * each group into a row. Since a parent's group contains the entries of its children, totals are
 * right at every level without adding up the rows below.
 */
import { budgets, groupBy, payments, sumAmounts, type BudgetLine } from '../firm/ledger'
import { formatMoney } from '../firm/money'
import type { Call, Kit, Row } from '../kit'

/** An amount of a cost subject that was budgeted for a month, incurred in it, or paid in it. */
interface Entry {
  kind: 'budgeted' | 'occurred' | 'paid'
  /**
   * The id of a budget line for budgeted amounts, and of a payment line for the other two kinds. A
   * payment line can thus appear twice with the same id.
   */
  id: string
  companyKey: string
  vesselId: string
  month: string
  /**
   * The path from the main subject down to the most detailed one.
   */
  subject: string[]
  amount: number
}

/** All responses list the subjects in the order of the budgets. */
const order = [...new Set(budgets.flatMap(({ lines }) => lines.map(({ subject }) => subject.join())))]
/**
 * A subject that is in no budget gives -1 and sorts first.
 */
const placeOf = ({ subject }: Entry) => order.indexOf(subject.join())

/**
 * A payment line counts in the month the cost arose and, once paid, again in the month of payment.
 * These can be different months, so the two sums of one month needn't cover the same lines. The
 * sort is stable, so within a subject budgeted amounts stay ahead of incurred and paid ones.
 */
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
  // The first seven characters of the date are the year and month. Budget entries fall back to the
  // amount of the line, while payments pass their own.
  return { kind, id, companyKey, vesselId: ship.vesselId, month: date.slice(0, 7), subject, amount }
}

/** Builds a tree of subjects. `createRow` gets the name of a subject and all entries below it. */
function tree(list: Entry[], createRow: (name: string, group: Entry[]) => Row, level = 0): Row[] {
  // Entries whose path ends above this level are left out here but have been counted in the
  // parent. When none are left the result is empty, which ends the recursion and gives the lowest
  // rows an empty `children`.
  const deeper = list.filter(({ subject }) => subject[level])
  return groupBy(deeper, ({ subject }) => subject[level]!).map(([name, group]) => ({
    ...createRow(name, group),
    children: tree(group, createRow, level + 1),
  }))
}

/** Accounts on board only see the figures of their own ship. */
function entriesFor({ query: { companyKey, vesselId }, account }: Call, month = ''): Entry[] {
  // The ship of the account comes first, so `vesselId` in the query has an effect only for
  // accounts ashore.
  const shipId = account.vesselId ?? vesselId
  // The month is matched as a prefix: an empty one takes all entries, and a year alone would take
  // all its months.
  return entries.filter(
    (one) =>
      one.month.startsWith(month) &&
      (!companyKey || one.companyKey === companyKey) &&
      (!shipId || one.vesselId === shipId),
  )
}

function compared(subjectNames: string, group: Entry[]): Row {
  // The surplus and the percentage compare the budget with what was paid, not with what was
  // incurred. A budget of 8000 with 3000 paid leaves 5000 and gives 37.5 percent. Without a budget
  // the percentage is 0, which avoids a division by zero.
  const ofKind = (kind: Entry['kind']) => group.filter((one) => one.kind === kind)
  const [budgeted, occurred, paid] = [ofKind('budgeted'), ofKind('occurred'), ofKind('paid')]
  // The ids let a page ask the detail calls in `cost.ts` for the lines behind a sum.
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

/** Budgeted and actual costs by month and subject. */
export default function ({ read }: Kit) {
  read('/financeBudgetSummary/query/getListByCondition', (call) => {
    const budgeted = entriesFor(call, call.query.budgetMonth).filter(({ kind }) => kind === 'budgeted')
    return {
      subjects: budgeted.length ? [{ oneMoneyCount: formatMoney(sumAmounts(budgeted)) }] : [],
      summary: tree(budgeted, (subjectName, group) => ({ subjectName, moneyCount: sumAmounts(group) })),
    }
  })
  // Keeps all three kinds of entries, because `compared` separates them itself. The other two
  // calls filter by kind first.
  read('/financeMonthSettlement/query/getMonthSettlementPage', (call) => ({
    applyDetailInfos: tree(entriesFor(call, call.query.settleMonth), compared),
  }))
  read('/financeMonthSettlement/query/gePaymentStatisticsPage', (call) => {
    const paid = entriesFor(call, call.query.settleMonth).filter(({ kind }) => kind === 'paid')
    return {
      applyInfo: { totalAmount: sumAmounts(paid) },
      applyDetailInfos: tree(paid, (subjectNames, group) => ({ subjectNames, monthActualOutlay: sumAmounts(group) })),
    }
  })
}
