import type { Call, Data } from '@/api/call'
import { financeBillOperateHisGetBillOperateHis } from '@/api/cost'
import {
  navigationApplyPurGetExamineHis,
  navigationApplyPurGetOperateHis,
  navigationShipSupplyInfoGetOperateHis,
} from '@/api/navigational'
import { billOperateHisGetBillOperateHis, purSupplyMatCommonSelectBillHistory } from '@/api/purchase'
import { billOperateHisCommonBillOperateHis, workflowHistoryTaskHistories } from '@/api/shared'
import { inLanguage } from '@/lang'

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

/** Where a record's histories come from, and when their tabs are there. */
export interface HistorySource {
  operations?: (ids: HistoryIds) => Promise<AuditEntry[]>
  audit?: (ids: HistoryIds) => Promise<AuditEntry[]>
  /** A history has its tab before it has rows, and is asked for when that is opened. */
  alwaysTabbed?: boolean
  /** A single page has its tab too, before any history is there. */
  tabsAtOnce?: boolean
  /** What was done to the record is asked for again whenever the user comes back to it. */
  asksWhenShown?: boolean
  /** An approval without an opinion reads "passed". */
  saysPassed?: boolean
}

const rowsOf = (call: Call<Data[]>, toEntry: (row: Data) => AuditEntry) => async (query: object) =>
  ((await call(query)).data ?? []).map(toEntry)

const operationEntry = (row: Data): AuditEntry => ({
  auditStatus: row.approveResult,
  auditDate: row.operateDate,
  auditName: row.operateUser,
  dealMsg: inLanguage(row, 'dealMsg') as string,
  auditOpinion: row.verifyRemark,
})

const auditEntry = (row: Data): AuditEntry => ({
  auditStatus: row.approved,
  auditDate: row.endTime,
  auditPosition: row.operatorMajorRoleName,
  auditName: row.operatorName,
  auditOpinion: row.auditMind,
})

const taskSteps = rowsOf(workflowHistoryTaskHistories, auditEntry)
const audit = ({ workflowId, businessKey }: HistoryIds) => taskSteps({ workflowId, businessKey })

const operationsBy =
  (call: Call<Data[]>, toEntry = operationEntry, sends = (id: string): object => ({ id })) =>
  ({ historyId }: HistoryIds) =>
    rowsOf(call, toEntry)(sends(historyId))

const ofBill = (queryType: string) => (billId: string) => ({ billId, queryType })

/** The histories of most records. */
export const commonHistory: HistorySource = { operations: operationsBy(billOperateHisCommonBillOperateHis), audit }

/** The histories of a crew contract. */
export const contractHistory: HistorySource = { ...commonHistory, alwaysTabbed: true }

const inTabs = { saysPassed: true, tabsAtOnce: true }
const ofChain = { ...inTabs, asksWhenShown: true }

/** Monthly budgets and payment requests. */
export const costHistory: HistorySource = {
  operations: operationsBy(financeBillOperateHisGetBillOperateHis),
  audit,
  ...ofChain,
}

/** The bills of spare-part purchasing. */
export const spareBillHistory = (billType: string): HistorySource => ({
  operations: operationsBy(billOperateHisGetBillOperateHis, operationEntry, ofBill(billType)),
  audit,
  ...ofChain,
})

/** The bills of navigation-supply purchasing. */
export const naviPurchaseHistory = (billType: string): HistorySource => ({
  operations: operationsBy(
    billOperateHisGetBillOperateHis,
    (row) => ({ ...operationEntry(row), auditStatus: row.state, auditOpinion: row.auditMind }),
    ofBill(billType),
  ),
  audit,
  ...ofChain,
})

/** The bills of material purchasing: the steps of every bill in the chain, the latest first. */
export const billHistory = (billType: string): HistorySource => ({
  async operations({ historyId }) {
    const { data } = await purSupplyMatCommonSelectBillHistory(ofBill(billType)(historyId))
    const bills: Data[] = data ?? []
    return bills
      .flatMap(({ state, datas }) =>
        (datas ?? []).map(
          (step: Data): AuditEntry => ({
            ...auditEntry(step),
            auditStatus: state,
            dealMsg: inLanguage(step, 'taskName') as string,
          }),
        ),
      )
      .reverse()
  },
  audit,
  ...ofChain,
})

export const shipSupplyHistory: HistorySource = {
  operations: operationsBy(navigationShipSupplyInfoGetOperateHis, (row) => ({
    ...operationEntry(row),
    auditName: row.operateUserName,
    dealMsg: inLanguage(row, 'operateContent') as string,
  })),
  ...ofChain,
}

export const naviApplyHistory: HistorySource = {
  operations: operationsBy(navigationApplyPurGetOperateHis),
  audit: ({ workflowId }) => rowsOf(navigationApplyPurGetExamineHis, auditEntry)({ applyId: workflowId }),
  ...inTabs,
}
