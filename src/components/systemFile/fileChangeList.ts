/*
 * Shows the changed documents with the buttons that move them on: return, approve, send to the
 * ships and look up who received them. Which buttons a row has depends on its `statusFlag` and,
 * except for the receipts, on a right of the user. The history and the receipts are not fetched
 * again: the row already holds them and hands them over to the two small screens at the end.
 */
import type { Data } from '@/api/call'
import { shipOptions } from '@/api/shared'
import {
  fileChangeStatusOptions,
  formBody,
  txFileOperationInfoGetFileOperationInfoWaitDealWithByPage,
  txFileOperationInfoSendShip,
} from '@/api/systemFile'
import { t } from '@/lang'
import { changedDocument, toDecision, type DecisionScreen } from '@/shared/approval/approvalMethods'
import type { CardButton } from '@/shared/cells/card'
import { fileLink } from '@/shared/cells/fileLink'
import { beside } from '@/shared/cells/lines'
import { raw } from '@/shared/cells/values'
import { dateRange, menu, search } from '@/shared/lists/filters'
import { recordList } from '@/shared/lists/recordList'
import { confirmAndSubmit } from '@/shared/submit/confirmAndSubmit'
import { isCode } from '@/utils/isCode'
import { isHaveRule } from '@/utils/permissions'
import { entriesScreen, historyLink, historyScreen } from './entries'
import { viewFile } from './viewFile'

/**
 * Compares with the text in the record's data, so this string must stay as it is in every
 * language. Any other value counts as "no".
 */
const isForm = ({ fileReportTypeName }: Data) => fileReportTypeName === '操作文档'

/**
 * Returning and approving take the same path with the same record, and differ only in the screen
 * that opens.
 */
const decide = (name: DecisionScreen) => (record: Data) =>
  toDecision(name, changedDocument, record, record.fileName)

/**
 * Status and right must both hold. The status filter starts at 1010 as well, so the list first
 * asks for the documents that wait for this decision.
 */
const canApprove = ({ statusFlag }: Data) => isCode(statusFlag, '1010') && isHaveRule('IsmFileChangeApprove')
/**
 * Sending has a right of its own, so a user who may approve doesn't get this button by that alone.
 */
const canSend = ({ statusFlag }: Data) => isCode(statusFlag, '1004') && isHaveRule('IsmFileChangeSend')

/** Whether at least one ship has received the document. */
const isReceived = ({ statusFlag, status }: Data) => isCode(statusFlag, '1006') || (isCode(statusFlag, '1005') && status !== '待接收')

/**
 * The ids change their names on the way: a row with id 7 and templateId 3 is sent as id 3 and opid
 * 7.
 */
const sendToShips = ({ templateId, id, fileName }: Data) =>
  confirmAndSubmit('systemModular.fileChange.isSureSend', `document ${id}`, {
    // Passed as a function, because a direct call here would send the document before
    // confirmAndSubmit could ask the user.
    send: () => txFileOperationInfoSendShip(formBody({ id: templateId, opid: id })),
    successMessage: 'systemModular.fileChange.success',
    errorMessage: 'systemModular.fileChange.faile',
    subject: () => fileName,
  })

/** A button that shows which ships and departments have received a document or a form. */
export const receipts = (shown: (record: Data) => boolean): CardButton => ({
  // Looked up at each call, not once when the module loads, so the text can follow the language.
  text: () => t('systemModular.fileChange.lookSituation'),
  shown,
  // The default in entriesPage stands in only for undefined, so a null list has to become an empty
  // one here.
  tap: ({ receiveHisList }) => ({ name: 'fileLookSituation', handOver: { entries: receiveHisList ?? [] } }),
})

/** Changed documents that are approved and sent to the ships. */
export const fileChangeList = recordList({
  title: 'systemModular.fileChange.fileChange',
  fetchPage: txFileOperationInfoGetFileOperationInfoWaitDealWithByPage,
  query: { deptId: '', createStartDate: '', createEndDate: '', fileTemplateType: '', searchType: '' },
  filters: [
    search('systemModular.fileChange.placeHolder'),
    menu('statusFlag', fileChangeStatusOptions, { initial: () => '1010' }),
    menu('vesselId', shipOptions),
    dateRange('changeStartDate', 'changeEndDate', 'systemModular.fileChange.changeTime', { initial: {} }),
  ],
  card: {
    title: 'fileName',
    colon: '：',
    lines: [
      ['systemModular.fileChange.shipDept', 'vesselDepartmentName'],
      ['systemModular.fileChange.changeTime', 'uploadDate'],
      beside(
        ['systemModular.fileChange.changePeople', 'creater'],
        [
          'systemModular.fileChange.isRun',
          (record) => t(isForm(record) ? 'systemModular.fileChange.yes' : 'systemModular.fileChange.no'),
        ],
      ),
      beside(
        historyLink('systemModular.fileChange.history', 'fileChangeHistory'),
        fileLink('systemModular.fileChange.file', 'appendixId'),
      ),
    ],
    status: ['systemModular.fileChange.status', raw('status')],
    buttons: [
      { text: () => t('systemModular.fileChange.return'), shown: canApprove, tap: decide('ReturnReason') },
      { text: () => t('systemModular.fileChange.shenhe'), shown: canApprove, tap: decide('AuditOpinion') },
      { text: () => t('systemModular.fileChange.send'), shown: canSend, tap: sendToShips },
      receipts(isReceived),
    ],
  },
  // A tap on the row opens the document itself, as there is no detail screen for a change.
  opens: ({ filePath, fileName }) => viewFile(filePath, fileName),
  followUps: ['FilePage', 'FileShowPage', 'fileChangeHistory', 'fileLookSituation'],
})

/**
 * Filled by historyLink, which passes `operationHisResponseList`. Without entries the screen shows
 * the failure page.
 */
export const fileChangeHistory = historyScreen('systemModular.systenFile.history', 'systemModular.fileChange.opinion')

/**
 * Opened by the button from `receipts`. An empty list goes to the cards as it is and doesn't lead
 * to the failure page, unlike in the history.
 */
export const fileLookSituation = entriesScreen('systemModular.fileChange.receiveSituation', {
  title: ['systemModular.fileChange.shipDept', 'deptVesselName'],
  lines: [
    ['systemModular.fileChange.status', 'status'],
    ['systemModular.fileChange.receiveTime', 'updateDate'],
  ],
})
