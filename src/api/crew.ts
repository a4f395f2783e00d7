/*
 * Binds the read endpoints for crew records, interviews, training, shifts, evaluations and
 * statistics, and builds the pickers that filter or fill those screens. Most pickers combine a
 * read with a small mapping, such as `status` or `duty`, that names the row fields for text and
 * value; sharing a mapping keeps related pickers alike. The fixed lists need no request and are
 * built from translations on each call. The roles are the exception: they come from two requests
 * whose results are joined. Nothing here writes.
 */
import { joinWords, localized, t } from '@/lang'
import { reads } from './call'
import { optionList, optionsFrom, companyParams, type PickerOption } from './optionList'
import { servicerMerchantInfoGetListByCondition } from './serviceProvider'
import { commonDeptRoleGetVessleRoleByCompId, userShips, visitVesselInfoGetRoles } from './shared'

export const crewSeafarerInfoGetPageBySeafarer = reads('/crewSeafarerInfo/query/getPageBySeafarer')
export const crewSeafarerInfoGetSeafarerBySeafarerId = reads('/crewSeafarerInfo/query/getSeafarerBySeafarerId')
export const crewSeafarerServiceQualificationInfoGetPageBySeafarerService = reads(
  '/crewSeafarerServiceQualificationInfo/query/getPageBySeafarerService',
)
export const crewSeafarerCertificateInfoGetPageBySefarerId = reads(
  '/crewSeafarerCertificateInfo/query/getPageBySefarerId',
)
export const crewSeafarerFamilyInfoGetPageBySeafarerFamily = reads(
  '/crewSeafarerFamilyInfo/query/getPageBySeafarerFamily',
)
export const crewSeafarerBankAccountInfoGetPageBySeafarerBank = reads(
  '/crewSeafarerBankAccountInfo/query/getPageBySeafarerBank',
)
export const crewSeafarerBlacklistInfoGetPageBlacklistsBySeafarerBlacklist = reads(
  '/crewSeafarerBlacklistInfo/query/getPageBlacklistsBySeafarerBlacklist',
)
export const crewSeafarerAppendixInfoGetPageByAppendixInfo = reads(
  '/crewSeafarerAppendixInfo/query/getPageByAppendixInfo',
)
/**
 * This path has no first slash. `calls.test.ts` expects such paths to be sent under `/pb/` like
 * the others, so both forms work.
 */
export const crewLabourContractInfoGetPageByCondition = reads('crewLabourContractInfo/query/getPageByCondition')
export const crewSeafarerCertificateInfoGetPageBySefarerCertificate = reads(
  '/crewSeafarerCertificateInfo/query/getPageBySefarerCertificate',
)
export const crewOnBoardSeafarerInfoGetPageByOnSeafarer = reads('/crewOnBoardSeafarerInfo/query/getPageByOnSeafarer')
export const crewInterviewInfoGetPageByCondition = reads('/crewInterviewInfo/query/getPageByCondition')
export const crewInterviewInfoGetStatus = reads('crewInterviewInfo/query/getStatus')
export const crewInterviewInfoGetInfoById = reads('crewInterviewInfo/query/getInfoById')
export const crewInterviewResumeInfoGetPageByCondition = reads('crewInterviewResumeInfo/query/getPageByCondition')
export const crewInterviewResumeInfoGetStatusByCompId = reads('crewInterviewResumeInfo/query/getStatusByCompId')
export const crewInterviewResumeInfoGetResultInfo = reads('crewInterviewResumeInfo/query/getResultInfo')
export const crewTrainingNeedsGetPage = reads('/crewTrainingNeeds/query/getPage')
export const crewTrainingNeedsGetStatusList = reads('/crewTrainingNeeds/query/getStatusList')
/**
 * The `findInfoById` paths have no `query` segment, unlike the other reads here. `calls.test.ts`
 * pins this one as `/pb/crewTrainingNeeds/findInfoById?id=5`, so don't align it with its
 * neighbours.
 */
