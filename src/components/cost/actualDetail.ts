import { financeDeptOptions, financePaymentApplyGetPaymentDetailByIdsForPage, servicerOptions } from '@/api/cost'
import { beside } from '@/shared/cells/lines'
import { valueOf } from '@/shared/cells/values'
import { menu, search } from '@/shared/lists/filters'
import { recordList } from '@/shared/lists/recordList'
import { formattedAmount } from './amounts'

/** The payment request lines behind an amount of the comparison: costs incurred ("1"), or payments made ("2"). */
export const actualDetail = recordList(({ detailIds, searchType }) => ({
  title:
    searchType === '2'
      ? 'cost.comparisonMonthly.actualExpenditureDetail'
      : 'cost.comparisonMonthly.actualOccurrenceDetail',
  fetchPage: financePaymentApplyGetPaymentDetailByIdsForPage,
  query: { detailIds, searchType },
  filters: [
    search('cost.comparisonMonthly.placeHolder', { initial: {} }),
    menu('deptId', financeDeptOptions),
    menu('supplierId', servicerOptions),
  ],
  card: {
    title: ['cost.comparisonMonthly.paymentRequestNo', 'billNo'],
    colon: '：',
    lines: [
      ['cost.monthlyBudget.subjectName', 'subjectNames'],
      ['cost.paymentRequest.Payee', 'supplierName'],
      [
        'cost.comparisonMonthly.applyDeptPeople',
        (payment) => `${valueOf(payment, 'deptName')}/${valueOf(payment, 'applicantName')}`,
      ],
      beside(['common.vessel', 'vesselName'], ['cost.paymentRequest.businessDate', 'workHappenDate']),
      ['cost.comparisonMonthly.costMoney', formattedAmount('currentCurrencyAmount')],
      ['cost.paymentRequest.payExplain', 'paymentInstructions'],
    ],
  },
}))
