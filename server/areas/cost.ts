import { oneOf, perhaps, remark, suppliers } from '../fleet'
import { pageOf, type Kit, type Row } from '../kit'
import { budgets, currencies, payments, type Budget, type BudgetLine, type Payment } from '../ledger'

const sum = (amounts: number[]) => amounts.reduce((total, amount) => total + amount, 0)
const grouped = <Item>(items: readonly Item[], groupOf: (item: Item) => string) =>
  [...new Set(items.map(groupOf))].map((name) => [name, items.filter((item) => groupOf(item) === name)] as const)

const byShip = (lines: readonly BudgetLine[]) => grouped(lines, ({ ship }) => ship.vesselId)

const orderOf = ({ id, subject, supplier, orderNo, ordered, amount }: BudgetLine): Row => ({
  id,
  subjectName: subject.at(-1),
  orderNo,
  supplierName: supplier,
  detailDate: ordered,
  budgetCurrency: currencies[0]!.value,
  currencyAmount: amount,
  detailDescribe: amount > 40_000 ? '按季度框架协议采购' : '',
})

/** The lines of budgets under the ships for which they are. */
const linesByShip = (lines: readonly BudgetLine[]) =>
  byShip(lines).map(([, own]) => ({ vesselName: own[0]!.ship.vesselName, childList: own.map(orderOf) }))

const budgetRow = ({ no, month, prepared, department, firm, producer, lines }: Budget): Row => ({
  budgetNo: no,
  budgetMonth: month,
  deptId: department.deptId,
  deptName: department.deptName,
  companyKey: firm.constKey,
  companyValue: firm.constValue,
  totalMoney: sum(lines.map(({ amount }) => amount)),
  currencyName: currencies[0]!.value,
  producerName: producer.name,
  makeDate: prepared,
  remarks: remark(),
  applyDetailInfos: byShip(lines).map(([objId, own]) => ({
    objId,
    objValue: own[0]!.ship.vesselName,
    moneyCount: sum(own.map(({ amount }) => amount)),
    details: own.map(orderOf),
  })),
})

const inCurrency = (amount: number, { rate }: Payment['currency']) => Number((amount * rate).toFixed(2))

function paymentRow(payment: Payment): Row {
  const { no, budget, supplier, applicant, currency, applied, occurred, paid, lines } = payment
  const total = sum(lines.map(({ amount }) => amount))
  const [payTypeKey, payTypeValue] = oneOf([
    ['1', '供应商付款'],
    ['2', '港口使费'],
  ])
  const { producer, department, firm } = budget
  return {
    billNo: no,
    companyKey: firm.constKey,
    companyName: firm.constValue,
    deptId: department.deptId,
    deptName: department.deptName,
    applicantId: `P${applicant + 1}`,
    applicantName: producer.name,
    applicantRoleName: producer.role,
    applyDate: applied,
    applyType: '付款申请单',
    supplierName: supplier,
    costFlag: '1',
    budgetFlag: applicant !== 4,
    budgetNo: applicant === 4 ? '' : budget.no,
    monthBudget: { monthBudgetDetailList: linesByShip(lines.map(({ line }) => line)) },
    originalCurrencyKey: currency.flag,
    originalCurrencyValue: currency.value,
    currentCurrencyRate: currency.rate,
    workHappenDate: occurred,
    planPayDate: applied,
    actualPayDate: paid ?? '',
    servicefeePayValue: oneOf(['付款方承担', '收款方承担']),
    payTypeKey,
    payTypeValue,
    payTypeRate: oneOf([30, 100, 100]),
    remark: remark(),
    appendixFileUrls: oneOf(['F1,F2,F3', 'F2', '']),
    originalCurrencyTotal: inCurrency(total, currency),
    currentCurrencyTotal: total,
    applyDetailInfos: lines.map(({ id, line, amount }) => ({
      id,
      vesselName: line.ship.vesselName,
      subjectNames: line.subject.join('-'),
      originalCurrencyAmount: inCurrency(amount, currency),
      currentCurrencyAmount: amount,
      settlementTypeValue: '电汇',
      paymentInstructions: `${line.subject.at(-1)}，订单${line.orderNo}`,
      invoiceNumber: perhaps(`INV${line.orderNo.slice(2)}`),
      payeeName: supplier,
      payeeSwift: currency.rate === 1 ? '' : 'BKCHCNBJ300',
      payeeAddress: perhaps('港口路88号'),
      receivingBankAccount: `6222 0210 ${line.orderNo.slice(-8, -4)} ${line.orderNo.slice(-4)}`,
      accountNationValue: currency.flag === 'SGD' ? '新加坡' : '中国',
      receivingBankName: '中国银行',
      receivingAddress: perhaps('滨海大道1号'),
    })),
  }
}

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

const entries: Entry[] = [
  ...budgets.flatMap(({ month, firm, lines }) => lines.map((line) => entry('budgeted', line.id, firm.constKey, month, line))),
  ...payments.flatMap(({ budget, occurred, paid, lines }) =>
    lines.flatMap(({ id, line, amount }) => [
      entry('occurred', id, budget.firm.constKey, occurred, line, amount),
      ...(paid ? [entry('paid', id, budget.firm.constKey, paid, line, amount)] : []),
    ]),
  ),
]

function entry(kind: Entry['kind'], id: string, companyKey: string, date: string, line: BudgetLine, amount = line.amount): Entry {
  return { kind, id, companyKey, vesselId: line.ship.vesselId, month: date.slice(0, 7), subject: line.subject, amount }
}

