import { oneOf, perhaps, remark, suppliers } from '../fleet'
import { pageOf, type Kit, type Row } from '../kit'
import { amountOf, budgets, currencies, grouped, payments, type Budget, type BudgetLine, type Payment } from '../ledger'

const byShip = (lines: readonly BudgetLine[]) => grouped(lines, ({ ship }) => ship.vesselId)

const namesOf = ({ ship: { vesselName, vesselNameEn } }: BudgetLine): Row => ({ vesselName, vesselNameEn })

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
  byShip(lines).map(([, own]) => ({ ...namesOf(own[0]!), childList: own.map(orderOf) }))

const budgetRow = ({ no, month, prepared, department, firm, producer, lines }: Budget): Row => ({
  budgetNo: no,
  budgetMonth: month,
  deptId: department.deptId,
  deptName: department.deptName,
  companyKey: firm.constKey,
  companyValue: firm.constValue,
  totalMoney: amountOf(lines),
  currencyName: currencies[0]!.value,
  producerName: producer.name,
  makeDate: prepared,
  remarks: remark(),
  applyDetailInfos: byShip(lines).map(([objId, own]) => ({
    objId,
    objValue: own[0]!.ship.vesselName,
    moneyCount: amountOf(own),
    details: own.map(orderOf),
  })),
})

const inCurrency = (amount: number, { rate }: Payment['currency']) => Number((amount * rate).toFixed(2))

function paymentRow(payment: Payment): Row {
  const { no, budget, supplier, applicant, currency, applied, occurred, paid, lines } = payment
  const total = amountOf(lines)
  const [payTypeKey, payTypeValue] = oneOf([
    ['1', '电汇'],
    ['2', '支票'],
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
      ...namesOf(line),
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

/** What departments want to spend, and what suppliers ask for. */
export default function ({ resource, read, taskOf }: Kit) {
  /** Finance calls a bill's status by its name. */
  const withState = (row: Row): Row => ({
    ...row,
    approveStatus: '',
    approveStatusEn: '',
    status: row.statusName,
    statusEn: row.statusNameEn,
  })
  const asBill = ({ taskId, applyDetailInfos, ...row }: Row) => ({
    applyInfo: { ...withState(row), workFlowId: row.workflowId },
    applyDetailInfos,
    taskId,
  })

  const budgetRows = resource('/financeMonthBudget', {
    detail: 'query/getInfoById',
    rows: budgets.map(budgetRow),
    asDetail: asBill,
  })
  read('/financeMonthBudget/query/getPageByCondition', ({ query: { startMonth = '', endMonth, ...query } }) => {
    const inMonths = budgets.flatMap(({ month }, place) =>
      month >= startMonth && (!endMonth || month <= endMonth) ? [budgetRows[place]!] : [],
    )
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
  read('/financePaymentApply/query/getPageByCondition', (asked) => {
    const { vesselId, workDateStart = '', workDateEnd, ...query } = asked.query
    const found = payments.flatMap(({ lines, occurred }, place) => {
      const isInTime = occurred >= workDateStart && (!workDateEnd || occurred <= workDateEnd)
      const isForShip = !vesselId || lines.some(({ line }) => line.ship.vesselId === vesselId)
      return isInTime && isForShip ? [paymentRows[place]!] : []
    })
    const { records, total } = pageOf(found, query, 'planPayDate')
    return { records: records.map(withState), total }
  })
  const paymentLines: Row[] = payments.flatMap(({ lines }, place) => {
    const { billNo, supplierName, deptId, deptName, applicantName, workHappenDate, ...request } = paymentRows[place]!
    const supplierId = `S${1 + suppliers.findIndex(({ name }) => name === supplierName)}`
    const head = { billNo, supplierName, supplierId, deptId, deptName, applicantName, workHappenDate }
    return lines.map((_, index) => ({ ...(request.applyDetailInfos as Row[])[index], ...head }))
  })
  read('/financePaymentApply/query/getPaymentDetailByIdsForPage', (asked) => {
    const { detailIds, searchType: _, ...query } = asked.query
    const ids = detailIds?.split(',')
    return pageOf(paymentLines.filter(({ id }) => !ids || ids.includes(String(id))), query)
  })

  read('/financeBillOperateHis/query/getBillOperateHis', ({ query }) => taskOf(String(query.id))?.operations ?? [])
}
