/*
 * Declares the reads behind the settlement pages for invoices, demurrage, monthly freight and jet
 * fuel, and builds two menus from parameters. Both menus go through compParameterSelectList, and
 * the constCode in their params tells the server which code list is wanted.
 */
import { reads } from './call'
import { optionList } from './optionList'
import { compParameterSelectList } from './shared'

// Invoices to cargo owners

export const invoiceConfirmationGetPage = reads('/operationInvoiceConfirmation/query/selectPage')
export const invoiceConfirmationGetDetail = reads('/operationInvoiceConfirmation/query/selectDetail')
export const invoiceConfirmationGetStatusList = reads('/operationInvoiceConfirmation/query/getStatusList')

export const demurrageGetPage = reads('/operationDemurrageConfirmation/query/selectPage')
export const demurrageGetDetail = reads('/operationDemurrageConfirmation/query/selectDetail')

// Monthly freight

export const freightSettlementGetPage = reads('/operationFreightSettlementInfo/query/selectPage')
export const freightSettlementGetDetail = reads('/operationFreightSettlementInfo/query/selectDetail')
/** Demurrage has the same statuses. */
export const settlementGetStatusList = reads('/operationFreightSettlementInfo/query/getStatusList')

// Jet fuel

export const aviationFuelToBeSettledGetPage = reads('/operationAviationOilSettleSum/query/selectPage')
export const aviationFuelToBeSettledGetDetail = reads('/operationAviationOilSettleSum/query/selectDetail')
/**
 * AviationFuelToBeSettled passes this as `totals` next to its page call, and the line below that
 * list shows totalReceivablesSum.
 */
export const aviationFuelToBeSettledGetStatistics = reads('/operationAviationOilSettleSum/query/getStatistics')
export const aviationCoalRouteGetPage = reads('/operationAviationCoalRateInfo/query/selectPage')

export const businessTypeOptions = optionList(compParameterSelectList, {
  text: 'parameterValue',
  value: 'parameterKey',
  params: () => ({ constCode: 'OPERATION_TASK_BOOK_BUSINESS' }),
})

/**
 * `first` puts an entry for all owners before the real ones, which the business type menu doesn't
 * have. AviationCoalRoute uses this menu as a filter, where that entry lifts the restriction.
 */
export const cargoOwnerOptions = optionList(compParameterSelectList, {
  text: 'parameterValue',
  value: 'parameterKey',
  first: 'notice.noticeTypeAll',
  params: () => ({ constCode: 'OPERATION_TASK_BOOK_OWNER' }),
})
