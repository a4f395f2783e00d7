import type { Data } from '@/api/call'
import { companyDeptOptions } from '@/api/shared'
import {
  applicableShipOptions,
  formBody,
  formCirculationStatusOptions,
  txFileOperationInfoArchive,
  txFileOperationInfoReceive,
  txFileOperationInfoSelectFileOperationChangeInfoByPage,
} from '@/api/systemFile'
import { t } from '@/lang'
import { circulatingForm, toDecision, type DecisionScreen } from '@/shared/approval/approvalMethods'
import { fileLink } from '@/shared/cells/fileLink'
import { beside } from '@/shared/cells/lines'
import { raw } from '@/shared/cells/values'
import { chips, dateRange, menu, search, statuses } from '@/shared/lists/filters'
import { workQueue } from '@/shared/lists/queues'
import { recordList } from '@/shared/lists/recordList'
import { confirmAndSubmit } from '@/shared/submit/confirmAndSubmit'
import { isCode } from '@/utils/isCode'
import { historyLink } from './entries'
import { receipts } from './fileChangeList'
import { inUse } from './ismFilters'
import { overdueBadge } from './overdueBadge'
import { viewStoredFile } from './viewFile'

const hasStatus =
  (...flags: string[]) =>
  ({ statusFlag }: Data) =>
    isCode(statusFlag, ...flags)

const receive = ({ id, fileName }: Data) =>
  confirmAndSubmit('systemModular.systemFunction.isSureReceive', `document ${id}`, {
    send: () => txFileOperationInfoReceive(formBody({ id })),
    successMessage: 'systemModular.systemFunction.successReceive',
    errorMessage: 'systemModular.systemFunction.faileReceive',
    subject: () => fileName,
  })

const archive = ({ id, fileName }: Data) =>
  confirmAndSubmit('systemModular.systemFunction.isSureSave', `document ${id}`, {
    send: () => txFileOperationInfoArchive(formBody({ id })),
    successMessage: 'systemModular.systemFunction.successSave',
    errorMessage: 'systemModular.systemFunction.faileSave',
    subject: () => fileName,
  })

const review = (name: DecisionScreen) => (record: Data) =>
  toDecision(name, circulatingForm, record, record.fileName)

/** Forms on their way between the ships and the office. */
export const systemCirculation = recordList({
  title: 'systemModular.systemFunction.roamForm',
  fetchPage: txFileOperationInfoSelectFileOperationChangeInfoByPage,
  query: { compId: undefined },
  filters: [
    search('systemModular.fileChange.placeHolder'),
    workQueue('searchType'),
    menu('vesselId', applicableShipOptions),
    statuses(formCirculationStatusOptions),
    chips('deptId', 'systemModular.systemFunction.applicableDept', companyDeptOptions),
    inUse('systemModular.systemFunction.isRun'),
    dateRange('createStartDate', 'createEndDate', 'systemModular.systemFunction.createdDate'),
  ],
  card: {
    badge: overdueBadge,
    title: 'fileName',
    colon: '：',
    lines: [
      beside(
        ['systemModular.systemFunction.shipDepts', 'vesselDepartmentName'],
        ['systemModular.systemFunction.sponsor', 'creater'],
      ),
      ['systemModular.systemFunction.createTime', 'uploadDate'],
      ['systemModular.systemFunction.lastWriteTime', 'lastReportDate'],
      beside(
        historyLink('systemModular.fileChange.history', 'fileChangeHistory'),
        fileLink('systemModular.fileChange.file', 'appendixId'),
      ),
    ],
    status: ['systemModular.fileChange.status', raw('status')],
    buttons: [
      { text: () => t('systemModular.systemFunction.recive'), shown: hasStatus('1005'), tap: receive },
      { text: () => t('systemModular.systemFunction.save'), shown: hasStatus('1007'), tap: archive },
      { text: () => t('systemModular.systemFunction.return'), shown: hasStatus('1010'), tap: review('ReturnReason') },
      { text: () => t('systemModular.systemFunction.examine'), shown: hasStatus('1010'), tap: review('AuditOpinion') },
      receipts(({ receiveHisList }) => !!receiveHisList),
    ],
  },
  opens: (record) => (hasStatus('1003', '1008')(record) ? undefined : viewStoredFile(record.filePathId)),
  followUps: ['FileShowPage', 'fileChangeHistory'],
})
