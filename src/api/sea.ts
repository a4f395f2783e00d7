/*
 * Declares the server reads for security costs, ballast water, leg distances and sailing plans,
 * and builds status menus from some of them. A status call is defined first and then passed to
 * optionList with the names of the fields that hold an entry's text and its value. Those names
 * differ between the areas: `statusFlag` for security costs, distances and plans, `status` for
 * ballast water. Calls and menus are constants built while the module loads, so a call has to
 * stand above the menu that uses it.
 */
import { localized } from '@/lang'
import { reads } from './call'
import { optionList } from './optionList'
import { department, staffDeptListByCompId } from './shared'

// Security costs

export const securityDeptOptions = optionList(staffDeptListByCompId, { ...department, first: 'common.allDept' })

/**
 * The fee applications and the department budgets share this pair, and the summary menu is the
 * budget menu itself, so changing a field name here reaches three menus.
 */
const securityStatus = { text: localized('status'), value: 'statusFlag' }

export const monitorSecurityFeeApplyGetPageByCondition = reads('monitorSecurityFeeApply/query/getPageByCondition')
export const monitorSecurityFeeApplyGetSecurityFeeApply = reads('/monitorSecurityFeeApply/query/getSecurityFeeApply')
export const monitorSecurityFeeApplyGetStatusList = reads('monitorSecurityFeeApply/query/getStatusList')
export const monitorSecurityFeeApplyStatusOptions = optionList(monitorSecurityFeeApplyGetStatusList, securityStatus)

export const monitorSecurityDepartmentBudgetInfoSelectListByCondition = reads(
  '/monitorSecurityDepartmentBudgetInfo/query/selectListByCondition',
)
export const monitorSecurityDepartmentBudgetInfoGetMonitorDepartmentBudgetInfo = reads(
  '/monitorSecurityDepartmentBudgetInfo/query/getMonitorDepartmentBudgetInfo',
)
export const monitorSecurityDepartmentBudgetInfoGetStatusList = reads(
  '/monitorSecurityDepartmentBudgetInfo/query/getStatusList',
)
export const monitorSecurityDepartmentBudgetInfoStatusOptions = optionList(
  monitorSecurityDepartmentBudgetInfoGetStatusList,
  securityStatus,
)

export const monitorSecurityBudgetSummaryInfoGetPageByCondition = reads(
  '/monitorSecurityBudgetSummaryInfo/query/getPageByCondition',
)
export const monitorSecurityBudgetSummaryInfoGetMonitorBudgetSummaryInfo = reads(
  '/monitorSecurityBudgetSummaryInfo/query/getMonitorBudgetSummaryInfo',
)
/** A summary has the same statuses as the budgets in it. */
export const monitorSecurityBudgetSummaryInfoStatusOptions = monitorSecurityDepartmentBudgetInfoStatusOptions

export const monitorSecurityStatisticsGetListByCondition = reads('/monitorSecurityStatistics/query/getListByCondition')

// Ballast water

export const workRecordInfoGetPageByCondition = reads('/monitor/workRecordInfo/query/getPageByCondition')
export const workRecordInfoFindInfoById = reads('/monitor/workRecordInfo/findInfoById')
export const workRecordInfoStatus = reads('/monitor/workRecordInfo/status')
/**
 * The text is a plain field name here, not one passed through localized() as in the security
 * menus, and the value is `status`, not `statusFlag`. A record { status: 3, statusName: 'Closed' }
 * becomes the option Closed with the value 3.
 */
export const monitorWorkRecordInfoStatusOptions = optionList(workRecordInfoStatus, {
  text: 'statusName',
  value: 'status',
})

export const changeNoticeInfoFindPage = reads('/monitor/changeNoticeInfo/findPage')
export const changeNoticeInfoFindInfoById = reads('/monitor/changeNoticeInfo/findInfoById')
export const changeNoticeInfoStatus = reads('/monitor/changeNoticeInfo/status')
export const monitorChangeNoticeInfoStatusOptions = optionList(changeNoticeInfoStatus, {
  text: 'statusName',
  value: 'status',
})

// Range tables and sail plans

export const monitorLegDistanceInfoGetPageByCondition = reads('/monitorLegDistanceInfo/query/getPageByCondition')
/**
 * Made with reads although the path has /api/ where the neighbouring calls have /query/. The path
 * segment therefore doesn't tell whether a call reads or writes.
 */
export const monitorLegDistanceInfoGetDetailById = reads('/monitorLegDistanceInfo/api/getDetailById')
export const monitorLegDistanceInfoGetStatusList = reads('/monitorLegDistanceInfo/query/getStatusList')
export const monitorLegDistanceInfoStatusOptions = optionList(monitorLegDistanceInfoGetStatusList, {
  text: 'statusFlagName',
  value: 'statusFlag',
})

export const monitorSailingPlanInfoGetPageByCondition = reads('/monitorSailingPlanInfo/query/getPageByCondition')
export const monitorSailingPlanInfoGetDetailById = reads('/monitorSailingPlanInfo/api/getDetailById')
export const monitorSailingPlanInfoGetStatusList = reads('/monitorSailingPlanInfo/query/getStatusList')
/**
 * Uses the same field names as the leg distance menu but spells them out again, so a change to one
 * menu leaves the other alone.
 */
export const monitorSailingPlanInfoStatusOptions = optionList(monitorSailingPlanInfoGetStatusList, {
  text: 'statusFlagName',
  value: 'statusFlag',
})
