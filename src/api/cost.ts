/*
 * Binds the reads behind monthly budgets, payment requests and the comparison of budget with
 * actual cost, and builds the pickers that go with them. A picker pairs one of these reads, or a
 * shared one, with a description of the row fields that give its text and value. Where it needs
 * more, the description adds a first entry or the parameters of the request. Nothing here writes.
 */
import { localized } from '@/lang'
import { userInfo } from '@/utils/session'
import { reads } from './call'
import { optionList, companyParams } from './optionList'
import {
  department,
  parameterCompanyParameterTenant,
  servicerMerchantInfoGetBankListByCondition,
  staffDeptListByCompId,
} from './shared'

// Monthly budgets

export const financeMonthBudgetGetPageByCondition = reads('/financeMonthBudget/query/getPageByCondition')
export const financeMonthBudgetGetInfoById = reads('/financeMonthBudget/query/getInfoById')
export const financeMonthBudgetGetFinanceMonthBudgetDetailByDetailIds = reads(
  '/financeMonthBudget/query/getFinanceMonthBudgetDetailByDetailIds',
)
export const financeMonthBudgetGetstatusList = reads('/financeMonthBudget/query/getstatusList')
export const monthBudgetStatusOptions = optionList(financeMonthBudgetGetstatusList, {
  text: 'value',
  value: 'key',
  // Gives no fields at all, so neither a company nor a `constCode` is added here.
  params: () => ({}),
})
export const financeBudgetSummaryGetListByCondition = reads('/financeBudgetSummary/query/getListByCondition')

// Payment requests

const flag = { text: localized('value'), value: 'flag' }

export const financePaymentApplyGetPageByCondition = reads('/financePaymentApply/query/getPageByCondition')
export const financePaymentApplyGetPaymentApplyById = reads('/financePaymentApply/query/getPaymentApplyById')
export const financePaymentApplyGetPaymentDetailByIdsForPage = reads(
  '/financePaymentApply/query/getPaymentDetailByIdsForPage',
)
export const financePaymentApplyGetStatus = reads('/financePaymentApply/query/getStatus')
/**
 * This picker and the next two share `flag`: the text comes from `value` through `localized`,
 * while the value is the row's `flag`.
 */
export const paymentStatusOptions = optionList(financePaymentApplyGetStatus, flag)
export const financePaymentApplyGetApplicantName = reads('/financePaymentApply/query/getApplicantName')
export const paymentApplicantOptions = optionList(financePaymentApplyGetApplicantName, flag)
export const financePaymentApplyGetOriginalCurrency = reads('/financePaymentApply/query/getOriginalCurrency')
export const originalCurrencyOptions = optionList(financePaymentApplyGetOriginalCurrency, flag)
export const payTypeOptions = optionList(parameterCompanyParameterTenant, {
  text: localized('parameterValue'),
  value: 'parameterKey',
  // `constCode` selects the list. The request goes to the same endpoint as the lists in
  // `codes.ts`, but not through the cache there.
  params: () => ({ ...companyParams(), constCode: 'PAY_TYPE' }),
})

// Budget against actual cost

export const financeMonthSettlementGetMonthSettlementPage = reads(
  '/financeMonthSettlement/query/getMonthSettlementPage',
)
export const financeMonthSettlementGePaymentStatisticsPage = reads(
  '/financeMonthSettlement/query/gePaymentStatisticsPage',
)

// Shared by all of them

export const financeBillOperateHisGetBillOperateHis = reads('/financeBillOperateHis/query/getBillOperateHis')
export const financeParameterGetListByCondition = reads('/financeParameter/query/getListByCondition')
export const financeCompanyOptions = optionList(financeParameterGetListByCondition, {
  text: localized('constValue'),
  value: 'constKey',
  // Because this is a function, the company is looked up when the parameters are needed, not when
  // the module loads.
  params: () => ({ ...companyParams(), constCode: 'CNAME_MANAGE' }),
})
export const servicerOptions = optionList(servicerMerchantInfoGetBankListByCondition, {
  text: 'servicerName',
  value: 'servicerId',
  first: 'common.all',
  // The flag is the string "1", which arrives in the query as `enabled=1`.
  params: () => ({ enabled: '1' }),
})
/**
 * The shared `department` fields are spread first, so `first` and `params` below take precedence
 * over any it has.
 */
export const financeDeptOptions = optionList(staffDeptListByCompId, {
  ...department,
  first: 'cost.monthlyBudget.allDept',
  // An empty `vesselBankFlag` is still sent, as `vesselBankFlag=`, whereas an undefined one is
  // left out of the query.
  params: () => ({ ...companyParams(), vesselBankFlag: userInfo().vesselBankFlag }),
})
