import {
  txFileOperationInfoGetFileOperationInfoWarnByPage,
  txFileOperationInfoSelectFileOperationChangeInfoByPage,
} from '@/api/systemFile'
import type { IconName } from '@/shared/functions/icons'
import { menu, type MenuCell } from '@/shared/menus/menu'
import { isHaveRule } from '@/utils/permissions'
import { userInfo } from '@/utils/session'

const documents = (requestsKey: string): MenuCell[] => [
  ['systemModular.systenFile.file', 'systemList', 'IsmFileLook'],
  ['systemModular.apply.apply', 'fileModifyApply', requestsKey],
  ['systemModular.review.review', 'fileModifyReview', 'FileModificationAppraisal-View'],
  ['systemModular.notice.notice', 'fileModifyNotice', 'FileModificationInfo-View'],
  ['systemModular.receive.receive', 'fileModifyReceive', 'DocumentReceivingInfo-View'],
  ['systemModular.handle.handle', 'fileRecycling', 'DocumentRecoveryInfo-View'],
  ['systemModular.loanRegistration.loanRegistration', 'loanRegistration', 'LoanRegistrationInfo-View'],
]

const myForms: MenuCell = ['systemModular.systemFunction.myForm', 'systemMyForm', 'IsmMyFileLook']
const overdue: MenuCell = ['systemModular.systemFunction.warn', 'systemWran', 'IsmFileWarnLook']
const circulation: MenuCell = ['systemModular.systemFunction.roamForm', 'systemCirculation', 'IsmFileFlowLook']
const archive: MenuCell = ['systemModular.systemFunction.formFile', 'reportArchiving', 'IsmFileSavedLook']

const withIcon =
  (icon: IconName) =>
  ([title, opens, key]: MenuCell): MenuCell => [title, opens, key, { icon }]

const withCount = ([title, opens, key]: MenuCell, count: () => Promise<number | undefined>): MenuCell => [
  title,
  opens,
  key,
  { count: () => count().then((total) => (isHaveRule(String(key)) ? total : 0)) },
]

const unfiltered = { pageSize: '', searchKeyword: '', deptId: '', vesselId: '', createStartDate: '', createEndDate: '' }

async function countOverdue(): Promise<number | undefined> {
  const { compId } = userInfo()
  const query = { ...unfiltered, currentPage: 1, compId, orderColunm: '', order: '' }
  return (await txFileOperationInfoGetFileOperationInfoWarnByPage(query)).data?.total
}

async function countPending(): Promise<number | undefined> {
  const query = { ...unfiltered, currentPage: 0, statusFlag: '1010', fileTemplateType: '', searchType: '' }
  return (await txFileOperationInfoSelectFileOperationChangeInfoByPage(query)).data?.total
}

export const systemHome = menu({
  title: 'funs.funTXGL',
  cells: documents('IsmFileChangeLook').map(withIcon('book')),
})

export const systemFileHome = menu({ title: 'systemModular.systenFile.file', cells: documents('IsmFileUpadate') })

export const systemOther = menu({
  title: 'funs.funQTBB',
  cells: [myForms, overdue, circulation, archive].map(withIcon('forms')),
})

export const systemFunctionHome = menu({
  title: 'systemModular.systemFunction.function',
  cells: [myForms, withCount(overdue, countOverdue), withCount(circulation, countPending), archive],
})
