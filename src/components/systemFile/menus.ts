import {
  txFileOperationInfoGetFileOperationInfoWarnByPage,
  txFileOperationInfoSelectFileOperationChangeInfoByPage,
} from '@/api/systemFile'
import { menuScreen, type MenuCell } from '@/shared/menus/menuScreen'
import { userInfo } from '@/utils/session'

const documents = (requestsKey: string): MenuCell[] => [
  { title: 'systemModular.systenFile.file', opens: 'systemList', key: 'IsmFileLook' },
  { title: 'systemModular.apply.apply', opens: 'fileModifyApply', key: requestsKey },
  { title: 'systemModular.review.review', opens: 'fileModifyReview', key: 'FileModificationAppraisal-View' },
  { title: 'systemModular.notice.notice', opens: 'fileModifyNotice', key: 'FileModificationInfo-View' },
  { title: 'systemModular.receive.receive', opens: 'fileModifyReceive', key: 'DocumentReceivingInfo-View' },
  { title: 'systemModular.handle.handle', opens: 'fileRecycling', key: 'DocumentRecoveryInfo-View' },
  { title: 'systemModular.loanRegistration.loanRegistration', opens: 'loanRegistration', key: 'LoanRegistrationInfo-View' },
]

const myForms = { title: 'systemModular.systemFunction.myForm', opens: 'systemMyForm', key: 'IsmMyFileLook' } as const
const overdue = { title: 'systemModular.systemFunction.warn', opens: 'systemWran', key: 'IsmFileWarnLook' } as const
const circulation = { title: 'systemModular.systemFunction.roamForm', opens: 'systemCirculation', key: 'IsmFileFlowLook' } as const
const archive = { title: 'systemModular.systemFunction.formFile', opens: 'reportArchiving', key: 'IsmFileSavedLook' } as const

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

export const systemHome = menuScreen({ title: 'funs.funTXGL', cells: documents('IsmFileChangeLook') })

export const systemFileHome = menuScreen({ title: 'systemModular.systenFile.file', cells: documents('IsmFileUpadate') })

export const systemOther = menuScreen({ title: 'funs.funQTBB', cells: [myForms, overdue, circulation, archive] })

export const systemFunctionHome = menuScreen({
  title: 'systemModular.systemFunction.function',
  cells: [myForms, { ...overdue, count: countOverdue }, { ...circulation, count: countPending }, archive],
})
