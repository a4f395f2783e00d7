/*
 * Defines the reads for repairs, from applications and offers to completion, settlement, feedback
 * and yearly plans, and the filter lists built on them. The paths are spelled out one by one
 * because the endings differ between resources, for example `getPageByCondition` and `getPageBy`.
 * Further down, each status call is paired with the field mapping that suits its rows, and the
 * repairer and shipyard calls are paired with theirs. A list function returns its array at once,
 * empty at first, and adds the rows when the answer arrives.
 */
import { localized } from '@/lang'
import { reads } from './call'
import { optionList } from './optionList'

export const repairSelfApplyInfoGetPageByCondition = reads('repairSelfApplyInfo/query/getPageByCondition')
export const repairSelfApplyInfoGetApplyStatusList = reads('repairSelfApplyInfo/query/getApplyStatusList')
/**
 * The calls for one record have no common ending: `getInfoById` here, `getOneById`,
 * `getSettlementInfo` or `getFeedbackInfo` elsewhere. Copying a line to another resource therefore
 * means checking the ending too.
 */
export const repairSelfApplyInfoGetInfoById = reads('repairSelfApplyInfo/query/getInfoById')

export const repairServChargeApproveInfoGetPageByCondition = reads(
  'repairServChargeApproveInfo/query/getPageByCondition',
)
export const repairServChargeApproveInfoGetStatusList = reads('repairServChargeApproveInfo/query/getStatusList')
export const repairServChargeApproveInfoGetInfoById = reads('repairServChargeApproveInfo/query/getInfoById')

export const repairVoyageRepairApplyInfoGetPageByCondition = reads(
  'repairVoyageRepairApplyInfo/query/getPageByCondition',
)
/**
 * The ending is `getApplyStatusList`, as for `repairSelfApplyInfo`, but the two answers are mapped
 * differently: this one with `byStatus`, the other with `byText`.
 */
export const repairVoyageRepairApplyInfoGetApplyStatusList = reads(
  'repairVoyageRepairApplyInfo/query/getApplyStatusList',
)
export const repairVoyageRepairApplyInfoGetRepairVoyageRepairApplyInfo = reads(
  'repairVoyageRepairApplyInfo/query/getRepairVoyageRepairApplyInfo',
)

export const repairVoyageRepairQuotesInfoGetPageByCondition = reads(
  'repairVoyageRepairQuotesInfo/query/getPageByCondition',
)
export const repairVoyageRepairQuotesInfoGetStatusList = reads('repairVoyageRepairQuotesInfo/query/getStatusList')
export const repairVoyageRepairQuotesInfoGetOneById = reads('repairVoyageRepairQuotesInfo/query/getOneById')
/**
 * Takes its own request besides the one for the record, so a screen that shows both has to make
 * two calls.
 */
export const repairVoyageRepairQuotesInfoGetRelevanceBill = reads('repairVoyageRepairQuotesInfo/query/getRelevanceBill')

export const repairVoyageRepairCompleteInfoGetPageByCondition = reads(
  'repairVoyageRepairCompleteInfo/query/getPageByCondition',
)
export const repairVoyageRepairCompleteInfoGetStatusList = reads('repairVoyageRepairCompleteInfo/query/getStatusList')
export const repairVoyageRepairCompleteInfoGetOneById = reads('repairVoyageRepairCompleteInfo/query/getOneById')
export const repairVoyageRepairCompleteInfoGetRelevanceBill = reads(
  'repairVoyageRepairCompleteInfo/query/getRelevanceBill',
)
/**
 * Feeds `repairVoyageRepairerOptions`, which expects rows with `repairer` and `repairerId`.
 */
export const repairVoyageRepairCompleteInfoGetRepairerList = reads(
  'repairVoyageRepairCompleteInfo/query/getRepairerList',
)
export const repairVoyageRepairCompleteInfoGetRepairProjectDataList = reads(
  'repairVoyageRepairCompleteInfo/query/getRepairProjectDataList',
)

export const repairVoyageSettlementInfoGetPageByCondition = reads('repairVoyageSettlementInfo/query/getPageByCondition')
export const repairVoyageSettlementInfoGetSettlementStatusList = reads(
  'repairVoyageSettlementInfo/query/getSettlementStatusList',
)
export const repairVoyageSettlementInfoGetSettlementInfo = reads('repairVoyageSettlementInfo/query/getSettlementInfo')
export const repairVoyageSettlementInfoGetSettlementRelevanceBill = reads(
  'repairVoyageSettlementInfo/query/getSettlementRelevanceBill',
)
/**
 * Although the path speaks of shipyards, its rows are read through the same `repairer` fields as
 * the repairers of a completed voyage repair.
 */
export const repairVoyageSettlementInfoGetSettlementShipyardList = reads(
  'repairVoyageSettlementInfo/query/getSettlementShipyardList',
)

export const repairYardApplyInfoGetPageBy = reads('repairYardApplyInfo/query/getPageBy')
/**
 * Ends in `getStatus`, as does the call for the annual plan. Both are mapped with `byText`.
 */
export const repairYardApplyInfoGetStatus = reads('repairYardApplyInfo/query/getStatus')
export const repairYardApplyInfoGetOneById = reads('repairYardApplyInfo/query/getOneById')

export const repairYardOfferInfoGetPageByCondition = reads('repairYardOfferInfo/query/getPageByCondition')
export const repairYardOfferInfoGetStatusList = reads('repairYardOfferInfo/query/getStatusList')
export const repairYardOfferInfoGetOneById = reads('repairYardOfferInfo/query/getOneById')
/**
 * Its rows are read with `shipYardName` and `shipYardId`, not with the `repairer` mapping.
 */
