/*
 * Holds the requests for maintenance work orders, devices, timers and checks, and the choices for
 * their filters. The choices come from three sources: option lists taken over from ./shared, lists
 * loaded through a request, and fixed lists whose texts are translated here. The fixed ones are
 * functions, so t runs at each call and not once at import.
 */
import { localized, t } from '@/lang'
import { reads, writes } from './call'
import { optionList, companyParams, type PickerOption } from './optionList'
import {
  commonDeptRoleGetVessleRoleByCompId,
  parameterCompanyParameterTenant,
  purchaseShipOptions,
  purchaseShipOptionsWithoutAll,
} from './shared'

export const maintainWorkOrderPlanGetPlanPageByCondition = reads('/maintainWorkOrderPlan/query/getPlanPageByCondition')
export const maintainWorkOrderPlanGetDetailInfoById = reads('/maintainWorkOrderPlan/query/getDetailInfoById')
export const maintainDeviceTypeGetPageByCondition = reads('/maintainDeviceType/query/getPageByCondition')
export const maintainDeviceTimerInfoGetPageByCondition = reads('/maintainDeviceTimerInfo/query/getPageByCondition')
export const maintainDeviceTimerUpdateHisGetReportPageByCondition = reads(
  '/maintainDeviceTimerUpdateHis/query/getReportPageByCondition',
)
export const maintainDeviceTimerInfoQueryMaintainDevice = reads('/maintainDeviceTimerInfo/query/queryMaintainDevice')
export const maintainWorkOrderReportGetReportPageByCondition = reads(
  '/maintainWorkOrderReport/query/getReportPageByCondition',
)
export const maintainWorkOrderReportGetDetailInfoById = reads('/maintainWorkOrderReport/query/getDetailInfoById')
/**
 * Goes through writes with an /api/ path, as does the call below; the other requests of this
 * section use reads with /query/.
 */
export const maintainWorkOrderReportSaveReply = writes('/maintainWorkOrderReport/api/saveReply')
export const maintainWorkOrderReportWorkFlowReturn = writes('/maintainWorkOrderReport/api/workFlowReturn')
export const maintainWorkOrderOperateHisGetDelayOrCancelHistories = reads(
  '/maintainWorkOrderOperateHis/query/getDelayOrCancelHistories',
)
export const maintainWorkOrderHistoryGetPageByCondition = reads('/maintainWorkOrderHistory/query/getPageByCondition')
export const maintainWorkOrderHistoryGetDetailInfoById = reads('/maintainWorkOrderHistory/query/getDetailInfoById')
export const maintainCheckedReportGetPageByCondition = reads('maintainCheckedReport/query/getPageByCondition')
export const maintainCheckedReportGetInfoById = reads('/maintainCheckedReport/query/getInfoById')

/**
 * The same values as the purchase lists under other names, not copies, so a change to those lists
 * in ./shared reaches the maintenance screens too.
 */
export const maintainShipOptions = purchaseShipOptions
export const maintainShipOptionsWithoutAll = purchaseShipOptionsWithoutAll

export { companyDeptOptions } from './shared'
export const shipRoleOptions = optionList(commonDeptRoleGetVessleRoleByCompId, {
  text: localized('roleName'),
  value: 'roleId',
})
export const maintainDeviceTypeOptions = optionList(maintainDeviceTypeGetPageByCondition, {
  text: localized('typeName'),
  value: 'id',
  // The ship is required here, and its id goes out with two fixed fields. The keys are part of the
  // request, so renaming orderColunm changes what the server receives.
  params: (vesselId: string) => ({ deleteFlag: '0', orderColunm: 'serialNumber', vesselId }),
})

/**
 * Shared by three lists that use the same request and differ only in constCode, which says which
 * group of parameters is wanted.
 */
const parameter = { text: localized('parameterValue'), value: 'parameterKey' }

export const deviceLevelOptions = optionList(parameterCompanyParameterTenant, {
  ...parameter,
  // constCode stands after the spread so that companyParams cannot overwrite it.
  params: () => ({ ...companyParams(), constCode: 'DEVICE_LEVEL' }),
})
export const workWayOptions = optionList(parameterCompanyParameterTenant, {
  ...parameter,
  params: () => ({ ...companyParams(), constCode: 'WORK_WAY' }),
})
export const maintainCheckTypeOptions = optionList(parameterCompanyParameterTenant, {
  ...parameter,
  params: () => ({ ...companyParams(), constCode: 'MAITAIN_CHECK_TYPE' }),
})

/**
 * The values are texts, and the empty one belongs to the entry for all situations.
 */
export const workOrderSituationOptions = (): PickerOption[] => [
  { text: t('wb.common.allSituation'), value: '' },
  { text: t('wb.history.complete'), value: '1' },
  { text: t('wb.report.delay'), value: '2' },
  { text: t('wb.report.cancel'), value: '3' },
]

/**
 * The number in the key is not the value: status nn has the value (nn - 1) * 5, padded to two
 * digits. So status02 is '05' and status12 is '55'. The padding matters, since '5' would be a
 * different text.
 */
export const workOrderReportStatusOptions = (): PickerOption[] => [
  { text: t('wb.common.allstatus'), value: '' },
  { text: t('wb.report.status01'), value: '00' },
  { text: t('wb.report.status02'), value: '05' },
  { text: t('wb.report.status03'), value: '10' },
  { text: t('wb.report.status04'), value: '15' },
  { text: t('wb.report.status05'), value: '20' },
  { text: t('wb.report.status06'), value: '25' },
  { text: t('wb.report.status07'), value: '30' },
  { text: t('wb.report.status08'), value: '35' },
  { text: t('wb.report.status09'), value: '40' },
  { text: t('wb.report.status10'), value: '45' },
  { text: t('wb.report.status11'), value: '50' },
  { text: t('wb.report.status12'), value: '55' },
]
