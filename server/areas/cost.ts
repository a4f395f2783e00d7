/*
 * Converts the budgets and payments of the ledger into records for the finance pages and registers
 * both as resources with approval. Row functions compute totals from the lines, group lines by
 * ship and fill in details such as the payment method. Lists and details then pass through shared
 * converters, which give finance records their own form of status and split a bill into head and
 * lines. Two further calls find single lines by id across all bills, which the summaries of costs
 * need.
 */
import { daysFromToday, oneOf, perhaps, suppliers } from '../firm/fleet'
import {
  budgets,
  currencies,
  groupBy,
  payments,
  producers,
  sumAmounts,
  type Budget,
  type BudgetLine,
  type Payment,
} from '../firm/ledger'
import { formatMoney } from '../firm/money'
import type { Kit, Row } from '../kit'
import { pageOf, since, until } from '../pages'

/**
 * Gives pairs of a ship id and its lines. The callers read the ship's name from the first line of
 * a group, so a group must not be empty.
 */
const byShip = (lines: readonly BudgetLine[]) => groupBy(lines, ({ ship }) => ship.vesselId)

const namesOf = ({ ship: { vesselName, vesselNameEn } }: BudgetLine): Row => ({ vesselName, vesselNameEn })

/**
 * Shows only the last, most detailed part of the subject. The currency is the first in the list
 * for every line, because budgets are kept in that one.
 */
const orderOf = ({ id, subject, supplier, orderNo, ordered, amount }: BudgetLine): Row => ({
  id,
  subjectName: subject.at(-1),
  orderNo,
  supplierName: supplier,
  detailDate: ordered,
  budgetCurrency: currencies[0]!.value,
  currencyAmount: formatMoney(amount),
  detailDescribe: amount > 40_000 ? '按季度框架协议采购' : '',
})

/** Budget lines grouped by ship. */
const linesByShip = (lines: readonly BudgetLine[]) =>
  byShip(lines).map(([, shipLines]) => ({ ...namesOf(shipLines[0]!), childList: shipLines.map(orderOf) }))

/**
 * The total and the sums per ship come from the same lines, so the latter add up to the former.
 */
const budgetRow = ({ no, month, prepared, department, firm, producer, lines }: Budget): Row => ({
  budgetNo: no,
  budgetMonth: month,
  deptId: department.deptId,
  deptName: department.deptName,
  companyKey: firm.constKey,
  companyValue: firm.constValue,
  totalMoney: sumAmounts(lines),
  currencyName: currencies[0]!.value,
  producerName: producer.name,
  makeDate: prepared,
  remarks: oneOf(['', '', '坞修费用按合同进度支付，未列入本月预算。']),
  applyDetailInfos: byShip(lines).map(([objId, shipLines]) => ({
    objId,
    objValue: shipLines[0]!.ship.vesselName,
    moneyCount: sumAmounts(shipLines),
    details: shipLines.map(orderOf),
  })),
})

/**
 * The rate is the number of foreign units for one unit of the ledger's currency: 1250.50 at a rate
 * of 0.14 gives 175.07. The total is converted separately from the lines, so the rounded lines may
 * differ from it by a few cents.
 */
const inCurrency = (amount: number, { rate }: Payment['currency']) => Number((amount * rate).toFixed(2))

function paymentRow(payment: Payment): Row {
  const { no, budget, supplier, isBudgeted, currency, applied, occurred, planned, paid, lines } = payment
  const total = sumAmounts(lines)
  // Decides the payment method, the country and the bank code of the payee. Payments in other
  // foreign currencies still count as domestic here, but their rate differs from 1, so they get a
  // bank code as well.
  const isAbroad = currency.flag === 'SGD'
  // Payments abroad go by transfer whatever the amount. At home the limit is exclusive: exactly
  // 30,000 is still paid by cheque.
  const [payTypeKey, payTypeValue] = isAbroad || total > 30_000 ? ['1', '电汇'] : ['2', '支票']
  // Taken from the budget even if the payment wasn't budgeted; `isBudgeted` only decides whether
  // the budget number is shown. The applicant's id is the position in `producers`, found by
  // identity, so the budget must hold the same object as that list.
  const { producer, department, firm } = budget
  return {
    billNo: no,
    companyKey: firm.constKey,
    companyName: firm.constValue,
    deptId: department.deptId,
    deptName: department.deptName,
    applicantId: `P${producers.indexOf(producer as (typeof producers)[number]) + 1}`,
    applicantName: producer.name,
    applicantRoleName: producer.role,
    applyDate: applied,
    applyType: '付款申请单',
    supplierName: supplier,
    costFlag: '1',
    budgetFlag: isBudgeted,
    budgetNo: isBudgeted ? budget.no : '',
    monthBudget: { monthBudgetDetailList: linesByShip(lines.map(({ line }) => line)) },
    originalCurrencyKey: currency.flag,
    originalCurrencyValue: currency.value,
    currentCurrencyRate: currency.rate,
    workHappenDate: occurred,
    planPayDate: planned,
    actualPayDate: paid ?? '',
    servicefeePayValue: oneOf(['付款方承担', '收款方承担']),
    payTypeKey,
    payTypeValue,
    payTypeRate: 100,
    remark: oneOf([
      '',
      '发票已收到，与订单核对无误。',
      '按合同约定，供应商在发票开出后三十天内收款；请在月底前支付，以免影响下月供货。发票和验收单的扫描件见附件，原件已交财务部。',
    ]),
    appendixFileUrls: oneOf(['F1,F2,F3', 'F2', '']),
    originalCurrencyTotal: inCurrency(total, currency),
    currentCurrencyTotal: total,
    applyDetailInfos: lines.map(({ id, line, amount }) => ({
      id,
      ...namesOf(line),
      subjectNames: line.subject.join('-'),
      originalCurrencyAmount: inCurrency(amount, currency),
      currentCurrencyAmount: amount,
      settlementTypeValue: payTypeValue,
      paymentInstructions: `${line.subject.at(-1)}，订单${line.orderNo}`,
      invoiceNumber: perhaps(`INV${line.orderNo.slice(2)}`),
      payeeName: supplier,
      payeeSwift: isAbroad ? 'BKCHSGSG' : currency.rate === 1 ? '' : 'BKCHCNBJ300',
      payeeAddress: perhaps('港口路88号'),
      receivingBankAccount: `6222 0210 ${line.orderNo.slice(-8, -4)} ${line.orderNo.slice(-4)}`,
      accountNationValue: isAbroad ? '新加坡' : '中国',
      receivingBankName: '中国银行',
      receivingAddress: perhaps('滨海大道1号'),
    })),
  }
}

