import { listOf, type Call, type Data } from '@/api/call'
import { billOperateHisCommonBillOperateHis, workflowHistoryTaskHistories } from '@/api/shared'
import { localizedField, t } from '@/lang'
import type { Cells } from '@/shared/cells/lines'

/** An approval step, or an entry of the operation history. */
export interface AuditEntry {
  /** true or 1: approved; false or 0: returned. Other operations have other values or none. */
  auditStatus: unknown
  auditDate?: string
  auditPosition?: string
  auditName?: string
  dealMsg?: string
  auditOpinion?: string
}

export const isReturned = (auditStatus: unknown): boolean => ['false', '0'].includes(String(auditStatus))
const isApproved = (auditStatus: unknown): boolean => ['true', '1'].includes(String(auditStatus))

/** The ids with which a record's histories are loaded. The calls for the approval steps need the last two. */
export interface HistoryIds {
  historyId: string
  workflowId: string
  businessKey: string
}

/** How a record's two histories are loaded and shown. Both are optional. */
export interface HistorySource {
  /** Loads the operation history: what users have done with the record. */
  operations?: (ids: HistoryIds) => Promise<AuditEntry[]>
  /** Loads the approval steps. */
  audit?: (ids: HistoryIds) => Promise<AuditEntry[]>
  /** Whether each history has a tab: always, never, or by default once it has rows. */
  tabs?: { audit?: 'always' | 'never'; operations?: 'always' | 'never' }
  /** Shows the tab of a single page even without histories. */
  alwaysTabBar?: boolean
  /** Loads the histories only when their tabs are opened. */
  loadsWhenOpened?: boolean
  /** Replaces the cells of the entries. */
  cells?: { audit?: Cells; operations?: Cells }
  /** The operation history needs the workflow id, so it loads after the record. */
  byWorkflow?: boolean
  /** Reloads the operation history when the user comes back to the record. */
  reloadOnReturn?: boolean
}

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

/** Shows an approval without an opinion as "passed". */
export const passedEntry = (row: Data): AuditEntry => ({
  ...auditEntry(row),
  auditOpinion: row.auditMind || (isApproved(row.approved) ? t('common.pass') : ''),
})

/** Loads the operation history with a call that gets the record's id. */
export const operationsBy =
  (call: Call<Data[]>, toEntry = operationEntry, params = (id: string): object => ({ id })) =>
  ({ historyId }: HistoryIds) =>
    entriesFrom(call, toEntry)(params(historyId))

/** Loads the operation history with a call that also gets the workflow id. */
export const operationsByWorkflow = (call: Call<Data[]>): HistorySource => ({
  byWorkflow: true,
  operations: ({ historyId, workflowId }) => entriesFrom(call, operationEntry)({ id: historyId, workflowId }),
})

const auditBy =
  (toEntry = auditEntry) =>
  ({ workflowId, businessKey }: HistoryIds) =>
    entriesFrom(workflowHistoryTaskHistories, toEntry)({ workflowId, businessKey })

export const operationHistory: HistorySource = { operations: operationsBy(billOperateHisCommonBillOperateHis) }

export const approvalHistory: HistorySource = { audit: auditBy() }

/** The histories of most records. */
export const commonHistory: HistorySource = { ...operationHistory, ...approvalHistory }

/**
 * For a bill in a chain, such as application, order and statement. Its history may change while the user looks at
 * another bill of the chain. Add the bill's own `operations`.
 */
export const billChainHistory: HistorySource = { audit: auditBy(passedEntry), alwaysTabBar: true, reloadOnReturn: true }
