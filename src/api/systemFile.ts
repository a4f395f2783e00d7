/*
 * Declares the calls for the system files of a company: templates, reports and their circulation,
 * the archive, and the modification, receiving, recovery and loan of documents. The rest builds
 * the menus for these pages from the calls, from the shared ship and department lists, and from
 * the signed-in user. Menus over the same call differ in their parameters or in their leading
 * entry, so check both before replacing one menu with another.
 */
import { localized, type MessageKey, t } from '@/lang'
import { userInfo } from '@/utils/session'
import { reads, writes, writesByGet } from './call'
import { asyncOptionList, optionList, type PickerOption } from './optionList'
import { department, staffDeptListByCompId, staffVesselListByCompId, userShips } from './shared'

export const txFileTemplateInfoGetCompInfo = reads('/txFileTemplateInfo/query/getCompInfo')
export const txFileTypeInfoFindTreeList = reads('/txFileTypeInfo/query/findTreeList')
export const txFileTemplateInfoGetFileTemplateInfoByPage = reads('/txFileTemplateInfo/query/getFileTemplateInfoByPage')
/**
 * Serves two menus further down, which send different codes to get different sets of statuses.
 */
export const txFileOperationInfoGetFileOperationStatusList = reads(
  '/txFileOperationInfo/query/getFileOperationStatusList',
)
export const txFileOperationInfoGetFileOperationInfoWaitDealWithByPage = reads(
  '/txFileOperationInfo/query/getFileOperationInfoWaitDealWithByPage',
)
export const txFileOperationInfoSendShip = writes('/txFileOperationInfo/api/sendShip')
export const txFileOperationInfoGetMyReportByPage = reads('/txFileOperationInfo/query/getMyReportByPage')
export const txFileOperationInfoGetFileOperationInfoWarnByPage = reads(
  '/txFileOperationInfo/query/getFileOperationInfoWarnByPage',
)
/**
 * Made with writesByGet and found under /query/, while the other actions on a file, such as
 * sending, archiving and receiving, use writes and /api/.
 */
export const txFileOperationInfoPromptFillOperation = writesByGet('/txFileOperationInfo/query/promptFillOperation')
export const txFileOperationInfoSelectFileOperationChangeInfoByPage = reads(
  '/txFileOperationInfo/query/selectFileOperationChangeInfoByPage',
)
export const txFileOperationInfoArchive = writes('/txFileOperationInfo/api/archive')
export const txFileOperationInfoReceive = writes('/txFileOperationInfo/api/receive')
export const txFileOperationInfoReviewPass = writes('/txFileOperationInfo/api/reviewPass')
export const txFileOperationInfoReviewNotPass = writes('/txFileOperationInfo/api/reviewNotPass')
export const txFileArchiveInfoGetArchiveInfoShipDeptList = reads('/txFileArchiveInfo/query/getArchiveInfoShipDeptList')
export const txFileArchiveInfoGetArchiveInfoByPage = reads('/txFileArchiveInfo/query/getArchiveInfoByPage')
export const ismFileModificationApplyInfoGetPageByCondition = reads(
  'ismFileModificationApplyInfo/query/getPageByCondition',
)
export const ismFileModificationApplyInfoGetApplyInfoById = reads('ismFileModificationApplyInfo/query/getApplyInfoById')
export const ismFileModificationAppraisalInfoGetPageByCondition = reads(
  'ismFileModificationAppraisalInfo/query/getPageByCondition',
)
export const ismFileModificationAppraisalInfoGetAppraisalInfoById = reads(
  'ismFileModificationAppraisalInfo/query/getAppraisalInfoById',
)
export const ismDocumentModificationInfoGetPageByCondition = reads(
  'ismDocumentModificationInfo/query/getPageByCondition',
)
export const ismDocumentModificationInfoGetInfo = reads('ismDocumentModificationInfo/query/getInfo')
export const ismDocumentReceivingInfoGetPageByCondition = reads('/ismDocumentReceivingInfo/query/getPageByCondition')
export const ismDocumentReceivingInfoGetInfo = reads('ismDocumentReceivingInfo/query/getInfo')
export const ismDocumentRecoveryInfoGetPageByCondition = reads('/ismDocumentRecoveryInfo/query/getPageByCondition')
export const ismDocumentRecoveryInfoGetInfo = reads('ismDocumentRecoveryInfo/query/getInfo')
export const ismLoanRegistrationInfoSelectInfoList = reads('/ismLoanRegistrationInfo/query/selectInfoList')
export const ismFileModificationApplyInfoGetStatusList = reads('ismFileModificationApplyInfo/query/getStatusList')
export const ismFileModificationAppraisalInfoGetStatusList = reads(
  'ismFileModificationAppraisalInfo/query/getStatusList',
)
export const ismDocumentModificationInfoGetStatusList = reads('ismDocumentModificationInfo/query/getStatusList')
export const ismDocumentReceivingInfoGetStatusList = reads('ismDocumentReceivingInfo/query/getStatusList')
export const ismDocumentRecoveryInfoGetStatusList = reads('ismDocumentRecoveryInfo/query/getStatusList')

