/*
 * Builds the requests for the operation documents from the factories in ./records. A document's
 * name goes to pages for the list, to oneRecord for a single record and to statuses for its
 * statuses; statusOptions then takes the statuses call and makes the choices for a filter. The
 * last three documents have fewer calls. The groups do not refer to one another, so one can be
 * changed without the others, but a change in ./records reaches them all.
 */
import { oneRecord, pages, statuses, statusOptions } from './records'

/**
 * The factories get the bare name, without slash or path, so the address is put together in
 * ./records. The text decides what is requested; the name of the constant matters only to the code
 * that uses it.
 */
export const operationAmountHandoverInfoGetPageByCondition = pages('operationAmountHandoverInfo')
export const operationAmountHandoverInfoFindInfoById = oneRecord('operationAmountHandoverInfo')
export const operationAmountHandoverInfoStatus = statuses('operationAmountHandoverInfo')
/**
 * Gets the statuses function itself, not a name or a result, so the line above must run first.
 */
export const operationAmountHandoverInfoStatusOptions = statusOptions(operationAmountHandoverInfoStatus)

export const operationDryTankProveInfoGetPageByCondition = pages('operationDryTankProveInfo')
export const operationDryTankProveInfoFindInfoById = oneRecord('operationDryTankProveInfo')
export const operationDryTankProveInfoStatus = statuses('operationDryTankProveInfo')
export const operationDryTankProveInfoStatusOptions = statusOptions(operationDryTankProveInfoStatus)

/**
 * When adding a document by copying such a group, change the name in three texts and also the
 * argument of statusOptions. With the old argument the code still compiles, but the filter offers
 * the statuses of another document.
 */
export const operationSealCheckProveInfoGetPageByCondition = pages('operationSealCheckProveInfo')
export const operationSealCheckProveInfoFindInfoById = oneRecord('operationSealCheckProveInfo')
export const operationSealCheckProveInfoStatus = statuses('operationSealCheckProveInfo')
export const operationSealCheckProveInfoStatusOptions = statusOptions(operationSealCheckProveInfoStatus)

export const operationCleanProveInfoGetPageByCondition = pages('operationCleanProveInfo')
export const operationCleanProveInfoFindInfoById = oneRecord('operationCleanProveInfo')
export const operationCleanProveInfoStatus = statuses('operationCleanProveInfo')
export const operationCleanProveInfoStatusOptions = statusOptions(operationCleanProveInfoStatus)

/**
 * A different document from operationAmountHandoverInfo above, with its own records and statuses.
 */
export const operationShipSafetyHandoverInfoGetPageByCondition = pages('operationShipSafetyHandoverInfo')
export const operationShipSafetyHandoverInfoFindInfoById = oneRecord('operationShipSafetyHandoverInfo')
export const operationShipSafetyHandoverInfoStatus = statuses('operationShipSafetyHandoverInfo')
export const operationShipSafetyHandoverInfoStatusOptions = statusOptions(operationShipSafetyHandoverInfoStatus)

/**
 * Separate from operationCleanProveInfo: the names are close, and mixing them up gives a
 * well-formed request for the wrong document.
 */
export const operationCleaningRecordsInfoGetPageByCondition = pages('operationCleaningRecordsInfo')
export const operationCleaningRecordsInfoFindInfoById = oneRecord('operationCleaningRecordsInfo')
export const operationCleaningRecordsInfoStatus = statuses('operationCleaningRecordsInfo')
export const operationCleaningRecordsInfoStatusOptions = statusOptions(operationCleaningRecordsInfoStatus)

export const operationVefStatisticsInfoGetPageByCondition = pages('operationVefStatisticsInfo')
export const operationVefStatisticsInfoFindInfoById = oneRecord('operationVefStatisticsInfo')
export const operationVefStatisticsInfoStatus = statuses('operationVefStatisticsInfo')
export const operationVefStatisticsInfoStatusOptions = statusOptions(operationVefStatisticsInfoStatus)

