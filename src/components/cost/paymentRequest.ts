/*
 * Describes the list of payment requests and the screen of a single one. The list opens the detail
 * by the name paymentRequestDetail. There, transform flattens the response and gives every payment
 * the bill's currency, after which the payment tab shows one panel per payment above the totals.
 * Amounts in the original currency take its name from the record, those of the company from
 * companyCurrency. If the request has a budget number, a link hands the budget's lines over as
 * "ships", the field by which budgetLines groups them; without a budget number the link has no
 * target.
 */
import type { Data } from '@/api/call'
import {
  financeCompanyOptions,
  financePaymentApplyGetPageByCondition,
  financePaymentApplyGetPaymentApplyById,
  originalCurrencyOptions,
  paymentApplicantOptions,
  paymentStatusOptions,
  payTypeOptions,
} from '@/api/cost'
import { shipOptions, userSideDeptOptions } from '@/api/shared'
import { t } from '@/lang'
import { companyCurrency, inCurrency } from '@/shared/cells/amounts'
import { beside, labelled } from '@/shared/cells/lines'
import { yesNo } from '@/shared/cells/values'
import { childPanels, type FiguresPanel } from '@/shared/figures/panels'
import { chips, dateRange, menu, search } from '@/shared/lists/filters'
import { recordList } from '@/shared/lists/recordList'
import { recordDetail } from '@/shared/records/recordDetail'
import { filesCell, cells, heading, linkCell, remark, totals } from '@/shared/records/sections'
import { isCode } from '@/utils/isCode'
import { moneyFormat, toNumber } from '@/utils/numbers'
import { formattedAmount, originalCurrency, ungroupedAmount } from './amounts'
import { billApprovalButtons, billHistory, billQueueFilter, billState } from './bills'

/**
 * The latest applications come first. The card names originalTotal, which is declared further
 * down: this works because function declarations are hoisted, whereas a const arrow function in
 * its place would throw as soon as the module loads. The queue filter and the state are the ones
 * that monthly budgets use, so a change to them in the shared settings shows in both lists.
 */
export const paymentRequestList = recordList({
  title: 'cost.fun.paymentRequest',
  fetchPage: financePaymentApplyGetPageByCondition,
  query: { orderColunm: 'applyDate', order: 'descending' },
  filters: [
    search('cost.paymentRequest.placeHolder'),
    billQueueFilter,
    menu('vesselId', shipOptions),
    chips('deptId', 'cost.paymentRequest.dept', userSideDeptOptions),
    chips('companyKey', 'cost.monthlyBudget.compName', financeCompanyOptions, { initial: {} }),
    chips('payTypeKey', 'cost.paymentRequest.paymentMethod', payTypeOptions),
    chips('applicantId', 'cost.paymentRequest.applicant', paymentApplicantOptions, { initial: {} }),
    chips('originalCurrencyKey', 'cost.paymentRequest.originalCurrency', originalCurrencyOptions),
    chips('status', 'cost.paymentRequest.status', paymentStatusOptions, { initial: {} }),
    dateRange('workDateStart', 'workDateEnd', 'cost.paymentRequest.businessDate', { initial: {} }),
    dateRange('planPayDateStart', 'planPayDateEnd', 'cost.paymentRequest.planPayTime'),
  ],
  card: {
    // The title is a finished text with its own label, so it brings its own separator: a plain
    // ":", unlike the full-width colon set for the card.
    title: (request) => labelled(request, ['cost.paymentRequest.Payee', 'supplierName'], ':'),
    colon: '：',
    lines: [
      ['cost.paymentRequest.applyNo', 'billNo'],
      beside(['cost.paymentRequest.applyDept', 'deptName'], ['cost.paymentRequest.paymentMethod', 'payTypeValue']),
      beside(['cost.paymentRequest.applicant', 'applicantName'], ['cost.paymentRequest.applyDate', 'applyDate']),
      ['cost.paymentRequest.originalMoney', originalTotal],
      ['cost.paymentRequest.planPayDate', 'planPayDate'],
      ['cost.paymentRequest.payRemarks', 'remark'],
    ],
    status: ['cost.paymentRequest.status', billState],
  },
  opens: 'paymentRequestDetail',
})

/** On a card, a total of 0 is shown as an amount and not as "--". */
function originalTotal(request: Data): string | undefined {
  // Null and undefined become '', so one comparison covers a missing and an empty total. The
  // operator ?? leaves 0 alone, whereas || would turn it into '' and hide it.
  const total = request.originalCurrencyTotal ?? ''
  // A total of 100 in USD reads "100.00USD". The formatter formattedAmount can't be used here,
  // because it tests whether the amount is truthy and so treats 0 as missing.
  return total === '' ? undefined : inCurrency(moneyFormat(total), originalCurrency(request))
}

/**
 * What one payment shows when its panel is used by the detail below. Every cell reads from the
 * payment and not from the bill, so originalCurrency only finds a currency because transform has
 * copied it there. The amount in the original currency has separators, such as "1,234.50USD", and
 * that of the company has none, such as "1234.50CNY". Keep this const above paymentRequestDetail,
 * which passes it to childPanels while the module loads.
 */
