import { listOf, type Call, type Data } from '@/api/call'
import { billOperateHisCommonBillOperateHis, workflowHistoryTaskHistories } from '@/api/shared'
import { localizedField, t } from '@/lang'
import type { Cells } from '@/shared/cells/lines'

/** A step of a record's approval, or something that was done to the record. */
export interface AuditEntry {
  /** Approved or returned; in the operation history 1 for passed, 0 for not passed, anything else for neither. */
  auditStatus: unknown
  auditDate?: string
  auditPosition?: string
  auditName?: string
  dealMsg?: string
  auditOpinion?: string
}

/** The ids by which a record's histories are found. */
export interface HistoryIds {
  historyId: string
  workflowId: string
  businessKey: string
}

/**
 * Where a record's histories come from; without either, the record has none. A history has its tab once it has
 * rows, and until then a single page stands without one, unless `tabs` says otherwise.
 */
export interface HistorySource {
  /** What was done to the record. */
  operations?: (ids: HistoryIds) => Promise<AuditEntry[]>
  /** The steps of its approval. */
  audit?: (ids: HistoryIds) => Promise<AuditEntry[]>
  tabs?: HistoryTabs
  /** What stands there of each, where it is told in other words. */
  cells?: { audit?: Cells; operations?: Cells }
  /** What was done to the record is found by its workflow too, which only the record tells. */
  byWorkflow?: boolean
  /** What was done to the record is asked for again whenever the user comes back to it. */
  reloadOnReturn?: boolean
}

type HistoryTabs =
  /** The page has its tab before any history has rows. */
  | 'pageAtOnce'
  /** What was done to the record has its tab before it has rows. */
  | 'operationsAtOnce'
  /** Both histories have theirs, and are asked for only when they are opened. */
  | 'historiesAtOnce'
  /** A history has none; its rows only give the page its own. */
  | 'pageAlone'

export const entriesFrom = (call: Call<Data[]>, toEntry: (row: Data) => AuditEntry) => async (query: object) =>
  listOf((await call(query)).data).map(toEntry)

export const operationEntry = (row: Data): AuditEntry => ({
  auditStatus: row.approveResult,
  auditDate: row.operateDate,
  auditName: row.operateUser,
  dealMsg: localizedField(row, 'dealMsg') as string,
  auditOpinion: row.verifyRemark,
})

export const auditEntry = (row: Data): AuditEntry => ({
  auditStatus: row.approved,
  auditDate: row.endTime,
  auditPosition: row.operatorMajorRoleName,
  auditName: row.operatorName,
  auditOpinion: row.auditMind,
})

/** The same where an approval without an opinion reads "passed". */
export const passedEntry = (row: Data): AuditEntry => ({
  ...auditEntry(row),
  auditOpinion: row.auditMind || (row.approved === true ? t('common.pass') : ''),
})

/** What was done to a record, from a call that gets its id. */
export const operationsBy =
  (call: Call<Data[]>, toEntry = operationEntry, asks = (id: string): object => ({ id })) =>
  ({ historyId }: HistoryIds) =>
    entriesFrom(call, toEntry)(asks(historyId))

/** The same from a call that gets the id of its workflow too. */
export const operationsByWorkflow = (call: Call<Data[]>): HistorySource => ({
  byWorkflow: true,
  operations: ({ historyId, workflowId }) => entriesFrom(call, operationEntry)({ id: historyId, workflowId }),
})

/** The steps of a record's approval. */
const auditBy =
  (toEntry = auditEntry) =>
  ({ workflowId, businessKey }: HistoryIds) =>
    entriesFrom(workflowHistoryTaskHistories, toEntry)({ workflowId, businessKey })

/** What was done to a record, without the steps of its approval. */
export const operationHistory: HistorySource = { operations: operationsBy(billOperateHisCommonBillOperateHis) }

/** The steps of its approval alone. */
export const approvalHistory: HistorySource = { audit: auditBy() }

/** The histories of most records. */
export const commonHistory: HistorySource = { ...operationHistory, ...approvalHistory }

/** For a bill that goes on while the user looks at others of its chain; what was done to it has a call of its own. */
export const billOfChain: HistorySource = { audit: auditBy(passedEntry), tabs: 'pageAtOnce', reloadOnReturn: true }
