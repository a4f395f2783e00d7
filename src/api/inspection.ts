import { language } from '@/lang'
import { emptyTxt } from '@/utils/numbers'
import { reads, type Data } from './call'
import { optionList } from './optionList'

export const securityCheckNoticeFindPage = reads('/ship/internal/securityCheckNotice/findPage')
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
export const equipmentDefectReportFindPage = reads('/ship/equipmentDefectReport/findPage')
export const equipmentDefectReportFindApproveStatus = reads('/ship/equipmentDefectReport/findApproveStatus')
export const equipmentDefectReportFindInfoById = reads('/ship/equipmentDefectReport/findInfoById')
export const nonConformityReportFindPage = reads('/ship/nonConformityReport/findPage')
export const nonConformityReportFindApproveStatus = reads('/ship/nonConformityReport/findApproveStatus')
export const nonConformityReportFindInfoById = reads('/ship/nonConformityReport/findInfoById')
export const problemChecklistFindPage = reads('/ship/problemChecklist/findPage')
export const problemChecklistFindApproveStatus = reads('/ship/problemChecklist/findApproveStatus')
export const problemChecklistFindInfoById = reads('/ship/problemChecklist/findInfoById')
export const statisticalAnalysisInfoSelectStatisticalAnalysisInfo = reads(
  '/ship/statisticalAnalysisInfo/query/selectStatisticalAnalysisInfo',
)
export const statisticalAnalysisInfoQueryStatisticalAnalysisInfo = reads(
  '/ship/statisticalAnalysisInfo/query/queryStatisticalAnalysisInfo',
)
export const statisticalAnalysisInfoAccountedInfo = reads('/ship/statisticalAnalysisInfo/query/accountedInfo')
export const statisticalAnalysisInfoYearAccountedInfo = reads('/ship/statisticalAnalysisInfo/query/yearAccountedInfo')
export const statisticalAnalysisInfoSelectNoConformInfo = reads(
  '/ship/statisticalAnalysisInfo/query/selectNoConformInfo',
)
export const statisticalAnalysisInfoQueryNoConformInfo = reads('/ship/statisticalAnalysisInfo/query/queryNoConformInfo')
export const txIncompatibleStatisticsGetInfo = reads('/txIncompatibleStatistics/api/getInfo')
export const txIncompatibleStatisticsGetPageByCondition = reads('/txIncompatibleStatistics/query/getPageByCondition')
export const txIncompatibleStatisticsSelectIncompatibleChratInformation = reads(
  '/txIncompatibleStatistics//query/selectIncompatibleChratInformation',
)
export const txParameterCompanyGetParameterCompanyDefectCategory = reads(
  '/txParameterCompany/query/getParameterCompanyDefectCategory',
)
export const txShipInspectionInfoGetSelfStatusList = reads('/txShipInspectionInfo/query/getSelfStatusList')
export const txShipInspectionInfoGetSelfHisListBy = reads('/txShipInspectionInfo/query/getSelfHisListBy')
export const visitVesselInfoGetStatusListBy = reads('/visitVesselInfo/query/getStatusListBy')
export const visitVesselInfoGetHisListBy = reads('/visitVesselInfo/query/getHisListBy')
export const txFileOperationHisGetOperationHis = reads('/txFileOperationHis/query/getOperationHis')
export const txIncompatibleReportInfoGetCheckType = reads('/txIncompatibleReportInfo/query/getCheckType')
export const txIncompatibleReportInfoGetIncompatibleReportStatus = reads(
  '/txIncompatibleReportInfo/query/getIncompatibleReportStatus',
)
export const txIncompatibleReportInfoGetHisListBy = reads('/txIncompatibleReportInfo/query/getHisListBy')

/** Statuses and types of inspections have one text for both languages. */
const message = { text: 'msg', value: 'type', sends: () => ({}) }

export const externalInspectionStatusOptions = optionList(externalInspectionFindApproveStatus, message)
export const selfInspectionStatusOptions = optionList(selfInspectionFindApproveStatus, message)
export const securityCheckNoticeTypeOptions = optionList(securityCheckNoticeFindInspectionType, message)
export const securityCheckReportStatusOptions = optionList(securityCheckReportFindApproveStatus, message)
export const followUpReportStatusOptions = optionList(followUpReportFindApproveStatus, message)
export const defectReportStatusOptions = optionList(defectReportFindApproveStatus, message)
export const equipmentDefectReportStatusOptions = optionList(equipmentDefectReportFindApproveStatus, message)
export const nonConformityReportStatusOptions = optionList(nonConformityReportFindApproveStatus, message)
export const problemChecklistStatusOptions = optionList(problemChecklistFindApproveStatus, message)

export const defectCategoryOptions = optionList(txParameterCompanyGetParameterCompanyDefectCategory, {
  text: (row: Data) =>
    String((language() === 'en' && row.parameterValueEn) || row.parameterValue || emptyTxt).trim(),
  value: 'id',
  sends: () => ({ constCode: 'DEFECT_CATEGORY' }),
})