/** A tree of subjects, each made of all that belongs under it. */
function tree(list: Entry[], show: (name: string, own: Entry[]) => Row, level = 0): Row[] {
  const deeper = list.filter(({ subject }) => subject[level])
  return grouped(deeper, ({ subject }) => subject[level]!).map(([name, own]) => ({
    ...show(name, own),
    children: tree(own, show, level + 1),
  }))
}

const amountOf = (list: Entry[]) => sum(list.map(({ amount }) => amount))
const entriesFor = ({ companyKey, vesselId }: Record<string, string>, month = '') =>
  entries.filter(
    (one) =>
      (!companyKey || one.companyKey === companyKey) && (!vesselId || one.vesselId === vesselId) && one.month.startsWith(month),
  )

function compared(subjectNames: string, own: Entry[]): Row {
  const [budgeted, occurred, paid] = (['budgeted', 'occurred', 'paid'] as const).map((kind) =>
    own.filter((one) => one.kind === kind),
  ) as [Entry[], Entry[], Entry[]]
  const ids = (list: Entry[]) => list.map(({ id }) => id).join(',')
  return {
    subjectNames,
    monthBudgetMoney: amountOf(budgeted),
    monthActualPay: amountOf(occurred),
    monthActualOutlay: amountOf(paid),
    monthSurplus: amountOf(budgeted) - amountOf(paid),
    monthPercent: budgeted.length ? Number(((100 * amountOf(paid)) / amountOf(budgeted)).toFixed(2)) : 0,
    budgetIds: ids(budgeted),
    paymentIds: ids(occurred),
    paymentOutIds: ids(paid),
  }
}

/** What the firm wants to spend, what it is asked for, and what it has paid: all figures come from one ledger. */
export default function ({ resource, read, taskOf }: Kit) {
  /** Finance calls a bill's status by its name. */
  const withState = (row: Row): Row => ({ ...row, approveStatus: '', approveStatusEn: '', status: row.statusName, statusEn: row.statusNameEn })
  const asBill = ({ taskId, applyDetailInfos, ...row }: Row) => ({
    applyInfo: { ...withState(row), workFlowId: row.workflowId },
    applyDetailInfos,
    taskId,
  })

  const budgetRows = resource('/financeMonthBudget', { detail: 'query/getInfoById', rows: budgets.map(budgetRow), asDetail: asBill })
  read('/financeMonthBudget/query/getPageByCondition', ({ query: { startMonth = '', endMonth, ...query } }) => {
    const inMonths = budgetRows.filter(({ budgetMonth }) => String(budgetMonth) >= startMonth && (!endMonth || String(budgetMonth) <= endMonth))
    const { records, total } = pageOf(inMonths, query, 'makeDate')
    return { records: records.map(withState), total }
  })
  read('/financeMonthBudget/query/getFinanceMonthBudgetDetailByDetailIds', ({ query }) => {
    const ids = query.budgetIds?.split(',')
    return linesByShip(budgets.flatMap(({ lines }) => lines.filter(({ id }) => !ids || ids.includes(id))))
  })

  const paymentRows = resource('/financePaymentApply', {
    detail: 'query/getPaymentApplyById',
    rows: payments.map(paymentRow),
    asDetail: (row) => asBill({ ...row, actualPayDate: row.state === 'done' ? row.actualPayDate : '' }),
  })
  read('/financePaymentApply/query/getPageByCondition', ({ query: { vesselId, workDateStart, workDateEnd, ...query } }) => {
    const found = payments.flatMap(({ lines }, place) =>
      !vesselId || lines.some(({ line }) => line.ship.vesselId === vesselId) ? [paymentRows[place]!] : [],
    )
    const inTime = pageOf(found, { ...(workDateStart && { workDateStart }), ...(workDateEnd && { workDateEnd }), pageSize: '1000' }, 'workHappenDate')
    const { records, total } = pageOf(inTime.records, query, 'planPayDate')
    return { records: records.map(withState), total }
  })
  const paymentLines: Row[] = payments.flatMap(({ lines }, place) => {
    const { billNo, supplierName, deptId, deptName, applicantName, workHappenDate, applyDetailInfos } = paymentRows[place]!
    const supplierId = `S${1 + suppliers.findIndex(({ name }) => name === supplierName)}`
    return lines.map((_, index) => ({
      ...(applyDetailInfos as Row[])[index],
      ...{ billNo, supplierName, supplierId, deptId, deptName, applicantName, workHappenDate },
    }))
  })
  read('/financePaymentApply/query/getPaymentDetailByIdsForPage', ({ query: { detailIds, searchType: _type, ...query } }) => {
    const ids = detailIds?.split(',')
    return pageOf(paymentLines.filter(({ id }) => !ids || ids.includes(String(id))), query)
  })

  read('/financeBudgetSummary/query/getListByCondition', ({ query }) => {
    const found = entriesFor(query, query.budgetMonth).filter(({ kind }) => kind === 'budgeted')
    return {
      subjects: found.length ? [{ oneMoneyCount: amountOf(found) }] : [],
      summary: tree(found, (subjectName, own) => ({ subjectName, moneyCount: amountOf(own) })),
    }
  })
  read('/financeMonthSettlement/query/getMonthSettlementPage', ({ query }) => ({
    applyDetailInfos: tree(entriesFor(query, query.settleMonth), compared),
  }))
  read('/financeMonthSettlement/query/gePaymentStatisticsPage', ({ query }) => {
    const paid = entriesFor(query, query.settleMonth).filter(({ kind }) => kind === 'paid')
    return {
      applyInfo: { totalAmount: amountOf(paid) },
      applyDetailInfos: tree(paid, (subjectNames, own) => ({ subjectNames, monthActualOutlay: amountOf(own) })),
    }
  })

  read('/financeBillOperateHis/query/getBillOperateHis', ({ query }) => taskOf(String(query.id))?.operations ?? [])
}
