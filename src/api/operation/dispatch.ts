/*
 * Defines the server reads for ship movements, voyage ends, applications and agents, and the
 * picker options drawn from them. The helpers of `records` turn a resource name into a path, and
 * the resulting call goes to `optionList` or `statusOptions` where a filter needs statuses.
 * Nothing is requested while the module loads; a request goes out when a screen calls one of the
 * functions. The option functions built on `optionList` return their array before the answer is
 * there and fill it later, so a caller must keep that same array.
 */
import { t } from '@/lang'
import { optionList, companyParams, type PickerOption } from '../optionList'
import { oneRecord, pages, statuses, statusOptions } from './records'

/** Every kind of position and voyage report: morning, noon, arrival, berthing and the others. */
export const operationSchedulingDynamicInfoGetPageByCondition = pages('operationSchedulingDynamicInfo')
export const operationSchedulingDynamicInfoFindInfoById = oneRecord('operationSchedulingDynamicInfo')
export const operationSchedulingDynamicInfoStatus = statuses('operationSchedulingDynamicInfo')
/**
 * The value is read from `statusCode`, whereas `statusOptions` reads `status`; exchanging the two
 * would filter by another field.
 */
export const operationSchedulingDynamicInfoStatusOptions = optionList(operationSchedulingDynamicInfoStatus, {
  text: 'statusName',
  value: 'statusCode',
  // Own `params` replace the default query instead of adding to it, so the company has to be
  // spread in here.
  params: () => ({ ...companyParams(), vesselId: '' }),
})

export const operationSchedulingLogInfoGetPageByCondition = pages('operationSchedulingLogInfo')
export const operationSchedulingLogInfoFindInfoById = oneRecord('operationSchedulingLogInfo')

export const operationVoyageEndInfoGetPageByCondition = pages('operationVoyageEndInfo')
export const operationVoyageEndInfoFindInfoById = oneRecord('operationVoyageEndInfo')
export const operationVoyageEndInfoStatus = statuses('operationVoyageEndInfo')
/**
 * `statusName` is a plain field name, so the texts stay the same when the user switches the
 * language.
 */
export const operationVoyageEndInfoStatusOptions = statusOptions(operationVoyageEndInfoStatus)

export const operationShipDangerousApplyInfoGetPageByCondition = pages('operationShipDangerousApplyInfo')
export const operationShipDangerousApplyInfoFindInfoById = oneRecord('operationShipDangerousApplyInfo')
export const operationShipDangerousApplyInfoStatus = statuses('operationShipDangerousApplyInfo')
export const operationShipDangerousApplyInfoStatusOptions = statusOptions(operationShipDangerousApplyInfoStatus)

export const operationDangerousAnchoringApplyInfoGetPageByCondition = pages('operationDangerousAnchoringApplyInfo')
export const operationDangerousAnchoringApplyInfoFindInfoById = oneRecord('operationDangerousAnchoringApplyInfo')
export const operationDangerousAnchoringApplyInfoStatus = statuses('operationDangerousAnchoringApplyInfo')
/**
 * Both field names differ from those of `statusOptions`. A row with `statusFlagName: 'Open'` and
 * `statusFlag: 1` becomes `{ text: 'Open', value: 1 }`: the text is made a string, the value keeps
 * its type.
 */
export const operationDangerousAnchoringApplyInfoStatusOptions = optionList(
  operationDangerousAnchoringApplyInfoStatus,
  { text: 'statusFlagName', value: 'statusFlag' },
)

export const operationNorthChannelApplyInfoGetPageByCondition = pages('operationNorthChannelApplyInfo')
export const operationNorthChannelApplyInfoFindInfoById = oneRecord('operationNorthChannelApplyInfo')
export const operationNorthChannelApplyInfoStatus = statuses('operationNorthChannelApplyInfo')
export const operationNorthChannelApplyInfoStatusOptions = statusOptions(operationNorthChannelApplyInfoStatus)

export const operationAgentEntrustedInfoGetPageByCondition = pages('operationAgentEntrustedInfo')
export const operationAgentEntrustedInfoFindInfoById = oneRecord('operationAgentEntrustedInfo')

export const operationAgencyCompaniesInfoGetPageByCondition = pages('operationAgencyCompaniesInfo')
export const operationAgencyCompaniesInfoFindInfoById = oneRecord('operationAgencyCompaniesInfo')

export const operationDynamicStatisticsInfoGetPageByCondition = pages('operationDynamicStatisticsInfo')
export const operationShipDynamicInfoGetPageByCondition = pages('operationShipDynamicInfo')

/** Loading and discharge ports of an agent. The server identifies the two by their Chinese names. */
export const loadingDischargePortOptions = async (): Promise<PickerOption[]> => [
  { text: t('operation.LoadingUnloadingType'), value: '' },
  { text: t('operation.loadingPort'), value: '装港' },
  { text: t('operation.PortDischarge'), value: '卸港' },
]
