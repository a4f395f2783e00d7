/*
 * Declares the reads for performance appraisals, job responsibilities, department plans and weekly
 * tasks, and builds the menus that narrow down appraisals and responsibilities. The menus go
 * through one local helper, so they share the same leading entry for all.
 */
import { reads, type Call } from './call'
import { optionList } from './optionList'
import { compParameterSelectList } from './shared'

export const performanceAppraisalGetPage = reads('/operationPerformanceAppraisalInfo/query/selectPage')
export const performanceAppraisalGetDetail = reads('/operationPerformanceAppraisalInfo/query/selectDetail')
export const performanceAppraisalGetStatusList = reads('/operationPerformanceAppraisalInfo/query/getStatusList')
export const performanceAppraisalGetYearList = reads('/operationPerformanceAppraisalInfo/query/getYearList')

export const jobResponsibilitiesGetPage = reads('/operationResponsibilityInfo/query/selectPage')
export const jobResponsibilitiesGetDetail = reads('/operationResponsibilityInfo/query/selectDetail')
export const jobResponsibilitiesGetStatusList = reads('/operationResponsibilityInfo/query/getStatusList')

export const departmentPlanGetPage = reads('/operationDepartmentPlanInfo/query/selectPage')
export const departmentPlanGetDetail = reads('/operationDepartmentPlanInfo/query/selectDetail')

export const departmentalTasksGetPage = reads('/operationWeekTaskInfo/query/selectPage')
export const departmentalTasksGetDetail = reads('/operationWeekTaskInfo/query/selectDetail')

/**
 * Callers that need no parameters leave `params` out and send an empty object. As a const, the
 * helper has to stand above the menus, which call it while the module loads.
 */
const withAll = (call: Call, text: string, value: string, params = () => ({})) =>
  optionList(call, { text, value, first: 'notice.noticeTypeAll', params })

export const appraisalStatusOptions = withAll(performanceAppraisalGetStatusList, 'statusName', 'status')
/**
 * Text and value are the same field, so choosing 2023 also yields 2023 as the value.
 */
export const appraisalYearOptions = withAll(performanceAppraisalGetYearList, 'assessmentYears', 'assessmentYears')
/**
 * The value is parameterValue, the shown text, while the settlement menus built on this call use
 * parameterKey.
 */
export const appraisalQuarterOptions = withAll(compParameterSelectList, 'parameterValue', 'parameterValue', () => ({
  constCode: 'REVIEW_QUARTERLY',
}))
export const responsibilityStatusOptions = withAll(jobResponsibilitiesGetStatusList, 'statusName', 'status')
