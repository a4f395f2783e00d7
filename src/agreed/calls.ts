/*
 * Binds paths of the server to functions that screens can call with their arguments. `reads` and
 * `writes` each take just the path, so a new call needs one line. One of the reads isn't exported,
 * but serves as the source of a list of options.
 */
import { reads, writes, type Data } from '@/api/call'
import { optionList } from '@/api/optionList'
import { language } from '@/lang'
import { emptyTxt } from '@/utils/numbers'

// Calls of the firm's server that no screen uses yet

export const veriCodeSendRegisterCode = writes('/veriCode/api/sendRegisterCode')
/** Registers this device for push messages. */
export const accountResultIdSetReg = writes('/accountResultId/api/setReg')
export const dataManagerFolderChangeInfo = writes('/dataManagerFolder/api/changeInfo')
export const crewTrainingInfoGetPageByTrainingDetail = reads('/crewTrainingInfo/query/getPageByTrainingDetail')
export const crewMainNavigationAreaGetList = reads('/crewMainNavigationArea/query/getList')
export const statisticalAnalysisInfoAccountedInfo = reads('/ship/statisticalAnalysisInfo/query/accountedInfo')
/**
 * The path has `/api/` although this is a read. Choose `reads` or `writes` by what a call does,
 * not by that part of its path.
 */
export const txIncompatibleStatisticsGetInfo = reads('/txIncompatibleStatistics/api/getInfo')
export const txIncompatibleStatisticsGetPageByCondition = reads('/txIncompatibleStatistics/query/getPageByCondition')
export const txIncompatibleStatisticsSelectIncompatibleChratInformation = reads(
  '/txIncompatibleStatistics//query/selectIncompatibleChratInformation',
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

const txParameterCompanyGetParameterCompanyDefectCategory = reads(
  '/txParameterCompany/query/getParameterCompanyDefectCategory',
)
/**
 * The text is `parameterValueEn` if the language is "en" and the row has one, otherwise
 * `parameterValue`, otherwise `emptyTxt`. `||` also skips empty strings: with `parameterValueEn:
 * ''` and `parameterValue: ' Hull '`, both languages show "Hull". `String` comes before `trim`,
 * because a number has no `trim`.
 */
export const defectCategoryOptions = optionList(txParameterCompanyGetParameterCompanyDefectCategory, {
  text: (row: Data) =>
    String((language() === 'en' && row.parameterValueEn) || row.parameterValue || emptyTxt).trim(),
  value: 'id',
  // The code is fixed here, so this list can't be used for other parameters.
  params: () => ({ constCode: 'DEFECT_CATEGORY' }),
})
export const announcementIssueQueryHomePage = reads('/announcementIssue/query/queryHomePage')
export const purContractTemplateInfoSelectPage = reads('/purContractTemplateInfo/query/selectPage')
export const commonDeptRoleGetRoleListByDeptId = reads('/commonDeptRole/query/getRoleListByDeptId')