/** Budgets of the departments, and payments to suppliers. */
export default function ({ resource, read, historyOf }: Kit) {
  /** In finance records, `status` is the name of the status, not its code. */
  const withState = (row: Row): Row => ({
    ...row,
    approveStatus: '',
    approveStatusEn: '',
    status: row.statusName,
    statusEn: row.statusNameEn,
  })
  // Moves the lines and the task id out of the row and next to the head. The head has the workflow
  // id under two spellings, `workflowId` from the row and `workFlowId` added here.
  const asBill = ({ taskId, applyDetailInfos, ...row }: Row) => ({
    applyInfo: { ...withState(row), workFlowId: row.workflowId },
    applyDetailInfos,
    taskId,
  })

  // `progress` compares a month with a full date as text. A month is the beginning of each of its
  // dates and sorts before them, so the current month already counts as begun.
  resource('/financeMonthBudget', {
    page: 'query/getPageByCondition',
    detail: 'query/getInfoById',
    queueParam: 'searchType',
    dateField: 'makeDate',
    periodParams: ['startDate', 'endDate'],
    customFilters: { startMonth: since('budgetMonth'), endMonth: until('budgetMonth') },
    // Budgets are approved before their month begins.
    progress: ({ budgetMonth }) => (String(budgetMonth) <= daysFromToday() ? 'done' : undefined),
    rows: budgets.map(budgetRow),
    asRow: withState,
    asDetail: asBill,
  })
  read('/financeMonthBudget/query/getFinanceMonthBudgetDetailByDetailIds', ({ query }) => {
    // Searches the lines of all budgets, as the ids may come from several. Without `budgetIds`
    // every line is returned.
    const ids = query.budgetIds?.split(',')
    return linesByShip(budgets.flatMap(({ lines }) => lines.filter(({ id }) => !ids || ids.includes(id))))
  })

  const paymentRows = resource('/financePaymentApply', {
    page: 'query/getPageByCondition',
    detail: 'query/getPaymentApplyById',
    queueParam: 'searchType',
    dateField: 'applyDate',
    customFilters: {
      // The rows carry ship names but no ship ids, so the payment is looked up again by its
      // number. One line for the ship is enough for a match.
      vesselId: ({ billNo }, id) => payments.find(({ no }) => no === billNo)!.lines.some(({ line }) => line.ship.vesselId === id),
      workDateStart: since('workHappenDate'),
      workDateEnd: until('workHappenDate'),
    },
    // Unpaid payments have an empty string here, set in `paymentRow`, and so don't count as done.
    progress: ({ actualPayDate }) => (actualPayDate ? 'done' : undefined),
    rows: payments.map(paymentRow),
    asRow: withState,
    asDetail: asBill,
  })
  // Built once at startup, with the fields of the bill repeated on each of its lines. It pairs
  // payments and rows by position, so `paymentRows` must still be in the order of `payments` at
  // this point.
  const paymentLines: Row[] = payments.flatMap(({ lines }, place) => {
    const { billNo, supplierName, deptId, deptName, applicantName, workHappenDate, ...request } = paymentRows[place]!
    // Ids count from 1 in the order of the supplier list, so the first supplier is S1.
    const supplierId = `S${1 + suppliers.findIndex(({ name }) => name === supplierName)}`
    const head = { billNo, supplierName, supplierId, deptId, deptName, applicantName, workHappenDate }
    return lines.map((_, index) => ({ ...(request.applyDetailInfos as Row[])[index], ...head }))
  })
  // Payment is recorded for a whole bill, so all its lines enter the set together.
  const paidLines = new Set<unknown>(payments.filter(({ paid }) => paid).flatMap(({ lines }) => lines.map(({ id }) => id)))
  read('/financePaymentApply/query/getPaymentDetailByIdsForPage', (call) => {
    // The two parameters are used up here, and only the rest of the query goes on to `pageOf`.
    const { detailIds, searchType, ...query } = call.query
    const ids = detailIds?.split(',')
    const lines = paymentLines.filter(({ id }) => !ids || ids.includes(String(id)))
    // Type 2 asks for paid lines. Return nothing if one of them hasn't been paid.
    if (searchType === '2' && lines.some(({ id }) => !paidLines.has(id))) return undefined
    return pageOf(lines, query)
  })

  // Reads the same history as the general call in `core.ts`, under the address that finance pages
  // use.
  read('/financeBillOperateHis/query/getBillOperateHis', ({ query }) => historyOf(query.id, 'operations'))
}