const paymentPanel: FiguresPanel = {
  title: ['cost.paymentRequest.ship', 'vesselName'],
  // The text depends on whether the panel is open. It is looked up inside the function, so it is
  // in the language in use when the function runs.
  aside: (_, open) => t(open ? 'crewManage.library.up' : 'crewManage.library.down'),
  sections: [
    cells([
      ['cost.paymentRequest.subject', 'subjectNames'],
      ['cost.paymentRequest.originalMoney', formattedAmount('originalCurrencyAmount', originalCurrency)],
      ['cost.paymentRequest.organiCurrMoney', ungroupedAmount('currentCurrencyAmount', companyCurrency)],
      ['cost.paymentRequest.settlementType', 'settlementTypeValue'],
      ['cost.paymentRequest.payExplain', 'paymentInstructions'],
      ['cost.paymentRequest.invoiceNo', 'invoiceNumber'],
    ]),
    heading('cost.paymentRequest.payee'),
    cells([
      ['cost.paymentRequest.name', 'payeeName'],
      ['cost.paymentRequest.swift', 'payeeSwift'],
      ['cost.paymentRequest.place', 'payeeAddress'],
    ]),
    heading('cost.paymentRequest.beneficiaryBank'),
    cells([
      ['cost.paymentRequest.accountNo', 'receivingBankAccount'],
      ['cost.paymentRequest.nationality', 'accountNationValue'],
      ['cost.paymentRequest.bankOfDeposit', 'receivingBankName'],
      ['cost.paymentRequest.place', 'receivingAddress'],
    ]),
  ],
}

/** Opens the budget lines that cover the payment. */
const budgetLink = linkCell(
  'cost.paymentRequest.budgetNo',
  () => t('cost.paymentRequest.clickSeeDetails'),
  ({ budgetNo, monthBudget }) =>
    budgetNo ? { name: 'budgetDetails', handOver: { ships: monthBudget?.monthBudgetDetailList ?? [] } } : undefined,
)

/** What a supplier is to be paid, for which ships, and to which account. */
export const paymentRequestDetail = recordDetail({
  title: 'cost.paymentRequest.paymentRequestDl',
  fetchRecord: financePaymentApplyGetPaymentApplyById,
  // Moves the bill's fields to the top level, keeps taskId from beside them, and renames the lines
  // to payments, the field that childPanels reads. Each line gets the bill's currency, which
  // overrides one of its own because it follows the spread. With USD on the bill, a line of 100
  // reads "100.00USD"; without the copy it would read "100.00". If the response has no lines,
  // payments is undefined.
  transform: ({ applyInfo, applyDetailInfos, taskId }: Data) => ({
    ...applyInfo,
    taskId,
    payments: applyDetailInfos?.map((line: Data) => ({
      ...line,
      originalCurrencyValue: applyInfo?.originalCurrencyValue,
    })),
  }),
  histories: billHistory,
  approvalButtons: billApprovalButtons,
  namedBy: ['supplierName', 'applyDate'],
  tabs: [
    {
      title: 'wb.common.basicInfo',
      sections: [
        cells([
          ['cost.paymentRequest.compName', 'companyName'],
          ['cost.paymentRequest.dept', 'deptName'],
          [
            'cost.paymentRequest.applyPepole',
            ({ applicantName, applicantRoleName }) =>
              applicantName ? `${applicantName}-${applicantRoleName ?? ''}` : undefined,
          ],
          ['cost.paymentRequest.applyDate', 'applyDate'],
          ['cost.paymentRequest.billType', 'applyType'],
          ['cost.paymentRequest.supplierFullName', 'supplierName'],
          ['cost.paymentRequest.isIncludedCost', yesNo(({ costFlag }) => isCode(costFlag, '1'))],
          ['cost.paymentRequest.isWithinBudget', yesNo(({ budgetFlag }) => budgetFlag)],
        ]),
        budgetLink,
        cells([
          ['cost.paymentRequest.originalCurrency', 'originalCurrencyValue'],
          [
            'cost.paymentRequest.organizationRate',
            (request) =>
              toNumber(request.currentCurrencyRate)
                ? `1${companyCurrency()}=${request.currentCurrencyRate}${originalCurrency(request)}`
                : undefined,
          ],
          ['cost.paymentRequest.businessDate', 'workHappenDate'],
          ['cost.paymentRequest.planPayDate', 'planPayDate'],
          ['cost.paymentRequest.actualPayDate', 'actualPayDate'],
          ['cost.paymentRequest.brokerageBearType', 'servicefeePayValue'],
          ['cost.paymentRequest.paymentMethod', 'payTypeValue'],
          ['cost.paymentRequest.paymentProportion', ({ payTypeRate }) => (payTypeRate ? `${payTypeRate}%` : undefined)],
        ]),
        remark('remark', 'cost.paymentRequest.remarks'),
        filesCell('appendixFileUrls', 'cost.paymentRequest.file'),
      ],
    },
    {
      title: 'cost.paymentRequest.payInfo',
      sections: [childPanels('payments', paymentPanel, 1)],
      foot: totals([
        ['cost.paymentRequest.totalOriginal', formattedAmount('originalCurrencyTotal', originalCurrency)],
        ['cost.paymentRequest.OCTotalAmount', formattedAmount('currentCurrencyTotal', companyCurrency)],
      ]),
    },
  ],
})