export const operationOilSewageRecordInfoGetPageByCondition = pages('operationOilSewageRecordInfo')
export const operationOilSewageRecordInfoFindInfoById = oneRecord('operationOilSewageRecordInfo')
export const operationOilSewageRecordInfoStatus = statuses('operationOilSewageRecordInfo')
export const operationOilSewageRecordInfoStatusOptions = statusOptions(operationOilSewageRecordInfoStatus)

export const operationVoyageTransportInfoGetPageByCondition = pages('operationVoyageTransportInfo')
export const operationVoyageTransportInfoFindInfoById = oneRecord('operationVoyageTransportInfo')
export const operationVoyageTransportInfoStatus = statuses('operationVoyageTransportInfo')
export const operationVoyageTransportInfoStatusOptions = statusOptions(operationVoyageTransportInfoStatus)

export const operationAbnormalReportInfoGetPageByCondition = pages('operationAbnormalReportInfo')
export const operationAbnormalReportInfoFindInfoById = oneRecord('operationAbnormalReportInfo')
export const operationAbnormalReportInfoStatus = statuses('operationAbnormalReportInfo')
export const operationAbnormalReportInfoStatusOptions = statusOptions(operationAbnormalReportInfoStatus)

export const operationVoyageInstructionInfoGetPageByCondition = pages('operationVoyageInstructionInfo')
export const operationVoyageInstructionInfoFindInfoById = oneRecord('operationVoyageInstructionInfo')
export const operationVoyageInstructionInfoStatus = statuses('operationVoyageInstructionInfo')
export const operationVoyageInstructionInfoStatusOptions = statusOptions(operationVoyageInstructionInfoStatus)

export const operationLaytimeCalculationInfoGetPageByCondition = pages('operationLaytimeCalculationInfo')
export const operationLaytimeCalculationInfoFindInfoById = oneRecord('operationLaytimeCalculationInfo')
export const operationLaytimeCalculationInfoStatus = statuses('operationLaytimeCalculationInfo')
export const operationLaytimeCalculationInfoStatusOptions = statusOptions(operationLaytimeCalculationInfoStatus)

export const operationShippingBillInfoGetPageByCondition = pages('operationShippingBillInfo')
export const operationShippingBillInfoFindInfoById = oneRecord('operationShippingBillInfo')
export const operationShippingBillInfoStatus = statuses('operationShippingBillInfo')
export const operationShippingBillInfoStatusOptions = statusOptions(operationShippingBillInfoStatus)

export const operationSamplingRecordInfoGetPageByCondition = pages('operationSamplingRecordInfo')
export const operationSamplingRecordInfoFindInfoById = oneRecord('operationSamplingRecordInfo')
/**
 * The name departs from the pattern of the other groups, which end in Status, but the call is made
 * by statuses like theirs. The line below refers to it by this name.
 */
export const getoperationSamplingRecordInfoStatusList = statuses('operationSamplingRecordInfo')
export const operationSamplingRecordInfoStatusOptions = statusOptions(getoperationSamplingRecordInfoStatusList)

/**
 * From here on there are no statuses and so no option lists: this document and the next have just
 * pages and single records.
 */
export const operationEntrustedInspectionInfoGetPageByCondition = pages('operationEntrustedInspectionInfo')
export const operationEntrustedInspectionInfoFindInfoById = oneRecord('operationEntrustedInspectionInfo')

export const operationInspectionCompanyInfoGetPageByCondition = pages('operationInspectionCompanyInfo')
export const operationInspectionCompanyInfoFindInfoById = oneRecord('operationInspectionCompanyInfo')

/**
 * Has a paged list only, with neither a call for a single record nor statuses, so the rows of a
 * page are what callers can get here.
 */
export const operationGoodsDocumentsInfoGetPageByCondition = pages('operationGoodsDocumentsInfo')