export const crewTrainingNeedsFindInfoById = reads('/crewTrainingNeeds/findInfoById')
export const crewAnnualTrainingProgramGetPage = reads('/crewAnnualTrainingProgram/query/getPage')
export const crewAnnualTrainingProgramGetStatusList = reads('/crewAnnualTrainingProgram/query/getStatusList')
export const crewAnnualTrainingProgramFindInfoById = reads('/crewAnnualTrainingProgram/findInfoById')
export const crewTrainingPlanGetPage = reads('/crewTrainingPlan/query/getPage')
export const crewTrainingPlanGetStatusList = reads('/crewTrainingPlan/query/getStatusList')
export const crewTrainingPlanFindInfoById = reads('/crewTrainingPlan/findInfoById')
export const crewTrainingRecordGetPage = reads('/crewTrainingRecord/query/getPage')
export const crewTrainingRecordGetStatusList = reads('/crewTrainingRecord/query/getStatusList')
export const crewTrainingRecordFindInfoById = reads('/crewTrainingRecord/findInfoById')
export const crewSystemFamiliarityRecordGetPage = reads('/crewSystemFamiliarityRecord/query/getPage')
export const crewSystemFamiliarityRecordGetStatusList = reads('/crewSystemFamiliarityRecord/query/getStatusList')
export const crewSystemFamiliarityRecordFindInfoById = reads('/crewSystemFamiliarityRecord/findInfoById')
export const crewBeforeSailingInstructionGetPage = reads('/crewBeforeSailingInstruction/query/getPage')
export const crewBeforeSailingInstructionGetStatusList = reads('/crewBeforeSailingInstruction/query/getStatusList')
export const crewBeforeSailingInstructionFindInfoById = reads('/crewBeforeSailingInstruction/findInfoById')
export const crewTrainingNeedsGetVesselDept = reads('/crewTrainingNeeds/query/getVesselDept')
export const crewAnnualTrainingProgramGetTrainingList = reads('/crewAnnualTrainingProgram/query/getTrainingList')
export const crewTrainingRecordGetTrainingList = reads('/crewTrainingRecord/query/getTrainingList')
export const crewTrainingInfoGetListByCondition = reads('/crewTrainingInfo/query/getListByCondition')
export const crewTrainingInfoGetInfoById = reads('/crewTrainingInfo/query/getInfoById')
export const crewBatchShiftsPlanInfoGetPageByCondition = reads('/crewBatchShiftsPlanInfo/query/getPageByCondition')
export const crewBatchShiftsPlanInfoGetBatchShiftsInfoById = reads(
  '/crewBatchShiftsPlanInfo/query/getBatchShiftsInfoById',
)
export const crewChangeShiftsInfoGetPageByCondition = reads('/crewChangeShiftsInfo/query/getPageByCondition')
export const crewChangeShiftsInfoGetChangeShiftsInfo = reads('/crewChangeShiftsInfo/query/getChangeShiftsInfo')
export const crewEvaluateTypeInfoGetPageByCondition = reads('/crewEvaluateTypeInfo/query/getPageByCondition')
export const crewEvaluateTypeInfoGetInfoById = reads('/crewEvaluateTypeInfo/query/getInfoById')
export const crewEvaluateInfoGetPageByCondition = reads('/crewEvaluateInfo/query/getPageByCondition')
export const crewEvaluateInfoGetInfoById = reads('/crewEvaluateInfo/query/getInfoById')
export const disembarkationStatisticsGetPageByCondition = reads('/disembarkationStatistics/query/getPageByCondition')
export const disembarkationStatisticsGetDisembarkStatistics = reads(
  '/disembarkationStatistics/query/getDisembarkStatistics',
)
export const crewTurnoverGetCrewTurnoverDetailGroupDuty = reads('/crewTurnover/query/getCrewTurnoverDetailGroupDuty')
export const humanStatisticsGetEducation = reads('/humanStatistics/query/getEducation')
export const humanStatisticsGetPlaceOfOrigin = reads('/humanStatistics/query/getPlaceOfOrigin')
export const humanStatisticsGetCrtDuty = reads('/humanStatistics/query/getCrtDuty')
export const humanStatisticsGetWorkYear = reads('/humanStatistics/query/getWorkYear')
export const humanStatisticsGetCompYear = reads('/humanStatistics/query/getCompYear')
export const dutyParameterGetQueryList = reads('/dutyParameter/query/getQueryList')
export const crewParameterGetListByCrewParmaeter = reads('/crewParameter/query/getListByCrewParmaeter')
export const certificateParameterGetQueryList = reads('/certificateParameter/query/getQueryList')
export const outsourcingCompanyInfoGetQueryList = reads('outsourcingCompanyInfo/query/getQueryList')

// Statuses

const status = { text: localized('statusName'), value: 'statusFlag' }

/**
 * The six status pickers differ only in the read they use. A change to `status` therefore changes
 * the text or the value of all six.
 */
