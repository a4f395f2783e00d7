/*
 * Defines read calls for ship inspections, defect and follow-up reports and their statistics, then
 * turns the status and type calls into option lists. Except for the notices, which have inspection
 * types instead of statuses, a record kind has a page call, a call for one record by id and a call
 * for approval statuses. The status call goes unchanged into optionList together with the shared
 * message object, so the lists differ only in their source. The calls must stay above the lists,
 * because a const cannot be used before its declaration has run.
 */
import { optionList } from '@/api/optionList'
import { reads } from './call'

/**
 * The paths are written out in full, because /internal/ belongs only to the security check notices
 * and the self-inspections; the other kinds have their name directly after /ship/.
 */
export const securityCheckNoticeFindPage = reads('/ship/internal/securityCheckNotice/findPage')
/**
 * Takes the place of a status call: the notices offer a choice by type, in
 * securityCheckNoticeTypeOptions.
 */
export const securityCheckNoticeFindInspectionType = reads('/ship/internal/securityCheckNotice/findInspectionType')
export const securityCheckNoticeFindInfoById = reads('/ship/internal/securityCheckNotice/findInfoById')
export const securityCheckReportFindPage = reads('/ship/securityCheckReport/findPage')
export const securityCheckReportFindApproveStatus = reads('/ship/securityCheckReport/findApproveStatus')
export const securityCheckReportFindInfoById = reads('/ship/securityCheckReport/findInfoById')
export const selfInspectionFindPage = reads('/ship/internal/selfInspection/findPage')
export const selfInspectionFindApproveStatus = reads('/ship/internal/selfInspection/findApproveStatus')
export const selfInspectionFindInfoById = reads('/ship/internal/selfInspection/findInfoById')
export const externalInspectionFindPage = reads('/ship/externalInspection/findPage')
export const externalInspectionFindApproveStatus = reads('/ship/externalInspection/findApproveStatus')
export const externalInspectionFindInfoById = reads('/ship/externalInspection/findInfoById')
export const followUpReportFindPage = reads('/ship/followUpReport/findPage')
export const followUpReportFindApproveStatus = reads('/ship/followUpReport/findApproveStatus')
export const followUpReportFindInfoById = reads('/ship/followUpReport/findInfoById')
export const defectReportFindPage = reads('/ship/defectReport/findPage')
export const defectReportFindApproveStatus = reads('/ship/defectReport/findApproveStatus')
export const defectReportFindInfoById = reads('/ship/defectReport/findInfoById')
/**
 * A separate kind from defectReport, with its own paths and statuses; the two are not
 * interchangeable.
 */
export const equipmentDefectReportFindPage = reads('/ship/equipmentDefectReport/findPage')
export const equipmentDefectReportFindApproveStatus = reads('/ship/equipmentDefectReport/findApproveStatus')
export const equipmentDefectReportFindInfoById = reads('/ship/equipmentDefectReport/findInfoById')
export const nonConformityReportFindPage = reads('/ship/nonConformityReport/findPage')
export const nonConformityReportFindApproveStatus = reads('/ship/nonConformityReport/findApproveStatus')
export const nonConformityReportFindInfoById = reads('/ship/nonConformityReport/findInfoById')
export const problemChecklistFindPage = reads('/ship/problemChecklist/findPage')
export const problemChecklistFindApproveStatus = reads('/ship/problemChecklist/findApproveStatus')
export const problemChecklistFindInfoById = reads('/ship/problemChecklist/findInfoById')
/**
 * The statistics calls have an extra /query/ segment. The select and query variants are distinct
 * paths, so calls with nearly the same name must not be merged.
 */
export const statisticalAnalysisInfoSelectStatisticalAnalysisInfo = reads(
  '/ship/statisticalAnalysisInfo/query/selectStatisticalAnalysisInfo',
)
export const statisticalAnalysisInfoQueryStatisticalAnalysisInfo = reads(
  '/ship/statisticalAnalysisInfo/query/queryStatisticalAnalysisInfo',
)
export const statisticalAnalysisInfoYearAccountedInfo = reads('/ship/statisticalAnalysisInfo/query/yearAccountedInfo')
export const statisticalAnalysisInfoSelectNoConformInfo = reads(
  '/ship/statisticalAnalysisInfo/query/selectNoConformInfo',
)
export const statisticalAnalysisInfoQueryNoConformInfo = reads('/ship/statisticalAnalysisInfo/query/queryNoConformInfo')

/** Statuses and types of inspections have one text for both languages. */
const message = { text: 'msg', value: 'type', params: () => ({}) }

/**
 * message supplies an empty parameter object, so these lists name no company or ship. The label
 * comes from msg and the option's value from type.
 */
export const externalInspectionStatusOptions = optionList(externalInspectionFindApproveStatus, message)
export const selfInspectionStatusOptions = optionList(selfInspectionFindApproveStatus, message)
export const securityCheckNoticeTypeOptions = optionList(securityCheckNoticeFindInspectionType, message)
export const securityCheckReportStatusOptions = optionList(securityCheckReportFindApproveStatus, message)
export const followUpReportStatusOptions = optionList(followUpReportFindApproveStatus, message)
export const defectReportStatusOptions = optionList(defectReportFindApproveStatus, message)
export const equipmentDefectReportStatusOptions = optionList(equipmentDefectReportFindApproveStatus, message)
export const nonConformityReportStatusOptions = optionList(nonConformityReportFindApproveStatus, message)
export const problemChecklistStatusOptions = optionList(problemChecklistFindApproveStatus, message)