export const repairYardOfferInfoGetShipyardList = reads('repairYardOfferInfo/query/getShipyardList')

export const repairYardParityInfoGetPageBy = reads('repairYardParityInfo/query/getPageBy')
export const repairYardParityInfoGetStatusList = reads('repairYardParityInfo/query/getStatusList')
export const repairYardParityInfoGetOneById = reads('repairYardParityInfo/query/getOneById')

export const repairYardCompletionInfoGetPageBy = reads('repairYardCompletionInfo/query/getPageBy')
export const repairYardCompletionInfoGetStatusList = reads('repairYardCompletionInfo/query/getStatusList')
export const repairYardCompletionInfoGetOneById = reads('repairYardCompletionInfo/query/getOneById')

export const repairYardSettlementInfoGetPageByCondition = reads('repairYardSettlementInfo/query/getPageByCondition')
export const repairYardSettlementInfoGetStatusList = reads('repairYardSettlementInfo/query/getStatusList')
export const repairYardSettlementInfoGetSettlementInfo = reads('repairYardSettlementInfo/query/getSettlementInfo')

export const repairQualityFeedbackInfoGetPageByCondition = reads('repairQualityFeedbackInfo/query/getPageByCondition')
export const repairQualityFeedbackInfoGetStatusList = reads('repairQualityFeedbackInfo/query/getStatusList')
export const repairQualityFeedbackInfoGetFeedbackInfo = reads('/repairQualityFeedbackInfo/query/getFeedbackInfo')

export const repairAnnualPlanInfoGetPageBy = reads('repairAnnualPlanInfo/query/getPageBy')
export const repairAnnualPlanInfoGetStatus = reads('repairAnnualPlanInfo/query/getStatus')
export const repairAnnualPlanInfoGetOneById = reads('/repairAnnualPlanInfo/query/getOneById')

// Statuses, which the server lists in three formats

const byText = { text: localized('value'), value: 'value' }
/**
 * The text comes from the `statusName` field and the filter value from `statusFlag`. If a list is
 * given the wrong mapping, nothing throws: a missing text field becomes '' and a missing value
 * stays undefined, so the picker shows blank options.
 */
const byName = { text: localized('statusName'), value: 'statusFlag' }
/**
 * In these rows `status` is the text to show and `statusFlag` the value: `{ status: '待审核',
 * statusFlag: '10' }` gives the value '10'. In the purchase lists it is the other way round, where
 * `status` is the value.
 */
const byStatus = { text: localized('status'), value: 'statusFlag' }

/**
 * With `byText`, the value is the plain `value` field, whatever language the text is shown in. The
 * filter thus sends the same value in both languages.
 */
export const repairSelfApplyStatusOptions = optionList(repairSelfApplyInfoGetApplyStatusList, byText)
/**
 * Uses `byName`, like the yard offers below; the other mappings would not read `statusName`.
 */
export const repairServChargeApproveStatusOptions = optionList(repairServChargeApproveInfoGetStatusList, byName)
/**
 * The three steps of a voyage repair and its settlement all use `byStatus`, so a change to that
 * mapping reaches them together with several yard lists.
 */
export const repairVoyageApplyStatusOptions = optionList(repairVoyageRepairApplyInfoGetApplyStatusList, byStatus)
export const repairVoyageQuotesStatusOptions = optionList(repairVoyageRepairQuotesInfoGetStatusList, byStatus)
export const repairVoyageCompleteStatusOptions = optionList(repairVoyageRepairCompleteInfoGetStatusList, byStatus)
export const repairVoyageSettlementStatusOptions = optionList(
  repairVoyageSettlementInfoGetSettlementStatusList,
  byStatus,
)
/**
 * Yard repairs don't share one format: applications use `byText`, offers `byName`, and parity,
 * completion and settlement `byStatus`. Don't carry a mapping over from a neighbouring line.
 */
export const repairYardApplyStatusOptions = optionList(repairYardApplyInfoGetStatus, byText)
export const repairYardOfferStatusOptions = optionList(repairYardOfferInfoGetStatusList, byName)
export const repairYardParityStatusOptions = optionList(repairYardParityInfoGetStatusList, byStatus)
export const repairYardCompletionStatusOptions = optionList(repairYardCompletionInfoGetStatusList, byStatus)
export const repairYardSettlementStatusOptions = optionList(repairYardSettlementInfoGetStatusList, byStatus)
export const repairQualityFeedbackStatusOptions = optionList(repairQualityFeedbackInfoGetStatusList, byStatus)
/**
 * The value is again the `value` field itself, so there is no separate flag to filter by.
 */
export const repairAnnualPlanStatusOptions = optionList(repairAnnualPlanInfoGetStatus, byText)

// Repairers and shipyards

const repairer = { text: 'repairer', value: 'repairerId' }

/**
 * No `first` is given here or in the lists below, so a filter that needs an "all" choice has to
 * add it itself. The query is the user's company.
 */
export const repairVoyageRepairerOptions = optionList(repairVoyageRepairCompleteInfoGetRepairerList, repairer)
/**
 * Shares the field mapping with the list above but not its call, so the two pickers can offer
 * different names.
 */
export const repairVoyageSettlementShipyardOptions = optionList(
  repairVoyageSettlementInfoGetSettlementShipyardList,
  repairer,
)
/**
 * The capital Y in both field names matters: `row['shipyardName']` would find nothing and leave
 * the text empty.
 */
export const repairYardShipyardOptions = optionList(repairYardOfferInfoGetShipyardList, {
  text: 'shipYardName',
  value: 'shipYardId',
})
