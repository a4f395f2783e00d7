/*
 * Defines the calls for purchasing: paged lists and details of bills, decisions on them, and the
 * lists for status and goods filters. Spare parts, materials and navigation supplies run through
 * the same six kinds of bill, so two small helpers build their paths from the resource name.
 * Decisions go through `writes`, the rest through `reads`. The status filters share one call and
 * differ in the query they send and in when their "all" option appears.
 */
import { localized } from '@/lang'
import { reads, writes } from './call'
import { optionList } from './optionList'

/**
 * Purchase bills are paged with `selectPage`, not with the `getPageByCondition` of the operations
 * records, so the helpers of that folder don't fit here.
 */
const bills = (resource: string) => reads(`/${resource}/query/selectPage`)
/**
 * Counterpart of `bills` for one record. It fixes just the path; whoever makes the call supplies
 * the parameters that identify the bill.
 */
const oneBill = (resource: string) => reads(`/${resource}/query/selectDetail`)

// Spare parts: from the application to the statement

export const purSpApplInfoSelectPage = bills('purSpApplInfo')
/**
 * The resource name must match the one in the line above, or a list would open details of another
 * kind of bill.
 */
export const purSpApplInfoSelectDetail = oneBill('purSpApplInfo')
export const purSpEnquiryInfoSelectPage = bills('purSpEnquiryInfo')
export const purSpEnquiryInfoSelectDetail = oneBill('purSpEnquiryInfo')
export const purSpQuotesInfoSelectPage = bills('purSpQuotesInfo')
export const purSpQuotesInfoSelectDetail = oneBill('purSpQuotesInfo')
export const purSpParityInfoSelectPage = bills('purSpParityInfo')
export const purSpParityInfoSelectDetail = oneBill('purSpParityInfo')
export const purSpPurchasInfoSelectPage = bills('purSpPurchasInfo')
export const purSpPurchasInfoSelectDetail = oneBill('purSpPurchasInfo')
export const purSpBillInfoSelectPage = bills('purSpBillInfo')
export const purSpBillInfoSelectDetail = oneBill('purSpBillInfo')

// Materials: from the application to the statement

export const purMaApplInfoSelectPage = bills('purMaApplInfo')
export const purMaApplInfoSelectDetail = oneBill('purMaApplInfo')
export const purMaEnquiryInfoSelectPage = bills('purMaEnquiryInfo')
export const purMaEnquiryInfoSelectDetail = oneBill('purMaEnquiryInfo')
export const purMaQuotesInfoSelectPage = bills('purMaQuotesInfo')
export const purMaQuotesInfoSelectDetail = oneBill('purMaQuotesInfo')
export const purMaParityInfoSelectPage = bills('purMaParityInfo')
export const purMaParityInfoSelectDetail = oneBill('purMaParityInfo')
export const purMaPurchasInfoSelectPage = bills('purMaPurchasInfo')
export const purMaPurchasInfoSelectDetail = oneBill('purMaPurchasInfo')
export const purMaBillInfoSelectPage = bills('purMaBillInfo')
export const purMaBillInfoSelectDetail = oneBill('purMaBillInfo')

// Navigation supplies: from the application to the statement

export const purMapApplInfoSelectPage = bills('purMapApplInfo')
export const purMapApplInfoSelectDetail = oneBill('purMapApplInfo')
export const purMapEnquiryInfoSelectPage = bills('purMapEnquiryInfo')
export const purMapEnquiryInfoSelectDetail = oneBill('purMapEnquiryInfo')
export const purMapQuotesInfoSelectPage = bills('purMapQuotesInfo')
export const purMapQuotesInfoSelectDetail = oneBill('purMapQuotesInfo')
export const purMapParityInfoSelectPage = bills('purMapParityInfo')
export const purMapParityInfoSelectDetail = oneBill('purMapParityInfo')
export const purMapPurchasInfoSelectPage = bills('purMapPurchasInfo')
export const purMapPurchasInfoSelectDetail = oneBill('purMapPurchasInfo')
export const purMapBillInfoSelectPage = bills('purMapBillInfo')
export const purMapBillInfoSelectDetail = oneBill('purMapBillInfo')

// Decisions on bills

