/*
 * Defines the reads for budgets, plans, port charges and operating statistics, together with the
 * year, month and status lists that filter them. Resources with the usual paths go through the
 * helpers of `records`; the others pass their full path to `reads`. A list function takes one of
 * these calls, runs it with the user's company unless `params` says otherwise, and maps the rows
 * to options in the server's order. Most lists are returned at once and filled later, but the
 * years of the statistical analysis come as a promise.
 */
import { reads } from '../call'
import { asyncOptionList, optionList } from '../optionList'
import { oneRecord, pages, statuses, statusOptions } from './records'

// Budgets

export const operationBudgetIncomeInfoGetPageByCondition = pages('operationBudgetIncomeInfo')
export const operationBudgetIncomeInfoFindInfoById = oneRecord('operationBudgetIncomeInfo')
export const operationBudgetIncomeInfoYearSearch = reads('/operationBudgetIncomeInfo/yearSearch')
/**
 * Text and value come from the same field, so a row `{ years: 2024 }` gives the text '2024' and
 * the value 2024. Without `first`, the list is empty until the answer arrives and stays empty if
 * the request fails.
 */
export const operationBudgetIncomeInfoYearOptions = optionList(operationBudgetIncomeInfoYearSearch, {
  text: 'years',
  value: 'years',
})

export const operationBudgetDisbursementInfoGetPageByCondition = pages('operationBudgetDisbursementInfo')
export const operationBudgetDisbursementInfoFindInfoById = oneRecord('operationBudgetDisbursementInfo')
export const operationBudgetDisbursementInfoYearSearch = reads('/operationBudgetDisbursementInfo/yearSearch')
/**
 * Built like the income years but from its own call, so the two filters can offer different years.
 */
export const operationBudgetDisbursementInfoYearOptions = optionList(operationBudgetDisbursementInfoYearSearch, {
  text: 'years',
  value: 'years',
})

// Plans

export const operationMonthPlanInfoGetPageByCondition = pages('operationMonthPlanInfo')
export const operationMonthPlanInfoFindInfoById = oneRecord('operationMonthPlanInfo')
export const operationMonthPlanInfoMonthSearch = reads('/operationMonthPlanInfo/monthSearch')
/**
 * The "all months" option is there from the start with the value '', and the server's months are
 * pushed behind it. Rows for 2024-02 and 2024-01 therefore give the values '', '2024-02',
 * '2024-01'. If the request fails, the first option remains.
 */
export const operationMonthPlanInfoMonthOptions = optionList(operationMonthPlanInfoMonthSearch, {
  text: 'month',
  value: 'month',
  first: 'operation.allMonth',
})
export const operationMonthPlanInfoStatus = statuses('operationMonthPlanInfo')
export const operationMonthPlanInfoStatusOptions = statusOptions(operationMonthPlanInfoStatus)

export const operationVoyageTaskInfoGetPageByCondition = pages('operationVoyageTaskInfo')
export const operationVoyageTaskInfoFindInfoById = oneRecord('operationVoyageTaskInfo')
/**
 * `statuses` would build `/operationVoyageTaskInfo/status`; this resource is read from
 * `query/getStatusList`, so the path is written out. The rows are still mapped by `statusName` and
 * `status`.
 */
export const operationVoyageTaskInfoGetStatusList = reads('/operationVoyageTaskInfo/query/getStatusList')
export const operationVoyageTaskInfoStatusOptions = statusOptions(operationVoyageTaskInfoGetStatusList)

export const operationConfigurationPlanInfoGetPageByCondition = pages('operationConfigurationPlanInfo')
export const operationConfigurationPlanInfoFindInfoById = oneRecord('operationConfigurationPlanInfo')
export const operationConfigurationPlanInfoGetMonthList = reads('/operationConfigurationPlanInfo/query/getMonthList')
/**
 * Same shape as the months of the month plan, but read from `query/getMonthList`.
 */
export const operationConfigurationPlanInfoMonthOptions = optionList(operationConfigurationPlanInfoGetMonthList, {
  text: 'month',
  value: 'month',
  first: 'operation.allMonth',
})

// Port charges and incentives

export const operationPortChargeRecordGetPage = reads('/operationPortChargeRecord/query/getPage')
export const operationPortChargeRecordFindInfoById = oneRecord('operationPortChargeRecord')
/**
 * `pages` would end the path in `getPageByCondition`. The calls ending in `getPage` can't use it.
 */
export const operatingIncentivesGetPage = reads('/operatingIncentives/query/getPage')
export const operatingIncentivesFindInfoById = oneRecord('operatingIncentives')

// Figures by voyage

export const operationMonthlyStatisticsGetPage = reads('/operationMonthlyStatistics/query/getPage')
export const operationVoyageDataStatisticsGetPage = reads('/operationVoyageDataStatistics/query/getPage')
export const operationAnalysisTableGetPage = reads('/operationAnalysisTable/query/getPage')

// Figures by month and by ship

export const operationMonthlyIndexStatisticsInitialization = reads('/operationMonthlyIndexStatistics/initialization')
export const operationMonthlyIndexStatisticsDetails = reads('/operationMonthlyIndexStatistics/details')
export const operationMonthlyCompleteStatisticalInfoGetPageByCondition = pages(
  'operationMonthlyCompleteStatisticalInfo',
)
/**
 * Feeds the year options below. Because they are made with `asyncOptionList`, a caller gets no
 * array until the answer is there, and has to handle a rejection if the request fails.
 */
export const statisticalAnalysisInfoSelectYearsList = reads('/operation/statisticalAnalysisInfo/query/selectYearsList')
/** The years that have figures, the latest first. */
export const statisticalAnalysisInfoYearOptions = asyncOptionList(statisticalAnalysisInfoSelectYearsList, {
  text: 'actualMonth',
  value: 'actualMonth',
  // The empty object keeps the default query out, so no `compId` is sent for the years. Leaving
  // `params` away would add it again.
  params: () => ({}),
})
export const statisticalAnalysisInfoSelectMonthIncomeInfo = reads(
  '/operation/statisticalAnalysisInfo/query/selectMonthIncomeInfo',
)
/** The rows of the operating-rate table. */
export const monthOperatingRateSelectMonthOperatingRate = reads(
  '/operation/monthOperatingRate/selectMonthOperatingRate',
)
/** The series of the operating-rate chart. */
export const operationMonthOperatingRateSelectMonthOperatingRate = reads(
  '/operation/monthOperatingRate/query/selectMonthOperatingRate',
)
export const monthlyOperatingStatisticsSelectMonthIncomeInfo = reads(
  '/operation/monthlyOperatingStatistics/query/selectMonthIncomeInfo',
)
export const monthlyOperatingStatisticsSelectMonthlyOperating = reads(
  '/operation/monthlyOperatingStatistics/query/selectMonthlyOperating',
)
export const operationMonthlyPortStatisticsGetBeforeMonth = reads(
  '/operationMonthlyPortStatistics/query/getBeforeMonth',
)
/**
 * The path starts with a capital letter, unlike the other resources here. URL paths can be
 * case-sensitive, so keep the spelling.
 */
export const operationThirdPartyStatisticalSelectMonthIncomeInfo = reads(
  '/OperationThirdPartyStatistical/query/selectMonthIncomeInfo',
)
export const operatingStatisticsGetPageByCondition = pages('operatingStatistics')
export const operatingMonthlySouthGetPageByCondition = pages('operatingMonthlySouth')
