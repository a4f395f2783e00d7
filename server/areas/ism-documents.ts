/*
 * Serves the documents of two companies and the changed documents on their way to the ships. The
 * position of a changed document is kept in two places: the workflow state of its row and a `step`
 * of its own, which `withHistory` merges into one status on each request. Its history lives in the
 * operations of its task, where sample entries are added at registration and `sendShip` adds more.
 * Since the page handler reads the stored rows anew, a dispatch shows in the next request.
 */
import { company, crewCompany, daysFromToday, many, people, ships, timeFromNow } from '../firm/fleet'
import { documentAt, documents, isForShips, pathOf, personAt, types } from '../firm/ism'
import type { Kit, Row } from '../kit'
import { pageOf } from '../pages'

/** The crew company has only the manuals, in its own edition. */
const crewCompanyDocuments = documents
  .filter(({ folderId }) => folderId === 'SM')
  .map((document, index): Row => {
    // The row is a copy, so the edition gets its own name and department while the shared document
    // stays unchanged.
    const { deptId, deptName } = crewCompany.departments[index % 2]!
    return { ...document, templateName: `${document.templateName}（船员管理版）`, deptId, deptVesselName: deptName }
  })

/**
 * Maps a step to the status code and name in the response. The keys are also the values that
 * `changedDocument` and `sendShip` store in `step`, so renaming one means changing those places
 * too.
 */
const steps = {
  review: ['1010', '待审核'],
  returned: ['1002', '已退回'],
  approved: ['1004', '待发船'],
  sent: ['1005', '接收中'],
  received: ['1006', '已接收'],
} as const

/** The receipts of a document by six ships. The first `received` ships have received it. */
const receipts = (received: number): Row[] =>
  ships.slice(0, 6).map(({ vesselName: deptVesselName }, index) => ({
    deptVesselName,
    status: index < received ? '已接收' : '待接收',
    updateDate: index < received ? timeFromNow(-index / 3) : '',
  }))

/**
 * `step` and `receiveHisList` both depend on index % 5 and have to agree: remainder 1 is sent with
 * two of six receipts, remainder 4 is received with six of six. The other remainders have no
 * receipts yet.
 */
const changedDocument = (index: number): Row => {
  const document = documentAt(index)
  const isForm = document.fileTemplateType === '2'
  return {
    templateId: `TP${index}`,
    fileName: document.templateName,
    deptId: document.deptId,
    vesselDepartmentName: document.deptVesselName,
    uploadDate: daysFromToday(-2 - index),
    creater: personAt(index + 8),
    fileReportTypeName: isForm ? '操作文档' : '体系文件',
    appendixId: ['F2', '', 'F1,F3'][index % 3],
    filePath: document.filePath ?? pathOf('F2'),
    step: ['', 'sent', '', 'approved', 'received'][index % 5],
    receiveHisList: receipts([0, 2, 0, 0, 6][index % 5]!),
  }
}

/** The documents of the management system, and changed documents that are sent to the ships. */
export default function ({ read, write, resource, taskOf }: Kit) {
  read('/txFileTemplateInfo/query/getCompInfo', () => [company, crewCompany])
  read('/txFileTypeInfo/query/findTreeList', ({ query }) =>
    query.compId === crewCompany.compId ? types.filter(({ folderId }) => folderId === 'SM') : types,
  )
  read('/txFileTemplateInfo/query/getFileTemplateInfoByPage', ({ query }) =>
    pageOf(query.compId === crewCompany.compId ? crewCompanyDocuments : documents, query, {
      dateField: 'uploadDate',
      periodParams: ['uploadStartTime', 'uploadEndtTime'],
      customFilters: { vesselId: isForShips },
    }),
  )

  const changes = resource('/txFileOperationInfo', { rows: many(28, changedDocument) })

  // Puts the entry on top, so several entries must be added from oldest to latest. The default
  // date is evaluated at each call, not once at registration.
  const addOperation = (id: unknown, dealMsg: string, operateUser: string, operateDate = timeFromNow()) =>
    taskOf(String(id))!.operations.unshift({ operateDate, operateUser, dealMsg, verifyRemark: '' })
  // For a sent document the review of 1.5 days ago goes in before the dispatch of one day ago,
  // which leaves the dispatch on top.
  for (const { id, step } of changes) {
    if (step === 'sent') addOperation(id, '审核', people[0].name, timeFromNow(-1.5))
    if (step === 'sent' || step === 'received') addOperation(id, '发送至船舶', people[0].name, timeFromNow(-1))
  }

  /** Adds the status and the history of a changed document. */
  function withHistory(change: Row): Row {
    // The workflow state wins: `step` counts only if the state is neither pending nor returned,
    // and an empty step then means approved.
    const step = change.state === 'pending' ? 'review' : change.state === 'returned' ? 'returned' : change.step || 'approved'
    const [statusFlag, status] = steps[step as keyof typeof steps]
    // The names shift here: the remark of an operation becomes `dealMsg`, while its own `dealMsg`
    // becomes `operateHis`.
    const operationHisResponseList = taskOf(String(change.id))!.operations.map((operation) => ({
      dealMsg: operation.verifyRemark,
      operateHis: operation.dealMsg,
      operateUserName: operation.operateUser,
      operateDate: operation.operateDate,
    }))
    return { ...change, statusFlag, status, operationHisResponseList }
  }

  read('/txFileOperationInfo/query/getFileOperationInfoWaitDealWithByPage', ({ query }) =>
    pageOf(changes.map(withHistory), query, {
      dateField: 'uploadDate',
      periodParams: ['changeStartDate', 'changeEndDate'],
      customFilters: { vesselId: isForShips },
    }),
  )
  // Changes the stored row in place, including the new list of receipts, and records the dispatch
  // under the name of the calling account.
  write('/txFileOperationInfo/api/sendShip', ({ body, account }) => {
    const change = changes.find(({ id }) => id === body.opid)
    // Two ships confirm the receipt at once.
    Object.assign(change!, { step: 'sent', receiveHisList: receipts(2) })
    addOperation(body.opid, '发送至船舶', account.person.name)
  })
}