export const purSpBillInfoApproveWorkFlow = writes('/purchase-se/purSpBillInfo/api/approveWorkFlow')
export const purMaBillInfoApproveWorkFlow = writes('/purchase-se/purMaBillInfo/api/approveWorkFlow')
export const purSpPurchasInfoApproveWorkFlow = writes('/purchase-se/purSpPurchasInfo/api/approveWorkFlow')
export const purMaPurchasInfoApproveWorkFlow = writes('/purchase-se/purMaPurchasInfo/api/approveWorkFlow')
/**
 * Of the three kinds of goods, navigation supplies alone have a decision call for `ParityInfo`
 * here, besides those for `PurchasInfo` and `BillInfo`.
 */
export const purMapParityInfoApproveWorkFlow = writes('/purMapParityInfo/api/approveWorkFlow')
export const purMapPurchasInfoApproveWorkFlow = writes('/purMapPurchasInfo/api/approveWorkFlow')
export const purMapBillInfoApproveWorkFlow = writes('/purMapBillInfo/api/approveWorkFlow')

// Shared by all bills

export const billOperateHisGetBillOperateHis = reads('/billOperateHis/query/getBillOperateHis')
export const purSupplyMatCommonSelectBillHistory = reads('/purSupplyMatCommon/query/selectBillHistory')
/**
 * Called by three option lists below, so a change to this path affects all of them.
 */
export const purchaseParameterStatusSelectList = reads('/purchaseParameterStatus/query/selectList')
export const newsExchangeRateGetExchangeRate = reads('newsExchangeRate/query/getExchangeRate')
export const purchaseStatisticsCostGetPageBy = reads('/purchaseStatisticsCost/query/getPageBy')
export const purchaseStatisticsCostGetSummaryStatistics = reads('/purchaseStatisticsCost/query/getSummaryStatistics')
export const supplyDeviceTypeInfoSelectList = reads('/supplyDeviceTypeInfo/query/selectList')
export const supplyMaterielTypeInfoSelectList = reads('/supplyMaterielTypeInfo/query/selectList')
export const navigationTypeGetNavigationTypes = reads('/navigationType/query/getNavigationTypes')

// Statuses of the bills

const status = { text: localized('statusName'), value: 'status' }
/**
 * A type that is not a non-zero number is sent as ''. '3' stays '3', while 0, '0', undefined and
 * 'abc' become '', since `Number` makes 0 or NaN of them. This query replaces the default one, so
 * it holds no `compId`.
 */
const statusQuery = (queryType: unknown, queryMode: string) => ({
  queryType: Number(queryType) ? queryType : '',
  queryMode,
  queryFrom: '2',
})

/**
 * The arguments of `statusQuery` become those of the list function, so callers pass the type and
 * the mode. The list starts empty, with no "all" option.
 */
export const purchaseStatusOptions = optionList(purchaseParameterStatusSelectList, { ...status, params: statusQuery })
/**
 * Same rows and query as above, but "all" stands in the list before the answer arrives and remains
 * if the request fails.
 */
export const purchaseStatusOptionsWithAll = optionList(purchaseParameterStatusSelectList, {
  ...status,
  params: statusQuery,
  first: 'zs.common.allstatus',
})

/**
 * With `firstWhenLoaded`, the list stays empty until the answer arrives, then gets "all" followed
 * by the rows. An answer without rows still adds "all"; a failed request adds nothing.
 */
export const purchaseParameterOptions = optionList(purchaseParameterStatusSelectList, {
  text: localized('parameterValue'),
  value: 'parameterKey',
  // The caller's object is sent unchanged. The company is not added, so a caller that needs it
  // must include it.
  params: (query: object) => query,
  firstWhenLoaded: 'crewManage.option.allStatus',
})

// Kinds of goods

export const supplyDeviceTypeOptions = optionList(supplyDeviceTypeInfoSelectList, {
  text: 'deviceTypeName',
  value: 'deviceTypeId',
})
/**
 * Here the rows already have a `label` and an `id`. No `params` are given, so the query is the
 * user's company.
 */
export const supplyMaterielTypeOptions = optionList(supplyMaterielTypeInfoSelectList, { text: 'label', value: 'id' })
/**
 * The text is the plain field `typeName`, read the same way in both languages.
 */
export const navigationTypeOptions = optionList(navigationTypeGetNavigationTypes, { text: 'typeName', value: 'id' })