export const trainingNeedsStatusOptions = optionList(crewTrainingNeedsGetStatusList, status)
export const annualTrainingStatusOptions = optionList(crewAnnualTrainingProgramGetStatusList, status)
export const trainingPlanStatusOptions = optionList(crewTrainingPlanGetStatusList, status)
export const trainingRecordStatusOptions = optionList(crewTrainingRecordGetStatusList, status)
export const familiarityStatusOptions = optionList(crewSystemFamiliarityRecordGetStatusList, status)
export const sailingInstructionStatusOptions = optionList(crewBeforeSailingInstructionGetStatusList, status)

/**
 * The picked value is the row's `value` field itself, not a separate key. Only the text goes
 * through `localized`, so the value doesn't follow the language.
 */
const ownText = { text: localized('value'), value: 'value' }
/**
 * For pickers whose request takes no fields from here. It returns a new object each time, so no
 * two requests share one.
 */
const nothing = () => ({})

export const interviewStatusOptions = optionList(crewInterviewInfoGetStatus, ownText)
export const resumeStatusOptions = optionList(crewInterviewResumeInfoGetStatusByCompId, { ...ownText, params: nothing })
/**
 * The rows are plain values instead of records. `String` therefore makes both the text and the
 * value from the row itself: a row `'A'` gives the text "A" and the value "A".
 */
export const resumeResultOptions = optionList(crewInterviewResumeInfoGetResultInfo, {
  text: String,
  value: String,
  params: nothing,
})

// Duties

const duty = { text: localized('aliasName', 'englishName'), value: 'dutyId' }

/**
 * Leaves out `params`, so `optionList` decides what is sent. The two pickers below set `enabled`
 * themselves.
 */
export const dutyOptions = optionList(dutyParameterGetQueryList, duty)
export const anyStateDutyOptions = optionList(dutyParameterGetQueryList, {
  ...duty,
  // The empty string is deliberate data, not a missing field: a query keeps an empty field and
  // sends `enabled=`, but drops an undefined one.
  params: () => ({ ...companyParams(), enabled: '' }),
})
export const enabledDutyOptions = optionList(dutyParameterGetQueryList, {
  ...duty,
  // Differs from the picker above only in this flag, which is sent as `enabled=1`.
  params: () => ({ ...companyParams(), enabled: '1' }),
})
/**
 * Has the texts and values of `dutyOptions`, with an entry of its own in front. `first` is the key
 * of a translation.
 */
export const certifiedDutyOptions = optionList(dutyParameterGetQueryList, {
  ...duty,
  first: 'crewManage.option.allCertPost',
})
export const applyPositionOptions = optionList(dutyParameterGetQueryList, {
  ...duty,
  first: 'crewManage.assessInfo.allApplyPosition',
})
/**
 * `text` has to follow the spread. Placed before it, the `aliasName` text of `duty` would replace
 * it again.
 */
export const dutyChineseNameOptions = optionList(dutyParameterGetQueryList, {
  ...duty,
  text: localized('chineseName', 'englishName'),
})

// Parameters

const parameter = { text: localized('constValue'), value: 'constKey' }
/**
 * Makes a picker for one list of crew parameters. The code is kept by the closure, so
 * `crewParameter('TRAINING_TYPE')` sends `constCode: 'TRAINING_TYPE'` along with the company's
 * fields.
 */
const crewParameter = (constCode: string) =>
  optionList(crewParameterGetListByCrewParmaeter, {
    ...parameter,
    // `companyParams` runs each time the parameters are asked for. Called outside the function, it
    // would fix the company at the moment the module loads.
    params: () => ({ ...companyParams(), constCode }),
  })

export const disembarkReasonOptions = crewParameter('DISEMBARK_REASON')
export const trainingTypeOptions = crewParameter('TRAINING_TYPE')
export const evaluationResultOptions = crewParameter('EVALUATION_RESULTS')
/**
 * Written out in full because `crewParameter` has no way to pass `first`. The `constCode` has to
 * stay equal to that of `disembarkReasonOptions`, or the two pickers would offer different
 * reasons.
 */
export const disembarkReasonOptionsWithAll = optionList(crewParameterGetListByCrewParmaeter, {
  ...parameter,
  first: 'crew.statisticalAnalysis.allDownShipReason',
  params: () => ({ ...companyParams(), constCode: 'DISEMBARK_REASON' }),
})
export const socialSecurityOptions = crewParameter('SOCIAL_SECURITY')

// Fixed lists

export const onBoardStateOptions = (): PickerOption[] => [
  { text: t('zs.common.allShipState'), value: '' },
  { text: t('zs.common.notOverDue'), value: 'NORMAL' },
  { text: t('zs.common.warningState'), value: 'EARLYWARNING' },
  { text: t('zs.common.overDue'), value: 'OVERDUE' },
]
/**
 * A function, like the other fixed lists, so that `t` runs on each call and the texts follow the
 * current language. This one has no entry with an empty value, so it offers no choice for all
 * states.
 */