/** The body of a call that takes a form. It encodes special characters in the values. */
export const formBody = (fields: Record<string, string>): string => new URLSearchParams(fields).toString()

/**
 * Yes is '2' and No is '1', both as text, so don't treat the value as a truth value: '1' means No
 * here. This is a function so that t() looks up the labels at each call instead of once at load.
 */
export const ismYesNoOptions = (): PickerOption[] => [
  { text: t('systemModular.systenFile.yes'), value: '2' },
  { text: t('systemModular.systenFile.no'), value: '1' },
]

// Ships and departments

const ofCompany = (compId = userInfo().compId) => ({ compId })

/**
 * ofCompany accepts a company id and falls back to the user's own: ofCompany(7) gives { compId: 7
 * }, and ofCompany() gives the compId of userInfo(). The fallback applies to undefined but not to
 * null, which is passed on as it is.
 */
export const applicableShipOptions = optionList(staffVesselListByCompId, {
  params: ofCompany,
  text: localized('vesselName'),
  value: 'vesselId',
  first: 'systemModular.systenFile.applyShip',
})
export const applicableDeptOptions = optionList(staffDeptListByCompId, {
  params: ofCompany,
  ...department,
  first: 'systemModular.systenFile.applyDept',
})
/**
 * Unlike applicableDeptOptions, it sets no `params` of its own, so what it sends is left to
 * optionList.
 */
export const ismDeptOptionsWithAll = optionList(staffDeptListByCompId, {
  ...department,
  first: 'systemModular.systemFunction.dept',
})

/**
 * Passing userInfo makes the login response the source of the ship on board, instead of the first
 * ship in the staff record. There the menu has that one ship and no entry for all. Ashore the
 * source makes no difference: a user with three ships gets four options, the first being `all`.
 */
const shipsOfLogin = (all: MessageKey) => userShips(all, userInfo)

/**
 * Keeps the default source, so on board it prefers the first ship of the staff record and falls
 * back to the login response.
 */
export const ismShipOptions = userShips('systemModular.systemFunction.ship')
export const receivingShipOptions = shipsOfLogin('systemModular.receive.allShipPerson')
export const loanShipOptions = shipsOfLogin('systemModular.loanRegistration.allShipNameLand')

// Companies of the group

export const companyOptions = asyncOptionList(txFileTemplateInfoGetCompInfo, {
  text: localized('compName'),
  value: 'compId',
  // Asks by tenant, not by company, since the menu has to offer the companies next to the user's
  // own.
  params: () => ({ tenantId: userInfo().tenantId }),
})

// Statuses

const circulationStatus = { text: localized('valueZh', 'valueEn'), value: 'id' }

/**
 * This menu and the next one use the same call and fields. Code '4' selects the statuses here and
 * '2' selects those below, so swapping the codes would fill both menus with the wrong statuses.
 */
export const fileChangeStatusOptions = optionList(txFileOperationInfoGetFileOperationStatusList, {
  ...circulationStatus,
  first: 'zs.common.allstatus',
  params: () => ({ code: '4' }),
})
/**
 * Has no `first`, so unlike the menu above it asks for no leading entry for all.
 */
export const formCirculationStatusOptions = optionList(txFileOperationInfoGetFileOperationStatusList, {
  ...circulationStatus,
  params: () => ({ code: '2' }),
})

/**
 * Shared by the five menus below, so their status lists all have to deliver a `status` text and a
 * `statusFlag`.
 */
const status = { text: localized('status'), value: 'statusFlag' }

export const modificationApplyStatusOptions = optionList(ismFileModificationApplyInfoGetStatusList, status)
export const modificationAppraisalStatusOptions = optionList(ismFileModificationAppraisalInfoGetStatusList, status)
export const documentModificationStatusOptions = optionList(ismDocumentModificationInfoGetStatusList, status)
export const documentReceivingStatusOptions = optionList(ismDocumentReceivingInfoGetStatusList, status)
export const documentRecoveryStatusOptions = optionList(ismDocumentRecoveryInfoGetStatusList, status)