export const crewCertStateOptions = (): PickerOption[] => [
  { text: t('crewManage.crews.normal'), value: 'NORMAL' },
  { text: t('crewManage.crews.warn'), value: 'EARLYWARNING' },
  { text: t('crewManage.crews.overDate'), value: 'OVERDUE' },
]
/**
 * The values match those of `onBoardStateOptions`, including the empty one for all states, but the
 * texts come from other translation keys.
 */
export const crewCertificateStatusOptions = (): PickerOption[] => [
  { text: t('crewManage.crewCert.statusAll'), value: '' },
  { text: t('crewManage.crewCert.statusBefore'), value: 'NORMAL' },
  { text: t('crewManage.crewCert.statusWarn'), value: 'EARLYWARNING' },
  { text: t('crewManage.crewCert.statusAfter'), value: 'OVERDUE' },
]
/**
 * The values are strings. The empty one for all states is still sent if it is put in a query as it
 * is, because only undefined fields are dropped.
 */
export const crewOnShipStatusOptions = (): PickerOption[] => [
  { text: t('crewManage.common.statusAll'), value: '' },
  { text: t('crewManage.common.onShip'), value: '1' },
  { text: t('crewManage.common.outShip'), value: '2' },
]
/**
 * There is no entry for all periods, so each choice names one period.
 */
export const assessmentPeriodOptions = (): PickerOption[] => [
  { text: t('crewManage.evaluation.monthAssessment'), value: '1' },
  { text: t('crewManage.evaluation.quarterAssessment'), value: '2' },
  { text: t('crewManage.evaluation.yearAssessment'), value: '3' },
  { text: t('crewManage.evaluation.middleAssessment'), value: '4' },
]

// Companies, certificates, ships, roles and trainings

export const outsourcingCompanyOptions = optionList(outsourcingCompanyInfoGetQueryList, {
  text: 'outsourcingCompName',
  value: 'outsourcingId',
})
export const dispatchServicerOptions = optionList(servicerMerchantInfoGetListByCondition, {
  text: localized('servicerName', 'servicerEnName'),
  value: 'servicerId',
  // Both filters are fixed strings, and no company is added here.
  params: () => ({ serviceType: '6', enabled: '1' }),
})
/**
 * The text is a single field name, so it is the same in each language, unlike texts made by
 * `localized`.
 */
export const certificateParameterOptions = optionList(certificateParameterGetQueryList, {
  text: 'dataShowContent',
  value: 'crtId',
  params: nothing,
})
export const proposedVesselOptions = userShips('crewManage.assessInfo.allProposedVessels')

/** The roles on board, then those of visitors. Fails if the server sends only one of the two lists. */
export async function crewRoleOptions(): Promise<PickerOption[]> {
  // Both lists name their fields alike, so one mapping serves for the two.
  const role = { text: localized('roleName'), value: 'roleId' }
  const crewRoles = await commonDeptRoleGetVessleRoleByCompId(companyParams())
  // Sent only after the first request has succeeded. If that one rejects, this one is never made
  // and the error goes to the caller.
  const visitorRoles = await visitVesselInfoGetRoles(companyParams())
  // Tests for a missing list, not an empty one. An empty array is truthy, so a company with crew
  // roles but no visitor roles gets just the crew roles, and two empty lists give no options.
  if (!crewRoles.data || !visitorRoles.data) throw new Error('no roles')
  // The order of the spread sets the order on screen. Roles aren't compared between the lists, so
  // a `roleId` in both would appear twice.
  return [...optionsFrom(crewRoles.data, role), ...optionsFrom(visitorRoles.data, role)]
}

export const trainingDeptOptions = optionList(crewTrainingNeedsGetVesselDept, {
  text: 'trainingDepartment',
  value: 'trainingDepartmentId',
  first: 'common.allDept',
})

const trainingObject = {
  text: 'training',
  value: 'trainingId',
  // A function instead of a key, because the text joins two translations. Joined directly, it
  // would be made once at load and keep the language of that moment.
  first: () => joinWords(t('common.all'), t('crewManage.training.trainingObject')),
}
/**
 * Shares `trainingObject` with the picker below, so both show `training` and give `trainingId`;
 * only the read differs.
 */
export const annualTrainingObjectOptions = optionList(crewAnnualTrainingProgramGetTrainingList, trainingObject)
export const trainingRecordObjectOptions = optionList(crewTrainingRecordGetTrainingList, trainingObject)
